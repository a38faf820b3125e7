/*
 * Checks findCutTexts on a page made of small samples, one group that must be reported and one
 * that must not. Both groups stand on the same page, so a single comparison of the whole list
 * covers missed and needless reports. The plain Playwright test is enough, as no app or backend
 * takes part.
 */
import { expect, test } from '@playwright/test';

import { findCutTexts } from './findCutTexts';

/**
 * One sample for each kind of fault. The input comes first because placeholders are reported
 * before texts, and the texts follow in page order.
 */
const FAULTS = `
  <input class="narrow" placeholder="Longer than its field" />
  <p class="narrow line" style="overflow: hidden; text-overflow: ellipsis">Cut off</p>
  <p style="overflow: hidden; height: 10px">Below an edge</p>
  <p class="narrow line" style="background: silver">Out of its box</p>
  <p class="line" style="margin-left: 95vw">Out of the screen</p>
  <p><span>Beneath</span> <b style="position: absolute; left: 30px">its neighbour</b></p>
  <p class="narrow" role="button" style="text-align: center">In two lines</p>`;

/**
 * Each sample resembles a fault above but has a way out, such as a scrollbar, a height of zero or
 * a pane without colour.
 */
const FAULTLESS = `
  <input placeholder="In its field" />
  <p class="narrow line" style="overflow: auto">Can be scrolled</p>
  <div class="room"><p class="narrow line" style="overflow: auto">Can be drawn out</p>
    <i class="pane" style="left: 20px; background: white"></i></div>
  <p class="narrow" role="button">In a row of a list</p>
  <p style="overflow: hidden; height: 0">Folded away</p>
  <p style="position: fixed; left: 100vw">Beside the screen</p>
  <p class="narrow line">Wide, but free</p>
  <p class="room">Under a clear pane <i class="pane"></i></p>
  <p class="room"><b>Under a menu</b> <i class="pane" style="background: white"></i></p>`;

/**
 * The hidden overflow of the body makes the screen's edge cut texts off. Without it, the paragraph
 * that starts at 95vw would count as free.
 */
const STYLE = `<style>
  body { overflow: hidden; margin: 0; font: 16px/1.3 sans-serif }
  .narrow { width: 40px }
  .line { white-space: nowrap }
  .room { position: relative }
  .pane { position: absolute; inset: 0 }
</style>`;

test('a text counts as cut where a driver would say so', async ({ page }) => {
  await page.setContent(STYLE + FAULTS + FAULTLESS);
  const faults = await findCutTexts(page);
  // The first number in each line is masked, since pixel widths vary with the fonts of the
  // machine.
  expect(faults.map((fault) => fault.replace(/\d+/, 'N'))).toEqual([
    '"Longer than its field" is N px too wide',
    '"Cut off" is N px too wide',
    '"Below an edge" is N px too high',
    '"Out of its box" is N px too wide',
    '"Out of the screen" is N px too wide',
    '"Beneath" is N px under something else',
    '"In two lines" is N lines high',
  ]);
});
