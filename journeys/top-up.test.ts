/*
 * Follows the purchase of a top-up package from the list through the sheet that confirms it, and
 * on to the bank's question where the card calls for one. The helpers build on each other:
 * openPackages reaches the list, buy chooses and confirms, buyWithQuestion goes on to the
 * question, and leaveOpen comes back from the bank undecided. An answer scripted with a hold stays
 * open until it is released, which lets a test leave, sign out or restart in between. The calls
 * logged under BUY and CANCEL then show whether anything was paid twice or called off.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf, untilAnswered } from './callsOf';
import { expect, test } from './harness';
import {
  alert,
  button,
  goBack,
  menu,
  openMenu,
  press,
  pressBeside,
  startButton,
  title,
} from './onScreen';
import { openByCode } from './openByCode';
import { openCharger } from './openCharger';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const BUY = 'topUps.createTopUpPurchase';
const LOOK = 'payment.getPaymentTransactionByPaymentTransactionId';
const CANCEL = 'payment.updatePaymentTransactionCancelSca';
const HISTORY = 'payment.getProfileBalanceHistory';
const email = 'full';

/** The one for 10.00 EUR with a bonus of 2.00 EUR. */
const choose = (page: Page) => page.getByRole('button', { name: 'Choose' }).nth(1).click();
/**
 * Takes the last match, in case more than one such button is in the page at once.
 */
const yes = (page: Page) => button(page, 'Yes, buy package').last();
/**
 * Also handed to filter and locator on a button, where it is looked for inside that button and not
 * in the whole page.
 */
const spinner = (page: Page) => page.locator('[role=progressbar]');
/** Once the sheet knows what it costs. */
const confirm = (page: Page) =>
  yes(page)
    .filter({ hasNot: spinner(page) })
    .click();

/**
 * Needs the list of packages on screen, and returns as soon as the button is pressed. What comes
 * of the purchase is for the caller to await.
 */
async function buy(page: Page) {
  await choose(page);
  await confirm(page);
}

test('from an empty balance to the charge it takes four presses', async ({ page, backend }) => {
  backend.control.changeState({ path: 'accounts.full.profile.balances.0.amount', value: 0 });
  await openCharger(page, backend, email, '5003');
  await press(page, 'Change');
  await page.getByRole('radio', { name: /Balance/ }).click();

  // The four presses start here: Top Up, Choose, the button that buys, and the start button.
  await press(page, 'Top Up');
  await buy(page);
  await expect(alert(page, 'You have topped up 12.00 EUR')).toBeVisible();
  await startButton(page).click();
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
  // The package id comes first, then the card. One inner array means one call.
  expect(callsOf(backend, BUY)).toEqual([['5', { paymentMethodId: 41, enableAutoTopUp: false }]]);
});

test('a purchase whose answer is lost shows its money, and is not made twice', async ({
  page,
  backend,
}) => {
  await openPackages(page, backend);
  // The backend books the purchase and still answers 504, so the app has to find out from the
  // balance that the money arrived.
  const answers = [{ carriedOut: true, status: 504 }];
  backend.control.answers({ operation: BUY, answers });
  await buy(page);
  await expect(alert(page, 'You have topped up 12.00 EUR')).toBeVisible();
  // 10.00 EUR before, and 12.00 EUR for the package with its bonus.
  await expect(balance(page)).toContainText('22.00 EUR');
  expect(callsOf(backend, BUY)).toHaveLength(1);
});

test('who can not see what he has may buy, and hears of no failure that nobody knows of', async ({
  page,
  backend,
}) => {
  await openPackages(page, backend);
  // What the screen behind reads is asked for by now.
  await expect.poll(() => callsOf(backend, HISTORY)).toHaveLength(1);
  // The read already under way must be over, or it could take the failure scripted next, which is
  // meant for the read after the purchase.
  await untilAnswered(backend);
  // With the purchase unanswered and the history unreadable, the app can't tell how it went, so it
  // speaks of processing and not of failure.
  backend.control.answers({ operation: HISTORY, answers: [{ status: 500 }] });
  backend.control.answers({ operation: BUY, answers: [{ carriedOut: true, status: 504 }] });
  await buy(page);
  await expect(alert(page, 'Your payment is being processed.')).toBeVisible();
  await expect(balance(page)).toContainText('22.00 EUR');
  expect(callsOf(backend, BUY)).toHaveLength(1);

  // Nor does he pay again before he has seen that he may have paid.
  await press(page, 'Top Up');
  await choose(page);
  // Looked for inside the dialog, because the alert seen before carries the same words.
  const doubt = page.getByRole('dialog').getByText('Your payment is being processed.');
  await expect(doubt).toBeVisible();
  await expect(page.getByRole('dialog')).toContainText('Balance 22.00 EUR');
  await takePicture(page, 'doubt');
  await confirm(page);
  // The second purchase is a wanted one: 22.00 and another 12.00 EUR.
  await expect(balance(page)).toContainText('34.00 EUR');
  expect(callsOf(backend, BUY)).toHaveLength(2);
});

