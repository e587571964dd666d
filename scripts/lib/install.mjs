import {createHash} from 'node:crypto';
import {existsSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {say} from './output.mjs';
import {root} from './root.mjs';
import {run} from './run.mjs';

/** Holds the hash of the lock file that the packages were installed from. */
const stamp = join(root, 'node_modules', '.installed-lock');

const lockHash = () =>
  createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');

/** Notes that the packages which stand there now are the lock file's. */
export const markInstalled = () => writeFileSync(stamp, lockHash());

/** Installs the packages if there are none, or if the lock file asks for others. */
export const ensureInstalled = async () => {
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lockHash()) return;
  say('Installing the packages. This takes a minute or two.');
  // An install that breaks off must not look complete the next time.
  rmSync(stamp, {force: true});
  await run({
    command: 'npm',
    args: ['ci', '--include=dev'],
    // On Windows npm is a script, which only a shell can start.
    shell: process.platform === 'win32',
    failure: 'The packages could not be installed.',
  });
  markInstalled();
};
