import path from 'node:path';

import { chromium, type Browser } from '@playwright/test';

import { startDemoBackend } from '../demo-backend';
import { findChromium } from '../scripts/findChromium';
import { runExpo } from '../scripts/runExpo';

const ROUNDS = 15;

/** Each app with a text of its first usable screen. */
const apps = { app: 'Netherlands', empty: 'Ready' };
type App = keyof typeof apps;

function build(app: App) {
  const folder = path.join(__dirname, '..', '.cache', 'bench', app);
  process.env.EXPO_OVERRIDE_METRO_CONFIG = path.join(__dirname, 'metro.config.js');
  process.env.BENCH_APP = app;
  runExpo(['export', '--platform', 'web', '--output-dir', folder]);
  return folder;
}

/** Milliseconds from the address to the text, in a browser that has never seen the app. */
async function timeStart(browser: Browser, url: string, text: string) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  await page.addInitScript((wanted) => {
    new MutationObserver(() => {
      if (document.body?.textContent?.includes(wanted)) performance.mark('usable');
    }).observe(document, { childList: true, subtree: true });
  }, text);
  await page.goto(url);
  await page.getByText(text).waitFor();
  const moment = await page.evaluate(() => performance.getEntriesByName('usable')[0]!.startTime);
  await context.close();
  return moment;
}

const median = (values: number[]) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;

async function main() {
  console.log('Building the app and an empty one.');
  const backends = {
    app: await startDemoBackend({ port: 0, webRoot: build('app') }),
    empty: await startDemoBackend({ port: 0, webRoot: build('empty') }),
  };
  const browser = await chromium.launch({ executablePath: findChromium() });
  const times: Record<App, number[]> = { app: [], empty: [] };
  // In turns, so that both meet the same machine.
  for (let round = 0; round < ROUNDS; round++) {
    for (const app of ['app', 'empty'] as const) {
      times[app].push(await timeStart(browser, backends[app].url, apps[app]));
    }
  }
  await browser.close();
  await Promise.all([backends.app.close(), backends.empty.close()]);

  const [app, empty] = [median(times.app), median(times.empty)];
  console.log(
    `start\t${Math.round(app)} ms\tempty app ${Math.round(empty)} ms\tratio ${(app / empty).toFixed(2)}`,
  );
}

void main();
