/*
 * Covers the charging history of one account and the payment of charges that are still due. Most
 * journeys enter through `openHistory`, open a charge by its View button and then pay, change the
 * card or read the summary. Whether an answer is scripted before or after `openHistory` decides
 * which request it meets, and holds fix the order in which competing answers arrive. The dialog
 * found by `sheet` asks for what is due, while the calls logged under `PAY` show how often and
 * with which card somebody really paid.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { acceptTerms } from './acceptTerms';
import { callsOf, untilAnswered } from './callsOf';
import { expect, test } from './harness';
import { button, endButton, goBack, menu, openMenu, press, pressBeside } from './onScreen';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

/**
 * The key of the demo account, used for the stored login as well as for events and sessions pushed
 * by the backend.
 */
const email = 'full';
const READ = 'sessions.getSessionBySessionId';
const PAY = 'sessions.createSessionPay';
const LIST = 'sessions.getProfileSessionHistory';
const STATS = 'sessions.getProfileSessionStats';

const sheet = (page: Page) => page.getByRole('dialog');

/**
 * Returns once the first row is visible, so the first page has been read by then. Answers scripted
 * afterwards for `LIST` meet later requests.
 */
async function openHistory(page: Page, backend: DemoBackend) {
  await storeLogin(page, backend, email);
  await page.goto('/');
  await openMenu(page);
  await button(page, 'Charging History').click();
  await expect(button(page, 'View').first()).toBeVisible();
}

test('what is due is paid once, with the card that the driver has chosen', async ({
  page,
  backend,
}) => {
  await openHistory(page, backend);
  await expect(page.getByText('Payment failed, 5.00 EUR due!')).toBeVisible();
  await takePicture(page, 'history');
  // Rows count from zero and the ids of the charges fall by one from row to row: `nth(1)` is
  // charge 76 here, and `nth(6)` further down is 71.
  await button(page, 'View').nth(1).click();
  await expect(sheet(page)).toContainText('Amount paid: 15.00 EUR');
  await takePicture(page, 'unpaid');

  await button(page, 'Change Payment Method').click();
  await page.getByRole('radio', { name: /4444/ }).click();
  await expect(page.getByText('**** 4444')).toBeVisible();
  await untilAnswered(backend);
  const session = { id: 76, paymentStatus: 'failed', failureReason: 'The card is blocked.' };
  // The request itself succeeds and it is the body that reports the failure, so the app has to
  // look at `paymentStatus` and not just at the HTTP status.
  backend.control.answers({ operation: PAY, answers: [{ hold: 'bank', body: { session } }] });
  // The answer is held, so the second press comes while the first payment is still open.
  await button(page, 'Pay Now').dblclick();
  backend.control.release({ hold: 'bank' });
  await expect(page.getByText('The card is blocked.')).toHaveCount(2);
  await expect(page.getByText('Pay via:').filter({ visible: true })).toHaveCount(1);
  // Two presses, one payment. The arguments are the charge's id as a string and the chosen card,
  // 77, which ends in 4444.
  expect(callsOf(backend, PAY)).toEqual([['76', { paymentMethodId: 77 }]]);
  // The next message waits for this one.
  await page.getByRole('alert').click();

  await button(page, 'Pay Now').click();
  await expect(page.getByText('Thank you!')).toBeVisible();
  await expect(sheet(page)).toHaveCount(0);
  await expect(page.getByText('**** 4444')).toBeVisible();
  await takePicture(page, 'paid');
  await goBack(page);
  // The list must learn of the payment too, and not keep the notice it was first drawn with.
  await expect(page.getByText('Payment failed, 5.00 EUR due!')).toHaveCount(0);
});

test('who chooses another card while one pays does not pay twice', async ({ page, backend }) => {
  await openHistory(page, backend);
  await button(page, 'View').nth(1).click();
  // Holding the first payment leaves time to choose another card and press again before its
  // outcome is known.
  backend.control.answers({ operation: PAY, answers: [{ hold: 'bank' }] });
  await button(page, 'Pay Now').click();
  await button(page, 'Change Payment Method').click();
  await page.getByRole('radio', { name: /4444/ }).click();
  await expect(sheet(page)).toBeVisible();
  await button(page, 'Pay Now').click();
  backend.control.release({ hold: 'bank' });
  await expect(sheet(page)).toHaveCount(0);
  // A changed card doesn't make it a new payment: the second press must not reach the backend.
  expect(callsOf(backend, PAY)).toHaveLength(1);
});

