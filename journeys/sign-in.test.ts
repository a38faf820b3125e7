/*
 * Plays the ways into and out of an account: password, code by mail, the operator's own sign-in,
 * Google and Apple, logout and a revoked login. Most journeys choose a country, which decides what
 * the sign-in screen offers, then give an address and a password or code, and end at the map. On
 * the way they script the demo backend to fail, drop or hold its answers, and count with `callsOf`
 * what the app has sent. An answer has to be scripted before the press that asks for it, and a
 * held one counts as running once its call is in the log.
 */
import type { Page } from '@playwright/test';

import { acceptTerms } from './acceptTerms';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { alert, continueWithEmail, field, openMenu, press, skipSignIn } from './onScreen';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const MINUTE_MS = 60_000;

const setUp = (page: Page) => page.getByRole('heading', { name: 'Contact Details' });
/**
 * A guest who skips the sign-in gets here too, so the map alone doesn't prove a login. Where that
 * matters, the menu is looked at as well.
 */
const map = (page: Page) => page.getByRole('tab', { name: 'Find Charger', selected: true });

async function chooseCountry(page: Page, name: string) {
  await page.goto('/');
  await press(page, name);
}

/**
 * What comes next depends on the address and the country: a sign-up for a new driver, a login for
 * a known one, or a code by mail. `fill` replaces an address that is still in the field.
 */
async function continueWith(page: Page, email: string) {
  await field(page, 'E-mail').fill(email);
  await continueWithEmail(page);
}

test('a new driver learns what his password lacks, and a known one stays signed in', async ({
  page,
  backend,
}) => {
  await chooseCountry(page, 'Netherlands');
  await continueWith(page, 'new@demo.test');
  await expect(page.getByText('New to Demo Charge?')).toBeVisible();
  // Three small letters: too short, and without a capital, a digit or a special character. The
  // message comes with no registration in the log, so the app has judged the password by itself.
  await field(page, 'Password').fill('abc');
  await press(page, 'Sign up');
  await expect(
    page.getByText(
      'Password must include at least 8 characters, UPPER & lower case letters, at least 1 digit and at least 1 special character (e.g., @, #, !).',
    ),
  ).toBeVisible();
  expect(callsOf(backend, 'token.registration')).toHaveLength(0);

  // The way back keeps the address that was typed.
  await press(page, 'Change email address');
  await expect(field(page, 'E-mail')).toHaveValue('new@demo.test');
  await continueWith(page, 'full@demo.test');
  await field(page, 'Password').fill('wrong');
  await press(page, 'Login');
  await expect(page.getByText('The user credentials were incorrect')).toBeVisible();
  await field(page, 'Password').fill('Passw0rd!');
  await press(page, 'Login');
  await expect(map(page)).toBeVisible();
  // The login has to outlast the page, since nothing is typed after this.
  await page.reload();
  await expect(map(page)).toBeVisible();
});

// Both cases take the same steps and differ in the status that the profile read gets once.
for (const [trouble, status] of [
  ['fails halfway', 503],
  ['has ended the login that came with the account', 401],
] as const) {
  test(`a new driver signs up once, also when the backend ${trouble}`, async ({
    page,
    backend,
  }) => {
    await chooseCountry(page, 'Netherlands');
    await continueWith(page, 'new@demo.test');
    // It is the read after the registration that fails. So the account exists although the screen
    // says that he can't be logged in, and pressing 'Sign up' again must not create another.
    backend.control.answers({ operation: 'profile.getProfile', answers: [{ status }] });
    await field(page, 'Password').fill('Passw0rd!');
    await press(page, 'Sign up');
    await expect(page.getByText(/^Unfortunately, we are unable to log you in/)).toBeVisible();
    // The account has the first one.
    await field(page, 'Password').fill('An0ther-word');
    await press(page, 'Sign up');
    // The first press registered him with `Passw0rd!`, so another password is wrong for that
    // account, though the button still says 'Sign up'.
    await expect(page.getByText('The e-mail or the password is wrong.')).toBeVisible();
    await field(page, 'Password').fill('Passw0rd!');
    await press(page, 'Sign up');
    await acceptTerms(page);
    await expect(setUp(page)).toBeVisible();
    // Three presses of 'Sign up', one registration.
    expect(callsOf(backend, 'token.registration')).toHaveLength(1);
  });
}

