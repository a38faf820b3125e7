/*
 * Walks a driver through subscriptions in a browser against the demo backend: buying, switching,
 * cancelling and paying for a plan, with or without a usable card, and reading what is left,
 * billed or owed. State that the first screens depend on is changed before the app is opened; what
 * happens meanwhile is brought about later by changed state, events, or answers that are held back
 * and released. Results are read from the screen, and from the backend's log of activation calls
 * where it matters how often or with which card one was sent.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf, untilAnswered } from './callsOf';
import { expect, test } from './harness';
import {
  button,
  closeMenu,
  goBack,
  heading,
  openMenu,
  press,
  pressBeside,
  pressInFrame,
} from './onScreen';
import { openByCode } from './openByCode';
import { storeLogin } from './storeLogin';

const ACTIVATE = 'subscriptions.createSubscriptionActivate';
const OWN = 'subscriptions.getSettingSubscriptions';
const PLANS = 'subscriptions.getSubscriptionPlans';
const METHODS = 'payment.getProfilePaymentMethods';
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });
/** The sheet that leads to it says something like it. */
const notice = (page: Page, text: string) => page.getByText(text, { exact: true });

/**
 * The country overrides the one that storeLogin puts in by default. Storing comes before the
 * visit, because the values are written as the page loads.
 */
async function openMenuOf(page: Page, backend: DemoBackend, account: string, country = 'NL') {
  await storeLogin(page, backend, account, { 'operator.country': country });
  await page.goto('/');
  await openMenu(page);
}

/**
 * The entry bears the plan's name once there is a plan, so one pattern has to serve accounts with
 * and without one.
 */
const pressSection = (page: Page) => press(page, /Subscription|City|Business/);

async function openSection(page: Page, backend: DemoBackend, account: string, country?: string) {
  await openMenuOf(page, backend, account, country);
  await pressSection(page);
}

/** With the card that the bank knows by its last digits. */
async function switchPlan(page: Page, backend: DemoBackend, digits: string, plan: string) {
  // Set before the app starts, so that it reads this card from the beginning. The tests below use
  // 0002 for a card that can't be billed and 3155 for one whose bank wants proof first.
  backend.control.changeState({
    path: 'accounts.postpaid.paymentMethods.0.name',
    value: `**** ${digits}`,
  });
  await openSection(page, backend, 'postpaid', 'DE');
  await press(page, 'View plans overview');
  await press(page, new RegExp(plan));
  await press(page, 'Switch Plan');
  await press(page, 'Confirm');
}

test('without a card the way to a plan leads over one, and back to the same sheet', async ({
  page,
  backend,
}) => {
  // Without repeat the refusal is used up by the first press, and the second one reaches the
  // backend's own handling.
  backend.control.answers({ operation: ACTIVATE, answers: [{ status: 412 }] });
  await openSection(page, backend, 'full');
  await press(page, /City/);
  await press(page, 'Activate Subscription');
  await press(page, 'Confirm');
  await expect(heading(page, 'Card Details')).toBeInViewport();
  await pressInFrame(page, 'Register');
  await expect(heading(page, 'Subscriptions')).toBeInViewport();
  await press(page, 'Confirm');
  await expect(notice(page, 'Activated')).toBeVisible();
  await expect(sheet(page, 'Activate Subscription')).toBeHidden();
  await press(page, /City/);
  await expect(page.getByRole('button', { name: 'Cancel Subscription' })).toBeVisible();
  // The new card pays, though it isn't the default one.
  const cards = callsOf(backend, ACTIVATE).map(([wish]) => (wish as any).paymentMethod);
  // Each call is listed by its arguments, of which the first is the wish. The refused attempt
  // named card 41, the second one the card registered in between.
  expect(cards).toEqual([41, expect.any(Number)]);
  // Any number would fit an old card as well, so these ids are ruled out one by one.
  expect([41, 77, 90]).not.toContain(cards[1]);
});

