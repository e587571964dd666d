/*
 * Starts the app on this machine: it sees to the packages and the web build, starts the sandbox
 * and then serves the build. The order matters, since `serveApp` needs both the build's folder and
 * the sandbox's address. `servers` collects what runs, and `stop` closes it, whether a signal, the
 * sandbox's end or a failed start calls for that.
 */
import './lib/check-node.mjs';
import {join} from 'node:path';
import {ensureWebBuild} from './lib/build.mjs';
import {ensureInstalled} from './lib/install.mjs';
import {report, say} from './lib/output.mjs';
import {root} from './lib/root.mjs';
import {startSandboxProcess} from './lib/sandbox.mjs';
import {serveApp} from './lib/serve.mjs';

const APP_PORT = 8100;
const SANDBOX_PORT = 8200;
const STATE_FILE = join(root, '.cache', 'sandbox', 'state.json');

const servers = [];
let stopping = false;

const stop = async code => {
  // Closing the sandbox settles its `exited`, whose handler calls `stop(1)`. Without this flag
  // that second call could end a Ctrl-C with code 1 instead of 0.
  if (stopping) return;
  stopping = true;
  await Promise.all(servers.map(server => server.close()));
  process.exit(code);
};

const start = async () => {
  await ensureInstalled();
  const folder = await ensureWebBuild();
  const sandbox = await startSandboxProcess({port: SANDBOX_PORT, stateFile: STATE_FILE});
  // Noted before the app is served, so that a stop in between closes the sandbox too.
  servers.push(sandbox);
  sandbox.exited.then(() => {
    if (!stopping) say('The sandbox has stopped by itself, so the app stops too.');
    stop(1);
  });
  const app = await serveApp({folder, port: APP_PORT, sandboxUrl: sandbox.url});
  servers.push(app);

  say('\nNexora is ready.\n');
  say(`  The app      ${app.url}`);
  say(`  Its servers  ${sandbox.url}\n`);
  const usual = `http://127.0.0.1:${APP_PORT}`;
  if (app.url !== usual) {
    say(`Port ${APP_PORT} is taken, so the app has another address this time.`);
    say(`A browser keeps data by address: wallets made at ${usual} don't show here.\n`);
  }
  say('Ctrl-C stops everything.');
};

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));
// When npm is ended, it ends only the shell between itself and this process.
if (process.env.npm_lifecycle_event) {
  const shell = process.ppid;
  setInterval(() => process.ppid !== shell && stop(0), 500);
}

start().catch(error => {
  if (stopping) return;
  report(error);
  stop(1);
});
