import type { Browser, Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { storeLogin } from '../journeys/storeLogin';

const SLOWDOWN = 4;
const STEPS = 240;
const MIDDLE = { x: 190, y: 400 };

/** As many as one read of the map brings, all of them in sight of its opening or close to that. */
const pins = Array.from({ length: 500 }, (_, index) => ({
  id: index + 1000,
  geo: `${52.3625 + 0.0006 * (index % 25)},${4.89 + 0.0008 * Math.floor(index / 25)}`,
  av: `${index % 3},1,0`,
  currentTypes: (index % 3) + 1,
}));

/** Milliseconds of work for each picture of a dragged map, on a processor that is slowed down fourfold. */
export async function timePanning(browser: Browser, backend: DemoBackend) {
  const { control, url } = backend;
  control.changeState({ path: 'settings.global.features.pins.isGroupingEnabled', value: false });
  control.answers({
    operation: 'locations.getPins',
    answers: [{ status: 200, body: { pins } }],
    repeat: true,
  });
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    baseURL: url,
  });
  const page = await context.newPage();
  await storeLogin(page, backend, 'full');
  await page.goto('/?position=52.37,4.898');
  await page
    .getByTestId(/^marker-pin/)
    .nth(pins.length - 1)
    .waitFor({ state: 'attached' });

  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const withPins = await timeDrag(browser, page);
  await page.addStyleTag({ content: '[data-testid^=marker] { display: none !important }' });
  const withoutPins = await timeDrag(browser, page);
  await context.close();
  return { withPins, withoutPins };
}

async function timeDrag(browser: Browser, page: Page) {
  // By itself the other one would bring all categories, which slow down what they measure.
  const categories = ['devtools.timeline', 'disabled-by-default-devtools.timeline'];
  await browser.startTracing(page, { categories });
  await drag(page);
  const trace = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: Event[] };
  return addUpFrames(trace.traceEvents);
}

/** Farther than the ground that a resting map has prepared. */
async function drag(page: Page) {
  await page.mouse.move(MIDDLE.x, MIDDLE.y);
  await page.mouse.down();
  for (let step = 0; step < STEPS; step++) {
    const angle = (step / 40) * 2 * Math.PI;
    await page.mouse.move(MIDDLE.x + 600 * Math.sin(angle), MIDDLE.y + 1000 * Math.sin(angle / 2));
  }
  await page.mouse.up();
}

interface Event {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds, as both durations. */
  ts: number;
  dur?: number;
  /** Only what the thread itself has worked: other programs on the machine don't count. */
  tdur?: number;
  args?: { data?: { type?: string } };
}

/** The tasks that make a picture: they follow the mouse, run scripts, lay out and paint. */
function addUpFrames(events: Event[]) {
  // The browser draws other pages as well.
  const drag = events.find(
    ({ name, args }) => name === 'EventDispatch' && args?.data?.type === 'pointermove',
  );
  const isOfPage = ({ pid, tid }: Event) => pid === drag?.pid && tid === drag.tid;
  const ends = events.filter((event) => event.name === 'Commit' && isOfPage(event));
  return events
    .filter((event) => event.name === 'RunTask' && isOfPage(event))
    .filter(({ ts, dur = 0 }) => ends.some((end) => end.ts >= ts && end.ts < ts + dur))
    .map(({ tdur = 0 }) => tdur / 1000);
}
