import type { Page, Request } from '@playwright/test';

import type { DemoBackend } from '../../demo-backend';
import { storeLogin } from '../storeLogin';
import { plain } from './judge';
import type { Screen, Step, Typing } from './screens';
import { witness, type Sight } from './witness';

const LOOK_MS = 3000;
const STEPS_MS = 600;
/** So many looks without any change: longer than any message stays, and than the pause before the app tries again. */
const STILL = 4;
const PATIENCE = 30;
const PRESS = { timeout: 2000 };
const DAY = 24 * 60 * 60_000;

interface Waiting {
  /** How many requests get no answer as long as nobody lets them. */
  held?: number;
  until?: () => Promise<boolean>;
}

/** A driver's hands and eyes. He waits for nothing: the clocks of phone and backend are moved. */
export async function createPhone(page: Page, backend: DemoBackend) {
  const { control } = backend;
  await page.addInitScript(...witness);
  // Soon after noon in New York: no hour and no day ends before his eyes.
  const noon = new Date().setUTCHours(17, 5, 0, 0) + DAY;
  let passed = noon - Date.now();
  await page.clock.install({ time: noon });

  const faults: string[] = [];
  page.on('pageerror', ({ message }) => faults.push(message));
  page.on('console', (message) => {
    const isOfApp = message.type() === 'error' && !message.text().startsWith('Failed to load');
    if (isOfApp) faults.push(message.text());
  });

  const underWay = new Set<Request>();
  let requests = 0;
  page.on('request', (request) => {
    requests++;
    underWay.add(request);
  });
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));

  async function pass(milliseconds: number) {
    passed += milliseconds;
    control.clock({ advanceMs: milliseconds });
    await page.clock.fastForward(milliseconds - STEPS_MS);
    // Whoever looks again and again needs each of his steps.
    await page.clock.runFor(STEPS_MS);
  }

  /** Until nothing is on its way or changes any more. */
  async function settle({ held = 0, until = async () => false }: Waiting = {}): Promise<Sight> {
    let before = '';
    for (let looks = 1, still = 0; ; looks++) {
      await pass(LOOK_MS);
      const sight = await page.evaluate(() => window.witness.look());
      const now = [requests, ...[...sight.shows, ...sight.ways].map(plain)].join();
      still = underWay.size <= held && now === before ? still + 1 : 0;
      before = now;
      if (still === STILL || looks === PATIENCE || (await until())) return sight;
    }
  }

  const find = (name: string) =>
    page
      .getByText(name, { exact: true })
      .or(page.getByLabel(name, { exact: true }))
      .or(page.getByTestId(name))
      .filter({ visible: true })
      .last();

  const field = (label: string) => page.getByRole('textbox', { name: label }).last();

  /** What is busy or disabled takes no press. */
  async function canTake(step: Step) {
    if (typeof step === 'function') return true;
    if (typeof step !== 'string') return field(Object.keys(step)[0]!).isVisible();
    return (
      (await find(step).isVisible()) &&
      find(step)
        .isEnabled(PRESS)
        .catch(() => false)
    );
  }

  async function fill(fields: Typing) {
    for (const [label, value] of Object.entries(fields)) {
      await field(label).fill(typeof value === 'string' ? value : value(control), PRESS);
    }
  }

  const openLink = (link: string) => page.evaluate((url) => window.device.openLink(url), link);

  /** Gives whether it could be done. */
  async function take(step: Step, held?: number) {
    await settle({ held, until: () => canTake(step) });
    if (!(await canTake(step))) return false;
    try {
      if (typeof step === 'function') await step(control, openLink);
      else if (typeof step === 'string') await find(step).click(PRESS);
      else await fill(step);
      return true;
    } catch {
      // Something lies over it.
      return false;
    }
  }

  return {
    settle,
    pass,
    canTake,
    forget: () => page.evaluate(() => window.witness.forget()),
    takeFaults: () => faults.splice(0),

    /** Puts it into his pocket. Gives what has changed on the screen when he looks at it again. */
    async sleep(milliseconds: number) {
      await page.evaluate(() => window.device.background());
      await pass(milliseconds);
      await page.evaluate(() => window.witness.watch());
      await page.evaluate(() => window.device.foreground());
      await settle({ held: 1 });
      return page.evaluate(() => window.witness.changes());
    },

    /** Gives the steps that he can't take. */
    async walk(way: Step[], held?: number) {
      for (const [index, step] of way.entries()) {
        if (!(await take(step, held))) return way.slice(index);
      }
      return [];
    },

    /** Opens the app. Phone and backend know nothing of earlier visits. */
    async start({ account = 'full', stored, prepare }: Screen, script = () => {}) {
      control.reset();
      control.clock({ advanceMs: passed });
      prepare?.(control);
      await storeLogin(page, backend, account, stored);
      underWay.clear();
      script();
      await page.goto('/?position=52.3724,4.9003');
    },
  };
}

export type Phone = Awaited<ReturnType<typeof createPhone>>;
