/*
 * Measures how fast the chains' code and the browser app are, and prints the figures beside their
 * limits without enforcing them. The chains' benchmark runs first, in a process of its own; then
 * the app is built, served with a sandbox and opened in Chromium. Each page is timed empty, filled
 * with wallets through the app's store, timed for how long a change blocks it, and loaded again
 * from what it saved. That last step depends on the earlier ones, because the wallets reach it
 * only through the browser's storage.
 */
import './lib/check-node.mjs';
import {execFileSync} from 'node:child_process';
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {exposeStore} from '../e2e/expose-store.mjs';
import {ensureWebBuild} from './lib/build.mjs';
import {ensureChromium} from './lib/chromium.mjs';
import {ensureInstalled} from './lib/install.mjs';
import {report, say} from './lib/output.mjs';
import {root} from './lib/root.mjs';
import {startSandboxProcess} from './lib/sandbox.mjs';
import {serveApp} from './lib/serve.mjs';

const RUNS = 15;
const WALLETS = 50;
const HISTORY_RECORDS = 100;

/**
 * Sorts a copy. With an even count it takes the upper of the two middle values.
 */
const median = numbers => numbers.toSorted((a, b) => a - b)[numbers.length >> 1];

/** Milliseconds from the start of the page load until the first screen stands there whole. */
const timeFirstScreen = async page => {
  // Returns as soon as the new document begins to arrive, so the wait below watches nearly the
  // whole load.
  await page.reload({waitUntil: 'commit'});
  // The condition ends in performance.now(), which counts from the start of this page load. It is
  // truthy, so it ends the wait and is itself the result.
  const shown = await page.waitForFunction(
    () =>
      !document.getElementById('first-picture') &&
      document.body.textContent.includes('OnboardingStart') &&
      performance.now(),
  );
  return shown.jsonValue();
};

/**
 * Puts wallets into the running app, as heavy as real ones, and lets the app save them. It
 * never saves what stands under `transactionHistory`; under any other name it does.
 */
const addWallets = async (page, historyField) => {
  // The function is run inside the page and can see nothing of this module, so the counts and the
  // field's name are handed over as arguments.
  await page.evaluate(
    ([walletCount, recordCount, field]) => {
      const hex = length =>
        Array.from({length}, () => Math.floor(Math.random() * 16).toString(16)).join('');
      const transaction = () => ({
        txid: hex(64),
        action: 'received',
        amount: 123456789,
        fees: 1410,
        time: 1798770000,
        confirmations: 12,
        outputs: [0, 1].map(() => ({address: hex(42), amount: 61728394, note: null})),
        inputs: [{txid: hex(64), address: hex(42), satoshis: 123458199, vout: 1}],
        message: null,
        customData: null,
      });
      const wallet = at => {
        const credentials = {
          version: 2,
          coin: 'btc',
          chain: 'btc',
          network: 'livenet',
          walletId: `wallet-${at}`,
          xPubKey: hex(111),
          requestPrivKey: hex(64),
          requestPubKey: hex(66),
          sharvoerId: hex(64),
          publicKeyRing: [{xPubKey: hex(111), requestPubKey: hex(66)}],
          personalEncryptingKey: hex(24),
          sharedEncryptingKey: hex(24),
          rootPath: "m/44'/0'/0'",
        };
        return {
          id: `wallet-${at}`,
          credentials,
          request: {baseUrl: 'https://nexora.example', credentials},
          balance: {sat: 123456789, crypto: '1.23456789', fiat: 98765.43},
          walletName: `Wallet ${at}`,
          receiveAddress: hex(42),
          pendingTxps: [],
          [field]: {
            transactions: Array.from({length: recordCount}, transaction),
            loadMore: true,
            hasConfirmingTxs: false,
          },
        };
      };
      const wallets = Array.from({length: walletCount}, (_, at) => wallet(at));
      const properties = {id: 'key-1', version: 1, xPrivKey: hex(111)};
      const key = {id: 'key-1', wallets, properties};
      // The action with which redux-persist hands stored state to the reducers, so the wallets
      // come in as if they had been read from storage.
      appStore.dispatch({
        type: 'persist/REHYDRATE',
        key: 'root',
        payload: {WALLET: {keys: {'key-1': key}}},
      });
    },
    [WALLETS, HISTORY_RECORDS, historyField],
  );
  // Time for the app to write the wallets down. A reload before that would find them missing.
  await page.waitForTimeout(1000);
};

/**
 * The longest time in which the page could do nothing else, from a change of the state until
 * long after it is saved. The page counts on by itself all the while.
 */
