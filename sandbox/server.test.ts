import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {startSandbox} from './server';
import {openStateFile} from './state-file';

const LOCATION = '/company/location/ipAddress';
const LEIPZIG = {
  country: 'DE',
  state: null,
  city: 'Leipzig',
  locationString: 'Leipzig, DE',
};

let folder: string;
let stateFile: string;
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

const send = (method: string, path: string, body?: unknown, headers = {}) =>
  fetch(sandbox.url + path, {
    method,
    headers,
    body: typeof body === 'string' ? body : JSON.stringify(body),
  });
const country = async () => (await (await send('GET', LOCATION)).json()).country;

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
  stateFile = join(folder, 'state.json');
  sandbox = await startSandbox({port: 0, stateFile});
});
afterEach(async () => {
  await sandbox.close();
  rmSync(folder, {recursive: true});
});

test('a planned answer is given once, to its own path', async () => {
  await send('POST', '/control/next', {path: LOCATION, status: 503, body: {down: true}});
  expect((await send('GET', '/health')).status).toBe(200);

  const planned = await send('GET', LOCATION);
  expect([planned.status, await planned.json()]).toEqual([503, {down: true}]);
  expect(await country()).toBe('US');
});

test('a planned delay alone leaves the answer as it is', async () => {
  await send('POST', '/control/next', {path: LOCATION, delayMs: 60});
  const start = performance.now();
  expect(await country()).toBe('US');
  expect(performance.now() - start).toBeGreaterThan(55);
});

test.each([
  ['an unknown path', 'GET', '/company/nothing', undefined, 404],
  ['a path that begins with two slashes', 'GET', '//health', undefined, 404],
  ['another method', 'POST', LOCATION, {}, 404],
  ['broken JSON', 'POST', '/control/next', '{"path":', 400],
  ['a wish without a path', 'POST', '/control/next', {status: 500}, 400],
  ['a body that is too large', 'POST', '/control/next', 'x'.repeat(1_200_000), 413],
])('%s is refused in JSON', async (_, method, path, body, status) => {
  const answer = await send(method, path, body);
  expect(answer.status).toBe(status);
  expect(await answer.json()).toEqual({message: expect.any(String)});
});

test("the app's page may call with its own headers", async () => {
  const origin = 'http://127.0.0.1:8100';
  const preflight = await send('OPTIONS', LOCATION, undefined, {
    origin,
    'access-control-request-method': 'POST',
    'access-control-request-headers': 'content-type,x-identity,x-signature',
  });
  expect(preflight.ok).toBe(true);
  expect(preflight.headers.get('access-control-allow-headers')).toContain('x-signature');

  // An error must be readable too, or the app can't tell it from a lost connection.
  const refusal = await send('GET', '/company/nothing', undefined, {origin});
  expect(refusal.headers.get('access-control-allow-origin')).toBe(origin);
});

test.each(['https://nexora.example', 'http://localhost.nexora.example', 'null'])(
  'a page of %s changes nothing',
  async origin => {
    await send('PUT', '/control/company/location', LEIPZIG);
    // Plain text needs no preflight, so the request itself must be refused.
    const headers = {origin, 'content-type': 'text/plain'};
    expect((await send('POST', '/control/reset', undefined, headers)).status).toBe(403);
    expect(await country()).toBe('DE');
  },
);

test('closing saves the last change, and a reset is for good', async () => {
  await send('PUT', '/control/company/location', LEIPZIG);
  await sandbox.close();
  sandbox = await startSandbox({port: 0, stateFile});
  expect(await country()).toBe('DE');

  await send('POST', '/control/reset');
  await sandbox.close();
  sandbox = await startSandbox({port: 0, stateFile});
  expect(await country()).toBe('US');
});

test('after closing nothing is written: another sandbox may have the file', () => {
  jest.useFakeTimers();
  const file = join(folder, 'closed.json');
  const state = openStateFile(file);
  const part = state.part('ledger', () => []);
  state.close();
  part.save();
  jest.runAllTimers();
  jest.useRealTimers();
  expect(existsSync(file)).toBe(false);
});

test('a damaged state is put aside', async () => {
  const stderr = jest.spyOn(process.stderr, 'write').mockReturnValue(true);
  await sandbox.close();
  writeFileSync(stateFile, '{"company/location":{"coun');
  sandbox = await startSandbox({port: 0, stateFile});

  expect(await country()).toBe('US');
  const [aside = ''] = readdirSync(folder).filter(name => name.includes('damaged'));
  expect(readFileSync(join(folder, aside), 'utf8')).toBe('{"company/location":{"coun');
  expect(stderr.mock.calls).toEqual([[expect.stringContaining(aside)]]);
  stderr.mockRestore();
});

test('a state that cannot be read is not written over', async () => {
  const unreadable = join(folder, 'folder');
  mkdirSync(unreadable);
  await expect(startSandbox({port: 0, stateFile: unreadable})).rejects.toThrow('EISDIR');
});
