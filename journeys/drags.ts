import type { Locator, Page } from '@playwright/test';

interface Point {
  x: number;
  y: number;
}
interface Pointer {
  down: (at: Point) => Promise<unknown>;
  move: (to: Point) => Promise<unknown>;
  up: () => Promise<unknown>;
}
type Drag = (page: Page, place: Locator, distance: Partial<Point>) => Promise<void>;

const dragWith =
  (take: (page: Page) => Promise<Pointer>): Drag =>
  async (page, place, { x = 0, y = 0 }) => {
    const pointer = await take(page);
    // Waits until the place stands still.
    await place.hover({ trial: true });
    const box = (await place.boundingBox())!;
    const pointAt = (part: number) => ({
      x: box.x + box.width / 2 + x * part,
      y: box.y + 5 + y * part,
    });

    await pointer.down(pointAt(0));
    for (let step = 1; step < 10; step++) await pointer.move(pointAt(step / 10));
    // What is let go in full flight goes on by itself, as far as the machine is fast.
    await page.waitForTimeout(100);
    await pointer.move(pointAt(1));
    await pointer.up();
  };

/** Both drag a place from its upper edge, and let go gently. */
export const drags = {
  mouse: dragWith(async ({ mouse }) => ({
    async down({ x, y }) {
      await mouse.move(x, y);
      await mouse.down();
    },
    move: ({ x, y }) => mouse.move(x, y),
    up: () => mouse.up(),
  })),

  finger: dragWith(async (page) => {
    const devTools = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
      devTools.send('Input.dispatchTouchEvent', { type, touchPoints });
    return {
      down: (at) => touch('touchStart', at),
      move: (to) => touch('touchMove', to),
      up: () => touch('touchEnd'),
    };
  }),
};
