import type { Locator, Page } from '@playwright/test';

type Drag = (page: Page, place: Locator, distance: { x?: number; y?: number }) => Promise<void>;

/** Both drag from the upper edge of a place. */
export const drags: Record<'mouse' | 'finger', Drag> = {
  async mouse(page, place, { x = 0, y = 0 }) {
    const start = await topOf(place);
    await page.mouse.move(start.x, start.y);
    await page.mouse.down();
    await page.mouse.move(start.x + x, start.y + y, { steps: 10 });
    await page.mouse.up();
  },

  async finger(page, place, { x = 0, y = 0 }) {
    const start = await topOf(place);
    const devTools = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove', part: number) =>
      devTools.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: [{ x: start.x + x * part, y: start.y + y * part }],
      });
    await touch('touchStart', 0);
    for (let step = 1; step <= 10; step++) await touch('touchMove', step / 10);
    await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  },
};

const topOf = async (place: Locator) => {
  const { x, y, width } = (await place.boundingBox())!;
  return { x: x + width / 2, y: y + 5 };
};
