import { defineConfig } from '@playwright/test';

import { findChromium } from '../scripts/findChromium';

// They know the demo operator, whichever is being built.
process.env.OPERATOR = 'demo';

// A folder for each run: two at once would clear away each other's pictures. Workers inherit the name.
const run = (process.env.JOURNEYS_RUN ??= `${process.pid}`);

/** A phone of common size. Each journey has a browser page and a demo backend of its own. */
export default defineConfig({
  testMatch: '*.test.ts',
  globalSetup: './setUp.ts',
  outputDir: `../.cache/journeys/${run}`,
  reporter: 'list',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // Slower than people: everything else that a change must pass runs beside it.
  expect: { timeout: 15_000 },
  // A finger's drag can lose a frame there. What needed its second try is listed as flaky.
  retries: 1,
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'America/New_York',
    // Sheets and drawers stand still at once, and so do their pictures. Each frame that nobody looks at costs time.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
    // It costs as much as the journey itself.
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: findChromium(),
      args: [
        // A journey is over before faster code has paid for its compiling.
        '--js-flags=--no-opt --no-maglev',
        // Each new window would load the address bar's suggestions, half as heavy as the app, and a spare process.
        '--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,SpareRendererForSitePerProcess',
      ],
    },
  },
});