test('what was read before a payment does not ask for it again', async ({ page, backend }) => {
  await openHistory(page, backend);
  await button(page, 'View').nth(1).click();
  await expect(button(page, 'Pay Now')).toBeVisible();
  // The backend reads the charge at once but delivers the answer later, so it still says unpaid
  // when it arrives after the payment.
  backend.control.answers({ operation: READ, answers: [{ carriedOut: true, hold: 'old' }] });
  const earlier = callsOf(backend, READ).length;
  await press(page, 'Change Payment Method');
  await page.getByRole('radio', { name: /4444/ }).click();
  // The charge has been read before, so a count above `earlier` shows that the held request is
  // under way. Paying sooner would let it read the paid state, and the journey would prove
  // nothing.
  await expect.poll(() => callsOf(backend, READ).length).toBeGreaterThan(earlier);
  await press(page, 'Pay Now');
  await expect(page.getByText('Thank you!')).toBeVisible();
  await expect(sheet(page)).toHaveCount(0);
  // Listening starts before the release, as the response could otherwise pass unnoticed.
  const answer = page.waitForResponse(/session/);
  backend.control.release({ hold: 'old' });
  await answer;
  // That something doesn't happen can't be awaited, so the app gets half a second in which the
  // outdated answer could bring the sheet back.
  await page.waitForTimeout(500);
  await expect(sheet(page)).toHaveCount(0);
});

test('while the bank works on a payment, nobody pays again', async ({ page, backend }) => {
  await openHistory(page, backend);
  await button(page, 'View').first().click();
  await expect(sheet(page)).toBeVisible();
  backend.control.answers({ operation: PAY, answers: [{ status: 504 }] });
  // Changed only after the sheet is open, so the app still offers to pay. After the 504 it has to
  // read the charge again to find out that the bank is at work.
  backend.control.changeState({ path: 'sessions.1.changes.paymentStatus', value: 'pending' });
  await button(page, 'Pay Now').click();
  await expect(page.getByText('We are now processing your payment')).toHaveCount(2);
  await expect(sheet(page)).toHaveCount(0);
  expect(callsOf(backend, PAY)).toHaveLength(1);
});

test('a payment that nobody could tell of is not called a failure', async ({ page, backend }) => {
  await openHistory(page, backend);
  await button(page, 'View').nth(1).click();
  await expect(sheet(page)).toBeVisible();
  // The payment goes through but is answered with a 504, and the reading that could clear it up
  // fails as well. The app then knows neither success nor failure and may claim neither.
  backend.control.answers({ operation: PAY, answers: [{ carriedOut: true, status: 504 }] });
  backend.control.answers({ operation: READ, answers: [{ status: 503 }] });
  await button(page, 'Pay Now').click();
  await expect(page.getByText('Something went wrong.')).toBeVisible();
  await expect(sheet(page)).toHaveCount(0);
});

// Both cases leave the app without a charger of this operator to go by, once because it belongs to
// another and once because it can't be read. `satisfies` checks the pairs and gives `control` its
// type.
for (const [place, prepare] of [
  [
    "at another operator's charger",
    ({ control }) => control.changeState({ path: 'sessions.1.evseId', value: '131' }),
  ],
  [
    'at a charger that can not be read',
    ({ control }) =>
      control.answers({
        operation: 'locations.createLocations',
        answers: [{ status: 500 }],
        repeat: true,
      }),
  ],
] satisfies [string, (backend: DemoBackend) => void][]) {
  test(`the card that pays for one charge ${place} becomes no default`, async ({
    page,
    backend,
  }) => {
    // Runs before the history is opened, so that the app never sees the charger in its ordinary
    // state.
    prepare(backend);
    await openHistory(page, backend);
    await button(page, 'View').first().click();
    await button(page, 'Change Payment Method').click();
    await page.getByRole('radio', { name: /4444/ }).click();
    await button(page, 'Pay Now').click();
    await expect(page.getByText('Thank you!')).toBeVisible();
    expect(callsOf(backend, PAY)[0]![1]).toEqual({ paymentMethodId: 77 });
    // Choosing a card for this payment must not change the account's default on the backend.
    expect(callsOf(backend, 'payment.updateProfilePaymentMethod')).toEqual([]);

    // The next one is another matter.
    await goBack(page);
    await button(page, 'View').nth(1).click();
    await button(page, 'Pay Now').click();
    await expect.poll(() => callsOf(backend, PAY)).toHaveLength(2);
    // The second charge is paid with 41 and not with 77, so the choice made for the first one
    // hasn't been carried over.
    expect(callsOf(backend, PAY)[1]![1]).toEqual({ paymentMethodId: 41 });
  });
}