/** Germany has a kit that takes the driver to his bank. */
async function openPackages(page: Page, backend: DemoBackend, isAsked = false) {
  // In the demo backend a card of this name makes the bank ask. It has to be in place before the
  // app starts and reads the account.
  if (isAsked) {
    const path = 'accounts.full.paymentMethods.0.name';
    backend.control.changeState({ path, value: '**** 3155' });
  }
  await storeLogin(page, backend, email, { 'operator.country': 'DE' });
  await page.goto('/');
  await openMenu(page);
  await press(page, /Balance/);
  await press(page, 'Top Up');
}
const balance = (page: Page) => page.getByTestId('CurrentBalanceSection');
/**
 * Settles beforehand how the bank will answer; it takes effect at the next press of Pay Now, so
 * call it before that press.
 */
const answerBank = (page: Page, answer: 'succeed' | 'decline' | 'cancel') =>
  page.evaluate((outcome) => window.device.card(outcome), answer);
/** The driver thinks better of it, in his bank's own app. */
const confirmLater = (page: Page, backend: DemoBackend) =>
  page.request.get(`/bank/${findQuestion(backend).id}/succeed`);
/**
 * The newest waiting payment. With none waiting this is undefined, and reading its id throws.
 */
const findQuestion = ({ control }: DemoBackend) =>
  (control.state({ path: 'wallets.full.waitingPayments' }) as { id: string }[]).at(-1)!;
const waiting = (page: Page) => page.getByText('Your payment is being processed. Please wait.');

/** As far as the bank's question. */
async function buyWithQuestion(page: Page, backend: DemoBackend) {
  await openPackages(page, backend, true);
  await buy(page);
  await expect(page.getByText('Amount due: 10.00 EUR')).toBeInViewport();
}

/** He has gone to his bank, and comes back without having answered. */
async function leaveOpen(page: Page) {
  // A cancelled answer leaves the payment undecided: the sheet stays and says that it waits.
  await answerBank(page, 'cancel');
  await press(page, 'Pay Now');
  await expect(waiting(page)).toBeInViewport();
}

test('the bank asks, and once the driver has paid the sheet closes by itself', async ({
  page,
  backend,
}) => {
  await buyWithQuestion(page, backend);
  await leaveOpen(page);

  // A look that fails settles nothing.
  backend.control.answers({ operation: LOOK, answers: [{ status: 500 }] });
  // With the log emptied first, two looks mean that the app asked again after the one that failed.
  backend.control.clearLog();
  await expect.poll(() => callsOf(backend, LOOK)).toHaveLength(2);
  // Paid outside the app, which hears of it by its next look and closes the sheet.
  await confirmLater(page, backend);
  await expect(title(page, 'My Balance')).toBeInViewport();
  await expect(balance(page)).toContainText('22.00 EUR');
  // The sheet was open to show the outcome, so no message repeats it.
  await expect(alert(page, /topped up|Unable/)).toHaveCount(0);
  expect(callsOf(backend, CANCEL)).toEqual([]);
});

test('a payment that the bank refuses can be tried again', async ({ page, backend }) => {
  await openPackages(page, backend, true);
  await buy(page);
  await answerBank(page, 'decline');
  await press(page, 'Pay Now');
  await expect(alert(page, 'Unable to Purchase Top-Up Package.')).toBeVisible();
  // The refused payment is over, so he chooses the package anew. The bank's answer has to be
  // changed before the next Pay Now.
  await answerBank(page, 'succeed');
  await buy(page);
  await press(page, 'Pay Now');
  await expect(title(page, 'My Balance')).toBeInViewport();
  await expect(balance(page)).toContainText('22.00 EUR');
});

