/*
 * Checks where the map opens, which pins it shows and when it asks the backend for them again. The
 * driver's position comes from the page's address or from window.device, and the demo backend
 * serves pins and details. Results are taken from the screen, from the region the map reports,
 * from the list of its flights and from the call log. Before the log is cleared, most tests let
 * the requests of the start finish, since a late one would be counted with those under test. Held
 * answers fix the order in which things arrive.
 */
import type { Page } from '@playwright/test';

import { callsOf, untilAnswered } from './callsOf';
import { drags } from './drags';
import { flightsOf } from './flightsOf';
import { expect, test } from './harness';
import { settle } from './settle';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

/**
 * Latitude and longitude, in this order, of a spot where pin 2 is expected in full view.
 */
const ORDER = '/?position=52.3724,4.9003';

const pin = (page: Page, id: number) => page.getByTestId(`marker-pin-${id}`);
const map = (page: Page) => page.getByTestId('map');
/**
 * Asks the map itself for its centre and extent, which the document does not show.
 */
const region = (page: Page) => page.evaluate(() => window.device.map());

const PINS = 'locations.getPins';
const DETAILS = 'locations.createLocations';

// The drag must cause one read of the pins and no flight: the only flight in the list is the one
// of the opening.
test('the map opens on the driver and the nearest charger, and is read again after a drag', async ({
  page,
  backend,
}) => {
  // While the app still starts, the map learns where the nearest charger is.
  backend.control.answers({ operation: 'content.getContent', answers: [{ hold: 'start' }] });
  await storeLogin(page, backend, 'full');
  // Set up before the page loads, or the answer could come before anyone waits for it.
  const nearest = page.waitForResponse(/pins/);
  await page.goto('/?position=52.3702,4.8994');
  // Waits for the whole body, not just the headers, before the start may go on.
  await (await nearest).finished();
  backend.control.release({ hold: 'start' });
  await expect(pin(page, 2)).toBeInViewport({ ratio: 1 });
  await settle(page, backend);
  backend.control.clearLog();
  await drags.finger(page, map(page), { y: 100 });
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(1);
  expect(await flightsOf(page)).toEqual(['map.fitToPositions']);
});

test('a driver who is far from all chargers sees them as well', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/?position=48.2,4.9');
  // Accepts a pin or a cluster, because from so far away the chargers may be grouped.
  await expect(page.getByTestId(/^marker-(pin|cluster)/).first()).toBeInViewport();
  await settle(page, backend);
  await takePicture(page, 'far');
});

test('among 50,000 chargers the map opens beside the nearest, and none vanishes while it rests', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  control.chargers({ count: 50_000 });
  await storeLogin(page, backend, 'full');
  await page.goto('/?position=51.62,6.02');
  await settle(page, backend);
  const nearest = page.getByTestId(/^marker-pin/);
  // The locator has no first(), so a second pin on the map would make this check fail as
  // ambiguous.
  await expect(nearest).toBeInViewport({ ratio: 1 });
  expect((await region(page)).latitudeDelta).toBeLessThan(0.03);

  // So far out, an answer leaves out most of them.
  await map(page).hover();
  // The wheel acts where the mouse is, hence the hover before it.
  await page.mouse.wheel(0, 5600);
  await settle(page, backend);
  const countPins = async () => {
    const names = await page.getByTestId(/^marker-cluster/).allTextContents();
    // The text of a cluster is the number of its pins. Clusters reading 12 and 30 make 42.
    return names.reduce((sum, name) => sum + Number(name), 0);
  };
  const before = await countPins();
  // Makes sure that there is much to lose, as two counts of zero would be equal as well.
  expect(before).toBeGreaterThan(500);
  control.clearLog();
  // Losing and regaining the live connection makes the map read its pins again without being
  // moved.
  control.live({ connected: false });
  control.live({ connected: true });
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(5);
  await settle(page, backend);
  // The fresh answers leave out most chargers too, and those already shown must not be dropped for
  // that.
  expect(await countPins()).toBe(before);
});

