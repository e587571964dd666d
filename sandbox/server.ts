import {readFileSync} from 'node:fs';
import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {join} from 'node:path';
import {version} from '../package.json';
import {companyRoutes} from './company';
import {createPlannedAnswers} from './planned-answers';
import {findRoute, Refusal, type Reply, type Route, type Stage} from './router';
import {openStateFile} from './state-file';

/**
 * The servers that are played here: each is a file with its routes, and a line in this table.
 * What several of them share is made here, once.
 */
const playServers = (stage: Stage) => [
  {name: "The company's web site", path: '/company', routes: companyRoutes(stage)},
];

const LARGEST_BODY = 1024 * 1024;
/** How long open connections may go on when the sandbox closes. */
const GRACE_MS = 800;
const LOOPBACK_ORIGIN = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

const readBody = async (request: IncomingMessage) => {
  const chunks: Buffer[] = [];
  let size = 0;
  try {
    // Read to the end even if it is too large, or the sender would never see the answer.
    for await (const chunk of request) {
      size += chunk.length;
      if (size <= LARGEST_BODY) chunks.push(chunk);
    }
  } catch {
    throw new Refusal(400, 'The sender hung up');
  }
  if (size > LARGEST_BODY) {
    throw new Refusal(413, `A body may have ${LARGEST_BODY} bytes, this one has ${size}`);
  }
  return Buffer.concat(chunks).toString('utf8');
};

const parseJson = (text: string): unknown => {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, 'The body is not valid JSON');
  }
};

/** The app's page has another port, so the browser asks whether it may read the answers. */
const corsHeaders = ({headers}: IncomingMessage): Record<string, string> => {
  if (!headers.origin) return {};
  if (!LOOPBACK_ORIGIN.test(headers.origin)) {
    throw new Refusal(403, `Pages of ${headers.origin} may not use the sandbox`);
  }
  return {
    'access-control-allow-origin': headers.origin,
    'access-control-allow-methods': 'GET, POST, PUT, DELETE',
    'access-control-allow-headers': headers['access-control-request-headers'] ?? '',
    'access-control-expose-headers': '*',
    'access-control-max-age': '600',
  };
};

const failure = (error: unknown): Reply => {
  if (error instanceof Refusal) {
    return {status: error.status, json: {message: error.message, ...error.fields}};
  }
  const details = error instanceof Error ? error.stack : String(error);
  process.stderr.write(`The sandbox failed to answer: ${details}\n`);
  return {status: 500, json: {message: 'The sandbox failed; its output says why'}};
};

const send = (response: ServerResponse, {status = 200, headers, json, text}: Reply) => {
  // First of all, because it may throw, and then another answer must still be possible.
  const body = text ?? (json === undefined ? undefined : JSON.stringify(json));
  response.writeHead(status, {
    'content-type': 'application/json',
    'cache-control': 'no-store',
    ...headers,
  });
  response.end(body);
};

/** Starts all servers on one port of this machine; port 0 takes any free one. */
export const startSandbox = async ({
  port,
  stateFile,
}: {
  port: number;
  stateFile?: string;
}) => {
  const startedAt = new Date().toISOString();
  const state = openStateFile(stateFile);
  const closing = new AbortController();
  const servers = playServers({state, closing: closing.signal});
  const planned = createPlannedAnswers();
  let url = '';

  const ownRoutes: Route[] = [
    {
      method: 'GET',
      path: '/',
      handler: () => ({
        headers: {'content-type': 'text/html; charset=utf-8'},
        text: readFileSync(join(__dirname, 'page.html'), 'utf8'),
      }),
    },
    {
      method: 'GET',
      path: '/health',
      handler: () => ({
        json: {
          status: 'ok',
          version,
          startedAt,
          stateFile,
          servers: servers.map(({name, path}) => ({name, url: url + path})),
        },
      }),
    },
    {
      method: 'POST',
      path: '/control/next',
      handler: ({body}) => {
        planned.add(body);
        return {status: 204};
      },
    },
    {
      method: 'POST',
      path: '/control/reset',
      handler: () => {
        planned.clear();
        state.reset();
        return {status: 204};
      },
    },
  ];
  const routes = [...ownRoutes, ...servers.flatMap(server => server.routes)];

  const answer = async (request: IncomingMessage): Promise<Reply> => {
    const {method = 'GET', url: sentUrl = '/', headers} = request;
    const {pathname, searchParams} = new URL(url + sentUrl);
    const text = await readBody(request);
    const reply = await planned.take(pathname);
    if (reply) return reply;
    const {handler, params} = findRoute(routes, method, pathname);
    const body = parseJson(text);
    return handler({
      method,
      url: sentUrl,
      headers,
      params,
      query: searchParams,
      text,
      body,
    });
  };

  const server = createServer(async (request, response) => {
    let cors = {};
    try {
      cors = corsHeaders(request);
      const reply = request.method === 'OPTIONS' ? {status: 204} : await answer(request);
      send(response, {...reply, headers: {...cors, ...reply.headers}});
    } catch (error) {
      send(response, {...failure(error), headers: cors});
    }
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

  return {
    url,
    /** Ends every connection within a second and saves the state. */
    close: async () => {
      closing.abort();
      const impatience = setTimeout(() => server.closeAllConnections(), GRACE_MS);
      await new Promise(resolve => server.close(resolve));
      clearTimeout(impatience);
      state.close();
    },
  };
};
