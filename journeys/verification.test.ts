/*
 * Plays the confirmation of a driver's e-mail address and phone number in a browser, against a
 * demo backend that can be changed while the app runs. The tests set the profile and the
 * operator's rules by path before the app is opened, so that it starts from that state. Codes are
 * read from the backend's mailbox, and later changes of state play what happens outside the app.
 * The journeys start from the reminder, a charger, the cards or the sign-up, and also check where
 * the driver is led afterwards.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { acceptTerms } from './acceptTerms';
import { callsOf, untilAnswered } from './callsOf';
import { expect, test } from './harness';
import {
  button,
  continueWithEmail,
  field,
  goBack,
  heading,
  menu,
  openMenu,
  startButton,
} from './onScreen';
import { openByCode } from './openByCode';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

/**
 * Address and number are confirmed by this same operation, so a count of its calls covers both.
 */
const VERIFY = 'profile.createProfileVerify';
const PROFILE = 'accounts.unverified.profile';

const code = (page: Page) => field(page, 'Confirmation code');
const pending = (page: Page) => page.getByText('Profile verification is pending');
const sms = (page: Page) => page.getByText(/^An SMS verification code/);

/**
 * Attributes are text, so the number becomes a string: steps(page, 2) waits for the value "2".
 * Playwright's assertion is strict, so a second element with this attribute on the screen would
 * fail it.
 */
const steps = (page: Page, done: number) =>
  expect(page.locator('[aria-valuenow]')).toHaveAttribute('aria-valuenow', `${done}`);

/** Of the last message to an address or number. */
const codeTo = (backend: DemoBackend, to: string) =>
  backend.control.mailbox().findLast((message) => message.to === to)!.code!;

test('a driver verifies his new address and his number by the codes that he has got', async ({
  page,
  backend,
}) => {
  // The old profile is spread into the new value, so that only the city and the confirmation of
  // the address differ. The missing city, required two lines on, gives him details to fill in
  // before any code.
  const profile = backend.control.state({ path: PROFILE }) as object;
  const value = { ...profile, city: null, email_verified_at: '2026-01-15T09:30:00Z' };
  backend.control.changeState({ path: PROFILE, value });
  backend.control.changeState({ path: 'settings.user.fields.city', value: 'required' });
  await storeLogin(page, backend, 'unverified');
  await page.goto('/');
  // Out of the set-up, which asks for his details alone.
  await goBack(page);
  await pending(page).click();
  await steps(page, 1);
  await field(page, 'City').fill('Havendorp');
  // The old address counts as confirmed, so the question for a code further down can come only
  // from this change. It also decides which mailbox entry codeTo finds.
  await field(page, 'E-Mail').fill('kim@demo.test');
  await button(page, 'Save Changes').click();
  await expect(code(page)).toBeVisible();
  // Still the first step: the details are saved, but the new address isn't confirmed yet.
  await steps(page, 1);
  const right = codeTo(backend, 'kim@demo.test');
  const last = Number(right.at(-1));
  // Changes the last digit alone, so the code keeps its length and is sure to be wrong. The
  // remainder keeps it to one digit: a code ending in 4 is typed with 5, one ending in 9 with 0.
  await code(page).pressSequentially(right.slice(0, -1) + ((last + 1) % 10));
  await expect(page.getByText(/^The code you entered is invalid/)).toBeVisible();
  await takePicture(page, 'wrong');

  // A right one isn't called wrong because nobody answers.
  const dead = ['profile.getProfile', VERIFY];
  // Both operations fail on every call until their answers are cleared below, so the app can learn
  // neither from the check nor from the profile whether the code was right.
  for (const operation of dead) {
    backend.control.answers({ operation, answers: [{ status: 503 }], repeat: true });
  }
  const box = (await code(page).boundingBox())!;
  // A click at nine tenths of the width falls on the last digit and takes it away, as the next
  // line checks. It also gives the field the focus, without which the typing through the keyboard
  // would go elsewhere.
  await page.mouse.click(box.x + box.width * 0.9, box.y + box.height / 2);
  await expect(code(page)).toHaveValue(right.slice(0, -1));
  await page.keyboard.type(`${last}`);
  await expect(page.getByText('Something went wrong. Please try again')).toBeVisible();
  // An empty list ends the failures. This has to come before the retry, which would otherwise meet
  // the same 503.
  for (const operation of dead) backend.control.answers({ operation, answers: [] });
  await button(page, 'Retry').click();

  await expect(sms(page)).toBeVisible();
  await steps(page, 2);
  // The message can be faster than the answer.
  const operation = 'profile.createProfileResendCode';
  // Holds back the answer to the resend until it is released, so that the two digits are surely
  // typed while the app still waits for it.
  backend.control.answers({ operation, answers: [{ hold: 'answer' }] });
  await button(page, 'Re-resend verification code').click();
  await code(page).pressSequentially('12');
  backend.control.release({ hold: 'answer' });
  await expect(page.getByText('The verification code was re-send to your phone!')).toBeVisible();
  // The answer that comes late must not empty the field he has begun to fill.
  await expect(code(page)).toHaveValue('12');
  // Replaces the two digits by the whole code. The newest message to the number is the one read,
  // so a code from before the resend isn't used by mistake.
  await code(page).fill(codeTo(backend, '+31612345678'));
  await expect(page.getByText(/^Thank you! Your E-mail, Phone has been/)).toBeVisible();
  await steps(page, 3);
  // One call for the wrong code, one that got the 503, one for the retry and one for the phone. A
  // fifth would mean that the app had sent a code by itself, for instance the two digits.
  expect(callsOf(backend, VERIFY)).toHaveLength(4);

  await button(page, 'Close').click();
  await expect(menu(page)).toBeVisible();
  await expect(pending(page)).toBeHidden();
});