test('the map opens on a charger that the filters leave, also when they come late', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  backend.control.answers({ operation: PINS, answers: [{ hold: 'first' }] });
  await page.goto(ORDER);
  // The first request is under way before the filters are touched, so its answer is late for
  // certain.
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(1);
  await page.getByRole('button', { name: 'More Options:' }).click();
  await page.getByRole('checkbox', { name: 'Type AC' }).click();
  await page.getByRole('button', { name: 'Apply Filters' }).click();
  await expect(page.getByTestId('FilterDot')).toBeVisible();
  // Only now do the first pins arrive, with the filters already set. The opening flight has to go
  // to a charger that passes them.
  backend.control.release({ hold: 'first' });
  await expect.poll(() => flightsOf(page)).toContain('map.fitToPositions');
  await expect(page.getByTestId(/^marker-pin/).first()).toBeInViewport({ ratio: 1 });
});

test('who has searched for a place stays there when the first chargers come late', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  backend.control.answers({ operation: PINS, answers: [{ hold: 'first' }] });
  await page.goto(ORDER);
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(1);
  await page.getByTestId('SearchField').pressSequentially('Beach');
  await page.getByText('Town Beach, Strandweg').click();
  // The second read belongs to the place he chose. It is answered while the first is still held.
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(2);
  backend.control.release({ hold: 'first' });
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Beach Club' })).toBeInViewport({ ratio: 1 });
  // The list holds no map.fitToPositions: the late answer did not carry him back to his own
  // position.
  expect(await flightsOf(page)).toEqual(['map.animateToRegion', 'map.animateToRegion']);
});

test('the map turns dark with the phone, and light again', async ({ page, backend }) => {
  // SYSTEM leaves the choice to the phone, whose scheme emulateMedia plays.
  await storeLogin(page, backend, 'full', { 'user.theme': 'SYSTEM' });
  await page.goto(ORDER);
  const ground = map(page).locator('div').first();
  // Light comes twice, to show that the map also finds its way back from dark.
  for (const [colorScheme, color] of [
    ['light', 'rgb(241, 242, 238)'],
    ['dark', 'rgb(33, 33, 33)'],
    ['light', 'rgb(241, 242, 238)'],
  ] as const) {
    await page.emulateMedia({ colorScheme });
    await expect(ground).toHaveCSS('background-color', color);
    await takePicture(page, colorScheme);
  }
});

test('a driver at the charger sees the quarter around, and the pressed pin above the drawer', async ({
  page,
  backend,
}) => {
  // A small screen, where the drawer takes much of the room and could easily cover the pin.
  await page.setViewportSize({ width: 375, height: 667 });
  await storeLogin(page, backend, 'full');
  await page.goto(ORDER);
  await expect(pin(page, 2)).toBeInViewport({ ratio: 1 });
  // Three digits allow a difference of 0.0005, so anything between 0.0125 and 0.0135 passes. It is
  // polled because the map may still be flying.
  await expect.poll(async () => (await region(page)).latitudeDelta).toBeCloseTo(0.013, 3);

  await pin(page, 2).click();
  // Both wait until nothing moves or lies over it.
  await page.getByRole('button', { name: 'Start Nav' }).click({ trial: true });
  // A trial runs all checks before a click but does not press, so the drawer stays as it is while
  // the pin proves to be uncovered.
  await pin(page, 2).click({ trial: true });
  await takePicture(page, 'pressed');
});

test("without a position the map shows the operator's region, but measures nothing from there", async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/?position=none');
  await expect(page.getByTestId('no-location-permission')).toBeVisible();
  await expect.poll(() => flightsOf(page)).toContain('map.fitToPositions');
  const nearest = page.getByTestId(/^marker-pin/).first();
  await expect(nearest).toBeInViewport();
  await nearest.click();
  await expect(page.getByRole('button', { name: 'Start Nav' })).toBeInViewport();
  // Matches any distance, such as 0.0 km. It is looked for after the drawer has come into view,
  // where a distance would stand.
  await expect(page.getByText(/\d km$/)).toHaveCount(0);
});

