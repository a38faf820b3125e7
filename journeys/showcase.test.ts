import type { Page } from '@playwright/test';

import { pages } from '../src/design_system/docs/pages';
import { expect, test } from './harness';
import { isWatched, takePicture } from './takePicture';

// The pictures tell enough, and a trace of all pages takes its time.
test.use({ trace: 'off' });

const names = Object.keys(pages).filter((name) => name !== 'Main');

/** Of the window in which nothing has to be scrolled. */
const heightOfContent = () => {
  const hidden = [...document.querySelectorAll('div')].map(
    (box) => box.scrollHeight - box.clientHeight,
  );
  return innerHeight + Math.max(...hidden);
};

/** The app's sizes follow the window that it started in. */
async function takeWholePicture(page: Page, name: string) {
  const height = await page.evaluate(heightOfContent);
  await page.setViewportSize({ width: 375, height });
  await takePicture(page, name);
  await page.setViewportSize({ width: 375, height: 812 });
}

for (const theme of ['light', 'dark']) {
  test(`every page of the showcase opens in the ${theme} theme`, async ({ page }) => {
    test.setTimeout(120_000);
    await page.goto(`/showcase?theme=${theme}`);
    const heading = page.getByText('Design System', { exact: true });
    await expect(heading).toBeVisible();

    for (const name of names) {
      await page.getByRole('button', { name: new RegExp(`^View ${name}( |$)`) }).click();
      const back = page.getByRole('button', { name: 'Back' }).first();
      await expect(back).toBeVisible();
      if (isWatched) await takeWholePicture(page, name);
      await back.click();
      await expect(heading).toBeVisible();
    }
  });
}