test('without a default card one of his pays, and for the next plan he is asked again', async ({
  page,
  backend,
}) => {
  const path = 'accounts.full.paymentMethods.0.default';
  backend.control.changeState({ path, value: false });
  await openSection(page, backend, 'full');
  // Each round sends a wish without a card, which leads to the choice of one. The first round is
  // then called off, so its choice must not carry over: the second begins without a card again and
  // sends 77 after it.
  for (const answer of ['Cancel', 'Confirm']) {
    await press(page, /City/);
    await press(page, 'Activate Subscription');
    await press(page, 'Confirm');
    await page.getByRole('radio', { name: /4444/ }).click();
    await goBack(page);
    await press(page, answer);
  }
  await expect(notice(page, 'Activated')).toBeVisible();
  const cards = callsOf(backend, ACTIVATE).map(([wish]) => (wish as any).paymentMethod);
  expect(cards).toEqual([undefined, undefined, 77]);
});

test('a plan costs what its sheet says at that moment', async ({ page, backend }) => {
  // Index 3 in the list is the Traveller plan, which starts at 290.
  const changePrice = (value: number) =>
    backend.control.changeState({ path: 'subscriptionPlans.3.price', value });
  await openSection(page, backend, 'full');
  await press(page, /Traveller.*290.00/);
  // The list was read at 290; the sheet must ask anew when it opens, and show 333.
  changePrice(333);
  await press(page, 'Activate Subscription');
  const question = sheet(page, 'Activate Subscription');
  await expect(question).toContainText('333.00 EUR / year');

  // Now the price changes under the open sheet. The first Confirm shows the new price and sends
  // nothing, and the next one, pressed with 345 in sight, buys.
  changePrice(345);
  await press(page, 'Confirm');
  await expect(question).toContainText('345.00 EUR / year');
  expect(callsOf(backend, ACTIVATE)).toHaveLength(0);
  await press(page, 'Confirm');
  await expect(notice(page, 'Activated')).toBeVisible();
  expect(callsOf(backend, ACTIVATE)).toHaveLength(1);
});

/** His second phone, of which this one hears only when it asks, makes it the subscription of that account. */
const changeElsewhere = ({ control }: DemoBackend, account: string, other: string) =>
  control.changeState({
    path: `subscriptions.${account}.current`,
    value: control.state({ path: `subscriptions.${other}.current` }),
  });

