import {spawn} from 'node:child_process';
import {resolve as absolute} from 'node:path';
import {Failure} from './output.mjs';
import {freePort} from './ports.mjs';
import {root} from './root.mjs';

/** Two sandboxes that write one file would undo each other's changes. */
const refuseSecond = async (port, stateFile) => {
  const url = `http://127.0.0.1:${port}`;
  const health = await fetch(`${url}/health`, {signal: AbortSignal.timeout(1000)})
    .then(answer => answer.json())
    .catch(() => undefined);
  if (health?.stateFile === stateFile) {
    throw new Failure(`Nexora's servers already run, at ${url}. Stop them first.`);
  }
};

/**
 * Starts the outside servers' stand-ins as a process of their own, on the wanted port or on
 * the next free one. They end with this process, however it ends.
 * @param {{port: number, stateFile: string}} options
 * @returns {Promise<{url: string, close: () => Promise<void>, exited: Promise<void>}>}
 */
export const startSandboxProcess = async options => {
  const stateFile = absolute(options.stateFile);
  const port = await freePort(options.port);
  for (let taken = options.port; taken < port; taken++)
    await refuseSecond(taken, stateFile);

  const child = spawn(
    process.execPath,
    ['--import', 'tsx', 'sandbox/main.ts', '--port', String(port), '--state', stateFile],
    {cwd: root, stdio: ['ignore', 'ignore', 'inherit', 'ipc']},
  );
  const exited = new Promise(resolve => child.once('exit', () => resolve()));
  const url = await new Promise((resolve, reject) => {
    child.on('message', message => message.url && resolve(message.url));
    exited.then(() => reject(new Failure('The sandbox could not be started.')));
  });
  return {
    url,
    exited,
    close: () => {
      // The sandbox saves its state and ends when this line is cut.
      if (child.connected) child.disconnect();
      return exited;
    },
  };
};
