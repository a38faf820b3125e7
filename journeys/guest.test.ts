/*
 * Follows a visitor who charges without an account: through terms, billing details, e-mail and
 * card to the start, and on to the end of the charge, where he is signed out. The country given to
 * `arriveAsVisitor` goes with the number of steps, three for LT, four for NL and five for DE. The
 * guest's login starts with the first step and is read from the session storage to tell whether
 * anybody is signed in. Answers are lost, refused or held to disturb the start, and the backend's
 * log then shows how many charges and cards were really requested.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { acceptTerms } from './acceptTerms';
import { callsOf, untilDone } from './callsOf';
import { arriveAsVisitor, giveCard, GUEST_CHARGER, startAsGuest } from './chargeAsGuest';
import { expect, test } from './harness';
import { button, endButton, goBack, menu, openMap, openMenu, press, skipSignIn } from './onScreen';
import { openByCode } from './openByCode';
import { takePicture } from './takePicture';

const START = 'sessions.createSessionStart';
const EMAIL = 'profile.updateProfileEmail';
const OTHER = '5059';

const guestStart = (page: Page) => button(page, 'Charge Ad-hoc');
/**
 * Gives null while nobody is signed in. Session storage survives a reload of the tab, which is
 * what the restarts in these journeys rely on.
 */
const token = (page: Page) => page.evaluate(() => sessionStorage.getItem('credentials:auth.token'));

/**
 * '2 of 4' becomes `now` 2 and `max` 4, and both must match the bar. The expectation is returned
 * unresolved, so a caller that doesn't await it checks nothing.
 */
const steps = (page: Page, progress: string) => {
  const [now, max] = progress.split(' of ');
  const bar = page.locator(`[role=progressbar][aria-valuenow="${now}"][aria-valuemax="${max}"]`);
  return expect(bar).toBeVisible();
};

/** Neither on the phone nor for the backend. */
async function isSignedOut(page: Page, backend: DemoBackend) {
  expect(await token(page)).toBeNull();
  // Emptied so that a request made before the sign-out can't satisfy the poll below.
  backend.control.clearLog();
  // Going to the background and back makes the app ask the backend again, which shows whether it
  // still sends a token.
  await page.evaluate(() => window.device.background());
  await page.evaluate(() => window.device.foreground());
  await expect.poll(() => backend.control.log().map((request) => request.token)).toContain(null);
}

/**
 * The keys come in the order in which the guests were created, so the first is the earliest. A key
 * also serves as the `email` by which the backend's controls address that guest.
 */
const guests = ({ control }: DemoBackend) =>
  Object.keys(control.state({ path: 'accounts' }) as object).filter((key) => /^guest/.test(key));

test('a guest charges, finds his charge again after a restart, and leaves nothing behind', async ({
  page,
  backend,
}) => {
  await arriveAsVisitor(page, backend, 'LT');
  await takePicture(page, 'charger');
  await guestStart(page).click();
  await steps(page, '1 of 3');
  await takePicture(page, 'terms');
  await acceptTerms(page);
  await steps(page, '2 of 3');
  // Nobody hears that it has begun.
  backend.control.answers({ operation: START, answers: [{ carriedOut: true, status: 504 }] });
  await giveCard(page, '4111 1111 1111 2222');
  await expect(page.getByText('Please, plug in your vehicle to start charging')).toBeVisible();
  await takePicture(page, 'waiting');
  await expect(endButton(page)).toBeVisible();
  // The one request is all there is, although its answer was a 504: the app has to find the
  // running charge by itself instead of starting another.
  expect(callsOf(backend, START)).toEqual([[{ evseId: 67, paymentMethodId: 1 }]]);

  // The reload stands for a restart. The stored login is what leads the app back to the charge.
  await page.reload();
  await endButton(page).click();
  await expect(page.getByText('**** 2222')).toBeVisible();
  await takePicture(page, 'summary');
  await goBack(page);
  await expect(menu(page)).toBeInViewport();
  // Counted again at the end, since the restart could have tempted the app to repeat the start.
  expect(callsOf(backend, START)).toHaveLength(1);
  await isSignedOut(page, backend);
});

