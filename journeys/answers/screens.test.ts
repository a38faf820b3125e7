import type { AxeResults, RunOptions } from 'axe-core';

import { ScreenName } from '../../src/core/ScreenName';
import { operations } from '../../src/platform/backend-client/operations';
import { expect, test } from '../harness';
import { takePicture } from '../takePicture';
import { createPhone } from './createPhone';
import { screens } from './screens';

declare const axe: { run: (root: Document, options: RunOptions) => Promise<AxeResults> };

/** In milliseconds. By then a phone that wakes also reads the driver's lists again. */
const NAP = 4 * 60_000;
/** A charger doesn't wait for a card as long as that. */
const GLANCE = 1000;

/** Landmarks and the like are for pages of the web: the app is none on a phone. */
const runOnly = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** Navigators, and names that lead nowhere yet. */
const noScreen =
  /Stack$|Drawer$|Tabs$|^(ForgottenPassword|LoginLink|PersonalChargingContainer|PlayGround|PrivacyPolicy)$/;

test('every screen and every operation has its line', () => {
  const lines = screens.map(({ name }) => name).join();
  const names = Object.keys(ScreenName).filter((name) => !noScreen.test(name));
  expect(names.filter((name) => !lines.includes(name))).toEqual([]);

  const tried = screens.flatMap(({ reads = [], writes = {} }) => [
    ...reads,
    ...Object.keys(writes),
  ]);
  const known = Object.entries(operations).flatMap(([group, ofGroup]) =>
    Object.keys(ofGroup).map((name) => `${group}.${name}`),
  );
  // No screen asks for chargers at home yet.
  const untried = 'personal.getPersonalChargePointByEvseIdentifierExists';
  expect(known.filter((name) => !tried.includes(name))).toEqual([untried]);
});

for (const screen of screens) {
  test(`${screen.name} can be seen, heard and reached, by day and by night`, async ({
    context,
    backend,
  }) => {
    const page = await context.newPage();
    const phone = await createPhone(page, backend);
    await phone.start({ ...screen, stored: { 'user.theme': 'SYSTEM', ...screen.stored } });
    expect(await phone.walk(screen.way)).toEqual([]);
    await page.addScriptTag({ path: require.resolve('axe-core/axe.min.js') });

    const faults: string[] = [];
    for (const colorScheme of ['light', 'dark'] as const) {
      await page.emulateMedia({ colorScheme });
      await phone.settle({ held: 1 });
      await takePicture(page, colorScheme);
      const { violations } = await page.evaluate((options) => axe.run(document, options), {
        runOnly,
        resultTypes: ['violations'],
        iframes: false,
      } satisfies RunOptions);
      for (const { id, nodes } of violations) {
        faults.push(...nodes.map(({ html }) => `${colorScheme}, ${id}: ${html}`));
      }
    }
    expect([...faults, ...phone.takeFaults()]).toEqual([]);
    const changes = await phone.sleep(screen.name === 'ReadRfIdTag' ? GLANCE : NAP);
    expect(changes, 'on the screen, while nothing has changed').toEqual([]);
  });
}