test('what was bought or paid on another phone is not asked for again', async ({
  page,
  backend,
}) => {
  await openSection(page, backend, 'cancelled');
  await press(page, 'Re-Activate Subscription');
  await expect(sheet(page, 'Renew Subscription')).toContainText('19.90 EUR / month');
  // Confirm now finds a subscription that is already active, so the sheet closes and nothing is
  // bought.
  changeElsewhere(backend, 'cancelled', 'prepaid');
  await press(page, 'Confirm');
  await expect(sheet(page, 'Renew Subscription')).toBeHidden();
  await expect(page.getByText('ACTIVE')).toBeVisible();

  changeElsewhere(backend, 'cancelled', 'failed');
  await goBack(page);
  await press(page, /City/);
  await expect(sheet(page, 'Payment failed :(')).toBeVisible();
  changeElsewhere(backend, 'cancelled', 'prepaid');
  await press(page, 'Pay Now');
  await expect(page.getByText('ACTIVE')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Counts over the whole test: neither Confirm nor Pay Now has sent an activation.
  expect(callsOf(backend, ACTIVATE)).toHaveLength(0);
});

test('a press sends nothing that it could not look up, and can be tried again', async ({
  page,
  backend,
}) => {
  await openSection(page, backend, 'full');
  await press(page, /City/);
  await press(page, 'Activate Subscription');
  const retry = sheet(page, 'Activate Subscription').getByRole('button', { name: 'Retry' });
  // A press looks up his subscription, the plans and the cards before it sends. Each of these
  // fails once in turn.
  for (const operation of [OWN, PLANS, METHODS]) {
    await expect(button(page, 'Confirm')).toBeVisible();
    // Requests still under way from the last round would use up the one 503 that is meant for the
    // press.
    await untilAnswered(backend);
    backend.control.answers({ operation, answers: [{ status: 503 }] });
    await press(page, 'Confirm');
    await retry.click();
  }
  await expect(page.getByText('Activation failed')).toHaveCount(0);
  expect(callsOf(backend, ACTIVATE)).toEqual([]);
  await press(page, 'Confirm');
  await expect(notice(page, 'Activated')).toBeVisible();
});

test('a plan that nobody could tell of is not called a failure', async ({ page, backend }) => {
  await openSection(page, backend, 'full');
  await press(page, /City/);
  await press(page, 'Activate Subscription');
  // The backend carries out the activation but answers 504, and holds that answer until its
  // release.
  const lost = { carriedOut: true, status: 504, hold: 'lost' };
  backend.control.answers({ operation: ACTIVATE, answers: [lost] });
  // Waiting starts before the press, or a quick request would be missed.
  const sent = page.waitForRequest((request) => request.method() === 'POST');
  await press(page, 'Confirm');
  await sent;
  // Has to wait until the activation is sent: the press looks up his subscription first and would
  // use up this 503. So it hits the lookup that follows the lost answer.
  backend.control.answers({ operation: OWN, answers: [{ status: 503 }] });
  backend.control.release({ hold: 'lost' });
  await expect(page.getByText('Something went wrong.')).toBeVisible();
  await expect(page.getByText('ACTIVE')).toBeVisible();
  await expect(notice(page, 'Activated')).toBeVisible();
});

test('a payment that takes the bank its time is told of wherever he is', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  await openSection(page, backend, 'failed');
  await press(page, 'Pay Now');
  // Answers with an empty body, held back until the pending payment is in the backend's state, so
  // that the app finds it there when it looks again.
  control.answers({ operation: ACTIVATE, answers: [{ hold: 'bank', body: {} }] });
  const sent = page.waitForRequest((request) => request.method() === 'POST');
  await press(page, 'Confirm');
  await sent;
  const path = 'subscriptions.failed.current.pendingTransaction';
  const payment = { id: 9, status: 'pending', totalAmount: 19.9, currencyId: 1 };
  control.changeState({ path, value: payment });
  control.release({ hold: 'bank' });
  await expect(page.getByText('We are now processing your payment')).toBeVisible();

  await goBack(page);
  await press(page, /City/);
  await expect(sheet(page, 'City')).toContainText('We are now processing your payment');
  await expect(page.getByRole('button', { name: 'Pay Now' })).toHaveCount(0);
  await press(page, 'OK');
  await goBack(page);
  // He has left the section by now, and the news must reach him there too.
  control.changeState({ path: `${path}.status`, value: 'finalized' });
  await expect(notice(page, 'Activated')).toBeVisible();
});

test('who pays at his bank while the phone ends the app is told with the next start', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  await openSection(page, backend, 'unconfirmed', 'DE');
  // This hold is not released, so the bank's page stays unfinished while the app is ended.
  control.answers({ operation: 'pages.bank', answers: [{ hold: 'bank' }] });
  const atBank = page.waitForRequest(/\/bank\//);
  await press(page, 'Authenticate');
  await atBank;
  // A page that is loaded anew would first hear that the bank can't be reached.
  const kept = await page.evaluate(() => localStorage.getItem('kv:payments.at_bank')!);
  // storeLogin empties the storage and writes its values as JSON. The note on the payment
  // therefore has to be carried over, and parsed first, or it would be encoded twice.
  const stored = { 'operator.country': 'DE', 'payments.at_bank': JSON.parse(kept) };
  await storeLogin(page, backend, 'unconfirmed', stored);
  await page.goto('/');
  const path = 'subscriptions.unconfirmed.current.pendingTransaction.id';
  // The test itself confirms the payment at the bank, after the app has started again, by the id
  // of the transaction that the backend holds.
  await fetch(`${backend.url}/bank/${control.state({ path })}/succeed`);
  await expect(page.getByText('Thank you!')).toBeVisible();
});