test('after a refusal a guest gives another card, which then pays at any charger', async ({
  page,
  backend,
}) => {
  // Triples the time limit, as two complete walks and a charge at a second charger follow.
  test.slow();
  const refusal = { status: 405, body: {} };
  backend.control.answers({ operation: START, answers: [refusal] });
  await arriveAsVisitor(page, backend, 'NL', OTHER);
  // Goes through all steps from the start button to the card. The first Continue leaves the e-mail
  // empty on purpose, to see that it is demanded before the next step opens.
  const walk = async (number: string) => {
    await guestStart(page).click();
    await acceptTerms(page);
    await press(page, 'Continue');
    await expect(page.getByText('The field is required')).toBeVisible();
    await page.getByRole('textbox', { name: 'E-Mail' }).fill('guest@demo.test');
    await takePicture(page, 'receipt');
    await press(page, 'Continue');
    await steps(page, '3 of 4');
    await giveCard(page, number);
  };
  await walk('4111 1111 1111 2222');
  await expect(page.getByText(/failed pre-authorization/)).toBeVisible();
  await takePicture(page, 'refused');
  // The start button leads through every step again, because the refusal has ended the first
  // guest's login.
  await walk('5555 5555 5555 1111');
  await untilDone(backend, START);
  const [first, email] = guests(backend);
  // Two walks have made two guests. The first still has just his own card, so the second card
  // belongs to the second guest, whose key is used from here on.
  expect(backend.control.state({ path: `accounts.${first}.paymentMethods` })).toHaveLength(1);

  // He has come without his cable.
  const event = 'listenToReservationRestrictionLifted';
  // Every attempt of the poll sends the event anew, until one listener is reached and the app is
  // known to be connected.
  await expect.poll(() => backend.control.event({ event, email }).reached).toBe(1);
  backend.control.session({ email: email!, do: 'fail' });
  await expect(page.getByText(/^The vehicle was not plugged in in time/)).toBeVisible();
  await goBack(page);
  await openByCode(page, GUEST_CHARGER);
  // The refused start and the successful one make two, so merely opening the other charger has
  // started nothing.
  expect(callsOf(backend, START)).toHaveLength(2);
  // No steps this time: the guest is still signed in and his card is known, so the press starts at
  // once.
  await guestStart(page).click();
  await expect(endButton(page)).toBeVisible();
  expect(callsOf(backend, START)[2]).toEqual([{ evseId: 67, paymentMethodId: 1 }]);

  // The stored login has outlived the charge that failed.
  await page.reload();
  await expect(endButton(page)).toBeVisible();
  await openMap(page);
  await openMenu(page);
  await press(page, 'Settings');
  // Nothing tells him of the end while the phone is in his pocket.
  await page.evaluate(() => window.device.background());
  // The charge ends while the app is in the background, so the summary below has to come from what
  // the app reads on its return.
  backend.control.session({ email: email!, do: 'finish' });
  await page.evaluate(() => window.device.foreground());
  await expect(page.getByText('**** 1111')).toBeVisible();
  await expect.poll(() => backend.control.mailbox()).toHaveLength(1);
  expect(backend.control.mailbox()[0]).toMatchObject({ to: 'guest@demo.test' });
});

test("a guest whose card can't be used hears so, and gives another", async ({ page, backend }) => {
  await arriveAsVisitor(page, backend, 'LT');
  const walk = async (number: string) => {
    await guestStart(page).click();
    await acceptTerms(page);
    await giveCard(page, number);
  };
  // The refusal is held because the guest and his card don't exist until the walk is under way.
  // Once the start has arrived, the card can be marked as expired, and only then does the app hear
  // the answer.
  backend.control.answers({ operation: START, answers: [{ status: 407, hold: 'bank' }] });
  await walk('4111 1111 1111 2222');
  await expect.poll(() => callsOf(backend, START)).toHaveLength(1);
  const path = `accounts.${guests(backend)[0]}.paymentMethods.0.hasExpired`;
  backend.control.changeState({ path, value: true });
  backend.control.release({ hold: 'bank' });
  await expect(page.getByText('Payment method cannot be used.')).toBeVisible();
  await walk('5555 5555 5555 1111');
  await expect(page.getByText('Please, plug in your vehicle to start charging')).toBeVisible();
});