test('the plan pays what is due, however late anybody tells whose the charger was', async ({
  page,
  backend,
}) => {
  const path = 'accounts.full.paymentMethods';
  const methods = backend.control.state({ path }) as object[];
  const plan = { id: 90, type: 'subscription', name: 'City', default: false, hasExpired: false };
  // The value replaces the whole list, so the existing cards are passed along with the plan.
  backend.control.changeState({ path, value: [...methods, plan] });
  const operation = 'locations.createLocations';
  // Fails every time until the answers are replaced below, which keeps Retry on the sheet.
  backend.control.answers({ operation, answers: [{ status: 500 }], repeat: true });
  await openHistory(page, backend);
  await button(page, 'View').nth(1).click();
  await expect(sheet(page)).toContainText('Amount due: 5.00 EUR');
  await expect(button(page, 'Retry')).toBeVisible();
  await takePicture(page, 'unreadable');
  backend.control.answers({ operation, answers: [{ hold: 'late' }] });
  await button(page, 'Retry').click();
  // Pressed while it is still open whose charger it was. The app must neither pay yet nor fall
  // back to the card that ends in 4242.
  await button(page, 'Pay Now').click();
  await expect(page.getByText('**** 4242')).toHaveCount(0);
  backend.control.release({ hold: 'late' });
  await expect(page.getByText('City', { exact: true })).toBeVisible();
  await takePicture(page, 'named');
  await button(page, 'Pay Now').click();
  await expect(page.getByText('Thank you!')).toBeVisible();
  // One payment after two presses: the early one paid nothing, and the later one used the plan.
  expect(callsOf(backend, PAY)).toEqual([['76', { paymentMethodId: 90 }]]);
});

test('the history is read to its end, and the period chosen last is the one that shows', async ({
  page,
  backend,
}) => {
  await openHistory(page, backend);
  // Drops the reading of the first page, so that just the pages fetched by scrolling are counted.
  backend.control.clearLog();
  // Every page makes the list longer, so the wheel is turned again until all 23 rows are there:
  // 10, 10 and 3. The mouse is moved first because the wheel acts on what lies under the pointer.
  await expect(async () => {
    await page.mouse.move(180, 600);
    await page.mouse.wheel(0, 3000);
    await expect(button(page, 'View')).toHaveCount(23, { timeout: 500 });
  }).toPass();
  // The third argument is the page, after the beginning and the end of the period. Each page is
  // fetched once and in order.
  expect(callsOf(backend, LIST).map((values) => values[2])).toEqual([2, 3]);

  await press(page, 'View');
  await expect(page.getByRole('heading', { name: 'Summary' })).toBeInViewport();
  backend.control.clearLog();
  // The refresh on the way back fails. Place and rows must survive it, which the 23 rows and the
  // last button in view show.
  backend.control.answers({ operation: LIST, answers: [{ status: 503 }] });
  await goBack(page);
  await expect.poll(() => callsOf(backend, LIST).map((values) => values[2])).toEqual([1]);
  await expect(button(page, 'View').last()).toBeInViewport();
  await expect(button(page, 'View')).toHaveCount(23);

  const none = { data: [], lastPage: 1 };
  // The first change of period gets this empty list, but late. The second one, to All, is answered
  // normally in the meantime.
  backend.control.answers({ operation: LIST, answers: [{ hold: 'slow', body: none }] });
  // The choice is opened by the label it currently shows, so each pair begins where the previous
  // one ended.
  for (const [shown, chosen] of [
    ['30 days', '60 days'],
    ['60 days', 'All'],
  ] as const) {
    await page.getByText(shown, { exact: true }).click();
    await page.getByText(chosen, { exact: true }).click();
  }
  // What the earlier periods hold may be read again later.
  await expect.poll(() => callsOf(backend, LIST)).toContainEqual([null, null, 1, 10]);
  // Released after the request for All has gone out, so the outdated answer comes last and would
  // empty the list if the app took it.
  backend.control.release({ hold: 'slow' });
  await expect(page.getByText('All', { exact: true })).toBeVisible();
  // Ten rows are one full page, so a newly chosen period begins with its first page again.
  await expect(button(page, 'View')).toHaveCount(10);
});

