/*
 * Checks what the app shows and sends while an answer from the backend is late or has failed. A
 * test tells the demo backend to hold or refuse an operation, acts as the driver in the meantime,
 * then releases the answer by the name of its hold and looks at the outcome. The answer has to be
 * arranged before the step that causes the call, or the call gets through as usual. Where
 * something must not be sent, the backend's log of calls is the proof, since the screen alone
 * couldn't show it.
 */
import type { DemoBackend } from '../demo-backend';
import { callsOf, untilAnswered, untilDone } from './callsOf';
import { expect, test } from './harness';
import {
  alert,
  button,
  goBack,
  heading,
  openMenu,
  press,
  registerCard,
  startButton,
} from './onScreen';
import { openByCode } from './openByCode';
import { openCharger } from './openCharger';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const RESERVE = 'reservations.createReservation';

/**
 * Gives the account "full" an active reservation of 5003, whose id is 13. It has to run before the
 * page loads. The time comes from the backend's clock, so the 60 minutes count from the time that
 * the backend itself goes by.
 */
function keepCharger({ control }: DemoBackend) {
  const reservation = {
    ...{ id: 100, evseId: '13', evseIdentifier: '5003', status: 'active', periodMinutes: 60 },
    reservedAt: control.clock({}).now,
  };
  control.changeState({ path: 'accounts.full.reservation', value: reservation });
}

test('a reservation is not given up unasked, however late anybody tells of it', async ({
  page,
  backend,
}) => {
  const operation = 'reservations.getActiveReservation';
  // Fails every try, so that "Retry" stays until the test arranges another answer.
  backend.control.answers({ operation, answers: [{ status: 503 }], repeat: true });
  keepCharger(backend);
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openByCode(page, '5001');
  await expect(button(page, 'Retry')).toBeVisible();
  backend.control.answers({ operation, answers: [{ hold: 'late' }] });
  await press(page, 'Retry');
  // This click falls while the reservation is still unknown, so it must not send anything. Only
  // the press after the release can bring up the question.
  await button(page, 'Reserve for 15 Minutes').click();
  backend.control.release({ hold: 'late' });
  await press(page, 'Reserve for 15 Minutes');
  await expect(page.getByText('Cancel current reservation?')).toBeVisible();
  // Covers both presses: neither the early one nor the one that was answered with a question has
  // reserved anything.
  expect(callsOf(backend, RESERVE)).toEqual([]);
});

const CHECK = 'sessions.optionsSessionStart';
const CURRENCIES = 'cache.getCurrencies';
const FREE = '5003';
const BUSY = '5013';
const spinner = '[role=progressbar]';

// Each row names an account, a charger, the operation held back and the button that stands there
// once it is answered. Where something is lacking, that button asks for it instead of reserving:
// "noinvoice" ends at "Add Invoice Details".
for (const [account, number, operation, follows] of [
  ['full', FREE, CHECK, /^Reserve/],
  ['full', FREE, 'bootstrap.getPriceFieldsFormatter', /^Reserve/],
  ['full', BUSY, CURRENCIES, /^Reserve/],
  ['noinvoice', BUSY, 'invoices.getInvoiceDetails', 'Add Invoice Details'],
  ['unverified', BUSY, CHECK, 'Complete account setup'],
] as const) {
  test(`"${account}" can't reserve ${number} before the answer to ${operation}`, async ({
    page,
    backend,
  }) => {
    const { control } = backend;
    control.answers({ operation, answers: [{ hold: 'late' }] });
    await openCharger(page, backend, account, number);
    const reserve = button(page, /^Reserve/);
    await expect(reserve).toBeVisible();
    // An entry without a status is a call still open. The test waits until the held one is the
    // only one left, so that the click can't be waiting for some other answer.
    await expect
      .poll(() => control.log().flatMap((entry) => (entry.status ? [] : [entry.operation])))
      .toEqual([operation]);
    await reserve.click();
    await expect(reserve.locator(spinner)).toBeVisible();
    control.release({ hold: 'late' });
    await expect(button(page, follows)).toBeEnabled();
    await expect(page.locator(spinner)).toHaveCount(0);
    // The early click is not made up for once the answer is there; the driver has to press again.
    expect(callsOf(backend, RESERVE)).toEqual([]);
  });
}

test('nobody queues behind his own reservation, unread or just cancelled', async ({
  page,
  backend,
}) => {
  const operation = 'reservations.getActiveReservation';
  const queue = page.getByText(/^Your reservation will be added to the queue/);
  await openCharger(page, backend, 'full', FREE);
  await press(page, /^Reserve/);
  await expect(button(page, 'Cancel')).toBeVisible();
  backend.control.answers({ operation, answers: [{ hold: 'late' }], repeat: true });
  // From here on the log holds only what happens around and after the reload, and not the calls
  // made while reserving.
  backend.control.clearLog();
  await page.reload();
  await openByCode(page, FREE);
  await expect(startButton(page).locator(spinner)).toBeVisible();
  // The queue has to be read before the next check. A count of zero passes at once, and would
  // prove nothing while the queue is unknown.
  await untilDone(backend, 'reservations.getReservationQueueByEvseId');
  await expect(queue).toHaveCount(0);
  backend.control.release({ hold: 'late' });
  // The charge point learns last of its end.
  backend.control.answers({ operation: 'locations.createLocations', answers: [{ hold: 'place' }] });
  await press(page, 'Cancel');
  // The hold called "place" is never released, so these checks have to pass without the answer to
  // that call.
  await expect(button(page, /^Reserve/)).toBeEnabled();
  await expect(queue).toHaveCount(0);
});

