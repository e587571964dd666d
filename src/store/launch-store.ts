import {bitcoin, bitcoinCash, dogecoin, litecoin} from '@/lib/chain/bitcoin/coins';

/** For tests: a new run of the app, with fresh copies of its modules and its state loaded. */
export const launchStore = async () => {
  jest.resetModules();
  // The libraries of the coins refuse to be loaded twice in a process, and this is a new one.
  for (const {globalMarker} of [bitcoin, bitcoinCash, dogecoin, litecoin]) {
    Reflect.deleteProperty(globalThis, globalMarker);
  }
  const {getStore} = jest.requireActual<typeof import('@/store/store')>('@/store/store');
  const {store, persistor} = getStore();
  await new Promise<void>(resolve => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
  await settle();
  const save = async () => {
    await persistor.flush();
    await settle();
  };
  return {store, save};
};

/** Lets happen what was put off until after a dispatch. */
const settle = () => new Promise(resolve => setImmediate(resolve));