test('the list and its sums reach to today, however long the app has been open', async ({
  page,
  backend,
}) => {
  await openHistory(page, backend);
  await goBack(page);
  // Fixes what the page takes for the current time, while its timers keep running.
  await page.clock.setFixedTime('2030-05-06T12:00:00Z');
  await press(page, 'Charging History');
  // The backend may be a day ahead.
  const period = ['2030-04-06', '2030-05-07'];
  // Thirty days before 6 May is 6 April, and the end lies one day after today. The last call
  // counts, as the history was also read under the old date.
  await expect.poll(() => callsOf(backend, LIST).at(-1)).toEqual([...period, 1, 10]);
  await expect.poll(() => callsOf(backend, STATS).at(-1)).toEqual(['0', ...period]);

  // What has been charged since counts as well.
  await goBack(page);
  backend.control.clearLog();
  await press(page, 'Charging History');
  // The period is the same as before, so an app that relied on its earlier sums would ask nothing
  // here.
  await expect.poll(() => callsOf(backend, STATS)).toHaveLength(1);
});

test('a page that fails is read again, and takes nothing away', async ({ page, backend }) => {
  await openHistory(page, backend);
  await page.getByText('30 days').click();
  await page.getByText('60 days').click();
  // Requests of the new period must be through first, or they would use up the answers scripted
  // next.
  await untilAnswered(backend);
  // The empty object lets page 2 be answered normally, and the 500 then meets page 3.
  backend.control.answers({ operation: LIST, answers: [{}, { status: 500 }] });
  await expect(async () => {
    await page.mouse.move(180, 600);
    await page.mouse.wheel(0, 3000);
    await expect(button(page, 'Retry')).toBeVisible({ timeout: 500 });
  }).toPass();
  await takePicture(page, 'failed');
  await expect(button(page, 'View')).toHaveCount(20);
  backend.control.clearLog();
  await button(page, 'Retry').click();
  await expect(button(page, 'View')).not.toHaveCount(20);
  // Retry goes on with the page that failed instead of reading the list from the beginning.
  expect(callsOf(backend, LIST)[0]![2]).toBe(3);
  await expect(button(page, 'Retry')).toHaveCount(0);
});

test('a summary that can not be read is asked for again, and its receipt is a file', async ({
  page,
  backend,
}) => {
  const noReceipt = { answers: [{ body: {} }], repeat: true };
  backend.control.answers({
    operation: 'sessions.getSessionBySessionIdReceiptsUrl',
    ...noReceipt,
  });
  await openHistory(page, backend);
  // One failure is not enough, because the app repeats the request by itself before it offers
  // Retry.
  backend.control.answers({ operation: READ, answers: Array(3).fill({ status: 500 }) });
  await page.clock.install();
  await button(page, 'View').nth(6).click();
  // The app pauses between its attempts, so the clock is advanced by a second at a time until it
  // gives up.
  await expect(async () => {
    await page.clock.runFor(1000);
    await expect(button(page, 'Retry')).toBeVisible({ timeout: 200 });
  }).toPass();
  await takePicture(page, 'unreadable');
  await button(page, 'Retry').click();
  await expect(page.getByText('VAT included')).toBeVisible();
  await expect(button(page, 'Download receipt(s)')).toHaveCount(0);

  const receiptUrl = `${backend.url}/documents/receipts/session-71.pdf`;
  const event = 'listenToAllSessionReceiptsAreIssued';
  // The receipt is announced while the summary is open, and the button has to appear without the
  // charge being opened again.
  backend.control.event({ event, email, payload: { sessionId: 71, receiptUrl } });
  // A hotspot answers first.
  const answers = [{ body: '<p>Welcome to our network</p>' }];
  // The answer arrives without an error status but holds a web page. The app must look at what it
  // got before it saves it as a receipt.
  backend.control.answers({ operation: 'pages.receipt', answers });
  await button(page, 'Download receipt(s)').click();
  await expect(page.getByText(/failed to download/)).toBeVisible();

  // The download is awaited from before the press, as it could otherwise begin unnoticed.
  const download = page.waitForEvent('download');
  await button(page, 'Download receipt(s)').click();
  expect((await download).suggestedFilename()).toBe('session-71.pdf');
  await takePicture(page, 'summary');
});

test('a charge is not said to be paid by the card that it began with', async ({
  page,
  backend,
}) => {
  // Another one has paid in the end, and was removed since.
  const path = 'sessions.6.changes.paymentDetails.methodId';
  backend.control.changeState({ path, value: 77 });
  const [visa] = backend.control.state({ path: 'accounts.full.paymentMethods' }) as object[];
  // Keeps just the first card. The one that paid, 77, can then no longer be looked up, and the
  // summary must not name the remaining card in its place.
  backend.control.changeState({ path: 'accounts.full.paymentMethods', value: [visa] });
  await openHistory(page, backend);
  await button(page, 'View').nth(5).click();
  await expect(page.getByText('VAT included')).toBeVisible();
  await takePicture(page, 'card gone');
  await expect(page.getByText(/4242/)).toHaveCount(0);
});

