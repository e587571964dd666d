import {type AxiosError, type AxiosResponse, isAxiosError} from 'axios';

/** Whether a request failed: on its way, or by the server's answer. */
export const isHttpClientError = (thrown: unknown): thrown is AxiosError<unknown> =>
  isAxiosError(thrown);

/** Whether the server refused a request because there were too many. */
export const isRateLimitError = (
  thrown: unknown,
): thrown is AxiosError<unknown> & {response: AxiosResponse<unknown>} =>
  isHttpClientError(thrown) && thrown.response?.status === 429;
