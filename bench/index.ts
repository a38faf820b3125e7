/*
 * Builds the browser app, an empty one and the map's clustering alone, serves them from demo
 * backends and prints how long a driver waits for them. Starts and waits are repeated in rounds
 * and reported as medians; clusters, a busy location and a dragged map are measured once after
 * that. The time of the empty app stands beside the starts and waits, so that a ratio can be
 * compared between machines of different speed.
 */
import path from 'node:path';

import { chromium, type Browser } from '@playwright/test';

import { startDemoBackend } from '../demo-backend';
import { buildBrowserApp, exportBrowserApp } from '../scripts/buildBrowserApp';
import { findChromium } from '../scripts/findChromium';
import { runExpo } from '../scripts/runExpo';
import { measureHub, timeNearest } from './largeOperator';
import { timePanning } from './panMap';
import { timeWaits, waitNames, type Waits } from './timeWaits';

// Its figures are of the demo operator's app, whichever is being built.
process.env.OPERATOR = 'demo';

/**
 * Odd, so that the median is a time that was really measured: the fifth of nine.
 */
const ROUNDS = 9;
const FRAME_MS = 16;
/** Of each answer, on a street. */
const DELAY_MS = 150;

/** What is started, with a text of its first usable screen. */
const starts = {
  app: { text: 'Netherlands' },
  german: { text: 'Deutschland', language: 'de' },
  empty: { text: 'Ready' },
};
type Start = keyof typeof starts;

/**
 * Metro's configuration is read during the export, so both variables have to be set before it.
 * They choose what the bundle begins with, and each app gets a folder of its own.
 */
function build(app: 'app' | 'empty' | 'clusters') {
  const folder = path.join(__dirname, '..', '.cache', 'bench', app);
  process.env.EXPO_OVERRIDE_METRO_CONFIG = path.join(__dirname, 'metro.config.js');
  process.env.BENCH_APP = app;
  // What the app's own build does to start earlier is part of what is measured.
  if (app === 'app') exportBrowserApp(folder);
  else runExpo(['export', '--platform', 'web', '--output-dir', folder]);
  // Otherwise the app as it is would be built from this, too, and kept for the journeys.
  delete process.env.EXPO_OVERRIDE_METRO_CONFIG;
  return folder;
}

/** Milliseconds from the address to the text, in a browser that has never seen the app. */
async function timeStart(browser: Browser, url: string, start: Start) {
  const { text, language }: { text: string; language?: string } = starts[start];
  // A new context has no cache and no storage, so that no round profits from the one before.
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  await page.addInitScript(
    ([wanted, stored]) => {
      // Stored as JSON, quotes included, and before the app's own scripts run, so that the first
      // text is already in that language.
      if (stored) localStorage.setItem('kv:user.locale', JSON.stringify(stored));
      new MutationObserver(() => {
        // Later changes of the page set the mark again. The first one counts, which is why entry 0
        // is read below.
        if (document.body?.textContent?.includes(wanted)) performance.mark('usable');
      }).observe(document, { childList: true, subtree: true });
    },
    [text, language] as const,
  );
  await page.goto(url);
  await page.getByText(text).waitFor();
  // Counted by the page from the start of its navigation, so the time Playwright takes to notice
  // the text is not in it.
  const moment = await page.evaluate(() => performance.getEntriesByName('usable')[0]!.startTime);
  await context.close();
  return moment;
}

/** What `clusters.ts` finds out about a change of region: the app's time, and the library's alone. */
async function timeClusters(browser: Browser, url: string) {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  await page.goto(url);
  // The page writes its JSON only when all rounds are done; the opening brace is the sign for
  // that.
  await page.waitForFunction(() => document.body.textContent?.startsWith('{'));
  return JSON.parse((await page.textContent('body'))!) as { app: number; library: number };
}

/**
 * Sorts a copy, so the lists keep their order. Nine values give index 4, and an empty list gives
 * 0.
 */
