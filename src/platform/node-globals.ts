import {Buffer} from 'buffer/';
import emulation from 'process/browser';

/**
 * Gives the script what the wallet and crypto packages take from Node. Big integers, text
 * encoding and URLs come with every engine that the app runs on.
 */
export const installNodeGlobals = () => {
  globalThis.process ??= emulation;
  for (const [name, member] of Object.entries(emulation)) {
    if (!(name in process)) Object.assign(process, {[name]: member});
  }
  Object.assign(process, {browser: false});
  Object.assign(process.env, {NODE_ENV: 'production'});
  globalThis.__dirname ??= '/';
  globalThis.__filename ??= '';
  Object.assign(globalThis, {Buffer: globalThis.Buffer ?? Buffer});
};
