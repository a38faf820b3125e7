/*
 * Drives the map, the location drawer, the filters, the search and the favourites in a browser
 * page against a demo backend. A test lays its data and a stored login ready before it opens the
 * page, so that the app's first reading finds them. From then on it steers through
 * backend.control: changeState alters data without telling the app, event tells the app, and
 * answers makes a call fail or wait until its hold is released. What the driver sees is checked on
 * the page, what the app asked for in the backend's log.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf } from './callsOf';
import { drags } from './drags';
import { expect, test } from './harness';
import { goBack, openMap, openMenu } from './onScreen';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

/** The map opens on a driver who stands there, with the nearest pin in the middle. */
const ORDER = '/?position=52.3724,4.9003';

/**
 * A string matches any part of the accessible name, whatever its case; a pattern with ^ is for
 * names that must begin so. The chargers' numbers all have four digits, so 'Show 7006' can't match
 * another one.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/**
 * Ends only when 'Start Nav' is wholly in sight, so that callers act on a drawer that has come up.
 * Data and login have to be in place before the call.
 */
async function openOrder(page: Page) {
  await page.goto(ORDER);
  await openMap(page);
  await button(page, 'Order').click();
  await expect(button(page, 'Start Nav')).toBeInViewport({ ratio: 1 });
}

test('a location lists first what concerns the driver, and follows its chargers', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'busy');
  await openOrder(page);
  await takePicture(page, 'header');
  await button(page, /^Type 2/).click();
  const cards = page.getByTestId('zones').getByText(/^ID: /);
  const order = ['ID: 5013', 'ID: 5014', 'ID: 5012', 'ID: 5015', 'ID: 5011'];
  // A list of texts checks the number and the order of the cards too: one too many fails as well
  // as one misplaced.
  await expect(cards).toHaveText(order);
  await expect(page.getByText('ID: 5012')).toBeInViewport();
  await takePicture(page, 'expanded');

  // Opening the map has read the pins already. Without an empty log the check below would find
  // those calls.
  backend.control.clearLog();
  // The event carries ids and no status. So the state is changed first, and the app that asks
  // after the event finds the new status there.
  const evse = { location_id: 2, evse_id: '22', reservation_id: null };
  backend.control.changeState({ path: 'locations.2.zones.0.evses.1.status', value: 'occupied' });
  backend.control.event({ event: 'listenToEVSEUnavailable', payload: evse });
  // 5012 falls from the third place to the last, and the other four keep their order.
  await expect(cards).toHaveText(['ID: 5013', 'ID: 5014', 'ID: 5015', 'ID: 5011', 'ID: 5012']);
  const asked = backend.control.log().map(({ operation }) => operation);
  // News of one charger must not make the app read the whole map again.
  expect(asked).not.toContain('locations.getPins');

  // His charge is over, and his car still there.
  const session = { id: 78, evseId: '5013', status: 'finished' };
  backend.control.event({ event: 'listenToSessionEnded', email: 'busy', payload: { session } });
  backend.control.changeState({ path: 'locations.2.zones.0.evses.2.status', value: 'finishing' });
  backend.control.event({ event: 'listenToEVSEUnavailable', payload: { ...evse, evse_id: '23' } });
  // 5013 was first before the event too. Waiting for its new status makes sure that the next line
  // looks at the list after the change.
  await expect(page.getByText('finishing')).toBeVisible();
  await expect(cards.first()).toHaveText('ID: 5013');
});

/** A driver who has just opened a location with so many; the cards of two plugs are higher. */
async function openEighty(page: Page, backend: DemoBackend) {
  const path = 'locations.2.zones.0.evses';
  // The location's first charger is the pattern for all eighty, so it is read before the list is
  // replaced.
  const [evse] = backend.control.state({ path }) as object[];
  const chademo = { name: 'CHAdeMO', icon: 'chademo', status: 'active' };
  // Gives the numbers 7000 to 7079. Each seventh has two plugs: 7006, 7013 and so on to 7076. Only
  // 7060 has a CCS 2, and as 60 % 7 is 4 it isn't one of those. Where a condition is false, the
  // spread adds nothing.
  const value = Array.from({ length: 80 }, (_, index) => ({
    ...evse,
    id: String(900 + index),
    identifier: String(7000 + index),
    ...(index % 7 === 6 && { connectors: [chademo, chademo] }),
    ...(index === 60 && { connectors: [{ name: 'CCS 2', icon: 'ccs2', status: 'active' }] }),
  }));
  backend.control.changeState({ path, value });
  await storeLogin(page, backend, 'full');
  await openOrder(page);
  // A phone's list doesn't keep its place by itself when something above grows.
  await page.addStyleTag({ content: '* { overflow-anchor: none !important }' });
}

