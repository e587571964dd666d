/*
 * Checks how failed HTTP requests are told from other thrown values, and rate limits from other
 * failures. The errors come out of real axios calls whose adapter throws, so nothing goes over the
 * network.
 */
import axios, {AxiosError, type AxiosResponse} from 'axios';
import {isHttpClientError, isRateLimitError} from '@/utils/http-error-checks';

/** What the client throws for an answer, or for none at all. */
const failedRequest = async (status?: number): Promise<unknown> => {
  const request = axios.get('http://service.example/', {
    // Without a status the error carries no response at all, as when the server can't be reached;
    // the rate-limit check must cope with that.
    adapter: async config => {
      if (status === undefined)
        throw new AxiosError('Network Error', 'ERR_NETWORK', config);
      const response: AxiosResponse = {
        status,
        statusText: '',
        data: '',
        headers: {},
        config,
      };
      throw new AxiosError('refused', 'ERR_BAD_REQUEST', config, undefined, response);
    },
  });
  return request.catch((error: unknown) => error);
};

test.each([
  [429, true],
  [500, false],
  [undefined, false],
])('an answer with the status %s is a rate limit: %s', async (status, isLimit) => {
  const error = await failedRequest(status);
  expect(isHttpClientError(error)).toBe(true);
  expect(isRateLimitError(error)).toBe(isLimit);
});

test('a failure that is no rate limit keeps its message', async () => {
  const error = await failedRequest(500);
  // This line checks the types too: after a failed rate-limit check the error must still count as
  // an AxiosError, or reading its message wouldn't compile.
  const text = isHttpClientError(error) && !isRateLimitError(error) && error.message;
  expect(text).toBe('refused');
});

// The status 429 alone is not enough: the plain object lacks the mark that axios puts on its own
// errors.
test.each([new Error('429'), 'Rate limited', {response: {status: 429}}, null, undefined])(
  '%p comes from elsewhere',
  thrown => {
    expect(isHttpClientError(thrown)).toBe(false);
    expect(isRateLimitError(thrown)).toBe(false);
  },
);
