import {createHash} from 'node:crypto';
import {existsSync, readdirSync, readFileSync, rmSync, statSync} from 'node:fs';
import {rename} from 'node:fs/promises';
import {join} from 'node:path';
import {say} from './output.mjs';
import {root} from './root.mjs';
import {run} from './run.mjs';

/** All that goes into the browser app. */
const SOURCES = [
  'index.ts',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package.json',
  'package-lock.json',
  'public',
  'assets',
  'locales',
  'modules',
  'src',
];
const NO_SOURCE = /(^|[\\/])\.|\.test\.tsx?$/;

/** Every finished build has a folder of its own here, named by the hash of its sources. */
const builds = join(root, '.cache', 'web');
const OLD_AFTER_MS = 10 * 60_000;

const filesOf = path => {
  const info = statSync(join(root, path), {throwIfNoEntry: false});
  if (!info?.isDirectory()) return info ? [path] : [];
  const names = readdirSync(join(root, path)).filter(name => !NO_SOURCE.test(name));
  return names.sort().flatMap(name => filesOf(`${path}/${name}`));
};

const sourceHash = () => {
  const hash = createHash('sha256');
  for (const file of SOURCES.flatMap(filesOf)) {
    const content = readFileSync(join(root, file));
    hash.update(`${file}\0${content.length}\0`).update(content);
  }
  return hash.digest('hex').slice(0, 20);
};

/** Servers are chosen when the page is served, so no address may get into the build. */
const withoutSettings = () => {
  const names = Object.keys(process.env).filter(name => name.startsWith('EXPO_PUBLIC_'));
  return Object.fromEntries(names.map(name => [name, undefined]));
};

/** Old builds, and what builds that broke off have left. */
const removeOldBuilds = () => {
  for (const name of readdirSync(builds)) {
    const path = join(builds, name);
    const info = statSync(path, {throwIfNoEntry: false});
    if (info && Date.now() - info.mtimeMs > OLD_AFTER_MS) {
      rmSync(path, {recursive: true, force: true});
    }
  }
};

/**
 * Builds the browser app if its sources changed since the last time.
 * @returns {Promise<string>} the folder it stands in
 */
export const ensureWebBuild = async () => {
  const hash = sourceHash();
  const folder = join(builds, hash);
  if (existsSync(folder)) return folder;

  say('Building the app. This takes about half a minute.');
  const unfinished = `${folder}.${process.pid}`;
  await run({
    command: process.execPath,
    args: [
      join(root, 'node_modules', 'expo', 'bin', 'cli'),
      ...['export', '--platform', 'web', '--output-dir', unfinished],
    ],
    env: {
      ...withoutSettings(),
      NODE_ENV: 'production',
      CI: '1',
      NO_COLOR: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_NO_DOTENV: '1',
    },
    failure: 'The app could not be built.',
  });
  removeOldBuilds();
  // A file was saved meanwhile: nobody knows which state went in, so it serves only once.
  if (sourceHash() !== hash) return unfinished;
  // Another command may have finished the same build first.
  if (existsSync(folder)) return folder;
  await rename(unfinished, folder);
  return folder;
};
