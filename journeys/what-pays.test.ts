/*
 * Checks that the means of payment shown to the driver is the one that is asked about and charged.
 * Two tables, one of operators and one of things to pay for, are turned into tests by loops, and
 * single tests between them cover missing, expired and vanished cards. The backend's state is
 * changed by path before the app opens, and sometimes again while it runs. The proof lies in the
 * recorded calls, whose arguments are compared with the ids of the payment methods.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf, untilAnswered, untilDone } from './callsOf';
import { expect, test } from './harness';
import {
  alert,
  button,
  endButton,
  goBack,
  openMenu,
  press,
  registerCard,
  startButton,
} from './onScreen';
import { openByCode } from './openByCode';
import { openCharger } from './openCharger';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const CHECK = 'sessions.optionsSessionStart';
const START = 'sessions.createSessionStart';
const PAYMENTS = 'countries.NL.payments';
const METHODS = 'accounts.full.paymentMethods';

const balanceOnly = { strategy: 'minimum_balance', doNotAllowPaymentMethod: true };
/**
 * A company account that can pay like a card. Its id 90 is what the calls must carry where it is
 * the sole method.
 */
const company = { id: 90, type: 'corporate', name: 'Works', default: true, hasExpired: false };
const noBalance = { 'settings.global.features.payments.isBalanceEnabled': false };
const noPlans = { 'settings.global.features.subscriptions.isEnabled': false };
/**
 * Takes over the switched-off balance and replaces the list of methods, so that nothing but the
 * company is left to pay with.
 */
const noProcessor = { ...noBalance, [PAYMENTS]: { paymentProcessor: null }, [METHODS]: [company] };

/**
 * Each key is a path into the backend's state, and the changes are made in the order of the keys.
 * A number in a path picks an entry of a list, as in the path to hasExpired of the first method.
 */
const change = ({ control }: DemoBackend, changes: object) =>
  Object.entries(changes).forEach(([path, value]) => control.changeState({ path, value }));

interface Case {
  operator: string;
  changes?: object;
  account?: string;
  /**
   * The hint must match as a whole, the title by its pattern. Anchors as in /^City$/ keep a title
   * from matching a longer text that merely contains it.
   */
  shown: [hint: string, title: RegExp];
  /**
   * Left out where the balance pays, as then no id may be sent.
   */
  paymentMethodId?: number;
  /**
   * Counts every radio button of the choice, the balance included. The full account offers 4, and
   * 3 once its balance is switched off.
   */
  choices: number;
  isToldOfBalance?: boolean;
}

/**
 * Each operator becomes part of a test's title, and Playwright refuses two equal titles in one
 * file, so the texts must differ. Where no account is given it is the full one, and without
 * changes the backend stays as it is.
 */
const cases: Case[] = [
  {
    operator: 'takes cards and the balance',
    shown: ['Pay via:', /4242/],
    paymentMethodId: 41,
    choices: 4,
    isToldOfBalance: true,
  },
  {
    operator: 'takes the balance only',
    changes: { [PAYMENTS]: balanceOnly },
    shown: ['Pay via Balance:', /^10.00.EUR$/],
    choices: 2,
  },
  {
    operator: 'has no balance',
    changes: noBalance,
    shown: ['Pay via:', /4242/],
    paymentMethodId: 41,
    choices: 3,
  },
  {
    operator: 'has plans',
    account: 'prepaid',
    shown: ['Pay via:', /^City$/],
    paymentMethodId: 1101,
    choices: 3,
  },
  {
    operator: 'has switched plans off',
    changes: noPlans,
    account: 'prepaid',
    shown: ['Pay via:', /4242/],
    paymentMethodId: 1100,
    choices: 2,
  },
  {
    operator: 'has no processor, but bills companies',
    changes: noProcessor,
    shown: ['Pay via:', /^Works$/],
    paymentMethodId: 90,
    choices: 1,
  },
];

