/*
 * Gives the path of a Chromium that can be started. CHROMIUM_PATH comes first, then the folders in
 * PATH, then the usual places on a Mac. Only if all of these fail does it install one, which needs
 * root and apt-get; otherwise it ends with advice for the user.
 */
import {accessSync, constants} from 'node:fs';
import {delimiter, join} from 'node:path';
import {Failure, say} from './output.mjs';
import {run} from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC_APPS = [
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
];

const canRun = path => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const find = names => {
  const folders = (process.env.PATH ?? '').split(delimiter);
  // Names go before folders: a chromium in the last folder wins over a google-chrome in the first.
  return names.flatMap(name => folders.map(folder => join(folder, name))).find(canRun);
};

const install = async () => {
  // Windows has no getuid, and there this is simply false.
  const isRoot = process.getuid?.() === 0;
  if (!isRoot || !find(['apt-get'])) {
    throw new Failure(
      'The tests walk through the app in Chromium, and there is none here. Install it ' +
        '(on Debian and Ubuntu: sudo apt-get install chromium), or set CHROMIUM_PATH to ' +
        'where it stands.',
    );
  }
  say('Installing Chromium.');
  const failure = 'Chromium could not be installed.';
  const env = {DEBIAN_FRONTEND: 'noninteractive'};
  await run({command: 'apt-get', args: ['update'], env, failure});
  await run({command: 'apt-get', args: ['install', '-y', 'chromium'], env, failure});
};

/**
 * Finds a Chromium, or installs one where that needs no question.
 * @returns {Promise<string>} its path
 */
export const ensureChromium = async () => {
  const {CHROMIUM_PATH} = process.env;
  if (CHROMIUM_PATH) {
    return CHROMIUM_PATH;
  }
  const present = find(NAMES) ?? MAC_APPS.find(canRun);
  if (present) {
    return present;
  }
  await install();
  // The installation gives no path, so PATH is searched again.
  return find(NAMES);
};
