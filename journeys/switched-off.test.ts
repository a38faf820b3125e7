/*
 * Runs journeys through the app while the demo backend's settings lack a feature or hold values
 * that the app doesn't know. Each test alters settings through `change`, opens the app and checks
 * what is still on offer. Order matters: a change before the first page load shapes the start,
 * while one made later is followed by a fresh load before its effect is checked. Where a setting
 * can't bring about the case, the answer of a single operation is scripted through
 * backend.control.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { expect, test } from './harness';
import { button, field, goBack, menu, openMenu, press } from './onScreen';
import { signIn } from './signIn';
import { openCharger } from './openCharger';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

/**
 * Paths are relative to `settings`: 'global.translations' reaches the state at
 * settings.global.translations.
 */
const change = ({ control }: DemoBackend, path: string, value: unknown) =>
  control.changeState({ path: `settings.${path}`, value });

const openSettings = async (page: Page) => {
  await openMenu(page);
  await press(page, 'Settings');
};

test('settings that the app does not know keep nobody out', async ({ page, backend }) => {
  change(backend, 'payments.paymentProcessor', { type: 'Later', publishableKey: 'pk_later' });
  change(backend, 'loginAndSignup.loginType', 'passkey');
  // With repeat, a second read of the content gets null as well, so the missing Help tab below
  // doesn't depend on how often the app asks.
  backend.control.answers({
    operation: 'content.getContent',
    answers: [{ body: null }],
    repeat: true,
  });
  await storeLogin(page, backend, null);
  await page.goto('/');
  await signIn(page);
  await expect(menu(page)).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Scan QR' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Help' })).toHaveCount(0);
});

test('a reservation can be given up after the operator has stopped offering it', async ({
  page,
  backend,
}) => {
  change(backend, 'global.features.reservations.reservationMinutes', null);
  await openCharger(page, backend, 'full', '5003');
  await press(page, 'Reserve');
  await expect(page.getByText(/^Reserved for:/).last()).toBeVisible();
  // The reservation must stand before the feature goes, since the Reserve button is what makes it.
  // Loading the page again then starts the app with the feature off.
  change(backend, 'global.features.reservations.isEnabled', false);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Reserving ...' }).click();
  await takePicture(page, 'reserved');
  await press(page, 'Cancel');
  await expect(page.getByText(/^Reserved for:/)).toHaveCount(0);
  await expect(button(page, /^Reserve/)).toHaveCount(0);
});

test('a voucher leads to no balance where the operator has none', async ({ page, backend }) => {
  change(backend, 'global.features.payments.isBalanceEnabled', false);
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await press(page, 'Redeem Voucher');
  await field(page, 'Enter Voucher Code:').fill('GIFT10');
  await press(page, 'Redeem Voucher');
  await expect(page.getByText('Thank you!')).toBeVisible();
  await takePicture(page, 'redeemed');
  // The first thanks must be gone before the second voucher, or the last check would pass on the
  // old message.
  await expect(field(page, 'Enter Voucher Code:')).toHaveValue('');
  await expect(page.getByText('Thank you!')).toBeHidden();

  // Nor is one named to him who looks elsewhere by then.
  const operation = 'payment.createProfileRedeemVoucher';
  backend.control.answers({ operation, answers: [{ hold: 'voucher' }] });
  await field(page, 'Enter Voucher Code:').fill('GIFT20');
  await press(page, 'Redeem Voucher');
  await goBack(page);
  backend.control.release({ hold: 'voucher' });
  await expect(page.getByText('Thank you!')).toBeVisible();
});

test("the operator's own language can be chosen, and stands in where news have no words in another", async ({
  page,
  backend,
}) => {
  change(backend, 'global.translations', {
    defaultLanguage: 'de',
    enabledLanguages: ['en', 'nb-NO'],
    customLocaleCode: null,
  });
  const news = 'global.features.userSettings.newsAndPromo';
  change(backend, `${news}Titles`, { de: 'Neuigkeiten' });
  change(backend, `${news}Consents`, { de: 'Neuigkeiten senden' });
  // The app runs in English, while the news texts exist in 'de' alone: the default language, which
  // the enabled ones leave out.
  await storeLogin(page, backend, 'full', { 'user.locale': 'en' });
  await page.goto('/');
  await openSettings(page);
  await expect(page.getByRole('switch', { name: 'Neuigkeiten senden' })).toBeVisible();
  await page.getByRole('combobox').first().click();
  await takePicture(page, 'languages');
  await page.getByRole('option', { name: 'Deutsch' }).click();
  await expect(page.getByRole('combobox').first()).toHaveText('Deutsch');

  change(backend, `${news}Consents`, { 'nb-NO': 'Send meg nyheter' });
  await page.reload();
  await page.getByRole('button', { name: 'Menü' }).click();
  await press(page, 'Einstellungen');
  // The version text shows that the settings have been drawn. Without it, the count of zero could
  // pass on a page that is still loading.
  await expect(page.getByText('1.0.0 (1)')).toBeVisible();
  // The pattern catches a switch with the Norwegian words as well as one with an empty label.
  await expect(page.getByRole('switch', { name: /nyheter|^$/ })).toHaveCount(0);
});