// What isn't taken out by name stays in expected: the texts, the id, the number of choices and the
// word about the balance.
for (const { operator, changes = {}, account = 'full', ...expected } of cases) {
  test(`where an operator ${operator}, what is shown is asked about and charged`, async ({
    page,
    backend,
  }) => {
    change(backend, changes);
    await openCharger(page, backend, account, '5003');
    const [hint, title] = expected.shown;
    await expect(page.getByText(hint, { exact: true })).toBeVisible();
    await expect(page.getByText(title)).toBeVisible();
    // An operator without this flag expects no such alert, so its absence is checked as well.
    const isTold = expected.isToldOfBalance ? 1 : 0;
    await expect(alert(page, /exceeds your Balance/)).toHaveCount(isTold);
    await takePicture(page, 'charger');
    // The choice is opened and left without choosing, so the start below must still use what was
    // shown before.
    await press(page, 'Change');
    await expect(page.getByRole('radio')).toHaveCount(expected.choices);
    await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
    await takePicture(page, 'choice');
    await goBack(page);

    await startButton(page).click();
    await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
    const { paymentMethodId } = expected;
    // Leaves the key out where there is no id. Taking the balance only gives { evseId: '13' } for
    // the check, taking cards gives { evseId: '13', paymentMethodId: 41 }.
    const sent = paymentMethodId ? { paymentMethodId } : {};
    // A recorded call is the list of its arguments. The check has the charge point as text and the
    // start has it as a number. Of the checks the first one is compared, whereas exactly one start
    // may have been made.
    expect(callsOf(backend, CHECK)[0]).toEqual([{ evseId: '13', ...sent }]);
    expect(callsOf(backend, START)).toEqual([[{ evseId: 13, ...sent }]]);
  });
}

test('where nothing is required, nobody is asked for a card', async ({ page, backend }) => {
  // No balance and no card are left to this driver, so the start can be open to him only because
  // the strategy requires nothing.
  change(backend, { ...noBalance, [PAYMENTS]: { strategy: 'no_requirement' } });
  await openCharger(page, backend, 'nocard', '5003');
  await expect(startButton(page)).toBeEnabled();
  await expect(page.getByText('No payment methods added')).toHaveCount(0);
  await takePicture(page, 'charger');
  await startButton(page).click();
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
});

test('nor where no card can be added', async ({ page, backend }) => {
  // Without a processor there is no way to add a card, so the 10 on his balance has to do.
  change(backend, {
    [PAYMENTS]: { paymentProcessor: null },
    'accounts.nocard.profile.balances.0.amount': 10,
  });
  await openCharger(page, backend, 'nocard', '5003');
  await expect(page.getByText('Pay via Balance:')).toBeVisible();
  await expect(startButton(page)).toBeEnabled();
  // Comes after the balance and the start have been seen, since a count of zero would also hold
  // before the charger is drawn.
  await expect(button(page, 'Add')).toHaveCount(0);
});

test('where only the balance may pay, what is due is paid by a top-up and by no card', async ({
  page,
  backend,
}) => {
  change(backend, { [PAYMENTS]: balanceOnly });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await press(page, 'Charging History');
  // Counting starts at 0, so this is the second charge in the list, the one that is still due.
  await button(page, 'View').nth(1).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText('Insufficient balance');
  // The balance is too small and the cards of this account may not be used, which leaves the
  // top-up as the way on.
  await expect(button(page, 'Pay Now')).toBeDisabled();
  await takePicture(page, 'due');
  await press(page, 'Top-up Balance');
  await button(page, 'Choose').nth(1).click();
  await press(page, 'Yes, buy package');
  await expect(page.getByText(/^You have topped up/)).toBeVisible();
  // After the top-up he is back at the charge he came from, and the sheet that asked for money has
  // closed, as the next line checks.
  await expect(page.getByRole('heading', { name: 'Summary' })).toBeInViewport();
  await expect(sheet).toHaveCount(0);
});

