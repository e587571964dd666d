/*
 * Runs the project's checks side by side and adds up their results. Each entry of `checks` has a
 * `task` that runs a tool and a `count` that turns the outcome into numbers of passed and failed
 * tests. `runCheck` turns a rejected task into a failed count, so one broken check doesn't keep
 * the others from finishing. The exit code is 1 if anything failed or the packages could not be
 * installed.
 */
import './lib/check-node.mjs';
import {mkdirSync, readFileSync, rmSync} from 'node:fs';
import {join} from 'node:path';
import {ensureWebBuild} from './lib/build.mjs';
import {ensureChromium} from './lib/chromium.mjs';
import {ensureInstalled} from './lib/install.mjs';
import {report, say} from './lib/output.mjs';
import {root} from './lib/root.mjs';
import {run} from './lib/run.mjs';

const reports = join(root, '.cache', 'reports');
const unitReport = join(reports, 'unit.json');
const journeyReport = join(reports, 'journeys.json');

const readReport = path => JSON.parse(readFileSync(path, 'utf8'));

/** Runs a program that a package brought along. */
const tool = (path, ...args) => ({
  command: process.execPath,
  args: [join(root, 'node_modules', path), ...args],
  failure: 'This check failed.',
});

/** A check without tests of its own counts as one. */
const one = failed => ({passed: failed ? 0 : 1, failed: failed ? 1 : 0});

const checks = [
  {
    name: 'Format and lint',
    task: () => run(tool('@biomejs/biome/bin/biome', 'ci', '--error-on-warnings')),
    count: one,
  },
  {
    name: 'Types',
    task: () => run(tool('typescript/bin/tsc', '--noEmit')),
    count: one,
  },
  {
    name: 'Tests',
    task: () => run(tool('jest/bin/jest.js', '--json', `--outputFile=${unitReport}`)),
    count: () => {
      const {numPassedTests, numFailedTests, numRuntimeErrorTestSuites} =
        readReport(unitReport);
      // A test file that breaks before its tests run adds no failed test, so such files are added:
      // 2 failed tests and 1 broken file make 3.
      return {passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites};
    },
  },
  {
    name: 'Android bundle',
    task: () =>
      run({
        ...tool(
          'expo/bin/cli',
          ...['export', '--platform', 'android', '--output-dir', '.cache/android'],
        ),
        env: {CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', NO_COLOR: '1'},
      }),
    count: one,
  },
  {
    name: 'Journeys in the browser',
    task: async () => {
      const CHROMIUM_PATH = await chromium;
      await ensureWebBuild();
      const env = {CHROMIUM_PATH, JOURNEYS_REPORT: journeyReport};
      const config = 'e2e/playwright.config.ts';
      await run({...tool('@playwright/test/cli.js', 'test', '-c', config), env});
    },
    count: () => {
      const {expected, unexpected, flaky} = readReport(journeyReport).stats;
      // A flaky test failed at first and passed when tried again, so it counts as passed.
      return {passed: expected + flaky, failed: unexpected};
    },
  },
];

const runCheck = async ({name, task, count}) => {
  const start = Date.now();
  const error = await task().then(
    () => undefined,
    thrown => thrown,
  );
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  say(`${error ? 'FAILED' : 'passed'}  ${name} (${seconds} s)`);
  if (error) report(error);
  try {
    const {passed, failed} = count(error);
    // A run that failed without a failed test, such as one that broke off, failed all the same.
    return {passed, failed: error ? Math.max(failed, 1) : failed};
  } catch {
    // Without a readable report there are no numbers, so the check counts as one failure, even if
    // its task passed.
    return one(true);
  }
};

// Reports of an earlier run must go, or a tool that breaks off before it writes would be counted
// by old numbers.
rmSync(reports, {recursive: true, force: true});
mkdirSync(reports, {recursive: true});

// The browser may take as long to install as the packages.
const chromium = ensureChromium();
// The install may fail before the journeys wait for it, and Node would end the process over the
// unhandled rejection. They still get the error, since they await `chromium` itself.
chromium.catch(() => {});
try {
  await ensureInstalled();
  const results = await Promise.all(checks.map(runCheck));
  const sum = key => results.reduce((total, result) => total + result[key], 0);
  say(`\n${sum('passed')} passed, ${sum('failed')} failed`);
  process.exitCode = sum('failed') > 0 ? 1 : 0;
} catch (error) {
  report(error);
  process.exitCode = 1;
}