test('who allows his position in the settings of the phone is found when he comes back', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/?position=none');
  await expect(page.getByTestId('no-location-permission')).toBeVisible();
  await expect.poll(() => flightsOf(page)).toContain('map.fitToPositions');
  // The order matters: the position turns up while the app is in the background, and coming back
  // is what makes the app look for it.
  await page.evaluate(() => {
    window.device.background();
    window.device.position(52.3724, 4.9003);
    window.device.foreground();
  });
  await expect(pin(page, 2)).toBeInViewport({ ratio: 1 });
  await takePicture(page, 'found');
  await pin(page, 2).click();
  await expect(page.getByText('0.0 km')).toBeInViewport();
  // He drives on.
  await page.evaluate(() => window.device.position(52.4624, 4.9003));
  // He has moved 0.09 degrees north, from 52.3724 to 52.4624. At about 111 km for a degree that
  // makes 10.0 km.
  await expect(page.getByText('10.0 km')).toBeInViewport();
});

test('a long drag finds its ground on canvases that the page has already', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  await page.goto(ORDER);
  await expect(pin(page, 2)).toBeInViewport({ ratio: 1 });
  const canvases = map(page).locator('canvas');
  // The ground of the start is gone, and the map has drawn what it prepares while it rests.
  await expect
    .poll(() =>
      canvases.evaluateAll(
        (all) => all.length === 42 && all.every((one) => one.parentNode === all[0]!.parentNode),
      ),
    )
    .toBe(true);
  // With each new one the browser would arrange hundreds of pins anew, too slowly for a finger.
  await canvases.evaluateAll((all) => all.forEach((canvas) => canvas.classList.add('known')));

  await map(page).hover();
  await page.mouse.down();
  // Drags far beyond the upper edge in 30 steps with the button held, so the map has to fill in
  // new ground on the way.
  await page.mouse.move(190, -1500, { steps: 30 });
  // Looks at six points, two near the sides at each of three heights. elementsFromPoint lists all
  // layers at a point, so a pin on top does not hide the canvas. A canvas added during the drag
  // lacks the class and does not count.
  const isCovered = () =>
    page.evaluate(() =>
      [100, 400, 700].every((y) =>
        [5, 370].every((x) =>
          document.elementsFromPoint(x, y).some((element) => element.matches('canvas.known')),
        ),
      ),
    );
  // Checked while the button is still down, since the ground has to be there during the drag and
  // not just after it.
  await expect.poll(isCovered).toBe(true);
  await page.mouse.up();
});

test('a map follows no mouse that was let go on a button', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto(ORDER);
  await expect(pin(page, 2)).toBeInViewport({ ratio: 1 });
  await settle(page, backend);
  const before = await region(page);
  const { x, y } = (await page.getByRole('button', { name: 'Zoom out' }).boundingBox())!;
  // Presses one pixel left of the button, on the map, and lets go three pixels inside it. The map
  // must learn of the release although it happens over another element.
  await page.mouse.move(x - 1, y + 10);
  await page.mouse.down();
  await page.mouse.move(x + 3, y + 10);
  await page.mouse.up();
  // Moves on with no button pressed. A map that still believed in a drag would follow by about a
  // hundred pixels.
  await page.mouse.move(x - 100, y - 100, { steps: 4 });
  expect(await region(page)).toEqual(before);
});

