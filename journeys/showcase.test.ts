import { pages } from '../src/design_system/docs/pages';
import { expect, test } from './harness';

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
      // A picture shows the whole page. The app's sizes follow the window that it started in.
      const height = await page.evaluate(heightOfContent);
      await page.setViewportSize({ width: 375, height });
      await page.screenshot({ path: test.info().outputPath(`${name}.png`), scale: 'css' });
      await page.setViewportSize({ width: 375, height: 812 });
      await back.click();
      await expect(heading).toBeVisible();
    }
  });
}
