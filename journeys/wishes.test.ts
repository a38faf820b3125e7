/*
 * Checks that an answer which comes late does not undo what the driver has done since. Each test
 * holds one backend answer, lets the driver turn to something else, then releases it through
 * awaitAnswer and looks whether the screen has stayed as it was. The hold must be arranged before
 * the action that asks, and the release must come after the driver has moved on.
 */
import type { Page } from '@playwright/test';

import { drags } from './drags';
import { flightsOf } from './flightsOf';
import { expect, test } from './harness';
import { closeMenu, goBack, openMenu } from './onScreen';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const ORDER = '/?position=52.3724,4.9003';
const DETAILS = 'locations.createLocations';
const PLACE = 'places.details';
const PIN = 'locations.getPinById';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const pin = (page: Page, id: number) => page.getByTestId(`marker-pin-${id}`);
const drawer = (page: Page) => button(page, 'Start Nav');

async function choosePlace(page: Page) {
  await page.getByTestId('SearchField').pressSequentially('Beach');
  await page.getByText('Town Beach, Strandweg').click();
}

/** What the app makes of an answer shows once it has come. */
async function awaitAnswer(page: Page, address: RegExp, release: () => void) {
  // Listening begins before the release, or a quick answer could be missed.
  const answer = page.waitForResponse(address);
  release();
  await answer;
  // The tests look for something that must not happen, so the app gets a second to do it wrongly
  // before they look.
  await page.waitForTimeout(1000);
}

test('a slow favourite shows that its press counted, and leaves the driver at another charger', async ({
  page,
  backend,
}) => {
  backend.control.changeState({ path: 'accounts.full.favorites', value: ['54'] });
  await storeLogin(page, backend, 'full');
  await page.goto(ORDER);
  await expect(pin(page, 2)).toBeInViewport();
  await openMenu(page);
  await button(page, 'Favorites').click();
  const arena = button(page, /^Concert Arena Arenalaan/);
  await expect(arena).toBeVisible();
  // Arranged only when the list is showing, so that the held answer is the one for the press
  // below.
  backend.control.answers({ operation: PIN, answers: [{ hold: 'slow' }] });
  await arena.click();
  await expect(arena.getByRole('progressbar')).toBeVisible();
  await takePicture(page, 'waiting');

  await goBack(page);
  // From which the list was opened.
  await closeMenu(page);
  await pin(page, 2).click();
  await button(page, /^Type 2/).click();
  await button(page, 'Show 5012').click();
  const start = page.getByRole('heading', { name: 'Start Session' });
  await expect(start).toBeInViewport();
  await awaitAnswer(page, /pins\/\d/, () => backend.control.release({ hold: 'slow' }));
  await expect(start).toBeInViewport();
});

for (const [turn, turnElsewhere] of Object.entries({
  'a search': async (page: Page) => {
    await choosePlace(page);
    await expect(pin(page, 41)).toBeInViewport();
  },
  'a drag': (page: Page) => drags.finger(page, page.getByTestId('map'), { x: 100 }),
})) {
  test(`slow details of a pin leave the map where ${turn} has led it since`, async ({
    page,
    backend,
  }) => {
    await storeLogin(page, backend, 'full');
    // Repeated, so that asking again for the details does not get round the hold.
    backend.control.answers({ operation: DETAILS, answers: [{ hold: 'slow' }], repeat: true });
    await page.goto(ORDER);
    await pin(page, 2).click();
    await expect(page.getByRole('progressbar')).toBeVisible();
    await turnElsewhere(page);
    // The details are still held, so the app has stopped waiting because the driver turned away,
    // not because they came.
    await expect(page.getByRole('progressbar')).toBeHidden();
    // Taken after the search or drag has moved the map and before the release, so a difference can
    // only come from the late answer.
    const flights = await flightsOf(page);
    await awaitAnswer(page, /locations/, () => backend.control.release({ hold: 'slow' }));
    expect(await flightsOf(page)).toEqual(flights);
    await expect(drawer(page)).not.toBeInViewport();
  });
}

test('a place that comes late leaves open the drawer that was opened since', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  backend.control.answers({ operation: PLACE, answers: [{ hold: 'slow' }] });
  await page.goto(ORDER);
  await expect(pin(page, 2)).toBeInViewport();
  await choosePlace(page);
  await expect(page.getByRole('progressbar')).toBeVisible();
  // Opens a drawer while the place is still awaited; when the place arrives, it must not close it.
  await pin(page, 2).click();
  await expect(drawer(page)).toBeInViewport();
  await awaitAnswer(page, /place\/details/, () => backend.control.release({ hold: 'slow' }));
  await expect(drawer(page)).toBeInViewport();
});