test('many new pins come when a drag has ended', async ({ page, backend }) => {
  // Without grouping every pin is an element of its own that can be looked up by its id.
  backend.control.changeState({
    path: 'settings.global.features.pins.isGroupingEnabled',
    value: false,
  });
  // Lays 60 pins in columns of eight. Index 9 gives id 1009 at 52.3711,4.8992: one step up and one
  // column along.
  const pins = Array.from({ length: 60 }, (_, index) => ({
    id: 1000 + index,
    geo: `${52.371 + 0.0001 * (index % 8)},${4.899 + 0.0002 * Math.floor(index / 8)}`,
    av: '1,1,0',
    currentTypes: 1,
  }));
  // The same places under ids from 2000 on, so the id alone tells which answer is on the map.
  const others = pins.map((one) => ({ ...one, id: one.id + 1000 }));
  backend.control.answers({ operation: PINS, answers: [{ body: { pins } }], repeat: true });
  await storeLogin(page, backend, 'full');
  await page.goto(ORDER);
  await expect(pin(page, 1000)).toBeAttached();
  await settle(page, backend);
  backend.control.clearLog();
  const answers = [{ body: { pins: others }, hold: 'others' }];
  backend.control.answers({ operation: PINS, answers });
  // The first drag causes the read whose answer is held. The second, below, is in progress when
  // that answer comes.
  await drags.finger(page, map(page), { y: 30 });
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(1);

  await map(page).hover();
  await page.mouse.down();
  await page.mouse.move(190, 430, { steps: 3 });
  backend.control.release({ hold: 'others' });
  // The answer has arrived once nothing is loading. The old pins are still attached then, because
  // the finger is still down.
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(pin(page, 1000)).toBeAttached();
  await page.mouse.up();
  await expect(pin(page, 2000)).toBeAttached();
  await expect(pin(page, 1000)).not.toBeAttached();
});

test('the map is read once for several drags, for where they end', async ({ page, backend }) => {
  // Has to be installed before the page loads, so that the timers of the app run on this clock.
  await page.clock.install();
  await storeLogin(page, backend, 'full');
  await page.goto(ORDER);
  await settle(page, backend);
  // After a longer leap the live connection counts as lost, and the map is read once more.
  await page.clock.pauseAt(Date.now() + 5000);
  backend.control.clearLog();

  await map(page).hover();
  for (const distance of [100, -60, 100, 80]) {
    await page.mouse.down();
    await page.mouse.move(200, 400 + distance);
    // Not flung.
    await page.clock.runFor(60);
    await page.mouse.up();
    await page.mouse.move(200, 400);
  }
  // The clock stands still except where it is told to run. The four drags end at 60, 120, 180 and
  // 240 ms, and at 939 there is still no read, though the first ended 879 ms ago. So each drag
  // starts the wait of 700 ms anew.
  await page.clock.runFor(699);
  expect(callsOf(backend, PINS)).toEqual([]);
  await page.clock.runFor(1);
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(1);
  const { latitude, latitudeDelta } = await region(page);
  // The first argument of the read is the southern edge: a centre of 52.37 and a height of 0.02
  // give 52.36. An area from one of the earlier drags would not match.
  expect(callsOf(backend, PINS)[0]![0]).toBeCloseTo(latitude - latitudeDelta / 2, 6);
});

test('a cluster opens, and a location without details says so once it is pressed', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  // Beside the one whose details the backend leaves out.
  await page.goto('/?position=52.4004,4.8950');
  await expect(pin(page, 11)).toBeInViewport();
  // The details are asked for without a press. The next answer is held only after that, so it
  // meets the request of the press.
  await expect.poll(() => callsOf(backend, DETAILS)).toHaveLength(1);
  backend.control.answers({ operation: DETAILS, answers: [{ hold: 'details' }] });
  await expect(page.getByRole('progressbar')).toBeHidden();
  await pin(page, 11).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  backend.control.release({ hold: 'details' });
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  // One request from the opening and one from the press, which asks again for what was left out.
  expect(callsOf(backend, DETAILS)).toHaveLength(2);

  await map(page).hover();
  await page.mouse.wheel(0, 5600);
  const clusters = page.getByTestId(/^marker-cluster/);
  await expect(clusters.first()).toBeInViewport();
  await takePicture(page, 'clusters');
  // Taken before the press, as the measure for how far the cluster opens.
  const { longitudeDelta } = await region(page);
  await clusters.first().click();
  await expect.poll(async () => (await region(page)).longitudeDelta).toBeLessThan(longitudeDelta);
});