test('who leaves calls the question off, once, unless he has gone to his bank', async ({
  page,
  backend,
}) => {
  await buyWithQuestion(page, backend);
  // He leaves without having pressed Pay Now, and that calls the payment off.
  await goBack(page);
  await expect.poll(() => callsOf(backend, CANCEL)).toHaveLength(1);

  await press(page, 'Top Up');
  await buy(page);
  await leaveOpen(page);
  // This time he has been at the bank, so leaving cancels nothing: the count at the end is still
  // the one from before.
  await goBack(page);
  await press(page, 'Top Up');
  // Top Up leads straight back to the waiting payment, without a package being chosen.
  await expect(waiting(page)).toBeInViewport();
  await goBack(page);
  // No sheet is open when the payment succeeds, so a message has to tell him.
  await confirmLater(page, backend);
  await expect(alert(page, 'You have topped up 12.00 EUR')).toBeVisible();
  await takePicture(page, 'told');
  await press(page, 'Top Up');
  await expect(button(page, 'Choose').first()).toBeEnabled();
  await expect(waiting(page)).toHaveCount(0);
  expect(callsOf(backend, CANCEL)).toHaveLength(1);
});

test('who leaves before his bank asks hears that nothing was bought', async ({ page, backend }) => {
  await openPackages(page, backend, true);
  backend.control.answers({ operation: BUY, answers: [{ hold: 'bank' }] });
  await buy(page);
  // The purchase must have been sent before he leaves, or there would be nothing to call off.
  await expect.poll(() => callsOf(backend, BUY)).toHaveLength(1);
  await goBack(page);
  backend.control.release({ hold: 'bank' });
  await expect(alert(page, 'Unable to Purchase Top-Up Package.')).toBeVisible();
  await expect(title(page, 'My Balance')).toBeInViewport();
  // He was gone when the answer brought the bank's question, so the app cancels the payment for
  // him.
  expect(callsOf(backend, CANCEL)).toHaveLength(1);
});

test('the message about a question that is on show takes it along', async ({ page, backend }) => {
  const path = 'accounts.full.profile.balances.0.amount';
  backend.control.changeState({ path, value: 0 });
  backend.control.changeState({ path: 'accounts.full.paymentMethods.0.name', value: '**** 3155' });
  await storeLogin(page, backend, email, { 'operator.country': 'DE' });
  await page.goto('/');
  await openByCode(page, '5003');
  await press(page, 'Change');
  await page.getByRole('radio', { name: /Balance/ }).click();
  await press(page, 'Top Up');
  await buy(page);
  await expect(page.getByText('Amount due: 10.00 EUR')).toBeInViewport();

  // Whatever he does meanwhile, an older look mustn't put the question again.
  backend.control.answers({ operation: LOOK, answers: [{ carriedOut: true, hold: 'look' }] });
  const params = { paymentTransactionId: findQuestion(backend).id };
  await page.evaluate((action) => window.device.openNotification({ action }), {
    name: 'TopUp3DS',
    params,
  });
  // The look has to be on its way before he pays, otherwise its answer would not be out of date.
  await expect.poll(() => callsOf(backend, LOOK)).toHaveLength(2);
  await expect(page.getByText('Amount due: 10.00 EUR').last()).toBeInViewport();
  await press(page, 'Pay Now');
  backend.control.release({ hold: 'look' });
  await expect(title(page, 'My Balance')).toBeInViewport();
  // 12.00 and not 22.00 EUR, as this balance began at zero.
  await expect(balance(page)).toContainText('12.00 EUR');
  expect(callsOf(backend, CANCEL)).toEqual([]);
});

test("a question that can't be put says so, and can be put again", async ({ page, backend }) => {
  await buyWithQuestion(page, backend);
  // The bank's pages can't be reached while this route stands. Once it is lifted, the same
  // question can be put without a new purchase.
  await page.route('**/bank/**', (route) => route.abort());
  await press(page, 'Pay Now');
  await expect(alert(page, /Strong Customer Authentication screen/)).toBeVisible();
  await takePicture(page, 'not-put');
  await page.unroute('**/bank/**');
  await press(page, 'Pay Now');
  await expect(title(page, 'My Balance')).toBeInViewport();
});