test('a choice ends with the charge that it was made for', async ({ page, backend }) => {
  const email = 'full';
  await openCharger(page, backend, email, '5003');
  // Chooses the card that isn't the default and starts with it. The alert shows that the start was
  // accepted and the cable is awaited.
  const choose = async () => {
    await press(page, 'Change');
    await page.getByRole('radio', { name: /4444/ }).click();
    await startButton(page).click();
    await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
  };
  await choose();
  // The start has to be done at the backend before the session can expire there.
  await untilDone(backend, START);
  // He has come without his cable, and tries it again.
  backend.control.session({ email, do: 'expire' });
  await expect(startButton(page)).toBeEnabled();
  // Starts again without choosing, as his choice must outlive an attempt that never became a
  // charge.
  await startButton(page).click();
  // The count of 2 waits for the second start, as the first one already satisfies a wait for a
  // single call.
  await untilDone(backend, START, 2);
  backend.control.session({ email, do: 'plugIn' });
  await expect(endButton(page)).toBeVisible();
  // This time there was a real charge, and its end is also the end of his choice.
  backend.control.session({ email, do: 'finish' });
  await goBack(page);
  await openByCode(page, '5003');
  await startButton(page).click();
  await expect.poll(() => callsOf(backend, START)).toHaveLength(3);
  // The chosen card 77 pays both attempts of the first charge, and the default 41 pays the next
  // one.
  const paid = [77, 77, 41].map((paymentMethodId) => [{ evseId: 13, paymentMethodId }]);
  expect(callsOf(backend, START)).toEqual(paid);
});

test('an expired card is named as the reason, and another one pays', async ({ page, backend }) => {
  // The first method is the default card ending in 4242, so the app would pay with it unless told
  // otherwise.
  change(backend, { [`${METHODS}.0.hasExpired`]: true });
  await openCharger(page, backend, 'full', '5003');
  await startButton(page).click();
  await expect(alert(page, 'Payment method cannot be used.')).toBeVisible();
  await takePicture(page, 'expired');
  await press(page, 'Change');
  await expect(page.getByRole('radio', { name: /4242/ })).toHaveCount(0);
  await page.getByRole('radio', { name: /4444/ }).click();
  // The blame has to go as soon as another card is chosen, or it would seem to be meant for that
  // one.
  await expect(alert(page, 'Payment method cannot be used.')).toHaveCount(0);
  await startButton(page).click();
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
});

test('a card that has gone is blamed once, and not the one that pays in its place', async ({
  page,
  backend,
}) => {
  await openCharger(page, backend, 'full', '5003');
  await press(page, 'Change');
  await page.getByRole('radio', { name: /4444/ }).click();
  const [visa] = backend.control.state({ path: METHODS }) as object[];
  // The card is taken away after he has chosen it, so the app still holds a choice that the
  // backend no longer knows. The first method stays and can take its place.
  change(backend, { [METHODS]: [visa] });
  await startButton(page).click();
  await expect(page.getByText('Payment method cannot be used.')).toBeVisible();
  await takePicture(page, 'gone');
  await expect(page.getByText(/4242/)).toBeVisible();
  // Waits until the message goes without any action of his. By then the other card is shown, and
  // it must not look like the one that failed.
  await expect(page.getByText('Payment method cannot be used.')).toHaveCount(0);
  await startButton(page).click();
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
});

test('nor can an expired card pay what is due', async ({ page, backend }) => {
  change(backend, { [`${METHODS}.0.hasExpired`]: true });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await press(page, 'Charging History');
  await button(page, 'View').nth(1).click();
  await press(page, 'Pay Now');
  await expect(page.getByText('Payment method cannot be used.')).toBeVisible();
  await press(page, 'Change Payment Method');
  // A list of patterns demands as many entries in the same order, so it also proves that the
  // expired 4242 is not on offer.
  await expect(page.getByRole('radio')).toHaveText([/4444/, /Works/]);
});

const openFromMenu = async (page: Page, row: string | RegExp) => {
  await openMenu(page);
  await press(page, row);
};

interface Thing {
  thing: string;
  account?: string;
  changes?: object;
  /**
   * Leads from the started app to the place where the thing is paid. What it resolves to isn't
   * used.
   */
  open: (page: Page) => Promise<unknown>;
  /** To a new card. */
  way: string[];
  /**
   * The buttons that are pressed in turn once the card is there.
   */
  pay: string[];
  /**
   * The operation that must be called once, with all its arguments. They hold the id that the
   * backend gives to the new card: 91 in the full account, 1301 in the failed one.
   */
  paid: [operation: string, sent: unknown[]];
}