test('whoever follows the link in the mail is not asked for its code any more', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'unverified');
  await page.goto('/');
  await pending(page).click();
  await expect(code(page)).toBeVisible();
  const value = new Date().toISOString();
  // The address is confirmed while the app is in the background, as when the driver reads his
  // mail. Coming back to the foreground is what makes the app notice, as the page is neither
  // reloaded nor given a code.
  await page.evaluate(() => window.device.background());
  backend.control.changeState({ path: `${PROFILE}.email_verified_at`, value });
  await page.evaluate(() => window.device.foreground());
  await expect(sms(page)).toBeVisible();

  // His code is right, but only the backend knows.
  backend.control.changeState({ path: `${PROFILE}.phone_verified_at`, value });
  await code(page).fill('0000');
  await expect(page.getByText(/^Thank you!/)).toBeVisible();
});

test('what the operator wants only since the app has started is asked for as well', async ({
  page,
  backend,
}) => {
  const value = new Date().toISOString();
  // A time confirms the address, null takes the confirmation back.
  const verifyEmail = (time: string | null) =>
    backend.control.changeState({ path: `${PROFILE}.email_verified_at`, value: time });
  backend.control.changeState({ path: `${PROFILE}.phone_verified_at`, value });
  verifyEmail(value);
  await storeLogin(page, backend, 'unverified');
  await page.goto('/');
  // The app must have started with both confirmed before the address is taken back. Without this
  // wait it could read the later state at its start, and the test would show nothing.
  await expect(menu(page)).toBeVisible();
  verifyEmail(null);
  await openByCode(page, '5003');
  await button(page, 'Complete account setup').click();
  await expect(code(page)).toBeVisible();
});

test('an operator who charges only with a verified number gets it, wherever he is asked', async ({
  page,
  backend,
}) => {
  // He lists both as mere details.
  for (const field of ['email', 'phone']) {
    // The fields are enabled but not required, so the demand for a number further down can't come
    // from this list. Inside this loop the name field hides the imported helper, which is used
    // again after it.
    backend.control.changeState({
      path: `accounts.unverified.settings.fields.${field}`,
      value: 'enabled',
    });
  }
  backend.control.changeState({
    path: `${PROFILE}.email_verified_at`,
    value: '2026-01-15T09:30:00Z',
  });
  backend.control.changeState({ path: `${PROFILE}.phone`, value: null });
  await storeLogin(page, backend, 'unverified');
  await page.goto('/');
  await openByCode(page, '5003');
  await button(page, 'Complete account setup').click();
  await field(page, 'City').fill('Havendorp');
  await button(page, 'Save Changes').click();
  // The city is given, so what is still missing is the number that was set to null.
  await expect(page.getByText('The field is required')).toBeInViewport();
  await field(page, 'Phone').fill('0612345678');
  await button(page, 'Save Changes').click();
  await expect(sms(page)).toBeVisible();
  await takePicture(page, 'number');
  // He typed 0612345678, but the message went to the international form: the leading 0 gives way
  // to +31.
  await code(page).fill(codeTo(backend, '+31612345678'));
  await button(page, 'Close').click();
  await expect(startButton(page)).toBeInViewport();
});

test('whoever completes his account for a card is back at his cards, also when it is done', async ({
  page,
  backend,
}) => {
  const path = 'accounts.unverified.settings.flags.no_payment_if_email_not_verified';
  backend.control.changeState({ path, value: true });
  await storeLogin(page, backend, 'unverified');
  await page.goto('/');
  await openMenu(page);
  await button(page, /Pay via/).click();
  await button(page, 'Complete account setup').click();
  await expect(code(page)).toBeVisible();
  await goBack(page);
  await expect(heading(page, 'Payment Methods')).toBeInViewport();
  // Waits for the calls under way before the state is changed, so that what follows is not mixed
  // up with their answers.
  await untilAnswered(backend);

  for (const type of ['email', 'phone']) {
    const value = new Date().toISOString();
    backend.control.changeState({ path: `${PROFILE}.${type}_verified_at`, value });
  }
  // The app still offers the set-up, although both have been confirmed behind its back. It has to
  // thank him instead of asking for a code, and then lead back to the cards.
  await button(page, 'Complete account setup').click();
  await expect(page.getByText(/^Thank you!/)).toBeVisible();
  await button(page, 'Close').click();
  await expect(heading(page, 'Payment Methods')).toBeInViewport();
});

test('a new driver who has skipped his details gives them before his card', async ({
  page,
  backend,
}) => {
  // Set for users in general, because this driver signs up during the test and has no account to
  // change beforehand.
  const path = 'settings.user.flags.no_payment_if_profile_incomplete';
  backend.control.changeState({ path, value: true });
  await page.goto('/');
  await button(page, 'Netherlands').click();
  await field(page, 'E-mail').fill('new@demo.test');
  await continueWithEmail(page);
  await field(page, 'Password').fill('Passw0rd!');
  await button(page, 'Sign up').click();
  await acceptTerms(page);
  await button(page, 'Skip for now and complete later').click();
  await button(page, 'Complete account setup').click();
  await field(page, 'First Name').fill('Robin');
  await field(page, 'Last Name').fill('Vermeer');
  await takePicture(page, 'details');
  await button(page, 'Save Changes').click();
  // The exact match tells this thanks from the longer one that goes on to name what was confirmed.
  await expect(page.getByText('Thank you!', { exact: true })).toBeVisible();
  await takePicture(page, 'thanks');
  await button(page, 'Close').click();
  // Closing the thanks leads on to adding a card, the step that his missing details had held up.
  await expect(button(page, 'Add')).toBeVisible();
  await takePicture(page, 'card');
});
