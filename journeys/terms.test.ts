/*
 * Checks how terms are accepted, refused and read, by a guest and by an account. Tests about due
 * terms put them into the backend state before the page opens, then compare the screen with the
 * logged consent calls; a guest's acceptance makes no such call. The later tests script the
 * answers for the document itself, to see failures, a missing translation and clashing colours
 * inside the iframe.
 */
import type { Page } from '@playwright/test';

import { callsOf } from './callsOf';
import { expect, test } from './harness';
import {
  button,
  continueWithEmail,
  goBack,
  heading,
  openMenu,
  press,
  skipSignIn,
} from './onScreen';
import { signIn } from './signIn';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const CONSENT = 'content.createTermConsent';
const BOTH = { path: 'accounts.full.dueTerms', value: ['3', '1.2'] };

const box = (page: Page, name: string) => page.getByRole('checkbox', { name });
/**
 * Asking for the selected tab makes this stand for the map being open, not just for the tab bar
 * being there.
 */
const map = (page: Page) => page.getByRole('tab', { name: 'Find Charger', selected: true });

test('a guest accepts the terms once, until somebody has signed in and out', async ({
  page,
  backend,
}) => {
  await page.goto('/');
  await press(page, 'Netherlands');
  await skipSignIn(page);
  // Leaving the terms with Escape accepts nothing, so the second skip meets them again.
  await page.keyboard.press('Escape');
  await skipSignIn(page);
  await press(page, 'Continue');
  // Exactly one message, so the single tick below is enough to go on.
  await expect(page.getByText('The field is required')).toHaveCount(1);
  await box(page, 'I accept the Terms of Service').click();
  await press(page, 'Terms of Service');
  await expect(page.frameLocator('iframe').getByText(/^Charge with care/)).toBeVisible();
  await goBack(page);
  await press(page, 'Continue');
  await expect(map(page)).toBeVisible();
  expect(callsOf(backend, CONSENT)).toEqual([]);

  // The acceptance outlives a reload: this skip leads straight to the map, while the one after the
  // logout ends at the terms again.
  await page.reload();
  await skipSignIn(page);
  await expect(map(page)).toBeVisible();
  await openMenu(page);
  await press(page, 'Login or Sign-up');
  await signIn(page);
  await openMenu(page);
  await page.getByRole('button', { name: /Robin Vermeer/ }).click();
  await press(page, 'Logout');
  await skipSignIn(page);
  await press(page, 'Back to Login');
  await expect(button(page, 'Skip for now')).toBeVisible();
});

test('who has new terms to accept goes on at once, whenever the backend hears of it', async ({
  page,
  backend,
}) => {
  backend.control.changeState(BOTH);
  // The long summary stretches the page, which gives the viewport check on the error message
  // something to prove.
  backend.control.changeState({
    path: 'terms.1.summary',
    value: { en: '<p>And more.</p>'.repeat(25) },
  });
  // This hold is never released, so reaching the map proves that the app doesn't wait for the
  // answer.
  backend.control.answers({ operation: CONSENT, answers: [{ hold: 'slow' }] });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await expect(page.getByText('Reservations now last 15 minutes.')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText('The field is required')).toBeInViewport();
  expect(callsOf(backend, CONSENT)).toEqual([]);

  await box(page, 'I accept the Terms of Service').click();
  await press(page, 'Continue');
  await expect(map(page)).toBeVisible();
  // One call with one argument. The box he left alone is sent as false, not left out.
  expect(callsOf(backend, CONSENT)).toEqual([[{ terms: { '3': true, '1.2': false } }]]);
});

test('who has just said yes to news finds that in the settings', async ({ page, backend }) => {
  backend.control.changeState({ path: 'accounts.full.dueTerms', value: ['1.2'] });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  // One term is due, so one checkbox is on the page. With two, this locator would be ambiguous and
  // the click would fail.
  await page.getByRole('checkbox').click();
  await press(page, 'Continue');
  await openMenu(page);
  await page.getByText('Settings', { exact: true }).click();
  await expect(page.getByRole('switch', { name: 'Send me news' })).toBeChecked();
});

