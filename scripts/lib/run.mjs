import {spawn} from 'node:child_process';
import {Failure} from './output.mjs';
import {root} from './root.mjs';

/**
 * Runs a command in the project's folder to its end. Its output is shown only if it fails,
 * after the sentence `failure`.
 * @param {{command: string, args: string[], env?: NodeJS.ProcessEnv, shell?: boolean, failure: string}} task
 * @returns {Promise<void>}
 */
export const run = ({command, args, env, shell, failure}) =>
  new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd: root,
      env: {...process.env, ...env},
      shell,
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const collect = chunk => {
      output += chunk;
    };
    child.stdout.setEncoding('utf8').on('data', collect);
    child.stderr.setEncoding('utf8').on('data', collect);

    // Whoever stops the command that waits here stops this one as well.
    const kill = () => child.kill();
    process.once('exit', kill);
    child.once('error', error => reject(new Failure(`${failure}\n${error.message}`)));
    child.once('close', code => {
      process.off('exit', kill);
      if (code === 0) resolve();
      else reject(new Failure(`${failure} This is what it said:\n\n${output.trim()}`));
    });
  });