test('a switch says what could not be billed, and can be tried again', async ({
  page,
  backend,
}) => {
  await switchPlan(page, backend, '0002', 'Home');
  await expect(page.getByText(/12.50.EUR.*The subscription was not switched/)).toBeVisible();

  backend.control.answers({
    operation: ACTIVATE,
    answers: [{ status: 500, body: { message: 'Our books are closed tonight.' } }],
  });
  // The unbilled switch left the sheet open for another try, while this failure closes it and
  // shows the backend's own message.
  await press(page, 'Confirm');
  await expect(sheet(page, 'Switch Plan')).toBeHidden();
  await expect(page.getByText('Our books are closed tonight.')).toBeVisible();
});

test('who has proved to his bank that he pays gets his new plan with the next press', async ({
  page,
  backend,
}) => {
  await switchPlan(page, backend, '3155', 'Traveller');
  // The first attempt fails for want of proof, not of money, so the notice on billing must stay
  // away.
  await expect(page.getByText('Activation failed')).toBeVisible();
  await expect(page.getByText('We were unable to bill')).toBeHidden();
  await press(page, 'Confirm');
  await expect(notice(page, 'Activated')).toBeVisible();
  await expect(sheet(page, 'Switch Plan')).toBeHidden();
  expect(callsOf(backend, ACTIVATE)).toHaveLength(2);
});

test('a plan that the bank asks about begins when the driver has answered', async ({
  page,
  backend,
}) => {
  const path = 'accounts.full.paymentMethods.0.name';
  backend.control.changeState({ path, value: '**** 3155' });
  await openSection(page, backend, 'full', 'DE');
  await press(page, /City/);
  await press(page, 'Activate Subscription');
  await press(page, 'Confirm');
  await press(page, 'Authenticate');
  await expect(page.getByText('Thank you!')).toBeVisible();
  await expect(sheet(page, 'Payment failed :(')).toBeHidden();
});

test('who can prove nothing to his bank here pays with another card', async ({ page, backend }) => {
  const path = 'accounts.unconfirmed.paymentMethods.1';
  const card = { id: 2101, type: 'mastercard', name: '**** 4444', default: false };
  // Puts a second card into his list, after the one at index 0, for the choice below.
  backend.control.changeState({ path, value: { ...card, hasExpired: false } });
  await openSection(page, backend, 'unconfirmed');
  await press(page, 'Change Payment Method');
  await page.getByRole('radio', { name: /4444/ }).click();
  await goBack(page);
  await press(page, 'Pay Now');
  await expect(page.getByText('Thank you!')).toBeVisible();
  await expect(sheet(page, 'Payment failed :(')).toBeHidden();
  await expect(page.getByText('ACTIVE')).toBeVisible();
});

test('plans that could not be read for the menu are read when they are looked for', async ({
  page,
  backend,
}) => {
  backend.control.answers({ operation: PLANS, answers: [{ status: 503 }], repeat: true });
  await openMenuOf(page, backend, 'full');
  // Makes sure that a read has failed before the answers are healed, or the test could pass
  // without a failure.
  await expect.poll(() => callsOf(backend, PLANS).length).toBeGreaterThan(0);
  await untilAnswered(backend);
  backend.control.answers({ operation: PLANS, answers: [] });
  await pressSection(page);
  await press(page, /City/);
  await expect(page.getByRole('button', { name: 'Activate Subscription' })).toBeVisible();
});

test('a plan that could not be cancelled can be cancelled with the next visit', async ({
  page,
  backend,
}) => {
  const cancel = page.getByRole('button', { name: 'Cancel Subscription' });
  const path = 'accounts.postpaid.paymentMethods.0.name';
  backend.control.changeState({ path, value: '**** 0002' });
  await openSection(page, backend, 'postpaid');
  await cancel.click();
  await press(page, 'Confirm');
  await expect(page.getByText('The subscription was not cancelled')).toBeVisible();
  // After the failure the button stays away for this visit; a new visit brings it back.
  await expect(cancel).toBeHidden();
  await goBack(page);
  await press(page, /Business/);
  await expect(cancel).toBeVisible();
});

