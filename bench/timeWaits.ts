/*
 * Plays a signed-in driver's way to a charge and times four waits on it, with answers as late as
 * the caller wants. A stopwatch is put into the page before the app starts; it takes the time in
 * the browser itself, frame by frame. The steps build on each other: the pin opens the drawer, the
 * drawer leads to the start screen, and there a live event changes the text.
 */
import type { Browser } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { operationNames } from '../demo-backend/server/operationRoutes';
import { storeLogin } from '../journeys/storeLogin';

export const waitNames = {
  charger: 'signed-in start to first charger',
  drawer: 'press on a pin to its drawer',
  start: 'press on "Show" to the start screen',
  event: 'live event to changed text',
};
export type Waits = Record<keyof typeof waitNames, number>;

const ORDER = '/?position=52.3724,4.9003';

/** Of a signed-in driver. Each answer comes so many milliseconds late. */
export async function openPhone(browser: Browser, backend: DemoBackend, delayMs: number) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    baseURL: backend.url,
  });
  // Has to come before the first navigation: such a script runs in a page before the page's own
  // ones.
  await context.addInitScript(addStopwatch);
  const page = await context.newPage();
  await storeLogin(page, backend, 'full');
  for (const operation of operationNames) {
    // Only a delay is scripted, so the backend still answers with its own data. An answer scripted
    // for an operation before this is replaced.
    backend.control.answers({ operation, answers: [{ delayMs }], repeat: true });
  }
  return page;
}

/** Milliseconds that a signed-in driver waits on his way to a charge, by what he waits for. */
export async function timeWaits(
  browser: Browser,
  backend: DemoBackend,
  delayMs: number,
): Promise<Waits> {
  const { control } = backend;
  control.reset();
  const page = await openPhone(browser, backend, delayMs);
  const timePress = (pressed: string, awaited: string) =>
    page.evaluate((names) => window.timePress(...names), [pressed, awaited] as const);

  await page.goto(ORDER);
  const charger = await page.evaluate(() => window.untilStill('marker-pin-2'));
  // He looks around.
  await page.waitForTimeout(1000);
  const drawer = await timePress('marker-pin-2', 'Start Nav');
  await page.getByRole('button', { name: /^Type 2/ }).click();
  // The button has to stand still first, or the rest of the drawer's movement would count as part
  // of the next wait.
  await page.evaluate(() => window.untilStill('Show 5012'));
  const start = await timePress('Show 5012', 'Start Charging');

  const evse = 'locations.2.zones.0.evses.1';
  // An event only reports the change. The state is changed before it, so that an app that reads
  // the plug again finds the same as the event says.
  control.changeState({ path: `${evse}.status`, value: 'occupied' });
  control.changeState({ path: `${evse}.isAvailable`, value: false });
  const payload = { location_id: 2, evse_id: '22', reservation_id: null };
  const sent = Date.now();
  control.event({ event: 'listenToEVSEUnavailable', payload });
  await page.evaluate(() => window.untilStill('Occupied by another user'));
  // The start is taken from this process's clock and the end from the page's. Both run on the same
  // machine, so Date.now() can be compared; performance.now() could not.
  const event = (await page.evaluate(() => Date.now())) - sent;
  await page.context().close();
  return { charger, drawer, start, event };
}

declare global {
  interface Window {
    findNamed: (name: string) => HTMLElement | null;
    /** When what bears that name, text or test id first stands still in sight. */
    untilStill: (name: string) => Promise<number>;
    timePress: (pressed: string, awaited: string) => Promise<number>;
  }
}

/**
 * It is sent to the page as text and runs there, so it can use nothing from this module.
 */
function addStopwatch() {
  window.findNamed = (name) => {
    // The name is put between double quotes, so it must not contain any. A text has to match as a
    // whole.
    const path = `//*[@data-testid="${name}" or @aria-label="${name}" or text()="${name}"]`;
    return document.evaluate(path, document, null, 9).singleNodeValue as HTMLElement | null;
  };
  window.untilStill = async (name) => {
    for (let last = { place: '', at: 0 }; ;) {
      await new Promise(requestAnimationFrame);
      const at = performance.now();
      const box = window.findNamed(name)?.getBoundingClientRect();
      const isInSight =
        box &&
        box.top >= 0 &&
        box.left >= 0 &&
        box.bottom <= innerHeight &&
        box.right <= innerWidth;
      const place = isInSight ? `${Math.round(box.top)} ${Math.round(box.left)}` : '';
      // Still means the same rounded place in two frames running, and the first of them counts:
      // "40 10" at 100 ms, "52 10" at 116 and again at 132 give 116. Out of sight the place is
      // empty, so the comparison starts anew. There is no limit to the wait.
      if (place && place === last.place) return last.at;
      last = { place, at };
    }
  };
  window.timePress = async (pressed, awaited) => {
    const start = performance.now();
    // Clicked from within the page, so that no time for a message from the test is counted.
    window.findNamed(pressed)!.click();
    return (await window.untilStill(awaited)) - start;
  };
}
