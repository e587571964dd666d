import {defineConfig} from '@playwright/test';
import {ensureChromium} from '../scripts/lib/chromium.mjs';

export default defineConfig({
  testDir: '.',
  testMatch: '*.journey.ts',
  outputDir: '../.cache/journeys',
  globalSetup: './build-app.ts',
  fullyParallel: true,
  workers: 4,
  timeout: 30_000,
  reporter: process.env.JOURNEYS_REPORT
    ? [['json', {outputFile: process.env.JOURNEYS_REPORT}], ['line']]
    : 'list',
  use: {
    viewport: {width: 390, height: 844},
    screenshot: 'only-on-failure',
    launchOptions: {executablePath: await ensureChromium()},
  },
});