test('who tops up after his balance has ended a charge stands at that charger again', async ({
  page,
  backend,
}) => {
  backend.control.changeState({ path: 'accounts.full.invoiceDetails', value: null });
  backend.control.changeState({ path: 'accounts.full.needsInvoiceDetails', value: true });
  // The charge runs at evseId 13, which the app shows as ID: 5003 at the end.
  backend.control.session({ email, do: 'start', evseId: 13 });
  backend.control.session({ email, do: 'plugIn' });
  const operation = 'locations.createLocations';
  // With repeat, each request for the place is held, however often the app asks.
  backend.control.answers({ operation, answers: [{ hold: 'place' }], repeat: true });
  await storeLogin(page, backend, email);
  await page.goto('/');
  await expect.poll(() => callsOf(backend, operation)).not.toEqual([]);
  backend.control.session({ email, do: 'finish', stopReason: 'balance_exceeded' });
  // Until it is known where that is, the button waits.
  await expect(button(page, 'Top-up Balance').locator(spinner(page))).toBeVisible();
  // The script is emptied before the release, so that a request made from then on isn't held
  // again.
  backend.control.answers({ operation, answers: [] });
  backend.control.release({ hold: 'place' });
  await press(page, 'Top-up Balance');
  await expect(alert(page, 'you need to add Invoice details')).toBeVisible();
  await press(page, 'Add Invoice Details');
  await page.getByRole('textbox', { name: 'Name' }).fill('Robin Vermeer');
  await press(page, 'Save Changes');

  // Saving the invoice details has led back to the packages, so the purchase goes on from there.
  await buy(page);
  await expect(alert(page, 'You have topped up 12.00 EUR')).toBeVisible();
  // He stands at the charger where his balance ran out, not at My Balance as after other
  // purchases.
  await expect(title(page, 'Start Session')).toBeInViewport();
  await expect(page.getByText('ID: 5003')).toBeInViewport();
  await goBack(page);
  await openMenu(page);
  await press(page, 'Charging History');
  await expect(page.getByRole('button', { name: 'View' }).first()).toBeInViewport();
});

test('a link names package and card, and its sheet opens once', async ({ page, backend }) => {
  await storeLogin(page, backend, email);
  // The path names package 5 and card 77, the one that ends in 4444.
  await page.goto('/myBalance/topUpBalance/5/77');
  await expect(page.getByText(/\(\*{4}\s4444\) will be charged 10\.00/)).toBeInViewport();
  await press(page, 'Cancel');
  const event = 'listenToSessionEnded';
  const [session] = backend.control.state({ path: 'sessions' }) as object[];
  const reads = () => callsOf(backend, 'profile.getProfile').length;
  // Counted before the event, so that a higher number proves the app has read the profile again.
  // That new read must not open the sheet a second time.
  const earlier = reads();
  backend.control.event({ event, email, payload: { session } });
  await expect.poll(reads).toBeGreaterThan(earlier);
  await expect(page.getByText(/will be charged/)).toHaveCount(0);
  await buy(page);
  // The card from the link still pays, though he cancelled its sheet and chose the package by
  // hand.
  await expect
    .poll(() => callsOf(backend, BUY))
    .toEqual([['5', { paymentMethodId: 77, enableAutoTopUp: false }]]);
});

test('a question that he leaves by a link is over', async ({ page, backend }) => {
  await storeLogin(page, backend, email);
  await page.goto('/myBalance/topUpBalance/5/77');
  await expect(yes(page)).toBeInViewport();
  // The link reaches the running app, so this is no fresh start: what the app remembers of the
  // sheet is still there.
  await page.evaluate(() => window.device.openLink('https://charge.demo.test/public/cs/5003'));
  await expect(title(page, 'Start Session')).toBeInViewport();
  await goBack(page);
  await openMenu(page);
  await press(page, /Balance/);
  // Either screen will do. What counts is that the sheet is gone.
  await expect(title(page, 'Top Up Balance').or(title(page, 'My Balance')).last()).toBeInViewport();
  await takePicture(page, 'back');
  await expect(yes(page)).toHaveCount(0);
});

test('a package of a link is offered only once the operator knows whom to bill', async ({
  page,
  backend,
}) => {
  // This account lacks invoice details, so the link first leads to the form; the offer opens after
  // saving, without another press.
  await storeLogin(page, backend, 'noinvoice');
  await page.goto('/myBalance/topUpBalance/5');
  const offer = page.getByText(/will be charged/);
  await press(page, 'Add Invoice Details');
  await expect(offer).toHaveCount(0);
  await page.getByRole('textbox', { name: 'Name' }).fill('Robin Vermeer');
  await press(page, 'Save Changes');
  await expect(title(page, 'Top Up Balance')).toBeInViewport();
  await expect(offer).toBeInViewport();
});

