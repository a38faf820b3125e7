/*
 * Takes one new driver through the app in a single run, from the choice of country to the receipt,
 * once for each theme. The screens are worked as a user would, while the backend's control plays
 * the car and the bank. Every stage builds on the state the one before has left, so steps can not
 * be swapped or run alone. Pictures are mostly taken after a check has shown that the screen has
 * arrived.
 */
import type { Page } from '@playwright/test';

import { acceptTerms } from './acceptTerms';
import { untilDone } from './callsOf';
import { drags } from './drags';
import { expect, test } from './harness';
import {
  button,
  continueWithEmail,
  endButton,
  field,
  goBack,
  heading,
  menu,
  press,
  pressInFrame,
  startButton,
} from './onScreen';
import { takePicture } from './takePicture';

/**
 * Typed in at the sign-up and used again to name the session that control changes, so both have to
 * be the same.
 */
const email = 'new@demo.test';

/** Chooses the theme as on an earlier visit, on a page of the same address that is not the app. */
async function openApp(page: Page, theme: string) {
  await page.goto('/documents/terms/3/en');
  // The value is stored as JSON, so LIGHT is written with its quotation marks.
  await page.evaluate((name) => localStorage.setItem('kv:user.theme', JSON.stringify(name)), theme);
  await page.goto('/?position=52.3724,4.9003');
}

for (const theme of ['LIGHT', 'DARK']) {
  test(`a new driver signs up, charges, pays and gets his receipt (${theme})`, async ({
    page,
    backend: { control },
  }) => {
    // Triples the time limit, as the whole journey runs as one test.
    test.slow();
    let pictures = 0;
    // Numbers the pictures in the order they are taken, as in 01-country and 02-e-mail. One added
    // in between renames all that follow.
    const picture = (name: string) =>
      takePicture(page, `${String(++pictures).padStart(2, '0')}-${name}`);

    await openApp(page, theme);
    await expect(button(page, 'Netherlands')).toBeVisible();
    await picture('country');
    await button(page, 'Netherlands').click();
    await field(page, 'E-mail').fill(email);
    await picture('e-mail');
    await continueWithEmail(page);
    await field(page, 'Password').fill('Passw0rd!');
    await picture('password');
    await button(page, 'Sign up').click();
    await expect(heading(page, 'Terms of Service')).toBeVisible();
    await picture('terms');
    // Nobody waits for the backend to hear of it.
    control.answers({ operation: 'content.createTermConsent', answers: [{ hold: 'consent' }] });
    // The held consent is not released anywhere in this test, so all later steps have to work
    // while that request is still open.
    await acceptTerms(page);
    await field(page, 'First Name').fill('Robin');
    await field(page, 'Last Name').fill('Vermeer');
    await picture('details');
    await button(page, 'Save Changes').click();
    await expect(button(page, 'Add')).toBeInViewport();
    await picture('first-card');
    await press(page, 'Skip for now and complete later');

    await expect(page.getByTestId('marker-pin-2')).toBeInViewport({ ratio: 1 });
    await picture('map');
    await button(page, 'Order, AC').click();
    await expect(button(page, 'Start Nav')).toBeInViewport({ ratio: 1 });
    await picture('location');
    // A negative y pulls the drawer upwards until the chargers come into view.
    await drags.mouse(page, page.getByRole('slider'), { y: -400 });
    await expect(button(page, 'Show 5012')).toBeInViewport({ ratio: 1 });
    await picture('chargers');
    await button(page, 'Show 5012').click();

    await expect(page.getByText(/^Add Payment method/)).toBeInViewport();
    await picture('no-card');
    await button(page, 'Add').click();
    await expect(heading(page, 'Payment Methods')).toBeInViewport();
    await picture('payment-methods');
    await press(page, 'Add');
    await page.frameLocator('iframe').getByLabel('Card number').fill('4111 1111 1111 2222');
    await picture('card');
    // The card form lives in a frame, which locators of the page do not reach into.
    await pressInFrame(page, 'Register');
    // Picks the card by the last four digits of the number entered above.
    await page.getByRole('radio', { name: /2222/ }).click();

    await expect(startButton(page)).toBeEnabled();
    await picture('start');
    await startButton(page).click();
    await expect(page.getByText('Waiting for vehicle')).toBeVisible();
    await picture('waiting');
    // The backend must have carried out the start before a car can be plugged into its session.
    await untilDone({ control }, 'sessions.createSessionStart');
    control.session({ email, do: 'plugIn' });
    control.session({ email, do: 'advance', minutes: 30 });
    await expect(page.getByText('30m', { exact: true })).toBeVisible();
    await picture('charge');

    const failureReason = 'The bank does not answer.';
    // The failed payment is set before the end button is pressed, so that the ending leads to the
    // unpaid dialog.
    control.session({
      email,
      do: 'change',
      paymentStatus: 'failed',
      amountDue: 2.59,
      failureReason,
    });
    await endButton(page).click();
    await expect(page.getByText('You can now unplug the cable.')).toBeVisible();
    await picture('ending');
    await expect(page.getByRole('dialog')).toContainText(failureReason);
    await picture('unpaid');
    await button(page, 'Pay Now').click();
    await expect(page.getByText('Thank you!')).toBeVisible();
    await picture('paid');

    // Starts to listen before the click, and is awaited only after it. The other way round, a
    // quick download could be missed.
    const download = page.waitForEvent('download');
    await button(page, 'Download receipt(s)').click();
    expect((await download).suggestedFilename()).toMatch(/^session-\d+\.pdf$/);
    await picture('receipt');
    await goBack(page);
    await expect(menu(page)).toBeInViewport();
  });
}
