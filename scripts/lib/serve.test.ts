/*
 * Runs the app's server in a Node process of its own, on a small made-up build, and checks what it
 * answers over HTTP. `beforeAll` writes the build, starts the server on a port that the system
 * chooses and reads the address that it prints. The tests share this one server and only send
 * requests. Most use `request`, while the packing test uses `fetch`, which unpacks the answer by
 * itself.
 */
import {type ChildProcess, spawn} from 'node:child_process';
import {once} from 'node:events';
import {mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {get, type IncomingHttpHeaders} from 'node:http';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {text} from 'node:stream/consumers';

const SERVE = `
  import {serveApp} from './scripts/lib/serve.mjs';
  const [, folder] = process.argv;
  const sandboxUrl = 'http://127.0.0.1:8200';
  const {url} = await serveApp({folder, port: 0, sandboxUrl});
  process.stdout.write(url);
`;
const PAGE = '<title>The app</title>';

const around = mkdtempSync(join(tmpdir(), 'serve-'));
let server: ChildProcess;
let port: string;

beforeAll(async () => {
  const folder = join(around, 'build');
  mkdirSync(join(folder, '_expo/static/js'), {recursive: true});
  // Lies beside the build folder, so a path that climbs one step out of it would reach this file.
  writeFileSync(join(around, 'secret.txt'), 'secret');
  writeFileSync(join(folder, 'index.html'), PAGE);
  // The server puts its own /settings.js in place of this one, so the settings test fails if the
  // built file is sent.
  writeFileSync(join(folder, 'settings.js'), 'globalThis.nexoraSettings = {};');
  writeFileSync(join(folder, '_expo/static/js/index-0a1b.js'), 'start();');

  const script = ['--input-type=module', '-e', SERVE, folder];
  server = spawn(process.execPath, script, {
    cwd: join(__dirname, '../..'),
    env: {...process.env, EXPO_PUBLIC_QWS_URL: 'https://qws.nexora.example/api'},
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [url] = server.stdout ? await once(server.stdout, 'data') : [];
  port = new URL(String(url)).port;
});
afterAll(() => {
  server.kill();
  rmSync(around, {recursive: true});
});

/** Sends the path just as it is written, which `fetch` would not. */
const request = async (path: string, headers: IncomingHttpHeaders = {}) => {
  const sent = get({host: '127.0.0.1', port, path, headers});
  const [answer] = await once(sent, 'response');
  return {status: answer.statusCode, headers: answer.headers, body: await text(answer)};
};

// A path without an extension gets the page, so /wallets/new is answered with index.html, but a
// missing .js file gets 404. /%zz.js can't be decoded, which leaves no path to look up.
test.each([
  // path                             status  cached                                 body
  ['/', 200, 'no-cache', PAGE],
  ['/wallets/new?from=link', 200, 'no-cache', PAGE],
  [
    '/_expo/static/js/index-0a1b.js',
    200,
    'public, max-age=31536000, immutable',
    'start();',
  ],
  ['/_expo/static/js/index-gone.js', 404, undefined, expect.any(String)],
  ['/%zz.js', 404, undefined, expect.any(String)],
])('%s is answered with %i', async (path, status, cached, body) => {
  const answer = await request(path);
  expect([answer.status, answer.headers['cache-control'], answer.body]).toEqual([
    status,
    cached,
    body,
  ]);
});

// These end in .txt, so the page can't be sent in their place. The server looks the decoded path
// up among the build's addresses and finds none that matches.
test.each([
  '/../secret.txt',
  '/%2e%2e/secret.txt',
  '/..%2fsecret.txt',
  '/_expo/../../secret.txt',
  '//secret.txt',
])('%s does not lead out of the build', async path => {
  expect((await request(path)).status).toBe(404);
});

test('the settings lead to the sandbox, except where the environment says else', async () => {
  const {body} = await request('/settings.js');
  // Cuts off the assignment in front and the semicolon with its line break behind, which leaves
  // plain JSON.
  const settings = JSON.parse(body.replace(/^globalThis.nexoraSettings = |;\n$/g, ''));
  expect(settings).toMatchObject({
    EXPO_PUBLIC_NEXORA_URL: 'http://127.0.0.1:8200/company',
    EXPO_PUBLIC_QWS_URL: 'https://qws.nexora.example/api',
  });
});

test('what is sent packed unpacks to the same', async () => {
  const answer = await fetch(`http://127.0.0.1:${port}/`);
  expect(answer.headers.get('content-encoding')).toBe('gzip');
  expect(await answer.text()).toBe(PAGE);
});

test('the app has one address only, or a browser would keep two sets of wallets', async () => {
  const answer = await request('/send?to=x', {host: `localhost:${port}`});
  expect(answer.headers.location).toBe(`http://127.0.0.1:${port}/send?to=x`);
});