test('of eighty chargers those in sight are drawn, and a plug leads to any of them', async ({
  page,
  backend,
}) => {
  await openEighty(page, backend);
  // The pattern fits all eighty, so the count tells how many of them are in the page at all.
  const cards = button(page, /^Show 70/);
  await expect(cards).toHaveCount(5);
  await takePicture(page, 'large');
  // The only card with this plug is far below those drawn, so the list has to scroll to a card
  // that doesn't exist yet.
  await button(page, /^CCS 2/).click();
  await expect(button(page, 'Show 7060')).toBeInViewport();
  await takePicture(page, 'largeExpanded');

  // The wheel turns whatever lies under the pointer, so that has to be over the list first.
  await page.mouse.move(180, 600);
  for (let number = 7059; number > 7050; number--) {
    await expect(button(page, `Show ${number}`)).toBeVisible();
    const top = async () => (await page.getByText(`ID: ${number}`).boundingBox())!.y;
    // Scrolling up by 200 must move a card down by 200, to within half a pixel. Cards above are
    // drawn on the way, 7055 with its two plugs among them. If a height that differs from the
    // expected one weren't made up for, the card would jump.
    const before = await top();
    await page.mouse.wheel(0, -200);
    await expect.poll(top).toBeCloseTo(before + 200, 0);
    // Cards that have left the sight have to go again, or the count would grow with each step.
    expect(await cards.count()).toBeLessThan(12);
  }
  // Further than the list is long, so it stops at its end, where 7079 is drawn.
  await page.mouse.wheel(0, 20_000);
  await button(page, 'Show 7079').click();
  await expect(page.getByRole('heading', { name: 'Start Session' })).toBeInViewport();
});

test('keys lead through eighty chargers and back, however fast', async ({ page, backend }) => {
  await openEighty(page, backend);
  // Keys are faster than the news of what they have scrolled.
  await page.evaluate(() => addEventListener('scroll', (event) => event.stopPropagation(), true));
  await button(page, 'Show 7000').focus();
  // A press moves on by one card: 79 from 7000 lead to 7079, and 20 back to 7059. That holds only
  // if a card has a single stop for the keys and its neighbour is already drawn when the key
  // comes. Nothing waits between the presses.
  for (const [key, presses, charger] of [
    ['Tab', 79, 'Show 7079'],
    ['Shift+Tab', 20, 'Show 7059'],
  ] as const) {
    for (let press = 0; press < presses; press++) await page.keyboard.press(key);
    await expect(button(page, charger)).toBeFocused();
    await expect(button(page, charger)).toBeInViewport();
  }
});

test('a slow phone finds the list where the driver has left it', async ({ page, backend }) => {
  // The configuration asks for reduced motion. Here things move, as on a phone without that
  // setting.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openEighty(page, backend);
  await button(page, /^CHAdeMO/).click();
  // The first card with this plug has index 6.
  await expect(button(page, 'Show 7006')).toBeInViewport();
  await page.evaluate(() => {
    // Between any two measurements there is time to draw.
    const { setTimeout } = window;
    // The time at which the latest of the immediate timers is due. They run at least 20 ms apart:
    // three that are set at 100 ms run at 100, 120 and 140. Timers with a wait of their own keep
    // it.
    let next = 0;
    const later = (run: () => void, wait = 0) => {
      if (wait) return setTimeout(run, wait);
      next = Math.max(next + 20, performance.now());
      return setTimeout(run, next - performance.now());
    };
    // The browser's own function was taken out before this, or the new one would call itself. It
    // is replaced only once the list is open, and stays so for both rounds below.
    Object.assign(window, { setTimeout: later });
  });
  // First further down than 7006, where the list stands, then up again, so that a place is found
  // again from both directions.
  for (const number of [7030, 7010]) {
    await page.getByText(`ID: ${number}`).scrollIntoViewIfNeeded();
    await button(page, `Show ${number}`).click();
    await goBack(page);
    await expect(button(page, `Show ${number}`)).toBeInViewport();
  }
});

test('a lowered drawer begins at the top of its list', async ({ page, backend }) => {
  await openEighty(page, backend);
  await button(page, /^CCS 2/).click();
  await expect(button(page, 'Show 7060')).toBeInViewport();
  // The list stands at 7060 here. 'Start Nav' in full sight shows that lowering has brought it
  // back to its top.
  await page.getByRole('slider').press('ArrowDown');
  await expect(button(page, 'Start Nav')).toBeInViewport({ ratio: 1 });
  await takePicture(page, 'lowered');
});

