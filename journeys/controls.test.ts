/*
 * Drives a slider and a dropdown on their showcase pages with mouse, touch and keyboard, and then
 * a dropdown on the start page. The steps of a test build on each other: every drag or key starts
 * from the value or the focus that the one before has left. The slider runs in both reading
 * directions with the same expected values, so only the sign of the distance and one arrow key
 * differ.
 */
import type { Locator, Page } from '@playwright/test';

import { drags } from './drags';
import { expect, test } from './harness';

const press = async (page: Page, ...keys: string[]) => {
  for (const key of keys) await page.keyboard.press(key);
};
const option = (page: Page, name: string) => page.getByRole('option', { name, exact: true });

for (const direction of ['left to right', 'right to left']) {
  const isMirrored = direction === 'right to left';

  test(`a slider from ${direction} goes with mouse, finger and keys`, async ({ page }) => {
    await page.goto(`/showcase/Slider${isMirrored ? '?rtl=1' : ''}`);
    const slider = page.getByRole('slider').first();
    const shows = (value: string) => expect(slider).toHaveAttribute('aria-valuenow', value);
    // Turns distances round for the mirrored slider: dragging by -60 px there must raise the value
    // just as 60 px does here.
    const forward = isMirrored ? -1 : 1;
    await shows('10');
    await drags.mouse(page, slider, { x: 60 * forward });
    await shows('14');
    // Goes back much further than the 60 px before, so the value ends at 1, the lower end, instead
    // of below it.
    await drags.finger(page, slider, { x: -200 * forward });
    await shows('1');

    await slider.focus();
    // Both keys raise by one, from 1 to 3. The sideways arrow follows the reading direction,
    // ArrowUp doesn't.
    await press(page, isMirrored ? 'ArrowLeft' : 'ArrowRight', 'ArrowUp');
    await shows('3');
    await press(page, 'End');
    await shows('20');
  });
}

const byMouse = (place: Locator) => place.click();
const byFinger = (place: Locator) => place.tap();

test('a dropdown is used by mouse, finger and keys', async ({ page }) => {
  await page.goto('/showcase/AutoComplete');
  const dropdown = page.getByRole('combobox').first();
  for (const [name, push] of [
    ['Option 1', byMouse],
    ['Option 2', byFinger],
  ] as const) {
    await push(dropdown);
    await push(option(page, name));
    await expect(dropdown).toHaveText(name);
  }

  // Nothing is focused here by hand: the keys rely on the dropdown having kept the focus after the
  // last choice.
  await press(page, 'ArrowDown');
  await page.keyboard.type('opt');
  await press(page, 'ArrowDown', 'ArrowDown', 'Enter');
  await expect(dropdown).toHaveText('Option 3');
  await expect(dropdown).toBeFocused();
});

test('a touch that closes a dropdown presses nothing else', async ({ page }) => {
  await page.goto('/');
  const country = page.getByRole('button', { name: 'Lithuania' });
  // Measured before the dropdown opens, because the later tap goes to bare coordinates. A tap on
  // the locator would wait for the button to be reachable.
  const place = (await country.boundingBox())!;
  await page.getByRole('combobox').tap();
  await expect(option(page, 'English')).toBeVisible();
  await page.touchscreen.tap(place.x + place.width / 2, place.y + place.height / 2);
  await expect(option(page, 'English')).toBeHidden();
  await expect(country).toBeVisible();
});
