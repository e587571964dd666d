import {ensureWebBuild} from '../scripts/lib/build.mjs';

/** The journeys go through the same build that the start command serves. */
export default async () => {
  process.env.APP_BUILD = await ensureWebBuild();
};
