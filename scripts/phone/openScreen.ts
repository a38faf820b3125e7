import { setTimeout as wait } from 'node:timers/promises';

import type { DemoBackend } from '../../demo-backend';
import type { Screen, Step } from '../../journeys/answers/screens';
import { SDK } from '../../src/platform/backend-client/SDK';
import { OAUTH, PASSWORD } from '../../src/platform/backend-client/startClient';
import type { Platform } from './findComponents';
import { startPhone } from './startPhone';

const WAIT_MS = 5000;

interface App {
  platform: Platform;
  file: string;
}

/**
 * Opens a screen as a driver does who sees nothing, and then what leads to a `write` from there, whose last
 * press needs only be possible. Gives what keeps him from it, or from something on the way.
 */
export async function openScreen(
  screen: Screen,
  app: App,
  { url, control }: DemoBackend,
  write: Step[] = [],
) {
  control.reset();
  screen.prepare?.(control);
  const stored = await storeLogin(url, screen);
  const phone = startPhone({ ...app, backendUrl: url, stored, isStill: true });

  async function take(step: Step) {
    await phone.settle();
    if (typeof step === 'string') return phone.press(step);
    if (typeof step === 'function') return step(control, async (link) => phone.openLink(link));
    for (const [name, value] of Object.entries(step)) {
      await phone.type(name, typeof value === 'string' ? value : value(control));
    }
  }

  /** What it has to read before it is that screen. Pages read for themselves. */
  const findUnread = () => {
    const asked = new Set(control.log().map(({ operation }) => operation));
    return screen.reads?.filter((read) => !read.startsWith('pages.') && !asked.has(read)) ?? [];
  };

  const found = new Set<string>();
  function listen() {
    const { sheets, faults } = phone.hear();
    faults.forEach((fault) => found.add(fault));
    for (const { name, begin } of sheets) {
      if (phone.said.includes(name)) continue;
      found.add(`Nobody says that the sheet "${name}" has come: "${begin}"`);
    }
  }

  try {
    for (const step of screen.way) await take(step);
    await phone.settle();
    for (const end = Date.now() + WAIT_MS; findUnread().length && Date.now() < end;) await wait(50);
    listen();
    findUnread().forEach((read) => found.add(`It isn't there: it would have asked for ${read}`));

    for (const step of write.slice(0, -1)) await take(step);
    const last = write.at(-1);
    if (typeof last !== 'string') return [...found];
    await phone.settle();
    await phone.see(last);
    listen();
  } finally {
    phone.turnOff();
  }
  return [...found];
}

/** As an earlier visit has left it. */
async function storeLogin(url: string, { account = 'full', stored }: Screen) {
  const client = new SDK(url, OAUTH, undefined, () => {});
  const login = account && (await client.acquireToken(`${account}@demo.test`, PASSWORD));
  const texts = { 'operator.country': 'NL', 'auth.provider': login && 'password', ...stored };
  return {
    texts: new Map(Object.entries(texts).map(([key, value]) => [key, JSON.stringify(value)])),
    secrets: new Map(login ? [['auth.token', JSON.stringify(login)]] : []),
  };
}