const things: Thing[] = [
  {
    thing: 'a charge that is over',
    open: async (page) => {
      await openFromMenu(page, 'Charging History');
      await button(page, 'View').nth(1).click();
    },
    way: ['Change Payment Method', 'Add'],
    pay: ['Pay Now'],
    paid: ['sessions.createSessionPay', ['76', { paymentMethodId: 91 }]],
  },
  {
    thing: 'the next charge',
    open: (page) => openByCode(page, '5003'),
    way: ['Change', 'Add'],
    pay: ['Start Charging'],
    paid: [START, [{ evseId: 13, paymentMethodId: 91 }]],
  },
  {
    thing: 'charges with an RFID card',
    // Number and name are needed to add the tag, but the call is compared by its payment method
    // alone, so other fields may be sent too.
    open: async (page) => {
      await openFromMenu(page, 'RFID Cards');
      await press(page, 'Enter RFID Tag Manually');
      await page.getByLabel('RFID Tag #').fill('04A2');
      await page.getByLabel('Tag Name').fill('Hat');
    },
    way: ['Change', 'Add'],
    pay: ['Add RFID Tag'],
    paid: ['rfid.createProfileRfids', [expect.objectContaining({ payment_method: 91 })]],
  },
  {
    thing: 'a plan',
    account: 'failed',
    open: (page) => openFromMenu(page, /^City/),
    way: ['Change Payment Method', 'Add'],
    pay: ['Pay Now', 'Confirm'],
    paid: ['subscriptions.createSubscriptionActivate', [{ plan: 1, paymentMethod: 1301 }]],
  },
  {
    thing: 'a top-up',
    changes: { [METHODS]: [{ ...company, default: false }] },
    // With the company as sole method, and not as the default, the top-up itself offers to add a
    // card. The way is therefore one step long, which matters for going back below.
    open: async (page) => {
      await openFromMenu(page, /My Balance/);
      await press(page, 'Top Up');
    },
    way: ['Add Card'],
    pay: ['Choose', 'Yes, buy package'],
    paid: ['topUps.createTopUpPurchase', ['1', { paymentMethodId: 91, enableAutoTopUp: false }]],
  },
];

for (const { thing, account = 'full', changes = {}, open, way, pay, paid } of things) {
  test(`a card that is added to pay for ${thing} does so, and is no default`, async ({
    page,
    backend,
  }) => {
    change(backend, changes);
    await storeLogin(page, backend, account);
    await page.goto('/');
    await open(page);
    for (const name of way) await press(page, name);
    // Earlier calls for the list have to be over before the failure is set up. One of them could
    // otherwise use it up, and the reading after the new card would succeed.
    await untilAnswered(backend);
    // The list that knows it can't be read at first.
    const answers = [{ status: 500 }];
    // Fails once, as repeat isn't set, so the retry below gets the real list.
    backend.control.answers({ operation: 'payment.getProfilePaymentMethods', answers });
    await registerCard(page, '4111 1111 1111 2222');
    await expect(button(page, 'Retry')).toBeVisible();
    // A way of two steps went through the choice of methods, which has to be left to reach the
    // payment. With one step he is there already.
    if (way.length > 1) await goBack(page);
    // A list that couldn't be read must not be shown as an empty one.
    await expect(page.getByText('No payment methods added')).toHaveCount(0);
    await press(page, 'Retry');
    for (const name of pay) await press(page, name);
    const [operation, sent] = paid;
    await expect.poll(() => callsOf(backend, operation)).toEqual([sent]);
    const path = `accounts.${account}.paymentMethods`;
    const methods = backend.control.state({ path }) as { default: boolean }[];
    // The new card is the last of the list. It has paid because it was added for this purpose, not
    // because it became the default.
    expect(methods.at(-1)!.default).toBe(false);
  });
}
