import type { Page } from '@playwright/test';

/** What the app has asked of the map so far, without what the map has told. */
export const flightsOf = (page: Page) =>
  page.evaluate(() =>
    window.device
      .calls()
      .map(({ name }) => name)
      .filter((name) => /^map\.(animate|fit)/.test(name)),
  );