test('a charge that the balance could not pay leads to a card, and then to the map', async ({
  page,
  backend,
}) => {
  // The charge is started and plugged in before the app opens, so the app finds it running.
  backend.control.session({ email, do: 'start', evseId: 13 });
  backend.control.session({ email, do: 'plugIn' });
  await storeLogin(page, backend, email);
  await page.goto('/');
  await expect(endButton(page)).toBeVisible();
  backend.control.session({ email, do: 'finish', stopReason: 'balance_exceeded' });
  await expect(sheet(page)).toContainText('Charging has stopped!');
  await takePicture(page, 'stopped');

  const choose = button(page, 'Change Payment Method');
  await choose.click();
  await page.getByRole('radio', { name: /4444/ }).click();
  // Opens the choice a second time to see that the card picked before is still marked.
  await choose.click();
  await expect(page.getByRole('radio', { name: /4444/ })).toBeChecked();
  await goBack(page);

  // A press beside the sheet closes it and leaves the driver in his history, from which one step
  // back leads to the map.
  await pressBeside(sheet(page));
  await expect(button(page, 'View').first()).toBeInViewport();
  await goBack(page);
  await expect(menu(page)).toBeInViewport();
});

test('a guest is asked to pay, and stays the one who owes it when he leaves', async ({
  page,
  backend,
}) => {
  // The extra credentials turn the same account into a guest, so its cards and ids stay those of
  // the other journeys.
  await storeLogin(page, backend, email, { 'auth.provider': null, is_ad_hoc: true });
  backend.control.session({ email, do: 'start', evseId: 13 });
  backend.control.session({ email, do: 'plugIn' });
  await page.goto('/');
  await acceptTerms(page);
  await expect(endButton(page)).toBeVisible();
  const unpaid = { paymentStatus: 'failed', totalAmount: 12, amountDue: 12 };
  // The debt is entered before the charge ends, so the app hears of the end and of the failed
  // payment together.
  backend.control.session({ email, do: 'change', ...unpaid });
  backend.control.session({ email, do: 'finish' });
  await expect(sheet(page)).toContainText('Your payment has failed');
  // For an account holder this press closes the sheet. A guest has no history in which to find the
  // debt again, so it must stay.
  await pressBeside(sheet(page));
  await expect(sheet(page)).toBeVisible();
  await takePicture(page, 'guest');

  // Nobody but he can say which of his cards pays.
  await button(page, 'Change Payment Method').click();
  await page.getByRole('radio', { name: /4444/ }).click();
  await expect(page.getByText('**** 4444')).toBeVisible();
  // The payment fails, so the amount is still due when he leaves the sheet.
  backend.control.answers({ operation: PAY, answers: [{ status: 503 }] });
  await button(page, 'Pay Now').click();
  await expect.poll(() => callsOf(backend, PAY)).toHaveLength(1);
  expect(callsOf(backend, PAY)[0]![1]).toEqual({ paymentMethodId: 77 });

  await goBack(page);
  await expect(menu(page)).toBeInViewport();
  // The charge itself is over, so its tab goes although the debt remains.
  await expect(page.getByRole('tab', { name: 'Charging...' })).toHaveCount(0);
  // Only once it is paid his login ends.
  const token = () => page.evaluate(() => sessionStorage.getItem('credentials:auth.token'));
  // A guest is normally signed out after his charge. With a debt he keeps his login, as he could
  // not pay without it.
  expect(await token()).not.toBeNull();
});

test('the head of the list stays in sight as long as it leaves half of the screen', async ({
  page,
  backend,
}) => {
  const path = 'settings.global.features.personalCharging.isEnabled';
  backend.control.changeState({ path, value: true });
  await openHistory(page, backend);
  const head = page.getByText('Total Cost');
  // The same head is pinned on a screen 812 high and scrolls away on one of 568, where it would
  // take up too much of the room.
  for (const [height, isPinned] of [
    [812, true],
    [568, false],
  ] as const) {
    await page.setViewportSize({ width: 375, height });
    // Brings the fifth row into view, which moves the head off the screen unless it is pinned.
    await button(page, 'View').nth(4).scrollIntoViewIfNeeded();
    // The condition picks the expectation or its opposite, and the one `await` covers both.
    await (isPinned ? expect(head) : expect(head).not).toBeInViewport();
  }
});