test('on a small phone a long name leaves room to raise the drawer', async ({ page, backend }) => {
  const name = 'Order of the underground garage, north entrance, behind the theatre and the museum';
  // The pin bears this name too, and the test opens the location by it.
  backend.control.changeState({ path: 'locations.2.name', value: name });
  await page.setViewportSize({ width: 320, height: 568 });
  await storeLogin(page, backend, 'full');
  await page.goto(ORDER);
  await button(page, name).click();
  const handle = page.getByRole('slider');
  await expect(handle).toHaveAttribute('aria-valuenow', '0');
  // The slider's value alone would also change if the name left no room to move. So the place of
  // the handle is compared as well; a smaller y is higher up.
  const { y } = (await handle.boundingBox())!;
  await handle.press('ArrowUp');
  await expect(handle).toHaveAttribute('aria-valuenow', '1');
  await expect.poll(async () => (await handle.boundingBox())!.y).toBeLessThan(y);
});

test('a charging point leads to its charge, to its start and back', async ({ page, backend }) => {
  await storeLogin(page, backend, 'busy');
  await openOrder(page);
  await drags.mouse(page, page.getByRole('slider'), { y: -400 });
  await button(page, 'Show 5014').scrollIntoViewIfNeeded();
  await expect(button(page, 'Show 5014')).toBeInViewport({ ratio: 1 });
  await button(page, 'Show 5014').click();
  await expect(page.getByRole('heading', { name: 'Start Session' })).toBeInViewport();
  // The driver returns in two ways, by the map's tab and by going back. Both must find the drawer
  // as he left it, with 5014 in sight.
  await openMap(page);
  await expect(button(page, 'Show 5014')).toBeInViewport();
  await button(page, 'Show 5014').click();
  await goBack(page);
  await expect(button(page, 'Show 5014')).toBeInViewport();

  // This is the charger at which the busy driver is charging, so it leads to his charge and not to
  // a start.
  await button(page, 'Show 5013').click();
  await expect(page.getByRole('tab', { name: 'Charging' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});

/**
 * The filters are the arguments after the first seven of each reading of the pins. A call without
 * filters gives an empty list.
 */
const filtersAsked = (backend: DemoBackend) =>
  callsOf(backend, 'locations.getPins').map((values) => values.slice(7));

test('filters count once the map could be read with them', async ({ page, backend }) => {
  const apply = button(page, 'Apply Filters');
  await storeLogin(page, backend, 'full');
  await openOrder(page);
  await button(page, 'More Options:').click();
  await expect(apply).toBeDisabled();
  // Ticked by its label and cleared by its box. The choice is then what it was, so there is
  // nothing to apply again.
  await page.getByText('CCS 2').click();
  await expect(page.getByRole('checkbox', { name: 'CCS 2' })).toBeChecked();
  await page.getByRole('checkbox', { name: 'CCS 2' }).click();
  await expect(apply).toBeDisabled();
  await page.getByText('Type AC').click();
  // The last one stays.
  await page.getByRole('checkbox', { name: 'Type DC' }).click();
  await takePicture(page, 'filters');

  // Lined up only now, since the readings while the map opened would have used up the failure. It
  // holds for one call, so the second try succeeds.
  backend.control.answers({ operation: 'locations.getPins', answers: [{ status: 503 }] });
  await apply.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // Looked at after the message, when the failure is known: filters with which the map couldn't be
  // read must not count as set.
  await expect(page.getByTestId('FilterDot')).toBeHidden();
  await apply.click();
  await expect(page.getByTestId('FilterDot')).toBeVisible();
  await expect(button(page, 'Start Nav')).not.toBeInViewport();
  expect(filtersAsked(backend).at(-1)).toEqual(['dc']);
});

test('filters are in force after a restart, until they are cleared', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full', { 'map.filters': { current_type: 'dc' } });
  await page.goto('/');
  // The very first reading has to carry the stored filter already, not one that follows it.
  await expect.poll(() => filtersAsked(backend)[0]).toEqual(['dc']);
  await button(page, 'More Options:').click();
  await expect(page.getByRole('checkbox', { name: 'Type AC' })).not.toBeChecked();
  await button(page, 'Clear all').click();
  await expect(page.getByRole('checkbox', { name: 'Type AC' })).toBeChecked();
  await expect(page.getByTestId('FilterDot')).toBeHidden();
  await expect.poll(() => filtersAsked(backend).at(-1)).toEqual([]);
});

test('the map flies to a place that was searched', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await openOrder(page);
  const field = page.getByTestId('SearchField');
  await field.pressSequentially('Beach');
  await field.press('Enter');
  await page.getByText('Town Beach, Strandweg').click();
  await expect(field).toHaveValue('Town Beach, Strandweg, Veldhaven');
  await expect(page.getByTestId('AutoCompleteDropdown')).toBeHidden();
  await expect(button(page, 'Beach Club')).toBeInViewport({ ratio: 1 });
  await expect(button(page, 'Start Nav')).toBeHidden();
  // Five letters and Enter make one request, with the whole word and the position from the address
  // the page was opened with.
  expect(callsOf(backend, 'places.autocomplete')).toEqual([
    [expect.objectContaining({ input: 'Beach', location: '52.3724,4.9003' })],
  ]);
});

test('a favourite is marked at once, and says when that failed', async ({ page, backend }) => {
  const mark = button(page, 'Add to favorites');
  const read = 'profile.getProfileFavorite';
  // The first reading of the favourites waits and then fails. Until they are known the mark can't
  // be used, as it couldn't tell whether to add or to remove.
  backend.control.answers({ operation: read, answers: [{ status: 503, hold: 'list' }] });
  await storeLogin(page, backend, 'full');
  await openOrder(page);
  await expect(mark).toBeDisabled();
  backend.control.release({ hold: 'list' });
  await button(page, 'Retry').click();
  await mark.click();
  await expect(mark).toBeHidden();
  // The mark changes before the backend has the favourite, so the state is asked until it is
  // there.
  await expect
    .poll(() => backend.control.state({ path: 'accounts.full.favorites' }))
    .toHaveLength(1);

  const operation = 'profile.deleteProfileFavorite';
  // Each attempt fails, so trying again unseen can't save the removal.
  backend.control.answers({ operation, answers: [{ status: 500 }], repeat: true });
  await button(page, 'Added to favorites').click();
  // The order matters: first the mark shows the removal at once, then comes the message, and only
  // then is the favourite back.
  await expect(mark).toBeVisible();
  await expect(page.getByText(/^Failed to remove from favorites/)).toBeVisible();
  await expect(mark).toBeHidden();
});

test('favourites are read again whenever their list opens, with the known ones in sight', async ({
  page,
  backend,
}) => {
  const path = 'accounts.full.favorites';
  backend.control.changeState({ path, value: ['2'] });
  await storeLogin(page, backend, 'full');
  await page.goto(ORDER);
  await openMenu(page);
  await button(page, 'Favorites').click();
  const order = button(page, /^Order Orderlaan/);
  await expect(order).toBeVisible();
  await goBack(page);

  backend.control.changeState({ path, value: ['2', '54'] });
  // Holds back the answer with the new favourite. What is in sight until the release can only be
  // what was known before.
  backend.control.answers({ operation: 'locations.createLocations', answers: [{ hold: 'slow' }] });
  await button(page, 'Favorites').click();
  await expect(order).toBeVisible();
  backend.control.release({ hold: 'slow' });
  await expect(button(page, /^Concert Arena/)).toBeVisible();
});

test('the list of favourites follows their chargers', async ({ page, backend }) => {
  backend.control.changeState({ path: 'accounts.full.favorites', value: ['26', '54'] });
  await storeLogin(page, backend, 'full');
  await page.goto(ORDER);
  await button(page, 'Menu').click();
  await button(page, 'Favorites').click();
  // What nobody can use is pale.
  const plug = page.getByText('Type 2').locator('xpath=../..');
  // Opacity isn't inherited, so it is read from the element that sets it, two levels above the
  // text.
  await expect(plug).toHaveCSS('opacity', '1');
  const payload = { location_id: 26, evse_id: '261', reservation_id: null };
  // No state is changed here: the event alone has to make the plug pale.
  backend.control.event({ event: 'listenToEVSEUnavailable', payload });
  await expect(plug).toHaveCSS('opacity', '0.6');
});

test('the map shows a favourite in spite of its filters', async ({ page, backend }) => {
  await page.setViewportSize({ width: 375, height: 667 });
  backend.control.changeState({ path: 'accounts.full.favorites', value: ['2', '54'] });
  await storeLogin(page, backend, 'full', { 'map.filters': { current_type: 'ac' } });
  await page.goto(ORDER);
  await openMenu(page);
  await button(page, 'Favorites').click();
  const arena = button(page, /^Concert Arena Arenalaan/);
  await expect(arena).toBeVisible();
  await takePicture(page, 'favourites');

  // A pin that the filter keeps off the map has to be read by itself. The first try fails, and a
  // second tap must ask again.
  backend.control.answers({ operation: 'locations.getPinById', answers: [{ status: 500 }] });
  await arena.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await arena.click();
  await expect(button(page, 'Add to favorites')).toBeHidden();
  await expect(button(page, 'Added to favorites')).toBeInViewport({ ratio: 1 });
  // The stored filter no longer counts once the favourite is shown.
  await expect(page.getByTestId('FilterDot')).toBeHidden();
  // The drawer leaves its pin in sight, also on a small phone.
  await button(page, 'Start Nav').click({ trial: true });
  // A trial does everything but the click. It fails if the drawer covers the pin.
  await page.getByTestId('marker-pin-54').click({ trial: true });
});