const timeBlocked = (page, action) =>
  page.evaluate(
    change =>
      new Promise(resolve => {
        // The page sends itself one message after another, each a task of its own, so a long gap
        // between two means that something else held the page. Nested timers would be slowed by
        // the browser to some 4 ms and blur short gaps.
        const {port1, port2} = new MessageChannel();
        const start = performance.now();
        let last = start;
        let longest = 0;
        let changed = false;
        port1.onmessage = () => {
          const now = performance.now();
          // Gaps count only from the change on. `last` is set before the dispatch below, so the
          // time of the dispatch itself falls into the next gap.
          if (changed) longest = Math.max(longest, now - last);
          last = now;
          // The first 50 ms pass without a change. Without an action the same clock runs on, which
          // gives the figure for an idle page.
          if (!changed && now - start > 50) {
            changed = true;
            if (change) appStore.dispatch(change);
          }
          if (now - start > 400) resolve(longest);
          else port2.postMessage(0);
        };
        port2.postMessage(0);
      }),
    action,
  );

const repeat = async task => {
  const results = [];
  for (let run = 0; run < RUNS; run += 1) results.push(await task(run));
  return results;
};

const show = (name, numbers, limit) => {
  const worst = Math.max(...numbers).toFixed(1);
  const middle = median(numbers).toFixed(1);
  say(
    `${name.padEnd(58)} ${middle.padStart(7)} ms   worst ${worst.padStart(7)} ms   ${limit}`,
  );
};

/** Measures with one stored state, in a browser that has no data yet. */
const measure = async (browser, url, historyField) => {
  // A page opened straight from the browser gets a context of its own, so nothing stored by an
  // earlier measurement is found.
  const page = await browser.newPage({viewport: {width: 390, height: 844}});
  await page.goto(url);
  // One load that isn't counted, so the first figure isn't worse merely for cold caches.
  await timeFirstScreen(page);
  const empty = await repeat(() => timeFirstScreen(page));

  await exposeStore(page);
  await addWallets(page, historyField);
  const idle = await repeat(() => timeBlocked(page, undefined));
  const appChange = await repeat(() =>
    timeBlocked(page, {type: 'APP/TOGGLE_HIDE_ALL_BALANCES'}),
  );
  // The value alternates between true and false, so each run changes the state again.
  const walletChange = await repeat(run =>
    timeBlocked(page, {
      type: 'persist/REHYDRATE',
      key: 'root',
      payload: {WALLET: {customizeNonce: run % 2 === 0}},
    }),
  );
  const full = await repeat(() => timeFirstScreen(page));
  // The reloads have thrown away the page's globals, and with them the exposed store.
  await exposeStore(page);
  const kept = await page.evaluate(
    () => appStore.getState().WALLET.keys['key-1']?.wallets.length,
  );
  // Had the wallets not been saved, the loads above would have timed an empty app and looked good.
  if (kept !== WALLETS) throw new Error(`${kept} of ${WALLETS} wallets were stored`);
  await page.close();

  show('First screen, empty state', empty, 'at most 2000 ms');
  // With medians of 300 and 240 ms, for example, this shows 1.25.
  const ratio = (median(full) / median(empty)).toFixed(2);
  show('First screen, stored state', full, `${ratio} times the first, at most 1.5`);
  show('Page blocked while nothing changes', idle, '');
  show('Page blocked by a small change of the settings', appChange, 'at most 16 ms');
  show('Page blocked by a small change among the wallets', walletChange, 'at most 16 ms');
};

const bench = async ({url}) => {
  // Loaded only now, after ensureInstalled() has run; a static import would be resolved before the
  // script's first step.
  const {chromium} = await import('@playwright/test');
  const browser = await chromium.launch({executablePath: await ensureChromium()});
  say(`\nMedian and worst of ${RUNS} runs, in Chromium on this machine, with ${WALLETS}`);
  say(`wallets of ${HISTORY_RECORDS} history records each.`);
  say('\nAs the app stores them, which is without their histories:');
  await measure(browser, url, 'transactionHistory');
  say('\nWith the histories stored too, to see how much room there is:');
  await measure(browser, url, 'storedHistory');
  await browser.close();
};

const folder = mkdtempSync(join(tmpdir(), 'nexora-bench-'));
try {
  await ensureInstalled();
  // Blocks until the other benchmark has ended, so the two never compete for the machine. A
  // failing exit code throws and skips the browser part.
  execFileSync(process.execPath, ['--import', 'tsx', 'scripts/bench-chain.ts'], {
    cwd: root,
    stdio: 'inherit',
  });
  const build = await ensureWebBuild();
  const sandbox = await startSandboxProcess({
    port: 0,
    stateFile: join(folder, 'state.json'),
  });
  const app = await serveApp({folder: build, port: 0, sandboxUrl: sandbox.url});
  await bench(app);
  // Both must have ended before the folder is removed below, since the sandbox's state file lies
  // in it.
  await Promise.all([app.close(), sandbox.close()]);
} catch (error) {
  report(error);
  // Only sets the code; process.exit() would end the script before the folder is removed.
  process.exitCode = 1;
} finally {
  rmSync(folder, {recursive: true, force: true});
}
