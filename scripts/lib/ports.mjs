import {createServer} from 'node:net';
import {Failure} from './output.mjs';

const TRIES = 20;

const isFree = port =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

/** The first free port from the wanted one on. Port 0 stays 0: the system chooses. */
export const freePort = async wanted => {
  for (let port = wanted; port < wanted + TRIES; port++) {
    if (await isFree(port)) return port;
  }
  throw new Failure(`The ports from ${wanted} to ${wanted + TRIES - 1} are all taken.`);
};