test('a known driver is asked for no new account while nobody looks him up', async ({
  page,
  backend,
}) => {
  const operation = 'profile.createProfileExists';
  // Dropped each time, so that the lookup gets no answer at all until the list is replaced below.
  // The app must then speak of the connection and not take him for a new driver.
  backend.control.answers({ operation, answers: [{ drop: true }], repeat: true });
  await chooseCountry(page, 'Netherlands');
  await continueWith(page, 'full@demo.test');
  await expect(page.getByText(/^There is no connection to the server/)).toBeVisible();
  const tooOften = { status: 429, body: { message: 'Too many attempts.' } };
  // Takes the place of the repeated drop. The two answers are used up in turn: the 503 gives the
  // general error, the 429 shows the backend's own message, and the third press gets the backend's
  // real answer.
  backend.control.answers({ operation, answers: [{ status: 503 }, tooOften] });
  await continueWithEmail(page);
  await expect(page.getByText('Unknown error, try again later!')).toBeVisible();
  await continueWithEmail(page);
  await expect(page.getByText('Too many attempts.')).toBeVisible();
  await continueWithEmail(page);
  await expect(field(page, 'Password')).toBeVisible();
  await expect(page.getByText(/^Welcome back/)).toBeVisible();
});

test('a code by mail signs in; a wrong one leaves five digits to correct', async ({
  page,
  backend,
}) => {
  await chooseCountry(page, 'Bulgaria');
  await continueWith(page, 'link@demo.test');
  await press(page, 'Send login link to my email');
  const code = field(page, 'Confirmation code');
  await expect(code).toBeFocused();
  // One mail has been sent so far, so the first is the one with his code.
  const [right] = backend.control.mailbox().map((mail) => mail.code!);
  const last = right!.at(-1);

  // The last digit is raised by one and wraps round, so it stays a single digit and is surely
  // wrong: 3 becomes 4, and 9 becomes 0. The code is sent as soon as it is complete, without a
  // press on a button.
  await code.pressSequentially(right!.slice(0, -1) + ((Number(last) + 1) % 10));
  await expect(page.getByText('Your confirmation code is invalid or has expired.')).toBeVisible();
  // The field drops the last digit after a refusal, so one key is enough for the next try.
  await expect(code).toHaveValue(right!.slice(0, -1));
  // A right one isn't called wrong because the backend fails.
  backend.control.answers({ operation: 'token.pin', answers: [{ status: 503 }] });
  // Only the last digit is typed, because the others are still there.
  await code.pressSequentially(last!);
  await expect(page.getByText(/^Unfortunately, we are unable to log you in/)).toBeVisible();
  // Nor once it has done its work, and only what follows fails.
  const operation = 'profile.getProfile';
  backend.control.answers({ operation, answers: [{ status: 503 }] });
  await code.pressSequentially(last!);
  // The first read of the profile: the tries before this one ended at the code itself.
  await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
  // Waits until the digit is gone again. Typed any sooner, the next one would meet a full field.
  await expect(code).toHaveValue(right!.slice(0, -1));
  await code.pressSequentially(last!);
  await expect(map(page)).toBeVisible();
});

test('the time of a code runs on while the app is away, and a new one can be sent', async ({
  page,
  backend,
}) => {
  // Installed before the page loads, so that the app's countdown runs on the clock that the test
  // moves.
  await page.clock.install();
  // Moves the browser's clock and the backend's by the same time, 300000 ms for five minutes,
  // while the app is in the background. If one of them stood still, the countdown and the life of
  // the code would no longer agree.
  const pass = async (minutes: number) => {
    await page.evaluate(() => window.device.background());
    await page.clock.fastForward(minutes * MINUTE_MS);
    backend.control.clock({ advanceMs: minutes * MINUTE_MS });
    await page.evaluate(() => window.device.foreground());
  };
  await chooseCountry(page, 'Bulgaria');
  await continueWith(page, 'link@demo.test');
  await press(page, 'Send login link to my email');
  await expect(page.getByText(/expires in: 9m\s\d+s/)).toBeVisible();
  await pass(5);
  await expect(page.getByText(/expires in: 4m\s\d+s/)).toBeVisible();
  // Nine minutes and some seconds became four by the first five minutes. These five use up the
  // rest, and the field closes.
  await pass(5);
  await expect(page.getByText(/^Your confirmation code has expired/)).toBeVisible();
  await expect(field(page, 'Confirmation code')).not.toBeEditable();

  await press(page, 'Resend Login Link');
  await expect(page.getByText(/expires in: 9m\s\d+s/)).toBeVisible();
  await expect(page.getByText(/^Your confirmation code has expired/)).toBeHidden();
  // The mailbox has the expired code too, so the last mail is taken. Filling in the whole code
  // sends it, as typing does.
  await field(page, 'Confirmation code').fill(backend.control.mailbox().at(-1)!.code!);
  await expect(map(page)).toBeVisible();
});

