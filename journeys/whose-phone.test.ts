/*
 * Plays journeys in which the person at a phone changes, or his login does, and checks what the
 * app keeps, drops or still sends. A journey is four steps, a phrase and an action each; the loop
 * at the end builds the test's name from the phrases and runs the actions in order on one page and
 * one demo backend. Three tables hold the journeys: links that wait, guests who charge, logins
 * that end. Actions drive the page and steer the backend through its control, which holds or fails
 * answers, revokes logins and lists calls. An answer must be arranged before the press that asks
 * for it.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { SDK } from '../src/platform/backend-client/SDK';
import { OAUTH } from '../src/platform/backend-client/startClient';
import { callsOf, untilAnswered, untilDone } from './callsOf';
import { arriveAsVisitor, GUEST_CHARGER, startAsGuest } from './chargeAsGuest';
import { expect, test } from './harness';
import {
  button,
  endButton,
  field,
  goBack,
  menu,
  openMap,
  openMenu,
  press,
  skipSignIn,
  title,
} from './onScreen';
import { openByCode } from './openByCode';
import { signIn } from './signIn';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const HOST = 'https://charge.demo.test/';
const VOUCHER = 'public/v/GIFT10';
const REDEEM = 'payment.createProfileRedeemVoucher';

/**
 * The callback runs in the browser and sees no variable of the test, so the link is handed over as
 * an argument.
 */
const openLink = (page: Page, link: string) =>
  page.evaluate((address) => window.device.openLink(address), link);

/**
 * Reaches the profile by a link, so it does not depend on the page that is open, and returns only
 * when the sign-in is showing. Steps that act while a logout is still under way, or that expect
 * another page after it, press Logout themselves.
 */
async function logOut(page: Page) {
  await openLink(page, `${HOST}page/user_profile`);
  await press(page, 'Logout');
  await expect(field(page, 'E-mail')).toBeVisible();
}

async function mailLoginLink({ control, url }: DemoBackend) {
  const client = new SDK(url, OAUTH, undefined, () => {});
  await client.registration().createLoginLink({ email: 'full@demo.test' });
  // The newest mail is the one just asked for, as the request has been awaited.
  return control.mailbox().at(-1)!.link!;
}

/** Whose login has asked for it, each time. */
const askedBy = ({ control }: DemoBackend, wanted: string) =>
  control
    .log()
    .flatMap(({ operation, token }) => (operation === wanted ? [token?.split('@')[0]] : []));

interface Phone {
  page: Page;
  backend: DemoBackend;
}
/**
 * The words become a part of the test's name. What the action resolves to is ignored, so a step
 * may simply return the promise of its last call.
 */
type Step = readonly [words: string, act: (phone: Phone) => Promise<unknown>];

/** A driver becomes somebody else, or his phone another's. */
type Way = [who: Step, underWay: Step, changes: Step, finds: Step];

/**
 * Gives back the action instead of running it: account, stored values and path are fixed when the
 * tables are built, page and backend come when the test runs.
 */
const start = (account: string | null, stored = {}, path = '') =>
  async function open({ page, backend }: Phone) {
    // Must come before the page is opened, so that the app finds the login and the stored values
    // at its first start.
    await storeLogin(page, backend, account, stored);
    await page.goto(`/${path}`);
  };

const visitor: Step = [
  'a visitor',
  async (phone) => {
    await start(null, { terms_accepted: true })(phone);
    await skipSignIn(phone.page);
    await expect(menu(phone.page)).toBeVisible();
  },
];
const driver: Step = [
  'a driver',
  async (phone) => {
    await start('full')(phone);
    await expect(menu(phone.page)).toBeVisible();
  },
];
/**
 * Stays at the sign-in, with the terms accepted beforehand so that they do not come between the
 * sign-in and what follows.
 */
const somebody: Step = ['somebody at the sign-in', start(null, { terms_accepted: true })];

const voucher: Step = ['with a voucher', ({ page }) => openLink(page, HOST + VOUCHER)];
/**
 * Fills the place of a step where nothing happens in between. Its empty words leave two spaces in
 * the name, which the loop makes one.
 */