for (const number of [FREE, BUSY]) {
  test(`where the price of ${number} can't be read, one "Retry" stands for all that binds`, async ({
    page,
    backend,
  }) => {
    const operation = CURRENCIES;
    backend.control.answers({ operation, answers: [{ status: 500 }], repeat: true });
    await openCharger(page, backend, 'full', number);
    await expect(button(page, 'Retry')).toBeVisible();
    await expect(button(page, /^Reserve/)).toHaveCount(0);
    await takePicture(page, 'unread');
    // An empty list ends the failures, and the backend answers by itself again.
    backend.control.answers({ operation, answers: [] });
    await press(page, 'Retry');
    await expect(button(page, /^Reserve/)).toBeEnabled();
    await expect(page.getByText(/EUR$/).first()).toBeVisible();
  });
}

test('who has topped up is asked about anew, and reads no more that his balance is empty', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  // The path reaches into a list by its index, here the first balance.
  control.changeState({ path: 'accounts.full.profile.balances.0.amount', value: 0 });
  await openCharger(page, backend, 'full', FREE);
  await press(page, 'Change');
  await page.getByRole('radio', { name: /Balance/ }).click();
  await expect(alert(page, /^Your balance is empty/)).toBeVisible();
  await press(page, 'Top Up');
  await button(page, 'Choose').first().click();
  // Arranged only now, because the earlier checks had to be answered for the screen to get this
  // far.
  control.answers({ operation: CHECK, answers: [{ hold: 'late' }], repeat: true });
  await press(page, 'Yes, buy package');
  // The spinner shows that the check is under way again. Only then do the two counts of zero tell
  // that the old verdict is gone before the new one has come.
  await expect(startButton(page).locator(spinner)).toBeVisible();
  await expect(alert(page, /^Your balance is empty/)).toHaveCount(0);
  await expect(button(page, 'Top Up')).toHaveCount(0);
  await takePicture(page, 'topped-up');
  control.release({ hold: 'late' });
  await expect(startButton(page)).toBeEnabled();
});

test('nobody is asked whether he may start before it is known what pays', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  await storeLogin(page, backend, 'nocard');
  await page.goto('/');
  await press(page, 'Skip for now and complete later');
  await openByCode(page, FREE);
  await expect(alert(page, /^Add Payment method/)).toBeVisible();
  await press(page, 'Add');
  await press(page, 'Add');
  // Lets the open calls finish first, so that none of them uses up the answers arranged next.
  await untilAnswered(backend);
  const operation = 'payment.getProfilePaymentMethods';
  // Used in order: the first call fails and brings up "Retry", the second is caused by pressing it
  // and stays open.
  control.answers({ operation, answers: [{ status: 503 }, { hold: 'late' }] });
  control.clearLog();
  await registerCard(page, '4111 1111 1111 2222');
  await expect(button(page, 'Retry')).toBeVisible();
  await goBack(page);
  await button(page, 'Retry').last().click();
  await expect(startButton(page).locator(spinner)).toBeVisible();
  await expect(page.getByText(/^Add Payment method|^No payment methods/)).toHaveCount(0);
  // The log was cleared before the card was registered, so this speaks for the whole time in which
  // the means of payment is unknown.
  expect(callsOf(backend, CHECK)).toEqual([]);
  control.release({ hold: 'late' });
  await expect(startButton(page)).toBeEnabled();
  // Exactly one check, and it already names the payment method. Any number will do as its id.
  expect(callsOf(backend, CHECK)).toEqual([
    [{ evseId: '13', paymentMethodId: expect.any(Number) }],
  ]);
});

test('a press on what is reserved leads there once its place is known, unless he turns elsewhere', async ({
  page,
  backend,
}) => {
  keepCharger(backend);
  const operation = 'locations.getLocationWithEVSEIdentifierById';
  backend.control.answers({ operation, answers: [{ hold: 'late' }] });
  await storeLogin(page, backend, 'full');
  const reserved = page.getByRole('tab', { name: 'Reserving ...' });
  await page.goto('/');
  await reserved.click();
  await page.getByRole('tab', { name: 'Help' }).click();
  // Starts listening before the release, as the answer could otherwise pass unnoticed. It is
  // awaited only afterwards.
  const answer = page.waitForResponse(/5003/);
  backend.control.release({ hold: 'late' });
  await answer;
  // The late answer must not pull the driver away from the tab that he has turned to.
  await expect(heading(page, 'Help')).toBeInViewport();

  // The first hold served a single call, so the second half needs one of its own before the page
  // loads anew.
  backend.control.answers({ operation, answers: [{ hold: 'late' }] });
  await page.goto('/');
  await reserved.click();
  await takePicture(page, 'waiting');
  backend.control.release({ hold: 'late' });
  await expect(heading(page, 'Start Session')).toBeInViewport();
});

test("the menu leads to the driver's own plan, also before anybody tells that he has one", async ({
  page,
  backend,
}) => {
  const operation = 'subscriptions.getSettingSubscriptions';
  backend.control.answers({ operation, answers: [{ hold: 'late' }] });
  await storeLogin(page, backend, 'prepaid');
  await page.goto('/');
  await openMenu(page);
  // Pressed while the answer is still held. The app has to remember where the driver wanted to go
  // and show the plan after the release.
  await press(page, 'Subscription');
  backend.control.release({ hold: 'late' });
  await expect(page.getByRole('heading', { name: 'City' })).toBeInViewport();
});

test("the operator's page opens within the app, also before anybody tells that it is one", async ({
  page,
  backend,
}) => {
  const operation = 'embeddedWebApps.getEmbeddedUrls';
  backend.control.answers({ operation, answers: [{ hold: 'late' }] });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await press(page, 'Charging tips');
  backend.control.release({ hold: 'late' });
  // Finding the text inside an iframe proves that the page was opened within the app and not in a
  // window of its own.
  await expect(page.frameLocator('iframe').getByText('fastest between')).toBeVisible();
});
