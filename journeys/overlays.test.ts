import type { Page } from '@playwright/test';

import { drags } from './drags';
import { expect, test } from './harness';

const button = (page: Page, name: string) => page.getByRole('button', { name });
const handle = (page: Page) => page.getByRole('slider');

// Here it matters how they move.
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

// A map with a drawer, and a sheet and a question over it.
test.beforeEach(async ({ page }) => {
  await page.goto('/showcase/MapDemo');
  await button(page, 'Harbour').click();
  await expect(button(page, 'Prices')).toBeInViewport({ ratio: 1 });
});

for (const [by, drag] of Object.entries(drags)) {
  test(`a drawer is raised, lowered and closed by ${by}`, async ({ page }) => {
    const farButton = button(page, 'Report a fault');
    await expect(farButton).not.toBeInViewport();
    await expect(handle(page)).toHaveAccessibleName('Harbour');
    await drag(page, handle(page), { y: -400 });
    await expect(farButton).toBeInViewport({ ratio: 1 });
    await drag(page, page.getByText('Two charge points'), { y: 400 });
    await expect(handle(page)).toHaveAttribute('aria-valuenow', '0');
    await expect(farButton).not.toBeInViewport();
    await drag(page, handle(page), { y: 150 });
    await expect(button(page, 'Prices')).toBeHidden();
  });

  test(`a sheet is dragged away by ${by}, and comes back when it was little`, async ({ page }) => {
    await button(page, 'Prices').click();
    const title = page.getByRole('dialog').getByText('Prices');
    await expect(title).toBeInViewport();
    await drag(page, title, { y: 60 });
    await expect(title).toBeInViewport();
    await drag(page, title, { y: 250 });
    await expect(title).toBeHidden();
  });
}

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test.describe(`motion: ${reducedMotion}`, () => {
    test.use({ contextOptions: { reducedMotion } });

    test('a drawer keeps its place in a window of another height', async ({ page }) => {
      const resize = (height: number) => page.setViewportSize({ width: 375, height });
      await resize(600);
      await button(page, 'Prices').click();
      await button(page, 'Close').click();
      await expect(button(page, 'Prices')).toBeInViewport({ ratio: 1 });
      await page.keyboard.press('Escape');
      await expect(button(page, 'Prices')).toBeHidden();
      await resize(900);
      await expect(page.getByText('Opening hours')).not.toBeInViewport();
    });
  });
}

test('keys lead through drawer, sheet and question, and back', async ({ page }) => {
  const focused = page.locator('*:focus');
  const press = (...keys: string[]) =>
    keys.reduce((before, key) => before.then(() => page.keyboard.press(key)), Promise.resolve());

  await press('Tab');
  await expect(focused).toHaveText('Prices');
  await press('Enter', 'Tab');
  await expect(focused).toHaveText('Close');
  await press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(focused).toHaveText('Prices');

  await press('Tab');
  await expect(button(page, 'Report a fault')).toBeInViewport({ ratio: 1 });
  await press('Enter');
  await expect(page.getByRole('alertdialog', { name: 'Report a fault?' })).toBeVisible();
  await press('Escape');
  await expect(focused).toHaveText('Report a fault');

  await press('Escape');
  await expect(button(page, 'Prices')).toBeHidden();
  await expect(focused).toHaveAccessibleName('Harbour');
});
