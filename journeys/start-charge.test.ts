/*
 * Plays the start of a charge: the check whether the driver may start, the start itself, the wait
 * for the car, and what refusals, lost answers, payment, plans and reservations change about it.
 * The tests script the demo backend, open a charger by its code, press, and compare the screen
 * with the calls in the backend's log. Answers and state have to be set before the step that makes
 * the app ask for them. Where the state changes under an open screen, a live event or a retry
 * makes the app look again.
 */
import { witness } from './answers/witness';
import { callsOf, untilDone } from './callsOf';
import { expect, test } from './harness';
import { alert, button, menu, openMap, press, startButton, title } from './onScreen';
import { openByCode } from './openByCode';
import { openCharger } from './openCharger';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

/**
 * Sent when a charger is opened, before anybody presses, while the start goes out with the press.
 * Both can refuse: a 403 from either of them leads to 'Top Up'.
 */
const CHECK = 'sessions.optionsSessionStart';
const START = 'sessions.createSessionStart';

test('a charge starts with one press, waits for the car and opens by itself', async ({
  page,
  backend,
}) => {
  await openCharger(page, backend, 'full', '5003');
  // The check must be in the log before the log is cleared, or it would turn up afterwards and be
  // taken for a second one.
  await expect.poll(() => callsOf(backend, CHECK)).toHaveLength(1);
  await expect(startButton(page)).toBeEnabled();
  backend.control.clearLog();
  await startButton(page).click();
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
  await expect(page.getByText('Waiting for vehicle')).toBeVisible();
  await takePicture(page, 'waiting');
  // The outer list holds the calls, the inner one what a call was given. Code 5003 leads to
  // `evseId` 13, and 41 is the card that pays unless another is chosen.
  expect(callsOf(backend, START)).toEqual([[{ evseId: 13, paymentMethodId: 41 }]]);
  // Its own start would be in its way.
  expect(callsOf(backend, CHECK)).toEqual([]);

  // Cleared again, so that the log shows just what the plugged-in car causes.
  backend.control.clearLog();
  backend.control.session({ email: 'full', do: 'plugIn' });
  await expect(page.getByRole('tab', { name: 'Charging...' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  // The charge has opened without the active session being asked for: what the event told was
  // enough.
  expect(callsOf(backend, 'sessions.getSessionActive')).toEqual([]);

  // The way back leads to the map, not to the charge point.
  await openMap(page);
  await expect(menu(page)).toBeInViewport();
});

test('who has waited in vain is told so until he charges elsewhere, and waits no longer', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  await openCharger(page, backend, 'full', '5003');
  await startButton(page).click();
  const waiting = alert(page, 'Please, plug in your vehicle');
  const inVain = alert(page, /^The vehicle was not connected/);
  await expect(waiting).toBeVisible();
  // The session has to exist at the backend before it can expire.
  await untilDone(backend, START);
  control.session({ email: 'full', do: 'expire' });
  await expect(inVain).toBeVisible();
  // Started at 11 and not at 13, the charger on the screen. From now on the active session is what
  // he must know, and the old message goes.
  control.session({ email: 'full', do: 'start', evseId: 11 });
  await expect(alert(page, /^You already have an active session/)).toBeVisible();
  await expect(inVain).toHaveCount(0);

  // Ends the charge elsewhere, which frees the start at this charger.
  control.session({ email: 'full', do: 'expire' });
  await expect(startButton(page)).toBeEnabled();
  await startButton(page).click();
  await expect(waiting).toBeVisible();
  // The log still has the first start, so the second one is waited for.
  await untilDone(backend, START, 2);
  // The app is left, so that it can't hear of the expiry. It comes back believing that a start
  // still waits.
  await page.goto('about:blank');
  control.session({ email: 'full', do: 'expire' });
  // The read that could tell what became of the session fails each time. Even so he must not be
  // kept waiting for it.
  const operation = 'sessions.getSessionBySessionId';
  control.answers({ operation, answers: [{ status: 503 }], repeat: true });
  await page.goto('/');
  await openByCode(page, '5003');
  await expect(startButton(page)).toBeEnabled();
});

test('while a start has no answer nothing else can be started, there or at the next charger', async ({
  page,
  backend,
}) => {
  const boost = button(page, 'Start BOOST Charging');
  // The hold leaves the start without an answer until the other charger has been looked at; then
  // it turns out to be a refusal.
  backend.control.answers({ operation: START, answers: [{ status: 402, hold: 'start' }] });
  await openCharger(page, backend, 'full', '5049');
  await expect(boost).toBeEnabled();
  // Takes whichever start is not the BOOST one: 'Start Eco Charging' would match, 'Start BOOST
  // Charging' would not.
  await press(page, /^Start (?!BOOST)/);
  await expect(page.getByText('Waiting for vehicle')).toHaveCount(1);
  await expect(boost).toBeDisabled();
  await takePicture(page, 'two-ways');

  // A place in a queue starts nothing.
  await openByCode(page, '5013');
  await press(page, /^Reserve/);
  await expect(page.getByText('Reservation in queue*')).toBeVisible();
  // Leaves the queue again, so that his place in it plays no part at the next charger.
  await press(page, 'Cancel');

  await openByCode(page, '5002');
  await expect(startButton(page)).toBeDisabled();
  // Counts what can be seen, as the charger opened before may still be in the document.
  await expect(page.getByText('Waiting for vehicle').filter({ visible: true })).toHaveCount(0);
  await takePicture(page, 'next');
  backend.control.release({ hold: 'start' });
  // Nobody else tells him why.
  await expect(page.getByText('You have an unpaid bill')).toBeVisible();
  await expect(startButton(page)).toBeEnabled();
  // Neither the queue nor the second charger has sent a start.
  expect(callsOf(backend, START)).toHaveLength(1);
});

test('a charge at night prices is sent with its plan, whatever card pays in the end', async ({
  page,
  backend,
}) => {
  const today = new Date().toISOString().slice(0, 10);
  // Eight in the evening at five hours behind UTC, which is 01:00 UTC on the next day. The time
  // stands still for the app, while its timers go on.
  await page.clock.setFixedTime(`${today}T20:00:00-05:00`);
  const operation = 'tariffs.getChargePointByEvseIdOffPeakSettings';
  // Held, so that the plan's button can be seen and measured while it still loads.
  backend.control.answers({ operation, answers: [{ hold: 'power' }] });
  await openCharger(page, backend, 'full', '5048');
  const start = page.getByRole('button', { name: 'Start Eco Charging' });
  await expect(button(page, 'Start BOOST Charging')).toBeEnabled();
  await expect(start.locator('[role=progressbar]')).toBeVisible();
  // Measured before the slider comes and compared after it, because a button that moves would be
  // missed by a finger already on its way.
  const place = await start.boundingBox();
  backend.control.release({ hold: 'power' });
  await expect(page.getByRole('slider')).toBeVisible();
  expect(await start.boundingBox()).toEqual(place);

  // Moves the amount by a key, so that the start has to carry what the driver set and not what the
  // plan proposed.
  await page.getByRole('slider').press('ArrowLeft');
  await page.getByRole('button', { name: 'Change', exact: true }).click();
  // This card has the id 77. The plan must stay as it is when the card is changed after it.
  await page.getByRole('radio', { name: /4444/ }).click();
  await start.click();
  await expect(page.getByText('Waiting for vehicle')).toHaveCount(1);
  const smartCharging = {
    enabled: true,
    mode: 'optimised',
    top_up_kwh: 49,
    charge_by_time: '02:00',
  };
  // One start with all of it: the card chosen last, the amount from the slider, and a time that
  // nobody touched here.
  expect(callsOf(backend, START)).toEqual([[{ evseId: 58, paymentMethodId: 77, smartCharging }]]);

  // What is sent stands.
  await expect(button(page, /^Charge by time/)).toHaveCount(0);
  await expect(page.getByRole('slider')).toBeDisabled();
  // The page forgets what it held in memory, so the waiting start has to be found again, and the
  // other way to charge stays closed.
  await page.reload();
  await openByCode(page, '5048');
  await expect(page.getByText('Waiting for vehicle')).toHaveCount(1);
  await expect(button(page, 'Start BOOST Charging')).toBeDisabled();
  await takePicture(page, 'found-again');
});

test('the lower price is asked for with the start', async ({ page, backend }) => {
  await openCharger(page, backend, 'full', '5049');
  await expect(page.getByRole('button', { name: 'Start BOOST Charging' })).toBeEnabled();
  await page.getByRole('button', { name: /^Start (?!BOOST)/ }).click();
  await expect(page.getByText('Waiting for vehicle')).toHaveCount(1);
  // The mode goes alone here. `toEqual` would fail if an amount or a time were sent along, as the
  // plan at night prices does.
  const smartCharging = { enabled: true, mode: 'optimised_dynamic_pricing' };
  expect(callsOf(backend, START)).toEqual([[{ evseId: 59, paymentMethodId: 41, smartCharging }]]);
});

test("at another operator's charger the balance pays for who has no default card", async ({
  page,
  backend,
}) => {
  // Together these two changes make him a customer of another operator whose cards are there, but
  // none of them the default.
  backend.control.changeState({ path: 'accounts.full.profile.operatorId', value: 9 });
  backend.control.changeState({ path: 'accounts.full.paymentMethods.0.default', value: false });
  await openCharger(page, backend, 'full', '5003');
  await expect(page.getByText('10.00 EUR')).toBeVisible();
  await takePicture(page, 'balance');
  await startButton(page).click();
  // No `paymentMethodId` is sent: that is how a start is paid from the balance.
  await expect.poll(() => callsOf(backend, START)).toEqual([[{ evseId: 13 }]]);
});

test('who has cards, but none that pays by itself, is asked with his first press', async ({
  page,
  backend,
}) => {
  // With the balance off and no default card, nothing is left that could pay unasked.
  const isBalanceEnabled = 'settings.global.features.payments.isBalanceEnabled';
  backend.control.changeState({ path: isBalanceEnabled, value: false });
  backend.control.changeState({ path: 'accounts.full.paymentMethods.0.default', value: false });
  await openCharger(page, backend, 'full', '5003');
  await expect(page.getByText('Payment method', { exact: true })).toBeVisible();
  await expect(page.getByText('Pay via:')).toHaveCount(0);
  await takePicture(page, 'unchosen');
  // This press opens the choice of cards and starts nothing. The second one starts, so the log
  // ends with a single start, on card 77.
  await startButton(page).click();
  await page.getByRole('radio', { name: /4444/ }).click();
  await expect(page.getByText('Pay via:')).toBeVisible();
  await startButton(page).click();
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
  expect(callsOf(backend, START)).toEqual([[{ evseId: 13, paymentMethodId: 77 }]]);
});

test('nobody starts before the price is there, and nothing moves when it comes', async ({
  page,
  backend,
}) => {
  // Shared by the three scripts below, which differ in their answers. `as const` keeps the
  // operation's name a literal type when the object is spread, and `repeat` covers reads that
  // happen more than once.
  const currencies = { operation: 'cache.getCurrencies', repeat: true } as const;
  backend.control.answers({ ...currencies, answers: [{ hold: 'price' }] });
  await openCharger(page, backend, 'full', '5042');
  await expect(startButton(page)).toBeVisible();
  await expect(startButton(page)).toBeDisabled();
  await takePicture(page, 'late');
  // Taken while the price is still held, to be compared once it is there.
  const place = await startButton(page).boundingBox();
  backend.control.release({ hold: 'price' });
  await expect(startButton(page)).toBeEnabled();
  expect(await startButton(page).boundingBox()).toEqual(place);

  // Without a price the start isn't merely disabled, but gives way to a retry.
  backend.control.answers({ ...currencies, answers: [{ status: 500 }] });
  await page.reload();
  await openByCode(page, '5042');
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(startButton(page)).toHaveCount(0);
  await takePicture(page, 'unread');
  // An empty list hands the operation back to the backend, so that the retry can succeed.
  backend.control.answers({ ...currencies, answers: [] });
  await press(page, 'Retry');
  await expect(startButton(page)).toBeEnabled();
});

test('a start that waits for the car comes before what the next one needs', async ({
  page,
  backend,
}) => {
  // Already waiting when the charger is opened. This account lacks invoice details, which would
  // otherwise be asked for first.
  backend.control.session({ email: 'noinvoice', do: 'start', evseId: 13 });
  await openCharger(page, backend, 'noinvoice', '5003');
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
  // Once the start has run out, what the next one needs comes into view.
  backend.control.session({ email: 'noinvoice', do: 'expire' });
  await expect(button(page, 'Add Invoice Details')).toBeVisible();
});

test('a refusal belongs to the visit, and is not said at the next one', async ({
  page,
  backend,
}) => {
  // Added before the first load, because an init script runs in pages that load after it.
  await page.addInitScript(...witness);
  backend.control.answers({ operation: START, answers: [{ status: 405, body: {} }] });
  await openCharger(page, backend, 'full', '5003');
  await startButton(page).click();
  const refusal = /failed pre-authorization/;
  await expect(alert(page, refusal)).toBeVisible();
  await openMap(page);
  await expect(alert(page, refusal)).toHaveCount(0);
  // Drops what was said at the first visit, so that the list read below belongs to the second.
  await page.evaluate(() => window.witness.forget());
  await openByCode(page, '5003');
  await expect(startButton(page)).toBeEnabled();
  const { said } = await page.evaluate(() => window.witness.look());
  // Looks through all that was said, since a message that came and went would escape a look at the
  // end.
  expect(said.filter((text) => refusal.test(text))).toEqual([]);
});

test('a plan for nothing can not be started', async ({ page, backend }) => {
  const tariffs = backend.control.state({ path: 'tariffs' }) as { priceType: string }[];
  // Compares the whole word, so a tariff with the mode `optimised_dynamic_pricing` isn't taken for
  // it.
  const index = tariffs.findIndex(({ priceType }) => priceType === 'optimised');
  backend.control.changeState({ path: `tariffs.${index}.defaultTopUpKwh`, value: null });
  await openCharger(page, backend, 'full', '5048');
  // Awaited first: by then the screen is ready, and the other button is disabled for its own
  // reason and not because it still loads.
  await expect(page.getByRole('button', { name: 'Start BOOST Charging' })).toBeEnabled();
  await expect(page.getByRole('button', { name: 'Start Eco Charging' })).toBeDisabled();
});

test('an unpaid charge that the refusal does not name is found in the history', async ({
  page,
  backend,
}) => {
  // The empty body names no session, so the button can't open the unpaid one and leads to the
  // history.
  backend.control.answers({ operation: CHECK, answers: [{ status: 402, body: {} }], repeat: true });
  await openCharger(page, backend, 'full', '5003');
  await page.getByRole('button', { name: 'View Unpaid Session' }).click();
  await expect(title(page, 'Charging History')).toBeVisible();
});

/**
 * Sent with each refusal below, but shown just for 403 and 413. The others have words of the app's
 * own.
 */
const words = 'As the backend says.';
/**
 * Status, what the alert says, and the button that helps. Where there is a button it takes the
 * place of the start; where it is `undefined` the start stays, disabled.
 */
const refusals = [
  [402, /^You have an unpaid bill/, 'View Unpaid Session'],
  [403, words, 'Top Up'],
  [405, /failed pre-authorization/, undefined],
  [408, 'Access is restricted', undefined],
  [409, /^You already have an active session/, undefined],
  [413, words, undefined],
  [425, /account verification process/, 'Complete account setup'],
] as const;

test('each refusal says why and what helps, until money comes in from elsewhere', async ({
  page,
  backend,
}) => {
  // Raised before each event, so that no two tell the same amount: 11 comes with the first
  // refusal, 17 with the seventh.
  let balance = 10;
  const topUp = () =>
    backend.control.event({
      event: 'listenToBalanceChanged',
      email: 'full',
      payload: { balance: ++balance, currency: { id: 1 } },
    });
  // A small window, in which the content has to be scrolled. The alert must be in view as a whole
  // all the same.
  await page.setViewportSize({ width: 360, height: 640 });
  await openCharger(page, backend, 'full', '5003');
  await expect(startButton(page)).toBeEnabled();
  await expect(page.getByText('Scroll for more')).toBeVisible();

  for (const [status, message, button] of refusals) {
    const answer = { status, body: { message: words, sessionId: 75 } };
    // Set before the event, because the changed balance is what makes the app check again.
    backend.control.answers({ operation: CHECK, answers: [answer], repeat: true });
    topUp();
    await expect(alert(page, message)).toBeInViewport({ ratio: 1 });
    if (button) {
      await expect(page.getByRole('button', { name: button })).toBeVisible();
      await expect(startButton(page)).toHaveCount(0);
    } else {
      await expect(startButton(page)).toBeDisabled();
    }
    await takePicture(page, `${status}`);
  }
  // An answer without a status lets him start, and the last refusal has to go with it.
  backend.control.answers({ operation: CHECK, answers: [{ body: {} }], repeat: true });
  topUp();
  await expect(startButton(page)).toBeEnabled();

  const refusal = { status: 403, body: { message: words } };
  // The same refusal now comes from the start, while the check goes on agreeing.
  backend.control.answers({ operation: START, answers: [refusal] });
  await startButton(page).click();
  await expect(page.getByRole('button', { name: 'Top Up' })).toBeVisible();
  // Money from elsewhere lifts this one too, without a visit to the top-up.
  topUp();
  await expect(startButton(page)).toBeEnabled();
});

test('a check without an answer keeps nobody from a start, and a lost start is found', async ({
  page,
  backend,
}) => {
  // The check fails each time, which says nothing about the driver, so the start stays open to
  // him.
  backend.control.answers({ operation: CHECK, answers: [{ status: 500 }], repeat: true });
  await openCharger(page, backend, 'full', '5003');
  // The first start fails and is not carried out, so he can press again. The second one is carried
  // out although its answer is a 504, so the app has to find the session by itself.
  backend.control.answers({
    operation: START,
    answers: [{ status: 503 }, { carriedOut: true, status: 504 }],
  });
  await startButton(page).click();
  await expect(alert(page, /^We cannot start charging/)).toBeVisible();
  await takePicture(page, 'failed');
  await startButton(page).click();
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
  await expect(alert(page, /^We cannot start|^Occupied/)).toHaveCount(0);
  // Two presses, two starts: the lost one was found and not sent once more.
  expect(callsOf(backend, START)).toHaveLength(2);
});

test('nobody is kept from what he has reserved by reads that the backend can do without', async ({
  page,
  backend,
}) => {
  await openCharger(page, backend, 'full', '5003');
  await press(page, /^Reserve/);
  await expect(button(page, 'Cancel')).toBeVisible();
  // They fail from the reload on, when the reservation already exists. None of these reads may
  // stand between him and his start.
  for (const operation of [
    'reservations.getActiveReservation',
    'sessions.getSessionActive',
    'invoices.getInvoiceDetails',
  ]) {
    backend.control.answers({ operation, answers: [{ status: 503 }], repeat: true });
  }
  await page.reload();
  await openByCode(page, '5003');
  await press(page, 'Start Charging');
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
});

test('a start that nobody can tell about is asked for until somebody can', async ({
  page,
  backend,
}) => {
  // No live event tells of it either.
  await page.routeWebSocket(/live/, () => {});
  // Lets the test move on the time in which the app waits before it asks again.
  await page.clock.install();
  await openCharger(page, backend, 'full', '5003');
  await expect.poll(() => callsOf(backend, CHECK)).toHaveLength(1);
  await expect(startButton(page)).toBeEnabled();
  const read = 'sessions.getSessionActive';
  // The first read after the start fails and the second one hangs, so for a while nobody can say
  // where he charges.
  backend.control.answers({ operation: read, answers: [{ status: 503 }, { hold: 'known' }] });
  backend.control.answers({ operation: START, answers: [{ carriedOut: true, status: 504 }] });
  await startButton(page).click();
  // Whoever asks whether he may start hears sooner that he charges than where.
  const untold = /^We cannot start charging|^Occupied|^You already have an active session/;
  await expect(alert(page, untold)).toBeVisible();
  backend.control.release({ hold: 'known' });
  // Lets five seconds pass at once and fires the timers that fall due in them. The alert can then
  // come from a read, as no live event arrives.
  await page.clock.runFor(5000);
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
});

test('a charge point that has gone shows an error, and a retry reads the location again', async ({
  page,
  backend,
}) => {
  // The id of the charge point behind code 5003. With `990` in its place, 13 is no longer found in
  // its location.
  const path = 'locations.1.zones.1.evses.0.id';
  await openCharger(page, backend, 'full', '5003');
  await expect(startButton(page)).toBeVisible();
  backend.control.changeState({ path, value: '990' });
  // Makes the app read location 1 again; the changed state alone would not reach it.
  backend.control.event({ event: 'listenToLocationChanged', payload: { location_id: 1 } });
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  // Put back without an event, so it has to be the retry that reads the location anew.
  backend.control.changeState({ path, value: '13' });
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(startButton(page)).toBeEnabled();
});

test('a reservation that fails can be tried again, before it and at its end', async ({
  page,
  backend,
}) => {
  await openCharger(page, backend, 'full', '5003');
  // The first request fails. The second one is carried out and loses its answer, so the
  // reservation has to show although the app was told 504.
  backend.control.answers({
    operation: 'reservations.createReservation',
    answers: [{ status: 500 }, { carriedOut: true, status: 504 }],
  });
  await press(page, 'Reserve for 15 Minutes');
  await expect(alert(page, /^Your reservation request cannot/)).toBeVisible();
  await press(page, 'Reserve for 15 Minutes');
  // Fifteen minutes at the start, and 14m as soon as a second has gone by, so both are taken.
  const row = page.getByText(/^Reserved for: 1[45]m/).last();
  await expect(row).toBeInViewport();
  await expect(startButton(page)).toBeEnabled();
  await expect(alert(page, /^Your reservation request cannot/)).toHaveCount(0);

  // One failure, then the backend answers again: the second press on 'Cancel' must find the
  // reservation still there.
  backend.control.answers({
    operation: 'reservations.deleteReservation',
    answers: [{ status: 500 }],
  });
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(alert(page, /^Your cancel reservation request/)).toBeVisible();
  await takePicture(page, 'not-cancelled');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(button(page, 'Reserve for 15 Minutes')).toBeEnabled();
});

test('a refusal to reserve is over with its reason', async ({ page, backend }) => {
  await openCharger(page, backend, 'full', '5003');
  // A refusal with a reason of its own. That reason is shown, and not the general message for a
  // request that failed.
  backend.control.answers({
    operation: 'reservations.createReservation',
    answers: [{ status: 403, body: { message: 'Not before ten.' } }],
  });
  await press(page, 'Reserve for 15 Minutes');
  const refusal = alert(page, 'Not before ten.');
  await expect(refusal).toBeVisible();
  // The reason is gone, so the refusal goes with it, and the general message must not come in its
  // place.
  backend.control.event({ event: 'listenToReservationRestrictionLifted', email: 'full' });
  await expect(refusal).toBeHidden();
  await expect(button(page, 'Reserve for 15 Minutes')).toBeEnabled();
  await expect(alert(page, /^Your reservation request cannot/)).toHaveCount(0);
});

test('who waits sees the charger become free', async ({ page, backend }) => {
  await openCharger(page, backend, 'full', '5011');
  await expect(alert(page, 'Occupied by another user')).toBeVisible();
  await expect(startButton(page)).toBeDisabled();
  // Held before the charger becomes free, so that the moment between the news and the answer to
  // the new check can be looked at.
  backend.control.answers({ operation: CHECK, answers: [{ hold: 'check' }] });
  // State first and event last: an app that reads again on hearing the event has to find the
  // charger free.
  backend.control.changeState({ path: 'locations.2.zones.0.evses.0.isAvailable', value: true });
  backend.control.changeState({ path: 'locations.2.zones.0.evses.0.status', value: 'available' });
  backend.control.event({
    event: 'listenToEVSEAvailable',
    payload: { location_id: 2, evse_id: '21', reservation_id: null },
  });
  await expect(alert(page, 'Occupied by another user')).toHaveCount(0);
  // That was about the other.
  await expect(alert(page, /^We cannot start charging/)).toHaveCount(0);
  // The other user's message has gone without this answer, but the start opens with it.
  backend.control.release({ hold: 'check' });
  await expect(startButton(page)).toBeEnabled();
});

test('who has queued can charge as soon as it is his turn', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openByCode(page, '5013');
  await press(page, 'Reserve for 15 Minutes');
  await expect(page.getByText('Reservation in queue*')).toBeVisible();
  await expect(startButton(page)).toBeDisabled();
  // The other account's charge ends and his turn comes. Nothing is loaded again, so the open
  // screen has to learn of it.
  backend.control.session({ email: 'busy', do: 'finish' });
  await expect(startButton(page)).toBeEnabled();
});
