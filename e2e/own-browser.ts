import {spawn} from 'node:child_process';
import {createInterface} from 'node:readline';
import {chromium} from '@playwright/test';
import {ensureChromium} from '../scripts/lib/chromium.mjs';

const FLAGS = [
  '--headless',
  '--disable-gpu',
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  // Connecting while the browser opens a page of its own sometimes never ends.
  '--no-startup-window',
  '--remote-debugging-port=0',
];

/** A browser of our own over a folder that outlives it, and that can be killed at any time. */
export const startOwnBrowser = async (folder: string) => {
  const flags = process.getuid?.() === 0 ? [...FLAGS, '--no-sandbox'] : FLAGS;
  const child = spawn(
    await ensureChromium(),
    [...flags, `--user-data-dir=${folder}`],
    // A group of its own, so that its helper processes die with it.
    {detached: true, stdio: ['ignore', 'ignore', 'pipe']},
  );
  const exited = new Promise(resolve => child.once('exit', resolve));
  const address = await new Promise<string>((resolve, reject) => {
    createInterface(child.stderr).on('line', line => {
      const [, found] = line.match(/DevTools listening on (\S+)/) ?? [];
      if (found) resolve(found);
    });
    exited.then(() => reject(new Error('The browser ended before it was ready')));
  });
  const browser = await chromium.connectOverCDP(address);
  const [context] = browser.contexts();
  if (!context || !child.pid) throw new Error('The browser has no window');
  const group = -child.pid;
  const killNow = () => process.kill(group, 'SIGKILL');
  // A test that fails ends its worker, and must not leave the browser behind.
  process.once('exit', killNow);
  return {
    page: await context.newPage(),
    kill: async () => {
      process.off('exit', killNow);
      killNow();
      await exited;
    },
  };
};
