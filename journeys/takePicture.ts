import type { Page } from '@playwright/test';

import { test } from './harness';

/** For people: what the screen looks like at this point of a journey. */
export const takePicture = (page: Page, name: string) =>
  page.screenshot({ path: test.info().outputPath(`${name}.png`) });
