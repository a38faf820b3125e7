import path from 'node:path';

import { defineConfig } from '@playwright/test';

import journeys from '../playwright.config';

/** Every answer to every screen. */
export default defineConfig(journeys, {
  testMatch: 'everyAnswer.ts',
  globalSetup: path.join(__dirname, '..', 'setUp.ts'),
  outputDir: path.join(__dirname, '..', journeys.outputDir!),
  timeout: 180_000,
  workers: 3,
  retries: 0,
  use: {
    trace: 'off',
    screenshot: 'only-on-failure',
    deviceScaleFactor: 1,
  },
});