test('who still has to confirm his address is told so, and buys nothing', async ({
  page,
  backend,
}) => {
  // The refusal comes at Choose, before a sheet names any price.
  await storeLogin(page, backend, 'unverified');
  await page.goto('/myBalance/topUpBalance');
  await page.getByRole('button', { name: 'Choose' }).nth(1).click();
  await expect(page.getByRole('alertdialog')).toContainText('E-mail and phone number validations');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText(/will be charged/)).toHaveCount(0);
});

const BOUGHT = 'You have topped up 12.00 EUR';
const openLink = (page: Page, path: string) =>
  page.evaluate((url) => window.device.openLink(url), `https://charge.demo.test/${path}`);

/**
 * The keys complete the test titles, and each value leaves the sheet while the purchase is
 * unanswered.
 */
const ways: Record<string, (page: Page) => Promise<void>> = {
  back: goBack,
  'by the map': (page) => openLink(page, 'public/cs/5001'),
  'to another screen': (page) => openLink(page, 'page/settings'),
};
for (const [way, leave] of Object.entries(ways)) {
  test(`who goes ${way} while he buys hears what he has paid, and buys nothing twice`, async ({
    page,
    backend,
  }) => {
    await openPackages(page, backend);
    backend.control.answers({ operation: BUY, answers: [{ hold: 'purchase' }] });
    await buy(page);
    // Leaving earlier could come before the request, and then there would be no purchase under
    // way.
    await expect.poll(() => callsOf(backend, BUY)).toHaveLength(1);
    await leave(page);
    await openLink(page, 'page/top_up_packages');
    // Whoever went on to something else finds the sheet as he left it.
    if (way === 'back') await choose(page);
    // The button is busy with the purchase he left, so it can't start another.
    await expect(yes(page).locator(spinner(page))).toBeVisible();
    await takePicture(page, 'under-way');

    backend.control.release({ hold: 'purchase' });
    await expect(alert(page, BOUGHT)).toBeVisible();
    await expect(yes(page)).toHaveCount(0);
    // The message has to vanish here, or the later check couldn't tell a second message from the
    // first.
    await expect(alert(page, BOUGHT)).toHaveCount(0);
    await openLink(page, 'page/balance_history');
    await expect(balance(page).last()).toContainText('22.00 EUR');
    await expect(alert(page, BOUGHT)).toHaveCount(0);
    expect(callsOf(backend, BUY)).toHaveLength(1);
  });
}

test('whose phone ends the app while he is at his bank hears how it went at the next start', async ({
  page,
  backend,
}) => {
  await buyWithQuestion(page, backend);
  await leaveOpen(page);
  // Leaving the page ends the app, so it isn't running when the bank confirms.
  await page.goto('about:blank');
  await confirmLater(page, backend);
  await page.goto('/');
  await expect(alert(page, BOUGHT)).toBeVisible();
  await expect(alert(page, BOUGHT)).toHaveCount(0);
  // Once he has been told, the payment is forgotten: another start asks nothing more about it.
  const looks = callsOf(backend, LOOK).length;
  await page.goto('/');
  await expect(menu(page)).toBeVisible();
  expect(callsOf(backend, LOOK)).toHaveLength(looks);
});

test('whose phone ends the app while he buys hears at the next start what he has paid', async ({
  page,
  backend,
}) => {
  await openPackages(page, backend);
  // The money is booked, but the answer is never released, so the app has to learn of it in
  // another way at the next start.
  const answers = [{ hold: 'purchase', carriedOut: true }];
  backend.control.answers({ operation: BUY, answers });
  await buy(page);
  await expect.poll(() => callsOf(backend, BUY)).toHaveLength(1);
  await page.goto('/');
  await expect(alert(page, BOUGHT)).toBeVisible();
  await page.goto('/');
  await expect(menu(page)).toBeVisible();
  // A count of zero passes at once, so a late message needs time to appear before it can be ruled
  // out.
  await page.waitForTimeout(4000);
  await expect(alert(page, BOUGHT)).toHaveCount(0);
});