const nothing: Step = ['', async () => {}];

/**
 * The accounts are the whole list of redeeming calls expected, in order: with 'full' a second call
 * by the same driver fails the test as surely as none.
 */
const isRedeemedBy = (...accounts: string[]): Step => [
  accounts.length ? 'it is redeemed once' : 'it is redeemed by nobody',
  async ({ page, backend }) => {
    // Whom a link has led finds no menu there.
    if (!accounts.length) await openMenu(page);
    // An empty list would match at the first look, so the address in the menu is awaited first: by
    // then the sign-in has gone through.
    if (!accounts.length) await expect(page.getByText('@demo.test')).toBeVisible();
    // Polls because the redeeming may still be on its way when the step begins.
    await expect.poll(() => askedBy(backend, REDEEM)).toEqual(accounts);
  },
];

/**
 * Most of these rows ask whether a voucher opened before a sign-in survives it. It does when the
 * same person goes on, through a mail's link, a skipped sign-in or a restart of the app. It is
 * dropped when he leaves its page, cancels or turns back from the terms, or when another account
 * signs in after his login has ended.
 */
const linksThatWait: Way[] = [
  [
    visitor,
    [
      'who has left a voucher',
      async ({ page }) => {
        await openLink(page, HOST + VOUCHER);
        // The voucher's page has to be there before going back, or the step back would leave some
        // other page.
        await expect(title(page, 'Redeem Voucher')).toBeInViewport();
        await page.goBack();
      },
    ],
    [
      'signs in later',
      async ({ page }) => {
        await openMenu(page);
        await press(page, 'Login or Sign-up');
        await signIn(page);
      },
    ],
    isRedeemedBy(),
  ],
  [
    visitor,
    ['who is asked to sign in for a voucher', ({ page }) => openLink(page, HOST + VOUCHER)],
    [
      'arrives by the link of a mail',
      async ({ page, backend }) => {
        await expect(title(page, 'Redeem Voucher')).toBeInViewport();
        // The second link arrives while the voucher still waits for a sign-in, and must not push
        // it out.
        await openLink(page, await mailLoginLink(backend));
      },
    ],
    isRedeemedBy('full'),
  ],
  [
    ['somebody whom a voucher has led here', start(null, { terms_accepted: true }, VOUCHER)],
    nothing,
    [
      'skips the sign-in, and signs in when he is asked to',
      async ({ page }) => {
        await skipSignIn(page);
        // The voucher has outlived the skipped sign-in: its page now asks for a login itself, and
        // the redeeming follows once that is given.
        await press(page, 'Login or Sign-up');
        await signIn(page);
      },
    ],
    isRedeemedBy('full'),
  ],
  [
    ['a driver who has new terms to accept', start('first', {}, VOUCHER)],
    nothing,
    [
      'cancels, and the next one signs in',
      async ({ page }) => {
        // Cancelling logs the driver out, so whoever signs in next is taken for somebody else and
        // must not get his voucher.
        await press(page, 'Cancel (Logout)');
        await signIn(page);
      },
    ],
    isRedeemedBy(),
  ],
  [
    ['a visitor who has terms to accept', start(null, {}, VOUCHER)],
    nothing,
    [
      'turns back, and the next one signs in',
      async ({ page }) => {
        await skipSignIn(page);
        // Turning back from the terms counts like a logout, although nobody was signed in: the
        // voucher goes.
        await press(page, 'Back to Login');
        await signIn(page);
      },
    ],
    isRedeemedBy(),
  ],
  [
    ['a visitor who has terms to accept', start(null, {}, VOUCHER)],
    nothing,
    [
      'opens the link of his mail there',
      async ({ page, backend }) => {
        await skipSignIn(page);
        // Shows that the terms are on the screen when the link comes. Unlike turning back, opening
        // the mail's link here keeps the voucher.
        await expect(button(page, 'Back to Login')).toBeVisible();
        await openLink(page, await mailLoginLink(backend));
      },
    ],
    isRedeemedBy('full'),
  ],
  [
    somebody,
    voucher,
    [
      'has an Arabic profile, with which the app restarts',
      async ({ page, backend }) => {
        // Set before the sign-in, which is when the app gets to know the profile and its language.
        backend.control.changeState({ path: 'accounts.full.profile.locale', value: 'ar' });
        // Listening has to begin before the sign-in, since the load could be over before a later
        // wait started. Awaiting it here would hang, as nothing has caused a restart yet.
        const restarted = page.waitForEvent('load');
        await signIn(page);
        await restarted;
      },
    ],
    isRedeemedBy('full'),
  ],
  [
    somebody,
    voucher,
    [
      'chooses Arabic and signs in',
      async ({ page }) => {
        await press(page, 'Back to country selection');
        const restarted = page.waitForEvent('load');
        await page.getByRole('combobox').click();
        await page.getByRole('option').last().click();
        // Here the choice of language restarts the app, not the sign-in. The form may be filled in
        // only afterwards, or the load would wipe what was typed.
        await restarted;
        await signIn(page);
      },
    ],
    isRedeemedBy('full'),
  ],
  ...(['full', 'link'] as const).map((account): Way => [
    driver,
    [
      'whose login turns out to be over when he opens a voucher',
      async ({ page, backend }) => {
        // The app is not told that the login is over; it finds out when it next asks for
        // something, here because of the voucher.
        backend.control.revoke({ email: 'full@demo.test' });
        await openLink(page, HOST + VOUCHER);
        await expect(page.getByText('Your session has expired')).toBeVisible();
        // Forgets what was asked under the ended login, so that the last step counts only what
        // follows the next sign-in: one call if 'full' returns, none if 'link' takes over.
        backend.control.clearLog();
      },
    ],
    [
      account === 'full' ? 'signs in again' : 'leaves the phone to the next one',
      ({ page }) => signIn(page, account),
    ],
    isRedeemedBy(...(account === 'full' ? ['full'] : [])),
  ]),
  [
    driver,
    [
      'who has redeemed a voucher',
      async ({ page, backend }) => {
        await openLink(page, HOST + VOUCHER);
        await expect(page.getByText('20.00 EUR').first()).toBeVisible();
        // The proper redeeming is taken out of the log. The empty list expected at the end then
        // means that signing in again has not repeated it.
        backend.control.clearLog();
      },
    ],
    [
      'finds his login over and signs in again',
      async ({ page, backend }) => {
        await goBack(page);
        backend.control.revoke({ email: 'full@demo.test' });
        // Whatever is asked first tells him.
        await page.evaluate(() => window.device.background());
        await page.evaluate(() => window.device.foreground());
        await signIn(page);
      },
    ],
    isRedeemedBy(),
  ],
  [
    visitor,
    nothing,
    [
      'opens the link for a new password',
      ({ page }) => openLink(page, `${HOST}public/password/reset/0a1b`),
    ],
    ['can choose it', ({ page }) => expect(field(page, 'New password')).toBeVisible()],
  ],
  [
    driver,
    [
      'who is being logged out',
      async ({ page, backend }) => {
        const operation = 'registration.createLogout';
        // Holds the answer to the logout, so that the link can be opened between the request and
        // its end.
        backend.control.answers({ operation, answers: [{ hold: 'logout' }] });
        await openLink(page, `${HOST}page/user_profile`);
        await press(page, 'Logout');
        await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
      },
    ],
    [
      'opens the link for a new password',
      async ({ page, backend }) => {
        await openLink(page, `${HOST}public/password/reset/0a1b`);
        // Released after the link was opened: the logout ends last, and must not take the password
        // page away with it.
        backend.control.release({ hold: 'logout' });
      },
    ],
    ['can choose it', ({ page }) => expect(field(page, 'New password')).toBeVisible()],
  ],
  [
    driver,
    [
      'who has opened the login link of a mail during a logout that failed',
      async ({ page, backend }) => {
        const operation = 'registration.createLogout';
        // The answer is held first and fails when it is let go, so the mail's link arrives while
        // the outcome of the logout is still open.
        const answers = [{ status: 503, hold: 'logout' }];
        backend.control.answers({ operation, answers });
        await openLink(page, `${HOST}page/user_profile`);
        await press(page, 'Logout');
        await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
        await openLink(page, await mailLoginLink(backend));
        backend.control.release({ hold: 'logout' });
        // The message shows that the app has dealt with the failure, so the next press on Logout
        // begins a second attempt.
        await expect(page.getByText(/^Oops! We couldn't sign you out/)).toBeVisible();
      },
    ],
    ['logs out', ({ page }) => press(page, 'Logout')],
    [
      'he is signed out',
      async ({ page, backend }) => {
        await expect(field(page, 'E-mail')).toBeVisible();
        // The check below is for a call that must not come. Without waiting for the network to
        // fall silent, it could pass merely by looking too early.
        await page.waitForLoadState('networkidle');
        expect(callsOf(backend, 'token.login-link')).toEqual([]);
      },
    ],
  ],
  [
    visitor,
    nothing,
    ["opens the app's own address", ({ page }) => openLink(page, HOST)],
    ['he stays in the app', ({ page }) => expect(menu(page)).toBeVisible()],
  ],
  [
    ['somebody without a country', start(null, { 'operator.country': null })],
    nothing,
    [
      'opens the login link of his mail',
      async ({ page, backend }) => {
        await openLink(page, await mailLoginLink(backend));
        // The country has to be chosen before the app can go on, and the login link must still be
        // followed after that.
        await page.getByText('Germany').click();
      },
    ],
    [
      'is signed in there',
      async ({ page }) => {
        await expect(menu(page)).toBeVisible();
        const country = await page.evaluate(() => localStorage.getItem('kv:operator.country'));
        // The value is stored as JSON, so the quotation marks belong to it.
        expect(country).toBe('"DE"');
      },
    ],
  ],
];

const START = 'sessions.createSessionStart';
const PAY = 'sessions.createSessionPay';
/**
 * A guest's account is made during the journey, so its key is looked up in the backend's state and
 * then used as his email. Call it only after the guest has started: before that nothing is found,
 * whatever the exclamation mark promises.
 */
const guestOf = ({ control }: DemoBackend) =>
  Object.keys(control.state({ path: 'accounts' }) as object).find((key) => /^guest/.test(key))!;

const guest: Step = [
  'a guest',
  ({ page, backend }) => arriveAsVisitor(page, backend, 'LT', GUEST_CHARGER),
];
const charges: Step = [
  'who charges',
  async ({ page }) => {
    await startAsGuest(page);
    await expect(endButton(page)).toBeVisible();
  },
];
/**
 * Runs the action of the step before by itself, so a journey takes either that step or this one.
 */
const owes: Step = [
  'whose payment has failed',
  async (phone) => {
    const { page, backend } = phone;
    await charges[1](phone);
    const email = guestOf(backend);
    backend.control.session({ email, do: 'advance', minutes: 30 });
    const unpaid = { paymentStatus: 'failed', amountDue: 5 };
    // The debt is entered while the charge is still running, so that it is already unpaid when it
    // finishes. The other way round, the app could see a finished charge with nothing due.
    backend.control.session({ email, do: 'change', ...unpaid });
    backend.control.session({ email, do: 'finish' });
    await expect(button(page, 'Pay Now')).toBeVisible();
  },
];
/**
 * Leaves the app between asking for a start and knowing its outcome. The poll makes sure that the
 * request has reached the backend, which holds the answer until a later step releases it, if one
 * does.
 */
const startsLate: Step = [
  'whose start is being sent',
  async ({ page, backend }) => {
    backend.control.answers({ operation: START, answers: [{ hold: 'start' }] });
    await startAsGuest(page);
    await expect.poll(() => callsOf(backend, START)).toHaveLength(1);
  },
];
/**
 * A reload loses what the page had in memory and keeps what it had stored, as closing the app
 * would.
 */
const closesTheApp: Step = ['closes the app and comes back', ({ page }) => page.reload()];

/** Each is a way to sign in. */
const entrances: Record<string, Step[1]> = {
  'the menu': async ({ page }) => {
    await openMap(page);
    await openMenu(page);
    await press(page, 'Login or Sign-up');
  },
  'the link of a mail': async ({ page, backend }) => openLink(page, await mailLoginLink(backend)),
  'the link for a new password': ({ page }) => openLink(page, `${HOST}public/password/reset/0a1b`),
};
/**
 * Builds a closing step for a refusal: the dialog must contain the text, is pictured in light and
 * dark, and is closed.
 */
const reads = (text: string): Step => [
  `he reads: ${text}`,
  async ({ page, backend }) => {
    const dialog = page.getByRole('alertdialog');
    await expect(dialog).toContainText(text);
    await takePicture(page, 'wait');
    await page.emulateMedia({ colorScheme: 'dark' });
    await takePicture(page, 'wait-dark');
    // Playwright refuses to click when several elements match, so this also holds the dialog to a
    // single button.
    await dialog.getByRole('button').click();
    // Matters for the mail's link: it must not have been exchanged for a login behind the dialog.
    expect(callsOf(backend, 'token.login-link')).toEqual([]);
  },
];
const mustWait = reads('You cannot login or signup while you have an active session');

/**
 * A charge that is running, or whose start is unanswered, bars the sign-in by each entrance. A
 * debt only brings a reminder, after which the guest may sign in or pay. The later rows follow
 * what becomes of the guest and his card after a reload, a finished charge or a failed one.
 */
const guestsWhoCharge: Way[] = [
  ...Object.entries(entrances).map(([name, enter]): Way => [
    guest,
    charges,
    [`wants to sign in by ${name}`, enter],
    mustWait,
  ]),
  [
    guest,
    startsLate,
    ['wants to sign in', ({ page }) => press(page, 'Login or Sign-up')],
    mustWait,
  ],
  [
    guest,
    owes,
    ['signs in by the link of a mail', entrances['the link of a mail']!],
    [
      'he is reminded, and is in',
      async ({ page }) => {
        const dialog = page.getByRole('alertdialog');
        await expect(dialog).toContainText('You have an unpaid bill');
        await takePicture(page, 'owes');
        await dialog.getByRole('button').click();
        await expect(page.getByText(/^Welcome! .*full@demo.test/)).toBeVisible();
        await takePicture(page, 'welcome');
      },
    ],
  ],
  [
    guest,
    owes,
    [
      'looks at the sign-in and turns back',
      async ({ page }) => {
        // This entrance uses the page alone, which is why a phone without its backend will do. If
        // it came to need the backend, the cast would hide that from the type checker.
        await entrances['the menu']!({ page } as Phone);
        await page.getByRole('alertdialog').getByRole('button').click();
        await press(page, 'Close');
        await skipSignIn(page);
      },
    ],
    [
      'he can pay, and then sign in on another page',
      async ({ page, backend }) => {
        await press(page, 'Pay Now');
        await expect.poll(() => callsOf(backend, PAY)).toHaveLength(1);
        // The call has arrived, but the app must also have taken in its answer: with the debt
        // still open, the sign-in below would meet the reminder again.
        await expect(button(page, 'Pay Now')).toBeHidden();
        await entrances['the menu']!({ page, backend });
        await press(page, 'Sign in');
        await openMenu(page);
        await expect(page.getByText('@demo.test')).toBeVisible();
      },
    ],
  ],
  [
    guest,
    startsLate,
    [
      'closes the app and comes back',
      async ({ page, backend }) => {
        await page.reload();
        await expect(menu(page)).toBeVisible();
        // The page that asked for the start is gone, so its answer reaches nobody. The app that
        // has come back must find the charge by other means.
        backend.control.release({ hold: 'start' });
      },
    ],
    [
      'he finds his charge',
      async ({ page }) => {
        await page.getByRole('tab', { name: 'Charging' }).click();
        await expect(endButton(page)).toBeVisible();
      },
    ],
  ],
  [
    guest,
    owes,
    closesTheApp,
    [
      'he can pay, and then sign in',
      async ({ page, backend }) => {
        await press(page, 'Pay Now');
        await expect.poll(() => callsOf(backend, PAY)).toHaveLength(1);
        await expect(button(page, 'Pay Now')).toBeHidden();
        await openLink(page, await mailLoginLink(backend));
        await openMenu(page);
        await expect(page.getByText('full@demo.test', { exact: true })).toBeVisible();
      },
    ],
  ],
  [
    guest,
    [
      'who looks at his summary',
      async (phone) => {
        await charges[1](phone);
        phone.backend.control.session({ email: guestOf(phone.backend), do: 'finish' });
        await expect(phone.page.getByText('**** 2222')).toBeVisible();
      },
    ],
    ['opens the next charger by a link', ({ page }) => openLink(page, `${HOST}public/cs/5059`)],
    [
      'he stays there, and is the guest of before no more',
      async ({ page }) => {
        await expect(page.getByText('ID: 5059')).toBeInViewport();
        await press(page, 'Charge Ad-hoc');
        // The steps appear again, so the card of the finished charge is not used for the next one.
        // After a charge that failed, further below, the same press charges at once.
        await expect(page.getByRole('progressbar', { name: 'Complete the steps' })).toBeVisible();
      },
    ],
  ],
  [
    guest,
    [
      'whose card was refused',
      async ({ page, backend }) => {
        backend.control.answers({ operation: START, answers: [{ status: 405, body: {} }] });
        await startAsGuest(page);
        await expect(page.getByText(/failed pre-authorization/)).toBeVisible();
      },
    ],
    [
      'goes to the next charger',
      async ({ page }) => {
        await goBack(page);
        await openByCode(page, '5059');
      },
    ],
    [
      'the steps begin anew',
      async ({ page, backend }) => {
        await press(page, 'Charge Ad-hoc');
        await expect(page.getByRole('progressbar', { name: 'Complete the steps' })).toBeVisible();
        // The one call is the refused start. A second would mean that the app had tried the
        // refused card again at the next charger.
        expect(callsOf(backend, START)).toHaveLength(1);
      },
    ],
  ],
  [
    guest,
    [
      'who has come without his cable',
      async ({ page, backend }) => {
        await startAsGuest(page);
        await untilDone(backend, START);
        const email = guestOf(backend);
        const event = 'listenToReservationRestrictionLifted';
        // Sends the event anew until it reports having reached one listener. Only then is the
        // charge made to fail, or the news could go out before the app listens.
        await expect.poll(() => backend.control.event({ event, email }).reached).toBe(1);
        backend.control.session({ email, do: 'fail' });
        await expect(page.getByText(/^The vehicle was not plugged in in time/)).toBeVisible();
      },
    ],
    [
      'fails to sign in',
      async ({ page, backend }) => {
        const operation = 'profile.getProfile';
        // Only one failure is arranged, so earlier requests must be over first: one still on its
        // way could use it up, and the sign-in would succeed.
        await untilAnswered(backend);
        backend.control.answers({ operation, answers: [{ status: 503 }] });
        await openLink(page, await mailLoginLink(backend));
        await expect(page.getByText('we are unable to log you in')).toBeVisible();
        await skipSignIn(page);
      },
    ],
    [
      'he charges with the card of before',
      async ({ page, backend }) => {
        await openByCode(page, GUEST_CHARGER);
        await press(page, 'Charge Ad-hoc');
        await expect(endButton(page)).toBeVisible();
        // How many starts there were does not matter, only that all came from the same guest. A
        // new guest made after the failed sign-in would put a second name into the set.
        expect(new Set(askedBy(backend, START))).toEqual(new Set([guestOf(backend)]));
      },
    ],
  ],
];

const expired = 'Your session has expired';

/**
 * Here a login ends by a logout, by being revoked, by a closed account or by never quite
 * beginning. The rows check that nothing is asked in the old name afterwards, and that the person
 * reads something that fits his case.
 */
const loginsThatEnd: Way[] = [
  [
    somebody,
    [
      'who can not be let in',
      async ({ page, backend }) => {
        backend.control.answers({ operation: 'profile.getProfile', answers: [{ status: 503 }] });
        await signIn(page);
        await expect(page.getByText('we are unable to log you in')).toBeVisible();
      },
    ],
    [
      'skips the sign-in',
      async ({ page }) => {
        await press(page, 'Change email address');
        await skipSignIn(page);
        await expect(menu(page)).toBeVisible();
      },
    ],
    [
      'nothing more is asked in his name, nor at the next start',
      async ({ page, backend }) => {
        backend.control.clearLog();
        await page.reload();
        await expect(field(page, 'E-mail')).toBeVisible();
        // A set with null alone says two things: requests were made, as an empty log would give an
        // empty set, and none of them carried a token.
        expect(new Set(backend.control.log().map(({ token }) => token))).toEqual(new Set([null]));
      },
    ],
  ],
  [
    driver,
    [
      'whose voucher is being redeemed',
      async ({ page, backend }) => {
        // This answer is not released in the journey, so the first redeeming is still open when
        // the next driver opens the same voucher. His must be sent all the same, not taken for a
        // repetition.
        const answers = [{ status: 503, hold: 'voucher' }];
        backend.control.answers({ operation: REDEEM, answers });
        await openLink(page, HOST + VOUCHER);
        await expect.poll(() => askedBy(backend, REDEEM)).toEqual(['full']);
      },
    ],
    [
      'logs out, and the next one redeems the same',
      async ({ page }) => {
        await logOut(page);
        await signIn(page, 'link');
        await expect(menu(page)).toBeVisible();
        await openLink(page, HOST + VOUCHER);
      },
    ],
    [
      'each has asked for his own',
      async ({ page, backend }) => {
        await expect(page.getByText('10.00 EUR').first()).toBeVisible();
        expect(askedBy(backend, REDEEM)).toEqual(['full', 'link']);
      },
    ],
  ],
  [
    driver,
    [
      'for whose new card a charger is to wait',
      async ({ page, backend }) => {
        const operation = 'rfid.createProfileRfidRegister';
        backend.control.answers({ operation, answers: [{ carriedOut: true, hold: 'reader' }] });
        await openMenu(page);
        await press(page, 'RFID Cards');
        await press(page, 'Add RFID Tag');
        await press(page, 'Scan QR Code');
        await page.getByTestId('scanner').waitFor();
        await page.evaluate((link) => window.device.scan(link), `${HOST}public/cs/5003`);
        await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
      },
    ],
    [
      'logs out',
      async ({ page, backend }) => {
        await openLink(page, `${HOST}page/user_profile`);
        await press(page, 'Logout');
        // Let go between the press and the wait, so that the app learns of the registration while
        // logging out. The call that ends the waiting must still carry the driver's own token, as
        // the last step checks.
        backend.control.release({ hold: 'reader' });
        await expect(field(page, 'E-mail')).toBeVisible();
      },
    ],
    [
      'it waits no longer',
      async ({ backend }) =>
        expect(askedBy(backend, 'rfid.deleteProfileRfidRegister')).toEqual(['full']),
    ],
  ],
  [
    driver,
    nothing,
    [
      'logs out and opens a notification about his top-up',
      async ({ page }) => {
        // Waits for the sign-in to show, so the notification finds nobody signed in.
        await logOut(page);
        const action = { name: 'TopUp3DS', params: { paymentTransactionId: 3 } };
        await page.evaluate((data) => window.device.openNotification({ action: data }), action);
      },
    ],
    ['it leads nowhere', ({ page }) => expect(field(page, 'E-mail')).toBeVisible()],
  ],
  [
    driver,
    nothing,
    [
      'has his account closed',
      async ({ page, backend }) => {
        const body = { message: 'Your account has been closed.' };
        const answers = [{ status: 410, body }];
        // Repeated, because the app may ask for the profile more than once and must get the same
        // refusal each time.
        backend.control.answers({ operation: 'profile.getProfile', answers, repeat: true });
        await page.reload();
      },
    ],
    [
      'he reads why he is signed out, and the next one can sign in',
      async ({ page, backend }) => {
        await expect(page.getByText('Your account has been closed.')).toBeVisible();
        await takePicture(page, 'closed');
        // Takes the repeated refusal back. Without this the next driver's profile would be refused
        // too.
        backend.control.answers({ operation: 'profile.getProfile', answers: [] });
        await signIn(page, 'link');
        await expect(menu(page)).toBeVisible();
      },
    ],
  ],
  [
    driver,
    [
      'whose operator has other countries',
      async ({ page, backend }) => {
        const countries = ['NL', 'BG', 'DE'];
        backend.control.changeState({ path: 'settings.operator.countries', value: countries });
        await page.reload();
        // The menu is still there after the restart: new countries do not disturb a driver who is
        // signed in.
        await expect(menu(page)).toBeVisible();
      },
    ],
    [
      'logs out',
      async ({ page }) => {
        await openLink(page, `${HOST}page/user_profile`);
        // The shared logout would wait for the E-mail field, but here the choice of a country is
        // expected in its place.
        await press(page, 'Logout');
      },
    ],
    ['only then he chooses anew', ({ page }) => expect(page.getByText('Bulgaria')).toBeVisible()],
  ],
  [
    driver,
    [
      'who has to pay for a charge',
      async ({ page }) => {
        await openLink(page, `${HOST}page/charging_session_summary/77`);
        await expect(button(page, 'Pay Now')).toBeVisible();
      },
    ],
    [
      'finds his login over',
      async ({ page, backend }) => {
        // Revoked only once the summary is showing, so that the payment is what meets the ended
        // login.
        backend.control.revoke({ email: 'full@demo.test' });
        await press(page, 'Pay Now');
      },
    ],
    ['he can sign in again', ({ page }) => expect(page.getByText(expired)).toBeVisible()],
  ],
  [
    guest,
    charges,
    [
      'finds his login over',
      async ({ page, backend }) => {
        backend.control.revoke({ email: guestOf(backend) });
        // A guest has no account to sign in to again, so the refusal has to tell him another way
        // to end his charge.
        await endButton(page).click();
      },
    ],
    [
      'he reads where his charge can be ended',
      async ({ page }) => {
        const dialog = page.getByRole('alertdialog');
        await expect(dialog).toContainText('You can end the charging at the charger.');
        await takePicture(page, 'at-the-charger');
        await dialog.getByRole('button').click();
        await expect(menu(page)).toBeVisible();
      },
    ],
  ],
  [
    guest,
    owes,
    [
      'finds his login over',
      async ({ page, backend }) => {
        backend.control.revoke({ email: guestOf(backend) });
        await press(page, 'Pay Now');
      },
    ],
    [
      'he is not told to log in again',
      async ({ page }) => {
        // Comes first on purpose: the check for a hidden text would pass at once, before the
        // payment had been refused.
        await expect(page.getByText('Payment failed')).toBeVisible();
        await expect(page.getByText('Please log in again')).toBeHidden();
      },
    ],
  ],
];

const ways = [...linksThatWait, ...guestsWhoCharge, ...loginsThatEnd];
for (const [who, underWay, changes, finds] of ways) {
  // For example 'a visitor', 'who has left a voucher' and 'signs in later' give 'a visitor who has
  // left a voucher signs in later', and the last step's words follow a colon. Playwright rejects
  // equal titles within a file, so a new row needs words of its own.
  const words = [who, underWay, changes].map(([text]) => text).join(' ');
  test(`${words.replace(/ +/g, ' ')}: ${finds[0]}`, async ({ page, backend }) => {
    // One after the other, as each step builds on the screen and the backend that the last one
    // left.
    for (const [, act] of [who, underWay, changes, finds]) await act({ page, backend });
  });
}
