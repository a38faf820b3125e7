/*
 * Drives the app in a browser page against a demo backend and checks where a link leads, for whom,
 * and how often its effect is carried out. A test first stores a login state with storeLogin, then
 * loads a page, and hands further links to the running app through openLink. What follows is read
 * on the screen and, where a repetition would matter, in the backend's call log through callsOf.
 * Answers that must fail or be held are set up before the link that asks for them, otherwise the
 * request would meet the ordinary answer.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import {
  alert,
  button,
  continueWithEmail,
  field,
  goBack,
  menu,
  openMenu,
  press,
  skipSignIn,
  title,
} from './onScreen';
import { openByCode } from './openByCode';
import { signIn } from './signIn';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

/**
 * Ends in a slash, so the paths put behind it start without one.
 */
const HOST = 'https://charge.demo.test/';

/**
 * The function runs inside the page, where nothing of this file's scope exists, so the link
 * travels as an argument.
 */
const openLink = (page: Page, link: string) =>
  page.evaluate((address) => window.device.openLink(address), link);
/**
 * Reads the newest mail at the moment of the call. On an empty mailbox it throws, so callers first
 * wait for a sign that their request went through.
 */
const lastLink = (backend: DemoBackend) => backend.control.mailbox().at(-1)!.link!;

test('a link waits for the sign-in, and a newer one takes its place', async ({ page, backend }) => {
  await storeLogin(page, backend, null);
  // Signed out, the driver is sent from the settings to the first screen. That address is the
  // older of the waiting links, and 5001 has to replace it.
  await page.goto('/page/settings');
  await expect(page).toHaveURL('/');
  await openLink(page, `${HOST}public/cs/5001`);
  // An address of another scheme arrives last, yet it must not push out 5001, which is what shows
  // after the sign-in.
  await openLink(page, 'com.example.demo.auth0://callback');
  await signIn(page);
  await expect(page.getByText('ID: 5001')).toBeVisible();
  await goBack(page);
  await openMenu(page);
  // This time nothing waits: the driver is signed in, and the link has to bring its screen forward
  // from an open menu.
  await openLink(page, `${HOST}public/cs/5002`);
  await expect(page.getByText('ID: 5002')).toBeInViewport();
});

// The null stands for a guest, who runs through the same table as the driver.
for (const account of ['full', null]) {
  test(`each link opens its screen for ${account ? 'a driver' : 'a guest'}`, async ({
    page,
    backend,
  }) => {
    await storeLogin(page, backend, account, { terms_accepted: true });
    await page.goto('/');
    if (!account) await skipSignIn(page);
    // The links are opened one after another in the same page with no step back between them, so
    // each also has to work from the screen of the one before.
    for (const [path, name] of [
      ['page/user_profile', 'My Profile'],
      ['page/payment_methods', 'Payment Methods'],
      ['page/top_up_packages', 'Top Up Balance'],
      ['page/redeem_voucher', 'Redeem Voucher'],
      ['page/balance_history', 'My Balance'],
      ['page/charging_history', 'Charging History'],
      ['page/settings', 'Settings'],
      ['page/terms', 'Terms of Service'],
      ['page/charging_session_summary/77', 'Session Summary'],
      ['public/invite/HOTEL', 'Invitation'],
      ['favorites', 'Favorites'],
      ['myBalance/autoTopUp', 'Auto Top Up'],
      ['user/changePassword', 'Change password'],
      ['help', 'Help Desk'],
    ]) {
      await openLink(page, `${HOST}${path}`);
      // Titles of earlier screens may still be in the document, so the last match is taken, and it
      // has to be in the viewport, not merely rendered.
      await expect(title(page, name!).last()).toBeInViewport();
    }
  });
}

test('a guest is not asked to try again what only drivers have', async ({ page, backend }) => {
  await storeLogin(page, backend, null, { terms_accepted: true });
  await page.goto('/');
  await skipSignIn(page);
  for (const path of ['user/details', 'user/invoice']) {
    await openLink(page, `${HOST}${path}`);
    await expect(alert(page, 'Error')).toBeInViewport();
    // Counted only after the alert has come into view. Before that, a count of zero would pass on
    // a screen that is still empty.
    await expect(button(page, 'Retry')).toHaveCount(0);
    // Closes the first alert, so that the next round can not pass on the one left over.
    await goBack(page);
  }
});

test('a typed link is followed once', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/page/terms/1.2');
  await expect(title(page, 'News and offers')).toBeVisible();
  // The reload opens whatever address the app has left in the browser, and that must no longer be
  // the one typed.
  await page.reload();
  // Has to come before the check for the hidden title, which would also pass on a page that has
  // not drawn anything yet.
  await expect(menu(page)).toBeVisible();
  await expect(title(page, 'News and offers')).toBeHidden();
});

test('a voucher that comes with a link is redeemed once', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/public/v/GIFT10');
  await expect(page.getByText('20.00 EUR').first()).toBeVisible();
  // Logging out and in again gives a remembered link its chance to run a second time. The count at
  // the end covers both sign-ins.
  await openLink(page, `${HOST}page/user_profile`);
  await press(page, 'Logout');
  await signIn(page);
  await expect(menu(page)).toBeVisible();
  expect(callsOf(backend, 'payment.createProfileRedeemVoucher')).toHaveLength(1);
});