test('payments that wait at the bank are each told, and none is made twice by accident', async ({
  page,
  backend,
}) => {
  await buyWithQuestion(page, backend);
  // Kept now, because findQuestion gives the newest payment and a second one follows.
  const first = findQuestion(backend).id;
  await leaveOpen(page);
  // Closing the sheet this way cancels nothing, as he has been at the bank.
  await pressBeside(page.getByRole('dialog'));

  // The same again is the same payment.
  await choose(page);
  await expect(page.getByText('Amount due: 10.00 EUR')).toBeInViewport();
  await expect(button(page, 'Pay Now')).toBeVisible();
  await takePicture(page, 'asked-again');
  await pressBeside(page.getByRole('dialog'));
  // Choosing the same package brought back the open payment and bought nothing new.
  expect(callsOf(backend, BUY)).toHaveLength(1);

  await page.getByRole('button', { name: 'Choose' }).last().click();
  await confirm(page);
  await expect(page.getByText('Amount due: 20.00 EUR')).toBeInViewport();
  await press(page, 'Pay Now');
  await expect(waiting(page)).toBeInViewport();

  // A message about the first one opens that.
  const action = { name: 'TopUp3DS', params: { paymentTransactionId: first } };
  await page.evaluate((opened) => window.device.openNotification({ action: opened }), action);
  await expect(page.getByText('Amount due: 10.00 EUR')).toBeInViewport();
  await goBack(page);
  // Both payments are confirmed while their sheets are closed, so each needs its own message.
  for (const { id } of backend.control.state({ path: 'wallets.full.waitingPayments' }) as any[]) {
    await page.request.get(`/bank/${id}/succeed`);
  }
  // In the order in which the app hears of them.
  await Promise.all(
    ['12.00', '20.00'].map((sum) =>
      expect(alert(page, `You have topped up ${sum} EUR`)).toBeVisible({ timeout: 12_000 }),
    ),
  );
  expect(callsOf(backend, CANCEL)).toEqual([]);
});

test('who buys another package while his bank decides goes on with that one', async ({
  page,
  backend,
}) => {
  await buyWithQuestion(page, backend);
  await leaveOpen(page);
  await pressBeside(page.getByRole('dialog'));
  await page.getByRole('button', { name: 'Choose' }).last().click();
  // Held without carriedOut, the second purchase isn't yet among the waiting payments, so
  // confirmLater below still confirms the first.
  backend.control.answers({ operation: BUY, answers: [{ hold: 'purchase' }] });
  await confirm(page);
  await expect.poll(() => callsOf(backend, BUY)).toHaveLength(2);
  await confirmLater(page, backend);
  await expect(alert(page, BOUGHT)).toBeVisible();
  await takePicture(page, 'told-meanwhile');
  backend.control.release({ hold: 'purchase' });
  // Hearing about the first payment hasn't closed the sheet of the second, which goes on to its
  // own question.
  await expect(page.getByText('Amount due: 20.00 EUR')).toBeInViewport();
  expect(callsOf(backend, CANCEL)).toEqual([]);
});

test('a link that he taps again while he buys takes nothing from him', async ({
  page,
  backend,
}) => {
  const path = 'accounts.full.paymentMethods.0.name';
  backend.control.changeState({ path, value: '**** 3155' });
  await storeLogin(page, backend, email, { 'operator.country': 'DE' });
  await page.goto('/page/top_up_packages/5');
  backend.control.answers({ operation: BUY, answers: [{ hold: 'purchase' }] });
  // The link has already opened the sheet, so nothing is chosen here.
  await confirm(page);
  await expect.poll(() => callsOf(backend, BUY)).toHaveLength(1);
  // The same link is tapped twice: here while the purchase is unanswered, and again once the
  // bank's question shows. Neither may drop the payment or start another.
  await openLink(page, 'page/top_up_packages/5');
  backend.control.release({ hold: 'purchase' });
  await expect(page.getByText('Amount due: 10.00 EUR')).toBeInViewport();
  await openLink(page, 'page/top_up_packages/5');
  await press(page, 'Pay Now');
  await expect(title(page, 'My Balance')).toBeInViewport();
  expect(callsOf(backend, BUY)).toHaveLength(1);
});

test('a question that was answered elsewhere ends with how it went', async ({ page, backend }) => {
  await buyWithQuestion(page, backend);
  await page.evaluate(() => window.device.background());
  await confirmLater(page, backend);
  // Coming back to the front makes the app look again, and the sheet gives way to the outcome.
  await page.evaluate(() => window.device.foreground());
  await expect(alert(page, BOUGHT)).toBeVisible();
  await expect(page.getByText('Amount due: 10.00 EUR')).toHaveCount(0);
});

