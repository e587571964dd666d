// Import this first: everything else counts on the Node version that package.json asks for.
import {readFileSync} from 'node:fs';

const {engines} = JSON.parse(
  readFileSync(new URL('../../package.json', import.meta.url), 'utf8'),
);
const [needed] = engines.node.match(/[\d.]+/);
const present = process.versions.node;

if (present.localeCompare(needed, 'en', {numeric: true}) < 0) {
  process.stderr.write(
    `Nexora needs Node ${needed} or newer. This is Node ${present}.\n`,
  );
  process.exit(1);
}
