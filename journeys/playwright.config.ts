import { defineConfig } from '@playwright/test';

import { findChromium } from '../scripts/findChromium';

/** A phone of common size. Each journey has a browser page and a demo backend of its own. */
export default defineConfig({
  testMatch: '*.test.ts',
  globalSetup: './setUp.ts',
  outputDir: '../.cache/journeys',
  reporter: 'list',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  use: {
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'America/New_York',
    screenshot: 'on',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
