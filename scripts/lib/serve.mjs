import {readdirSync, readFileSync, statSync} from 'node:fs';
import {createServer} from 'node:http';
import {extname, join} from 'node:path';
import {promisify} from 'node:util';
import {gzip} from 'node:zlib';
import {freePort} from './ports.mjs';
import {appSettings} from './settings.mjs';

const TYPES = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};
/** Kinds that are not packed already. */
const PACKABLE = /^text|json|svg|wasm|font\/[ot]tf/;
/** Their names carry a hash of their content. */
const HASHED = /^\/(_expo\/static|assets)\//;

const compress = promisify(gzip);

/** A file as it is sent: plain, and packed where that helps. */
const prepare = async (path, content) => {
  const type = TYPES[extname(path).toLowerCase()] ?? 'application/octet-stream';
  return {
    content,
    packed: PACKABLE.test(type) ? await compress(content) : undefined,
    headers: {
      'content-type': type,
      'cache-control': HASHED.test(path)
        ? 'public, max-age=31536000, immutable'
        : 'no-cache',
    },
  };
};

/**
 * The whole build is read once. So a request can only name what was in the folder, and a new
 * build changes nothing for a page that is open.
 */
const readBuild = async folder => {
  const paths = readdirSync(folder, {recursive: true}).filter(path =>
    statSync(join(folder, path)).isFile(),
  );
  const entries = paths.map(async path => {
    const address = `/${path.replaceAll('\\', '/')}`;
    return [address, await prepare(address, readFileSync(join(folder, path)))];
  });
  return new Map(await Promise.all(entries));
};

const pathOf = url => {
  try {
    return decodeURIComponent(url.split('?')[0]);
  } catch {
    return undefined;
  }
};

/**
 * Serves the built app on this machine only, on the wanted port or on the next free one.
 * @param {{folder: string, port: number, sandboxUrl: string}} options
 * @returns {Promise<{url: string, close: () => Promise<void>}>}
 */
export const serveApp = async ({folder, port, sandboxUrl}) => {
  const files = await readBuild(folder);
  const settings = JSON.stringify(appSettings(sandboxUrl, process.env));
  const script = Buffer.from(`globalThis.nexoraSettings = ${settings};\n`);
  files.set('/settings.js', await prepare('/settings.js', script));

  const fileFor = url => {
    const path = pathOf(url);
    // An address inside the app, which the app itself resolves.
    if (path !== undefined && !extname(path)) return files.get('/index.html');
    return files.get(path);
  };

  const server = createServer((request, response) => {
    const {method, url, headers} = request;
    // A browser keeps data by address: under a second name the wallets would seem lost.
    if (/^localhost(:\d+)?$/.test(headers.host)) {
      const location = `http://${headers.host.replace('localhost', '127.0.0.1')}${url}`;
      response.writeHead(302, {location}).end();
      return;
    }
    const file = fileFor(url);
    if (!file || !['GET', 'HEAD'].includes(method)) {
      response.writeHead(file ? 405 : 404, {'content-type': 'text/plain'});
      response.end(file ? 'Only GET is answered here' : 'There is no such file');
      return;
    }
    const packed = /\bgzip\b/.test(headers['accept-encoding']) && file.packed;
    const body = packed || file.content;
    response.writeHead(200, {
      ...file.headers,
      'content-length': body.length,
      vary: 'accept-encoding',
      ...(packed && {'content-encoding': 'gzip'}),
    });
    response.end(body);
  });
  const free = await freePort(port);
  await new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(free, '127.0.0.1', resolve);
  });
  return {
    url: `http://127.0.0.1:${server.address().port}`,
    close: () =>
      new Promise(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
};
