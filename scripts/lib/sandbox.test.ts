/*
 * Tests the sandbox's starter with real Node processes, because the point is how they affect each
 * other: a second start on the same state file is refused, and a killed starter takes its sandbox
 * along. Each starter prints the sandbox's address or the error's message, and the test reads that
 * from its stdout.
 */
import {type ChildProcess, spawn} from 'node:child_process';
import {once} from 'node:events';
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {text} from 'node:stream/consumers';

const START = `
  import {startSandboxProcess} from './scripts/lib/sandbox.mjs';
  const [, port, stateFile] = process.argv;
  const started = startSandboxProcess({port: Number(port), stateFile});
  process.stdout.write(await started.then(({url}) => url, error => error.message));
`;
const folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
const stateFile = join(folder, 'state.json');
const children: ChildProcess[] = [];

const start = (port: string) => {
  const script = ['--input-type=module', '-e', START, port, stateFile];
  const child = spawn(process.execPath, script, {cwd: join(__dirname, '../..')});
  children.push(child);
  return child;
};

let first: ReturnType<typeof start>;
let url: string;

beforeEach(async () => {
  first = start('0');
  const [data] = await once(first.stdout, 'data');
  url = String(data);
});
afterEach(() => {
  for (const child of children) child.kill('SIGKILL');
  rmSync(folder, {recursive: true});
});

test('one state file has one sandbox, which ends when its starter is killed', async () => {
  expect((await fetch(`${url}/health`)).ok).toBe(true);

  // This asks for the port that the first sandbox holds. The starter finds a later free port, then
  // asks the taken one for its state file and meets its own.
  const second = start(new URL(url).port);
  expect(await text(second.stdout)).toContain('already run');

  first.kill('SIGKILL');
  const isUp = () =>
    fetch(`${url}/health`).then(
      () => true,
      () => false,
    );
  // Polls until a request fails; a sandbox that outlived its starter would keep the loop going
  // until the test times out.
  while (await isUp());
});
