/*
 * Plays journeys through the app's settings in a browser, against a demo backend that the tests
 * script. Switches, theme and language are changed on the page and read back from the screen, from
 * the backend's state, or after another load. State that the app should meet at its start is set
 * through `backend.control`, and a login stored, before the first `goto`. Refused saves show what
 * becomes of a choice that the backend does not take.
 */
import type { Page } from '@playwright/test';

import { acceptTerms } from './acceptTerms';
import { expect, test } from './harness';
import { button, openMenu, skipSignIn, title } from './onScreen';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

/**
 * Its answers are replaced below, so that a switch or a language can't be saved.
 */
const SAVE = 'profile.updateProfile';

const toggle = (page: Page, name: string) => page.getByRole('switch', { name });
/**
 * Found by its label, because the first combobox on the screen is the one for the language.
 */
const theme = (page: Page) => page.getByRole('combobox', { name: 'Theme' });

async function openSettings(page: Page) {
  await openMenu(page);
  await button(page, 'Settings').click();
}

/** The ground that all screens stand on. */
const isDark = (page: Page) =>
  page
    .getByRole('heading', { name: 'Settings' })
    .evaluate((title) => getComputedStyle(title).color === 'rgb(255, 255, 255)');

test('what a driver has set holds after a restart', async ({ page, backend }) => {
  const triggers = { welcome: false, wizard: true };
  // Set before the page loads, so that the app starts with these triggers.
  backend.control.changeState({ path: 'settings.global.oneSignal.triggers', value: triggers });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openSettings(page);
  await theme(page).click();
  await takePicture(page, 'themes');
  await page.getByRole('option', { name: 'System default' }).click();
  // The two switches go opposite ways: this press turns the wizard off, the next one turns news
  // on. The checks after the restart expect just that.
  await toggle(page, 'Charging Wizard').click();
  await toggle(page, 'Send me news').click();
  await expect(toggle(page, 'Send me news')).toBeChecked();
  await takePicture(page, 'light');
  // The switch moves before the save is answered, so the backend is polled too. Loading the page
  // again before it has `true` could cut the save short.
  const news = 'accounts.full.profile.receiveNewsAndPromotions';
  await expect.poll(() => backend.control.state({ path: news })).toBe(true);

  // The theme stays at 'System default', so it has to be this emulated scheme that makes the next
  // load dark.
  await page.emulateMedia({ colorScheme: 'dark' });
  await page.goto('/');
  await openSettings(page);
  await expect(theme(page)).toHaveText('System default');
  await expect.poll(() => isDark(page)).toBe(true);
  await expect(toggle(page, 'Charging Wizard')).not.toBeChecked();
  await expect(toggle(page, 'Send me news')).toBeChecked();
  await takePicture(page, 'dark');
  // Nothing is loaded again here: the open page has to follow the system by itself.
  await page.emulateMedia({ colorScheme: 'light' });
  await expect.poll(() => isDark(page)).toBe(false);

  // The hold keeps the 503 back until the switch has been seen off. Without it the switch could be
  // on again before the first look. News goes from on to off, and back to on after the release.
  backend.control.answers({ operation: SAVE, answers: [{ status: 503, hold: 'news' }] });
  await toggle(page, 'Send me news').click();
  await expect(toggle(page, 'Send me news')).not.toBeChecked();
  backend.control.release({ hold: 'news' });
  await expect(toggle(page, 'Send me news')).toBeChecked();
  await button(page, 'News and offers').click();
  await expect(page.frameLocator('iframe').getByText(/news/i).first()).toBeVisible();
  await expect(page.getByRole('heading', { name: 'News and offers' }).first()).toBeInViewport();
});

test('the country has its name in the language that was just chosen', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openSettings(page);
  // Taken by its place, as is the button for the way back, whose name may change with the
  // language.
  await page.getByRole('combobox').first().click();
  await page.getByRole('option', { name: 'Deutsch' }).click();
  await expect(title(page, 'Einstellungen')).toBeVisible();
  await page.getByRole('button').first().click();
  await page.getByText('Robin Vermeer').click();
  // In his details and in those for invoices.
  await expect(page.getByText('Niederlande')).toHaveCount(2);
});

test('a driver who has chosen German on another phone finds all names in it', async ({
  page,
  backend,
}) => {
  // The profile says `de` while the stored login says `en`. The German menu button shows that the
  // profile wins.
  backend.control.changeState({ path: 'accounts.full.profile.locale', value: 'de' });
  await storeLogin(page, backend, 'full', { 'user.locale': 'en' });
  await page.goto('/');
  await button(page, 'Menü').click();
  await page.getByText('Robin Vermeer').click();
  await expect(page.getByText('Niederlande')).toHaveCount(2);
  await page.getByRole('button').first().click();
  await page.getByText('Nutzungsbedingungen').last().click();
  await expect(button(page, 'Neuigkeiten und Angebote')).toBeVisible();
});

test('a language that nobody could note is spoken after a restart, too', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openSettings(page);
  // Repeated, so that a save tried again during the next load is refused as well.
  backend.control.answers({ operation: SAVE, answers: [{ status: 503 }], repeat: true });
  await page.getByRole('combobox').first().click();
  await page.getByRole('option', { name: 'Deutsch' }).click();
  await expect(title(page, 'Einstellungen')).toBeVisible();
  await page.goto('/');
  await expect(button(page, 'Menü')).toBeVisible();
  // An empty list ends the refusals. Nobody chooses the language again, so the load that follows
  // has to send it, until the backend holds `de`.
  backend.control.answers({ operation: SAVE, answers: [] });
  await page.goto('/');
  await expect(button(page, 'Menü')).toBeVisible();
  const path = 'accounts.full.profile.locale';
  await expect.poll(() => backend.control.state({ path })).toBe('de');
});

test('a guest chooses his theme where the operator leaves it to him', async ({ page, backend }) => {
  await page.goto('/');
  await button(page, 'Netherlands').click();
  await skipSignIn(page);
  await acceptTerms(page);
  await openSettings(page);
  await theme(page).click();
  await page.getByRole('option', { name: 'Dark' }).click();
  await expect.poll(() => isDark(page)).toBe(true);
  await expect(page.getByText('1.0.0 (1)')).toBeInViewport();
  await expect(page.getByRole('switch')).toHaveCount(0);

  backend.control.changeState({ path: 'settings.global.theme', value: 'LIGHT' });
  await page.reload();
  await skipSignIn(page);
  await openSettings(page);
  // Awaited first, because a count of zero would also hold on a screen that is not drawn yet.
  await expect(page.getByText('1.0.0 (1)')).toBeInViewport();
  await expect(theme(page)).toHaveCount(0);
});

test("an operator's black letters can be read in the dark", async ({ page, backend }) => {
  // `#000` is `rgb(0, 0, 0)`, so the check at the end fails if the operator's colour is shown as
  // it came.
  const faq = [{ title: 'When?', text: '<p><span style="color: #000">Now.</span></p>' }];
  backend.control.changeState({ path: 'content.en.faq', value: faq });
  await storeLogin(page, backend, 'full', { 'user.theme': 'DARK' });
  await page.goto('/help');
  await button(page, 'When?').click();
  await expect(page.getByText('Now.')).not.toHaveCSS('color', 'rgb(0, 0, 0)');
});