test('a press reaches each of two locations on one spot', async ({ page, backend }) => {
  // Moves location 3 onto the spot of location 2, before the app has read anything.
  backend.control.changeState({ path: 'locations.3.location', value: '52.3724,4.9003' });
  await storeLogin(page, backend, 'full');
  await page.goto(ORDER);
  await page.getByTestId(/^marker-cluster/).click();
  // Presses near the right edge, the part of this pin that the other leaves free.
  await pin(page, 3).click({ position: { x: 54, y: 30 } });
  await expect(page.getByText('Twin Gates', { exact: true })).toBeInViewport();
  // The other covers the rest of it.
  await pin(page, 2).click({ position: { x: 6, y: 30 } });
  await expect(page.getByText('Order', { exact: true })).toBeInViewport();
  await takePicture(page, 'one-spot');
});

/** How much of the pin's ring is drawn. */
const look = (page: Page) =>
  pin(page, 4).locator('path[stroke-dasharray]').getAttribute('stroke-dasharray');

// The new colour has to come from the live event alone, without another read of the pins.
test('a charger that gets taken turns the colour of its pin', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/?position=52.3661,4.8964');
  await expect(pin(page, 4)).toBeInViewport();
  await expect.poll(() => callsOf(backend, DETAILS).length).toBeGreaterThan(0);
  // The ring is measured only after all answers are in, or a late one could change it and pass for
  // the event.
  await untilAnswered(backend);
  const before = await look(page);
  backend.control.clearLog();
  // The stored state is changed along with the event, so that a later read would agree with it.
  backend.control.changeState({ path: 'locations.4.zones.0.evses.0.isAvailable', value: false });
  const payload = { location_id: 4, evse_id: '41', reservation_id: null };
  backend.control.event({ event: 'listenToEVSEUnavailable', payload });
  await expect.poll(() => look(page)).not.toBe(before);
  expect(callsOf(backend, PINS)).toEqual([]);
});

test('a map that can not be read says so or keeps its pins, and is read with the next movement', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  backend.control.answers({ operation: PINS, answers: [{ status: 500 }], repeat: true });
  await page.goto(ORDER);
  const failure = page.getByText('Something went wrong');
  await expect(failure).toBeVisible();
  await untilAnswered(backend);
  // An empty list ends the repeated failure, and the backend answers normally again.
  backend.control.answers({ operation: PINS, answers: [] });
  backend.control.clearLog();
  await page.getByRole('button', { name: 'Zoom in' }).click();
  await expect(pin(page, 2)).toBeInViewport();
  // Counts run on from here without clearing the log: two after zooming in, three after zooming
  // out, four after the return to the app.
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(2);
  await expect(failure).toBeHidden();

  backend.control.answers({ operation: PINS, answers: [{ status: 500 }] });
  await page.getByRole('button', { name: 'Zoom out' }).click();
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(3);
  // The failed read is over. As there are pins to show, they stay and no message appears.
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(pin(page, 2)).toBeInViewport();
  await expect(failure).toBeHidden();

  // Coming back from the background makes the map read again, without a movement.
  await page.evaluate(() => {
    window.device.background();
    window.device.foreground();
  });
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(4);
  await untilAnswered(backend);

  // Where none of the pins is that there are.
  backend.control.answers({ operation: PINS, answers: [{ status: 500 }] });
  await page.getByTestId('SearchField').pressSequentially('Beach');
  await page.getByText('Town Beach, Strandweg').click();
  // At this place there are no pins to fall back on, so the same failure is now told.
  await expect(failure).toBeVisible();
});

test('what happened while the live connection was lost shows once it is back', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/?position=52.3661,4.8964');
  await expect(pin(page, 4)).toBeInViewport();
  await expect.poll(() => callsOf(backend, DETAILS).length).toBeGreaterThan(0);
  // The ring as it looks while the charger is still free.
  const before = await look(page);
  await settle(page, backend);
  backend.control.clearLog();
  backend.control.live({ connected: false });
  // Changed between loss and return, and no event is sent for it. The app can find out only by
  // reading again.
  backend.control.changeState({ path: 'locations.4.zones.0.evses.0.isAvailable', value: false });
  backend.control.live({ connected: true });
  await expect.poll(() => look(page)).not.toBe(before);
  // One return of the connection, one read of the pins.
  await expect.poll(() => callsOf(backend, PINS)).toHaveLength(1);
});
