import type { Page } from '@playwright/test';

import { test } from './harness';

/** Nobody looks at what `npm test` does. */
export const isWatched = !process.env.CI;

/** For people: what the screen looks like at this point of a journey. */
export async function takePicture(
  page: Page,
  name: string,
  path = test.info().outputPath(`${name}.png`),
) {
  if (isWatched) await page.screenshot({ path, scale: 'css' });
}