test('whoever leaves the steps, whenever and however, is no guest and has started nothing', async ({
  page,
  backend,
}) => {
  test.slow();
  const { control } = backend;
  await arriveAsVisitor(page, backend, 'NL');
  // Each entry leads from one step to the next. The last merely waits for the card form, as giving
  // a card would start the charge.
  const walk = [
    async () => {
      // Reading is no way out.
      await press(page, 'Terms of Service');
      await expect(page.frameLocator('iframe').getByText(/^Charge with care/)).toBeVisible();
      await goBack(page);
      await acceptTerms(page);
    },
    async () => {
      await page.getByRole('textbox', { name: 'E-Mail' }).fill('guest@demo.test');
      await press(page, 'Continue');
    },
    () => page.frameLocator('iframe').getByLabel('Card number').waitFor(),
  ];
  const waysOut = {
    cross: () => goBack(page),
    map: () => openMap(page),
    restart: async () => {
      await page.reload();
      await skipSignIn(page);
    },
  };
  for (const leave of Object.values(waysOut)) {
    // `done` runs from 0 to 3, so every way out is tried after none, one, two and all three
    // entries: twelve rounds in all.
    for (let done = 0; done <= walk.length; done++) {
      await guestStart(page).click();
      await steps(page, '1 of 4');
      for (const step of walk.slice(0, done)) await step();
      // The visitor is signed in from the first step on. Without this, the null expected after
      // leaving would prove nothing.
      expect(await token(page)).not.toBeNull();
      await leave();
      await expect.poll(() => token(page)).toBeNull();
      // Odd values lead to one charger and even ones to the other. As `done` ends at 3 and starts
      // again at 0, the chargers keep alternating across the ways out too.
      await openByCode(page, done % 2 ? GUEST_CHARGER : OTHER);
      await expect(guestStart(page)).toBeEnabled();
    }
  }

  // The same while he is still being let in.
  for (const operation of ['token.ad-hoc', 'profile.getProfile']) {
    control.answers({ operation, answers: [{ hold: operation }] });
    // The log already holds calls from earlier rounds, so the new one is recognised by the count
    // rising by one.
    const { length } = callsOf(backend, operation);
    await guestStart(page).click();
    await expect.poll(() => callsOf(backend, operation)).toHaveLength(length + 1);
    // He leaves while the answer is still held. When it arrives after that, it must not sign him
    // in.
    await goBack(page);
    control.release({ hold: operation });
    await openByCode(page, GUEST_CHARGER);
    await expect(guestStart(page)).toBeEnabled();
    // In the first round this covers the twelve rounds above as well. After that the log has been
    // cleared by `isSignedOut`.
    expect(callsOf(backend, START)).toEqual([]);
    await isSignedOut(page, backend);
  }
});

test('a login that fails half-way says so, and leaves nobody signed in', async ({
  page,
  backend,
}) => {
  await arriveAsVisitor(page, backend, 'NL');
  for (const operation of [
    'invoices.getInvoiceDetails',
    'token.ad-hoc',
    'profile.getProfile',
    'payment.replaceProfilePaymentMethods',
  ]) {
    backend.control.answers({ operation, answers: [{ status: 503, hold: operation }] });
    await guestStart(page).click();
    // While the answer is held, the message of the previous round has to disappear. Otherwise the
    // next expectation could be met by the old one.
    await expect(page.getByText(/^Ad-hoc charging is not available/)).toBeHidden();
    backend.control.release({ hold: operation });
    await expect(page.getByText(/^Ad-hoc charging is not available/)).toBeVisible();
    expect(await token(page)).toBeNull();
  }
  // Each failure was scripted for one request, so after four of them the same button leads to the
  // first step.
  await guestStart(page).click();
  await steps(page, '1 of 4');
});