test('a failed payment is made good once, and the plan pays for the next charge', async ({
  page,
  backend,
}) => {
  const path = 'accounts.failed.paymentMethods.1';
  const card = { id: 1302, type: 'mastercard', name: '**** 4444', default: false };
  backend.control.changeState({ path, value: { ...card, hasExpired: false } });
  await openSection(page, backend, 'failed');
  await expect(heading(page, 'City')).toBeInViewport();
  await expect(page.getByText('19.90 EUR')).toBeVisible();
  await press(page, 'Change Payment Method');
  await page.getByRole('radio', { name: /4444/ }).click();
  await goBack(page);

  await press(page, 'Pay Now');
  await press(page, 'Confirm');
  await expect(notice(page, 'Activated')).toBeVisible();
  await expect(sheet(page, 'Payment failed :(')).toBeHidden();
  // One call with one argument: the plan, and the card that was chosen on the way.
  expect(callsOf(backend, ACTIVATE)).toEqual([[{ plan: 1, paymentMethod: 1302 }]]);
  await goBack(page);
  await closeMenu(page);
  await openByCode(page, '5003');
  // The label may occur more than once, and the name of the plan is looked for in its parent
  // element.
  await expect(page.getByText('Pay via:').last().locator('..')).toContainText('City');
});

test('an unpaid plan can be left, and asks for its payment again', async ({ page, backend }) => {
  await openSection(page, backend, 'suspended');
  await expect(sheet(page, 'Payment failed :(')).toBeVisible();
  await expect(page.getByText('Favorites')).not.toBeInViewport();
  // A press outside closes the sheet; coming back opens it again, as the payment is still due.
  await pressBeside(sheet(page, 'Payment failed :('));
  await press(page, /City/);
  await expect(sheet(page, 'Payment failed :(')).toBeVisible();

  // Sends the update to the suspended account with the subscription of a chosen account in it, so
  // 'prepaid' looks like a payment made, though the backend's own state stays as it is.
  const tell = (account: string) => {
    const current = backend.control.state({ path: `subscriptions.${account}.current` });
    const payload = { updatedUserSubscription: current };
    backend.control.event({ event: 'listenToSubscriptionUpdated', email: 'suspended', payload });
  };
  backend.control.changeState({ path: 'accounts.suspended.paymentMethods', value: [] });
  tell('suspended');
  // The first read came with the start; a second shows that the event made the app read the cards
  // again, now none.
  await expect.poll(() => callsOf(backend, METHODS).length).toBeGreaterThan(1);
  await untilAnswered(backend);
  await press(page, 'Pay Now');
  await expect(heading(page, 'Card Details')).toBeInViewport();
  await goBack(page);

  tell('prepaid');
  await expect(sheet(page, 'Payment failed :(')).toBeHidden();
  await goBack(page);
  await expect(page.getByText('Charging History')).toBeInViewport();
});

test('a payment that the backend has taken on is asked for again only with the next visit', async ({
  page,
  backend,
}) => {
  const path = 'subscriptions.postpaid.current.hasFailedPayment';
  backend.control.changeState({ path, value: true });
  const operation = 'subscriptions.createSubscriptionPay';
  // Takes the payment on without changing the state, where hasFailedPayment stays true. That is
  // why the next visit asks again, while this one must go by the answer.
  backend.control.answers({ operation, answers: [{ body: { pendingTransaction: null } }] });
  await openSection(page, backend, 'postpaid');
  await press(page, 'Pay Now');
  await expect(page.getByText('Thank you!')).toBeVisible();
  await expect(sheet(page, 'Payment failed :(')).toBeHidden();
  await goBack(page);
  await press(page, /Business/);
  await expect(sheet(page, 'Payment failed :(')).toBeVisible();
});