test('password and login link stand on one screen, and a link is sent to who asks', async ({
  page,
  backend,
}) => {
  await chooseCountry(page, 'Germany');
  for (const email of ['link@demo.test', 'full@demo.test']) {
    await continueWith(page, email);
    await expect(field(page, 'Password')).toBeVisible();
    await press(page, 'Send login link to my email');
    await expect(field(page, 'Confirmation code')).toBeVisible();
    // Checked within the loop, since the second address must get a mail of its own and not the
    // code of the first.
    expect(backend.control.mailbox().at(-1)).toMatchObject({ to: email });
    await press(page, 'Change email address');
  }
  // The last one is alive: it isn't sent again.
  await continueWithEmail(page);
  await press(page, 'Send login link to my email');
  await expect(field(page, 'Confirmation code')).toBeVisible();
  // One mail for each of the two addresses. The third press opened the field for the code without
  // sending another.
  expect(backend.control.mailbox()).toHaveLength(2);
});

test("the operator's own sign-in can be left, fail and succeed", async ({ page, backend }) => {
  // Holds the call that follows the operator's sign-in, so that the driver can leave while it
  // runs.
  const held = { operation: 'token.third-party', answers: [{ hold: 'sign-in' }] };
  backend.control.answers(held);
  await chooseCountry(page, 'Lithuania');
  // Choosing this country opens the operator's sign-in by itself, so there is something to close
  // before anything else is pressed.
  await press(page, 'Close');
  await press(page, 'Login');
  await press(page, 'Sign in');
  // Without this wait he could go back before the call is on its way, and nothing would be left
  // running.
  await expect.poll(() => callsOf(backend, held.operation)).toHaveLength(1);
  await press(page, 'Back to country selection');
  // The answer comes when he has already left, and must not carry him into the app.
  backend.control.release({ hold: 'sign-in' });
  await expect(page.getByText('Where do you charge most often?')).toBeVisible();

  // Set in the page and not at the backend, and before the country is pressed, because that press
  // already starts the sign-in.
  await page.evaluate(() => window.device.signIn('fail'));
  await press(page, 'Lithuania');
  await expect(page.getByText(/^Unfortunately, we are unable to log you in/)).toBeVisible();
  await page.evaluate(() => window.device.signIn('succeed'));
  await press(page, 'Login');
  await press(page, 'Sign in');
  await expect(map(page)).toBeVisible();

  await openMenu(page);
  // A part of the address is enough, so the test need not know which account this sign-in leads
  // to.
  await page.getByText('@demo.test').click();
  await press(page, 'Logout');
  // After the logout the operator's sign-in is open again, so it has to be closed before the
  // country can be changed.
  await press(page, 'Close');
  await takePicture(page, 'closed');
  await press(page, 'Back to country selection');
  await expect(page.getByText('Where do you charge most often?')).toBeVisible();
});

test("who skips the operator's own sign-in while it runs is in, but not signed in", async ({
  page,
  backend,
}) => {
  const operation = 'profile.getProfile';
  // Held one step later than in the test before: at the profile, when the token has already been
  // asked for. Skipping now must also undo a login that is half done.
  backend.control.answers({ operation, answers: [{ hold: 'sign-in' }] });
  await chooseCountry(page, 'Lithuania');
  await press(page, 'Sign in');
  await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
  await skipSignIn(page);
  backend.control.release({ hold: 'sign-in' });
  await expect(map(page)).toBeVisible();
  await openMenu(page);
  // The late profile has come by now, and the menu still offers a login.
  await expect(page.getByRole('button', { name: 'Login or Sign-up' })).toBeVisible();
});

