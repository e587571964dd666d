import {mkdtemp, rm} from 'node:fs/promises';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {test as base} from '@playwright/test';
import {startSandboxProcess} from '../scripts/lib/sandbox.mjs';
import {serveApp} from '../scripts/lib/serve.mjs';

interface Servers {
  appUrl: string;
  sandboxUrl: string;
}

/** A test with the app at `baseURL` and a sandbox that no other worker uses. */
export const test = base.extend<object, {servers: Servers}>({
  servers: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner takes nothing but a pattern here.
    async ({}, use) => {
      const folder = await mkdtemp(join(tmpdir(), 'nexora-journey-'));
      const sandbox = await startSandboxProcess({
        port: 0,
        stateFile: join(folder, 'state.json'),
      });
      const app = await serveApp({
        folder: process.env.APP_BUILD ?? '',
        port: 0,
        sandboxUrl: sandbox.url,
      });
      await use({appUrl: app.url, sandboxUrl: sandbox.url});
      await app.close();
      await sandbox.close();
      await rm(folder, {recursive: true, force: true});
    },
    {scope: 'worker'},
  ],
  baseURL: async ({servers}, use) => use(servers.appUrl),
});

export {expect} from '@playwright/test';