test('who refuses new terms is signed out, and asked again after the next login', async ({
  page,
  backend,
}) => {
  backend.control.changeState(BOTH);
  const operation = 'registration.createLogout';
  // The first logout fails and leaves him at the terms, where the same button works the second
  // time.
  backend.control.answers({ operation, answers: [{ status: 503 }] });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await press(page, 'Cancel (Logout)');
  await expect(page.getByText(/^Oops! We couldn't sign you out right now/)).toBeVisible();
  await press(page, 'Cancel (Logout)');
  await page.getByRole('textbox', { name: 'E-mail' }).fill('full@demo.test');
  await continueWithEmail(page);
  await page.getByRole('textbox', { name: 'Password' }).fill('Passw0rd!');
  // A slow list of terms after the login opens a gap in which the map could show too early.
  backend.control.answers({ operation: 'content.getTerms', answers: [{ delayMs: 1500 }] });
  await press(page, 'Login');
  await expect(button(page, 'Cancel (Logout)')).toBeVisible();
  // The map was never there, nor asked for what it shows.
  expect(callsOf(backend, 'bootstrap.getPriceFieldsFormatter')).toEqual([]);
});

test('a document that fails can be read again, and one in another language is none', async ({
  page,
  backend,
}) => {
  const operation = 'pages.terms';
  // Not every document has a title in each language.
  backend.control.changeState({ path: 'terms.0.title', value: {} });
  await storeLogin(page, backend, 'full');
  // Two scripted answers come before the usual document, hence the two presses of Retry.
  backend.control.answers({ operation, answers: [{ status: 503 }, { body: '' }] });
  await page.goto('/');
  await openMenu(page);
  await press(page, 'Terms of Service');
  await expect(button(page, 'Terms of Service & Privacy Policy')).toBeVisible();
  await press(page, 'News and offers');
  await expect(heading(page, 'News and offers')).toBeInViewport();
  await press(page, 'Retry');
  await press(page, 'Retry');
  await expect(page.frameLocator('iframe').getByText(/^We write at most/)).toBeVisible();

  // An only document opens at once.
  const [, news] = backend.control.state({ path: 'terms' }) as object[];
  // The document is left with German words alone, which the app can't use here: it reports a
  // translation error and offers no Retry, unlike after a failed load.
  const value = [{ ...news, document: { de: 'Neuigkeiten' } }];
  backend.control.changeState({ path: 'terms', value });
  await page.reload();
  await openMenu(page);
  await press(page, 'Terms of Service');
  await expect(heading(page, 'News and offers')).toBeInViewport();
  await expect(page.getByText('Translation error.')).toBeVisible();
  await expect(button(page, 'Retry')).toHaveCount(0);
  await goBack(page);
  await expect(map(page)).toBeVisible();
});

for (const theme of ['LIGHT', 'DARK']) {
  test(`a document with colours of its own can be read: ${theme}`, async ({ page, backend }) => {
    // The colours come from a body rule, a class with !important and an inline style with
    // !important, so the app's own must win over each kind.
    const html = `<html>
      <head><meta charset="utf-8"><style>
        body { background: #fff; color: #000 }
        .note { background: #000 !important; color: #fff !important }
      </style></head>
      <body><p>Black.</p><p class="note">White.</p><p style="color: #111 !important">Grey.</p></body>
    </html>`;
    backend.control.answers({ operation: 'pages.terms', answers: [{ body: html }] });
    await storeLogin(page, backend, 'full', { 'user.theme': theme });
    await page.goto('/');
    await openMenu(page);
    await press(page, 'Terms of Service');
    await press(page, 'News and offers');
    const document = page.frameLocator('iframe');
    // Dark allows a red part from 0 to 59: rgb(18, ...) matches, rgb(60, ...) doesn't.
    const ground = theme === 'DARK' ? /rgb\((\d|[1-5]\d), / : 'rgb(255, 255, 255)';
    await expect(document.locator('body')).toHaveCSS('background-color', ground);
    for (const text of ['Black.', 'White.', 'Grey.']) {
      const line = document.getByText(text);
      await expect(line).toHaveCSS('background-color', 'rgba(0, 0, 0, 0)');
      // In the light theme the red part may have two digits at most: #111 gives 17 and passes,
      // while the note's own white, 255, would not.
      await expect(line).toHaveCSS(
        'color',
        theme === 'DARK' ? 'rgb(255, 255, 255)' : /rgb\(\d\d?, /,
      );
    }
    await takePicture(page, theme);
  });
}