test('what is left and what is owed can be read at any time', async ({ page, backend }) => {
  const path = 'subscriptions.prepaid.current.allowancesUsage.ac';
  // 100 - 87.456 = 12.544, shown as 12.54.
  backend.control.changeState({ path, value: 87.456 });
  await storeLogin(page, backend, 'prepaid');
  await page.goto('/');
  await openMenu(page);
  await expect(page.getByText('12.54 kWh left of 100 kWh')).toBeVisible();
  await press(page, /City/);
  await expect(page.getByText('12.54 kWh', { exact: true })).toBeVisible();
  await expect(page.getByText('left of 100 kWh', { exact: true })).toBeVisible();

  await press(page, 'View Billing history');
  const receipts = page.getByRole('button', { name: 'Receipt' });
  await expect(receipts.first()).toBeInViewport();
  const opened = page.waitForEvent('download');
  await receipts.first().click();
  expect((await opened).suggestedFilename()).toBe('bill-112.pdf');
  // More receipts come in as the last one is scrolled into view, until all 12 are there.
  for (let index = 0; index < 3; index++) await receipts.last().scrollIntoViewIfNeeded();
  await expect(receipts).toHaveCount(12);
});

test('the fees of charges add up, and can be sifted', async ({ page, backend }) => {
  await openSection(page, backend, 'postpaid');
  await press(page, 'View Charging fees');
  // The pattern has to fit the whole text, so larger blocks are left out; nested ones may still
  // fit, hence first(). The dot before EUR stands for whatever space is there.
  const total = page.locator('div').filter({ hasText: /^Charging Fees Total24.75.EUR$/ });
  await expect(total.first()).toBeInViewport();
  const due = page.getByText('Town Hall');
  const paid = page.getByText('Harbour');
  await expect(due).toBeInViewport();
  await expect(paid).toHaveCount(2);
  // Both kinds are shown at first, so a click takes one away, and after the second nothing is left
  // to list.
  await page.getByRole('checkbox', { name: 'Paid' }).click();
  await expect(paid).toHaveCount(0);
  await page.getByRole('checkbox', { name: 'Due' }).click();
  await expect(due).toHaveCount(0);
  await expect(page.getByText('There are no results for this selection.')).toBeVisible();
});

test('an expired plan tells when it ended, and the way to all plans is one step back', async ({
  page,
  backend,
}) => {
  await openSection(page, backend, 'expired');
  await expect(page.getByText('Expiration date')).toBeVisible();
  await press(page, 'View plans overview');
  await press(page, 'View plan usage');
  // One step leads from the usage to the menu, not back through the overview.
  await goBack(page);
  await expect(page.getByText('Charging History')).toBeInViewport();
  await expect(page.getByText('left of')).toHaveCount(0);
});

test('back from a plan that was just bought leads to the menu', async ({ page, backend }) => {
  await openSection(page, backend, 'full');
  await press(page, /City/);
  await press(page, 'Activate Subscription');
  await press(page, 'Confirm');
  await expect(notice(page, 'Activated')).toBeVisible();
  // Twice, since the first return comes from the purchase and the second from a plain visit.
  for (let visit = 0; visit < 2; visit++) {
    await goBack(page);
    await expect(page.getByText('Charging History')).toBeInViewport();
    await press(page, /City/);
    await expect(heading(page, 'City')).toBeInViewport();
  }
});

test('a first payment that is called off leaves no plan, and leads to them all', async ({
  page,
  backend,
}) => {
  await openSection(page, backend, 'unconfirmed', 'DE');
  await press(page, 'Cancel');
  await expect(page.getByText('Cancelled')).toBeVisible();
  await expect(heading(page, 'Subscriptions')).toBeInViewport();
  // City can be activated like new, so nothing of the plan that was called off is left.
  await press(page, /City/);
  await expect(page.getByRole('button', { name: 'Activate Subscription' })).toBeVisible();
});