test('a card that is stored but not read is not asked for again', async ({ page, backend }) => {
  const operation = 'payment.getProfilePaymentMethods';
  await arriveAsVisitor(page, backend, 'LT');
  await guestStart(page).click();
  await acceptTerms(page);
  // The failure is scripted after the card form has appeared, so that no earlier reading of the
  // cards uses it up.
  await page.frameLocator('iframe').getByLabel('Card number').waitFor();
  backend.control.answers({ operation, answers: [{ status: 503 }] });
  await giveCard(page, '4111 1111 1111 2222');
  await expect(page.getByText('Something went wrong. Please try again')).toBeVisible();
  await takePicture(page, 'unread');
  // Forgets that the card was stored once, so that the log shows what Retry alone requests.
  backend.control.clearLog();
  await press(page, 'Retry');
  await expect(page.getByText('Please, plug in your vehicle to start charging')).toBeVisible();
  expect(callsOf(backend, 'payment.createProfilePaymentMethods')).toEqual([]);
  expect(callsOf(backend, START)).toHaveLength(1);
});

test('a card that is refused because it is stored already keeps no guest', async ({
  page,
  backend,
}) => {
  // The card is stored, but the connection breaks before the app hears of it, twice in a row. A
  // further attempt then meets a card that is already there.
  const cutOff = { carriedOut: true, drop: true };
  const operation = 'payment.createProfilePaymentMethods';
  backend.control.answers({ operation, answers: [cutOff, cutOff] });
  await arriveAsVisitor(page, backend, 'LT');
  await startAsGuest(page);
  await expect(page.getByText('Please, plug in your vehicle to start charging')).toBeVisible();
});

test('where the operator wants it, a guest says whom to bill, and may do without a receipt', async ({
  page,
  backend,
}) => {
  await arriveAsVisitor(page, backend, 'DE');
  await guestStart(page).click();
  await steps(page, '1 of 5');
  await acceptTerms(page);
  await page.getByRole('textbox', { name: 'Name' }).fill('Robin Vermeer');
  await takePicture(page, 'invoice');
  await press(page, 'Save Changes');
  await steps(page, '3 of 5');
  await takePicture(page, 'receipt-or-not');
  const errors = { email: ['This address bounces.'] };
  // The 422 carries its messages by field, and the one for `email` has to show up on the page.
  backend.control.answers({ operation: EMAIL, answers: [{ status: 422, body: { errors } }] });
  await page.getByRole('textbox', { name: 'E-Mail' }).fill('guest@demo.test');
  await press(page, 'Continue');
  await expect(page.getByText('This address bounces.')).toBeVisible();
  await press(page, 'Skip and proceed without e-mail receipt');
  // This form is part of the page itself, unlike the card form in a frame that other journeys wait
  // for.
  await page.getByPlaceholder('4242').fill('4242 4242 4242 4242');
  await takePicture(page, 'kit');
  await press(page, 'Add');
  await expect(endButton(page)).toBeVisible();
  // The first call is the refused address and is left out. The second must carry the refusal of a
  // receipt and no address.
  expect(callsOf(backend, EMAIL).slice(1)).toEqual([[{ sendEmail: false }]]);

  // He has no history to look up what he paid.
  await openMap(page);
  // He is in the menu when the charge ends, so the summary has to come up by itself over whatever
  // is open.
  await openMenu(page);
  backend.control.session({ email: guests(backend)[0]!, do: 'finish' });
  await expect(page.getByText('**** 4242')).toBeVisible();
  await goBack(page);
  await expect(menu(page)).toBeInViewport();
  await isSignedOut(page, backend);
});
