import {type ChildProcess, spawn} from 'node:child_process';
import {once} from 'node:events';
import {existsSync, mkdtempSync, readFileSync, rmSync} from 'node:fs';
import {connect} from 'node:net';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

const LOCATION = '/company/location/ipAddress';

let folder: string;
let stateFile: string;
let child: ChildProcess;
let url: string;

const start = async (): Promise<string> => {
  const main = join(__dirname, 'main.ts');
  const options = ['--import', 'tsx', main, '--port', '0', '--state', stateFile];
  child = spawn(process.execPath, options, {stdio: ['ignore', 'pipe', 'inherit']});
  const [line] = child.stdout ? await once(child.stdout, 'data') : [];
  return String(line).match(/http:\S+/)?.[0] ?? '';
};

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
  stateFile = join(folder, 'state.json');
  url = await start();
});
afterEach(() => {
  child.kill('SIGKILL');
  rmSync(folder, {recursive: true});
});

test('a kill costs at most the last moment', async () => {
  // Large enough that a write takes a while.
  const padding = 'x'.repeat(900_000);
  const savedAt: number[] = [];
  const begin = Date.now();
  while (Date.now() - begin < 800) {
    const location = {
      country: 'DE',
      city: String(savedAt.length),
      locationString: padding,
    };
    const body = JSON.stringify(location);
    await fetch(`${url}/control/company/location`, {method: 'PUT', body});
    savedAt.push(Date.now());
    // What stands in the file now is what a kill at this moment would leave.
    for (let look = 0; look < 20 && existsSync(stateFile); look++) {
      expect(readFileSync(stateFile, 'utf8')).toMatch(/^\{.*\}$/);
    }
  }
  const killedAt = Date.now();
  child.kill('SIGKILL');
  await once(child, 'exit');

  const answer = await fetch((await start()) + LOCATION);
  const {country, city} = await answer.json();
  expect(country).toBe('DE');
  expect(killedAt - (savedAt[Number(city)] ?? 0)).toBeLessThan(700);
});

test('it ends within a second, whatever is still open', async () => {
  const delayed = {path: LOCATION, delayMs: 60_000};
  await fetch(`${url}/control/next`, {method: 'POST', body: JSON.stringify(delayed)});
  const waiting = fetch(url + LOCATION).catch(() => 'cut off');
  const silent = connect(Number(new URL(url).port), '127.0.0.1').on('error', () => {});
  await once(silent, 'connect');

  const stoppedAt = Date.now();
  child.kill('SIGTERM');
  child.kill('SIGINT');
  expect(await once(child, 'exit')).toEqual([0, null]);
  expect(Date.now() - stoppedAt).toBeLessThan(1500);
  expect(await waiting).toBe('cut off');
});