test('iPhones offer Apple beside Google, also when one of them fails', async ({ page }) => {
  // Opened by hand, as `chooseCountry` would load the page without the platform.
  await page.goto('/?platform=ios');
  await press(page, 'Netherlands');
  await page.evaluate(() => window.device.signIn('fail'));
  await press(page, 'Google');
  await expect(page.getByText(/^Unfortunately, we are unable to log you in/)).toBeVisible();
  // The failure has to leave the other button usable, so Apple is pressed on the same screen.
  await page.evaluate(() => window.device.signIn('succeed'));
  await press(page, 'Apple');
  await expect(map(page)).toBeVisible();
});

test('who waits for Google in vain can sign in with his password', async ({ page, backend }) => {
  const operation = 'token.third-party';
  // This hold isn't released in the test: the password has to work while Google is still waiting.
  backend.control.answers({ operation, answers: [{ hold: 'google' }] });
  await chooseCountry(page, 'Netherlands');
  await press(page, 'Google');
  await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
  // Its button shows dots meanwhile.
  await expect(page.getByText('Google')).toHaveCount(0);
  await continueWith(page, 'full@demo.test');
  await field(page, 'Password').fill('Passw0rd!');
  await press(page, 'Login');
  await expect(map(page)).toBeVisible();
});

test('who waits for his sign-up or login in vain can sign in with another address', async ({
  page,
  backend,
}) => {
  // Both operations wait under one name, so a single release lets both late answers go.
  const hold = (operation: string) =>
    backend.control.answers({ operation, answers: [{ hold: 'slow' }] });
  hold('token.registration');
  hold('token.password');
  await chooseCountry(page, 'Netherlands');
  // The button differs because the first address is new and the second known. Each leaves one call
  // held behind it.
  for (const [email, button] of [
    ['new@demo.test', 'Sign up'],
    ['link@demo.test', 'Login'],
  ] as const) {
    await continueWith(page, email);
    await field(page, 'Password').fill('Passw0rd!');
    await press(page, button);
    await press(page, 'Change email address');
  }
  // The one held answer for a password was used up by the address before, so this login is
  // answered.
  await continueWith(page, 'full@demo.test');
  await field(page, 'Password').fill('Passw0rd!');
  await press(page, 'Login');
  await expect(map(page)).toBeVisible();
  // The two late answers come when he is already signed in. The address in the menu after the
  // reload shows that neither account has taken the place of his.
  backend.control.release({ hold: 'slow' });
  await page.reload();
  await openMenu(page);
  await expect(page.getByText('full@demo.test')).toBeVisible();
});

test('why one has to sign in again is told until it is read', async ({ page, backend }) => {
  const notice = alert(page, 'Your session has expired');
  await storeLogin(page, backend, 'full');
  // Revoked after it is stored and before the page loads, so the app starts with a login that the
  // backend refuses.
  backend.control.revoke({ email: 'full@demo.test' });
  await page.goto('/');
  // Closing counts as having read it, so the notice must not be back when he returns to the
  // sign-in.
  await notice.getByRole('button', { name: 'Close' }).click();
  await skipSignIn(page);
  await acceptTerms(page);
  await openMenu(page);
  await press(page, 'Login or Sign-up');
  // The sign-in has to be there first, or the notice could be hidden merely because its screen is
  // not.
  await expect(field(page, 'E-mail')).toBeVisible();
  await expect(notice).toBeHidden();
});

test('a refused logout says so, an accepted one keeps the country', async ({ page, backend }) => {
  const operation = 'registration.createLogout';
  // Used up by the first press of 'Logout'; the second one is carried out.
  backend.control.answers({ operation, answers: [{ status: 503 }] });
  await storeLogin(page, backend, 'full', { 'user.locale': 'en' });
  await page.goto('/');
  await openMenu(page);
  await page.getByRole('button', { name: /Robin Vermeer/ }).click();
  await press(page, 'Logout');
  await expect(page.getByText(/^Oops! We couldn't sign you out right now/)).toBeVisible();
  await press(page, 'Logout');
  await expect(field(page, 'E-mail')).toBeVisible();
  // The address is asked for, and not the country, also after a reload: the logout has left his
  // country stored.
  await page.reload();
  await expect(field(page, 'E-mail')).toBeVisible();
});