const median = (values: number[]) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;

async function main() {
  console.log('Building the app, an empty one, and the map by itself.');
  const app = await startDemoBackend({ port: 0, webRoot: build('app') });
  const backends = {
    app,
    german: app,
    empty: await startDemoBackend({ port: 0, webRoot: build('empty') }),
    clusters: await startDemoBackend({ port: 0, webRoot: build('clusters') }),
    // With its loading animation.
    signedIn: await startDemoBackend({ port: 0, webRoot: buildBrowserApp() }),
  };
  const browser = await chromium.launch({ executablePath: findChromium() });
  const times: Record<Start, number[]> = { app: [], german: [], empty: [] };
  const waits: Waits[] = [];
  const waitsOnStreet: Waits[] = [];
  const waitsInCrowd: number[] = [];
  // In turns, so that all meet the same machine.
  for (let round = 0; round < ROUNDS; round++) {
    for (const start of ['app', 'german', 'empty'] as const) {
      times[start].push(await timeStart(browser, backends[start].url, start));
    }
    waits.push(await timeWaits(browser, backends.signedIn, 0));
    waitsOnStreet.push(await timeWaits(browser, backends.signedIn, DELAY_MS));
    waitsInCrowd.push(await timeNearest(browser, backends.signedIn, DELAY_MS));
  }
  const clusters = await timeClusters(browser, backends.clusters.url);
  const hub = await measureHub(browser, backends.signedIn);
  // This one turns grouping off and scripts the pins in the backend that the starts use, too, so
  // it has to come after the rounds.
  const frames = await timePanning(browser, backends.app);
  await browser.close();
  await Promise.all(Object.values(backends).map(({ close }) => close()));

  const empty = median(times.empty);
  report('start', median(times.app), 'empty app', empty, 'ms');
  report('start in German', median(times.german), 'empty app', empty, 'ms');
  for (const [name, what] of Object.entries(waitNames) as [keyof Waits, string][]) {
    // Takes one kind of wait out of all rounds, first without delay and then with it: nine records
    // become nine numbers, and these one median.
    const [time, onStreet] = [waits, waitsOnStreet].map((all) =>
      median(all.map((one) => one[name])),
    );
    report(what, time!, 'empty app', empty, 'ms');
    report(`${what}, on a street`, onStreet!, 'empty app', empty, 'ms');
  }
  report(
    'signed-in start to the nearest of 50,000 chargers, on a street',
    median(waitsInCrowd),
    'empty app',
    empty,
    'ms',
  );
  console.log(`a location with 200 plugs, a minute\t${hub.requests} requests\t${hub.kB} kB`);
  report('map region, 10,000 pins', clusters.app, 'library alone', clusters.library, 'µs');
  const { withPins, withoutPins } = frames;
  report('map frame, 500 pins', median(withPins), 'without pins', median(withoutPins), 'ms');
  // The share of frames strictly below the limit: 450 of 500 give 0.9, printed as 90 %. A frame of
  // exactly 16 ms counts as late.
  const inTime = withPins.filter((time) => time < FRAME_MS).length / withPins.length;
  console.log(`map frames under ${FRAME_MS} ms\t${Math.round(100 * inTime)} %`);
  console.log(`longest map frame\t${Math.round(Math.max(...withPins))} ms`);
}

function report(what: string, time: number, other: string, otherTime: number, unit: string) {
  // Three digits are as much as such a measurement is good for: 1234.5 becomes 1230 and 0.45678
  // becomes 0.457. Number() turns the "1.23e+3" of toPrecision back into plain digits. The ratio
  // is taken from the unrounded times.
  const [own, others] = [time, otherTime].map((value) => `${Number(value.toPrecision(3))} ${unit}`);
  console.log(
    [what, own, `${other} ${others}`, `ratio ${(time / otherTime).toFixed(2)}`].join('\t'),
  );
}

void main();