test('a voucher whose link is tapped twice leads to its money all the same', async ({
  page,
  backend,
}) => {
  const operation = 'payment.createProfileRedeemVoucher';
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await expect(menu(page)).toBeVisible();
  // The held answer keeps the first request open, which makes the second tap fall into the middle
  // of it.
  backend.control.answers({ operation, answers: [{ hold: 'voucher' }] });
  await openLink(page, `${HOST}public/v/GIFT10`);
  // Without this wait both links could arrive before any request was sent, and the test would no
  // longer show a tap during a running one.
  await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
  await openLink(page, `${HOST}public/v/GIFT10`);
  backend.control.release({ hold: 'voucher' });
  await expect(title(page, 'My Balance')).toBeInViewport();
  // Still one call after the balance is on show, so the second tap joined the first request or was
  // dropped, but sent nothing.
  expect(callsOf(backend, operation)).toHaveLength(1);
});

test('a voucher is redeemed also while a used one is on show', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/public/v/GIFT5');
  // The alert for GIFT5 stays open on purpose: the next link has to get past it.
  await expect(page.getByRole('alert')).toBeVisible();
  await openLink(page, `${HOST}public/v/GIFT10`);
  await expect(page.getByText('20.00 EUR').first()).toBeVisible();
});

for (const [path, brought] of [
  ['public/v/GIFT10', '20.00 EUR'],
  ['public/invite/HOTEL', 'Thank you!'],
]) {
  test(`a guest signs in for ${path}, and has what it brings`, async ({ page, backend }) => {
    await storeLogin(page, backend, null, { terms_accepted: true });
    await page.goto('/');
    await skipSignIn(page);
    await openLink(page, `${HOST}${path}`);
    // The guest signs in from the screen of the link. The link is not opened again, so the app
    // itself has to remember it across the sign-in.
    await press(page, 'Login or Sign-up');
    await signIn(page);
    await expect(page.getByText(brought!).first()).toBeInViewport();
  });
}

test('a login link signs in who is signed out or a guest, and no driver', async ({
  page,
  backend,
}) => {
  // A function, not a value, because the log grows and is counted at two points.
  const logins = () => callsOf(backend, 'token.login-link');
  const isFull = async () => {
    await openMenu(page);
    await expect(page.getByText('full@demo.test', { exact: true })).toBeVisible();
  };
  const requestLink = async () => {
    await field(page, 'E-mail').fill('full@demo.test');
    await continueWithEmail(page);
    await press(page, 'Send login link to my email');
    await expect(field(page, 'Confirmation code')).toBeVisible();
  };
  await storeLogin(page, backend, null, { 'operator.country': 'DE', terms_accepted: true });
  await page.goto('/');
  await requestLink();
  // The first mail that he finds is an old one. The right one can be opened once more, though it works once.
  const operation = 'profile.getProfile';
  const failure = page.getByText('we are unable to log you in');
  await openLink(page, `${HOST}page/login-link/old`);
  await expect(failure).toBeVisible();
  backend.control.answers({ operation, answers: [{ status: 503 }] });
  await openLink(page, lastLink(backend));
  // The failure text is still there from the old link, so seeing it proves nothing yet. The
  // profile call shows that the new link has got as far as the queued 503.
  await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
  await expect(failure).toBeVisible();
  await openLink(page, lastLink(backend));
  await isFull();
  // Three openings but two token requests: one of them got by without asking for a token again.
  expect(logins()).toHaveLength(2);
  // Both forms of the path are tried while a driver is signed in. The final count of three, two
  // from before and one from the last link, shows that neither asked for a token.
  for (const path of ['page/login-link/stranger', 'user/loginLink/stranger']) {
    await openLink(page, HOST + path);
  }
  await openLink(page, `${HOST}page/user_profile`);
  await press(page, 'Logout');
  await requestLink();
  // Leaves the step with the code, so that he can go on as a guest. The link mailed before that
  // must still sign him in.
  await press(page, 'Change email address');
  await skipSignIn(page);
  await openLink(page, lastLink(backend));
  await isFull();
  expect(logins()).toHaveLength(3);
});

