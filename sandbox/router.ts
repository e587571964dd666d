import type {IncomingHttpHeaders} from 'node:http';
import type {StateFile} from './state-file';

/** What a played server stands on. */
export interface Stage {
  state: StateFile;
  /** Aborted when the sandbox closes: timers and open connections must end with it. */
  closing: AbortSignal;
}

export interface SandboxRequest {
  method: string;
  /** Path and query as they were sent: some servers sign them. */
  url: string;
  headers: IncomingHttpHeaders;
  params: Record<string, string>;
  query: URLSearchParams;
  /** The body as it was sent, and what it says as JSON. */
  text: string;
  body: unknown;
}

/** `json` for data, `text` for anything else (with its own content-type). */
export interface Reply {
  status?: number;
  headers?: Record<string, string>;
  json?: unknown;
  text?: string;
}

export interface Route {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** Like `/wallets/:id/notes`. */
  path: string;
  handler: (request: SandboxRequest) => Reply | Promise<Reply>;
}

/** An answer that says no: thrown anywhere in a handler, sent as JSON. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    /** What this server's errors say besides, such as a code. */
    readonly fields: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

const decode = (segment: string) => {
  try {
    return decodeURIComponent(segment);
  } catch {
    throw new Refusal(400, `Not a valid part of a path: ${segment}`);
  }
};

/** The values of the pattern's `:names`, or nothing if the path is another one. */
export const matchPath = (
  pattern: string,
  path: string,
): Record<string, string> | undefined => {
  const wanted = pattern.split('/');
  const given = path.split('/');
  if (wanted.length !== given.length) return undefined;

  const params: Record<string, string> = {};
  for (const [index, name] of wanted.entries()) {
    const segment = given[index] ?? '';
    if (name.startsWith(':') && segment) params[name.slice(1)] = decode(segment);
    else if (name !== segment) return undefined;
  }
  return params;
};

export const findRoute = (routes: Route[], method: string, path: string) => {
  for (const route of routes) {
    const params = route.method === method && matchPath(route.path, path);
    if (params) return {handler: route.handler, params};
  }
  throw new Refusal(404, `Nothing here answers ${method} ${path}`);
};