// The first part completes the title and the second brings him to that point, once with the bank
// visited and once without.
for (const [whereabouts, leave] of [
  ['has been at his bank', leaveOpen],
  ['looks at another app', (page: Page) => page.evaluate(() => window.device.background())],
] as const) {
  test(`a question about a payment that nobody knows any more goes: he ${whereabouts}`, async ({
    page,
    backend,
  }) => {
    await buyWithQuestion(page, backend);
    await leave(page);
    // The backend now has no trace of the payment, so no look can bring an outcome. The sheet must
    // close all the same.
    backend.control.changeState({ path: 'wallets.full.waitingPayments', value: [] });
    await page.evaluate(() => window.device.foreground());
    await expect(page.getByText('Amount due: 10.00 EUR')).toHaveCount(0);
    await expect(page.getByRole('button', { name: 'Choose' }).first()).toBeVisible();
  });
}

test('a sheet names the price of that moment', async ({ page, backend }) => {
  await openPackages(page, backend);
  // The list has to be on screen with the old price before the price changes, or there would be
  // nothing out of date.
  await expect(page.getByTestId('TopUpPackages')).toBeVisible();
  backend.control.changeState({ path: 'topUps.packages.2.price', value: 11 });
  const operation = 'topUps.getTopUp';
  backend.control.answers({ operation, answers: [{ hold: 'price' }] });
  await choose(page);
  await expect(yes(page).locator(spinner(page))).toBeVisible();
  backend.control.release({ hold: 'price' });
  // The bonus of 2.00 stays on top of the price: 11.00 paid gives 13.00.
  await expect(page.getByText(/will be charged 11\.00.* credited with 13\.00/)).toBeInViewport();

  backend.control.changeState({ path: 'topUps.packages.2.price', value: 12 });
  // The price has risen once more, so this press buys nothing but shows the new sum, 12.00 for
  // 14.00.
  await confirm(page);
  await expect(page.getByText(/will be charged 12\.00.* credited with 14\.00/)).toBeInViewport();

  // Nobody can tell whether it is still that one.
  await expect(yes(page).locator(spinner(page))).toHaveCount(0);
  backend.control.answers({ operation: 'topUps.getTopUpStatus', answers: [{ status: 503 }] });
  await confirm(page);
  await press(page, 'Retry');
  expect(callsOf(backend, BUY)).toEqual([]);
  await buy(page);
  await expect(alert(page, 'You have topped up 14.00 EUR')).toBeVisible();
});

test('a sheet names the card that pays, also when another phone has changed that', async ({
  page,
  backend,
}) => {
  const path = 'accounts.full.paymentMethods';
  const [first, second] = backend.control.state({ path }) as object[];
  // Leaves the account with a single card, marked as default, as if the others had been removed
  // elsewhere.
  const keep = (method?: object) =>
    backend.control.changeState({ path, value: [{ ...method, default: true }] });
  await openPackages(page, backend);
  await expect(page.getByTestId('TopUpPackages')).toBeVisible();
  keep(second);
  await choose(page);
  await expect(page.getByText(/\(\*{4}\s4444\) will be charged/)).toBeInViewport();
  keep(first);
  // The card on the sheet is no longer the one that would pay, so this press renews the sheet. It
  // takes another to buy.
  await confirm(page);
  await expect(page.getByText(/\(\*{4}\s4242\) will be charged/)).toBeInViewport();
  expect(callsOf(backend, BUY)).toEqual([]);
  await confirm(page);
  await expect(alert(page, BOUGHT)).toBeVisible();
});

test('who signs out while he buys hears of no failure', async ({ page, backend }) => {
  await openPackages(page, backend);
  backend.control.answers({ operation: BUY, answers: [{ hold: 'purchase' }] });
  await buy(page);
  await expect.poll(() => callsOf(backend, BUY)).toHaveLength(1);
  await openLink(page, 'page/user_profile');
  await press(page, 'Logout');
  await expect(page.getByRole('textbox', { name: 'E-mail' })).toBeVisible();
  // The answer arrives after the logout, when there is nobody left to tell.
  backend.control.release({ hold: 'purchase' });
  // Gives a late message time to appear, since a count of zero would pass at once.
  await page.waitForTimeout(1000);
  await expect(page.getByRole('alert')).toHaveCount(0);
});