test('the link of a mail leads to a new password', async ({ page, backend }) => {
  // With this setting the app follows the colour scheme that emulateMedia sets further down.
  await storeLogin(page, backend, null, { 'user.theme': 'SYSTEM' });
  await page.goto('/');
  await field(page, 'E-mail').fill('full@demo.test');
  await continueWithEmail(page);
  await press(page, 'Forgot password?');
  await expect.poll(() => backend.control.mailbox()).toHaveLength(1);
  // Kept in a constant, because the same link is opened a second time after the logout.
  const link = lastLink(backend);

  const choose = async (password: string) => {
    await field(page, 'New password').fill(password);
    await field(page, 'E-mail').last().fill('full@demo.test');
    await field(page, 'Please repeat').fill(password);
    await press(page, 'Reset Password');
  };
  await page.goto('/');
  await openLink(page, link);
  await takePicture(page, 'form');
  await page.emulateMedia({ colorScheme: 'dark' });
  await takePicture(page, 'form-dark');
  // The password is stored. Its answer is lost, and so is the sign-in's.
  const lost = { carriedOut: true, status: 504 };
  backend.control.answers({ operation: 'registration.createPasswordReset', answers: [lost] });
  backend.control.answers({ operation: 'profile.getProfile', answers: [{ status: 503 }] });
  await choose('N3w-password');
  await expect(page.getByText('we are unable to log you in')).toBeVisible();
  // The new password is settled, so the field is locked and the next press has only the sign-in
  // left to do.
  await expect(field(page, 'New password')).not.toBeEditable();
  await takePicture(page, 'stored');
  await press(page, 'Reset Password');
  await expect(menu(page)).toBeVisible();
  // Two presses, one reset: the second press did not send the password again.
  expect(callsOf(backend, 'registration.createPasswordReset')).toHaveLength(1);

  await openLink(page, `${HOST}page/user_profile`);
  await press(page, 'Logout');
  await expect(field(page, 'E-mail')).toBeVisible();
  // The link has done its work once, so this time the backend refuses it.
  await openLink(page, link);
  await choose('An0ther-word');
  await expect(page.getByText('Unable to reset password')).toBeVisible();
  await takePicture(page, 'refused');
  await goBack(page);
  await expect(page.getByRole('button', { name: 'Continue with email' })).toBeVisible();
});

test('the link of a mail verifies the address, and asks nobody else', async ({ page, backend }) => {
  const asked: string[] = [];
  // Listens before the first page loads, so that the set of hosts at the end includes the requests
  // of the start.
  page.on('request', (request) => asked.push(new URL(request.url()).host));
  await storeLogin(page, backend, 'unverified');
  await page.goto('/');
  await expect(menu(page)).toBeVisible();
  const link = backend.control.mailbox().find((mail) => mail.link)!.link!;
  // Puts a whole address where the code belongs. It is encoded to stay one path segment, and its
  // host must not show up among those asked.
  await openLink(page, `${HOST}verifyEmail/${encodeURIComponent('https://elsewhere.test/')}`);
  const failure = page.getByText('We could not verify your email address');
  await expect(failure).toBeVisible();
  await takePicture(page, 'failed');

  // What has failed can be opened once more.
  const operation = 'pages.verifyEmail';
  // The two answers are used in turn: the first opening fails, the second stays pending until it
  // is released.
  backend.control.answers({ operation, answers: [{ status: 503 }, { hold: 'page' }] });
  await openLink(page, link);
  await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
  await expect(failure).toBeInViewport();
  await openLink(page, link);
  await expect(page.getByText('E-mail verification pending')).toBeVisible();
  await takePicture(page, 'pending');
  backend.control.release({ hold: 'page' });
  await expect(page.getByText('E-mail Verified!')).toBeVisible();
  await takePicture(page, 'verified');
  const path = 'accounts.unverified.profile.email_verified_at';
  expect(backend.control.state({ path })).not.toBeNull();
  expect(new Set(asked).size).toBe(1);
});

test("the browser's back button goes back in the app, and leaves it from the first screen", async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  // Gives the history an entry before the app, which the last step back can land on.
  await page.goto('/documents/terms/3/en');
  await page.goto('/');
  await openByCode(page, '5001');
  await expect(page.getByText('ID: 5001')).toBeVisible();
  // This is the browser's own button, not the goBack from onScreen.
  await page.goBack();
  await expect(menu(page)).toBeVisible();
  await openMenu(page);
  await page.getByText('Robin Vermeer').click();
  await press(page, 'Change Password');
  await expect(title(page, 'Change password')).toBeVisible();
  await page.goBack();
  await expect(title(page, 'My Profile')).toBeVisible();
  await press(page, 'Remove account');
  await expect(button(page, 'Yes, delete my account')).toBeVisible();
  // Here the step back closes the question only, and the profile beneath it stays.
  await page.goBack();
  await expect(button(page, 'Yes, delete my account')).toHaveCount(0);
  await expect(title(page, 'My Profile')).toBeVisible();
  await page.goBack();
  await expect(menu(page)).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/documents/);
});

test("a link ends a guest's steps", async ({ page, backend }) => {
  await storeLogin(page, backend, null, { terms_accepted: true });
  await page.goto('/');
  await skipSignIn(page);
  await openByCode(page, '5057');
  await press(page, 'Charge Ad-hoc');
  await expect(page.getByRole('progressbar', { name: 'Complete the steps' })).toBeVisible();
  await openLink(page, `${HOST}public/cs/5002`);
  await expect(page.getByText('ID: 5002')).toBeInViewport();
  const token = () => page.evaluate(() => sessionStorage.getItem('credentials:auth.token'));
  // Polled, because the token may go a moment after the new screen appears.
  await expect.poll(token).toBeNull();
  // One step back reaches the map, so the steps he left are not in the history any more.
  await page.goBack();
  await expect(menu(page)).toBeVisible();
});
