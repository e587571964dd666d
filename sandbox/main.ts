import {parseArgs} from 'node:util';
import {startSandbox} from './server';

const {values} = parseArgs({
  options: {port: {type: 'string'}, state: {type: 'string'}},
});

const fail = (error: unknown) => {
  process.stderr.write(`The sandbox stopped. ${error}\n`);
  process.exit(1);
};

const main = async () => {
  const port = Number(values.port ?? process.env.PORT ?? 8200);
  const {url, close} = await startSandbox({port, stateFile: values.state});

  let stopping = false;
  const stop = () => {
    if (stopping) return;
    stopping = true;
    close().then(() => process.exit(0), fail);
  };
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);
  // A parent that goes away, killed even, must not leave the sandbox behind.
  process.on('disconnect', stop);

  process.stdout.write(`The sandbox listens on ${url}\n`);
  process.send?.({url});
};

main().catch(fail);
