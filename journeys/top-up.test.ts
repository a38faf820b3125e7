import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { openByCode } from './openByCode';
import { openCharger } from './openCharger';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const BUY = 'topUps.createTopUpPurchase';
const LOOK = 'payment.getPaymentTransactionByPaymentTransactionId';

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();
const alert = (page: Page, text: string | RegExp) =>
  page.getByRole('alert').filter({ hasText: text });

test('from an empty balance to the charge it takes four presses', async ({ page, backend }) => {
  backend.control.changeState({ path: 'accounts.full.profile.balances.0.amount', value: 0 });
  await openCharger(page, backend, 'full', '5003');
  await press(page, 'Change');
  await page.getByRole('radio', { name: /Balance/ }).click();

  await press(page, 'Top Up');
  await takePicture(page, 'packages');
  await page.getByRole('button', { name: 'Choose' }).nth(2).click();
  await takePicture(page, 'sheet');
  await press(page, 'Yes, buy package');
  await expect(alert(page, 'You have topped up 12.00 EUR')).toBeVisible();
  await takePicture(page, 'bought');
  await press(page, 'Start Charging');
  await expect(alert(page, 'Please, plug in your vehicle')).toBeVisible();
  expect(callsOf(backend, BUY)).toEqual([['5', { paymentMethodId: 41, enableAutoTopUp: false }]]);
});

/** A driver whose bank wants to hear from him, with the packages in front of him. */
async function openPackages(page: Page, backend: DemoBackend) {
  backend.control.changeState({ path: 'accounts.full.paymentMethods.0.name', value: '**** 3155' });
  await storeLogin(page, backend, 'full', { 'operator.country': 'DE' });
  await page.goto('/');
  await openByCode(page, '5003');
  backend.control.answers({
    operation: 'sessions.optionsSessionStart',
    answers: [{ status: 403, body: { message: 'Empty' } }],
    repeat: true,
  });
  backend.control.event({
    event: 'listenToBalanceChanged',
    email: 'full',
    payload: { balance: 0, currency: { id: 1 } },
  });
  await press(page, 'Top Up');
}
async function buy(page: Page) {
  await page.getByRole('button', { name: 'Choose' }).nth(2).click();
  await press(page, 'Yes, buy package');
}
const answerBank = (page: Page, answer: 'succeed' | 'decline' | 'cancel') =>
  page.evaluate((outcome) => window.device.card(outcome), answer);
const waiting = (page: Page) => page.getByText('Your payment is being processed. Please wait.');

test('the bank asks, the driver pays, and the sheet closes by itself', async ({
  page,
  backend,
}) => {
  await openPackages(page, backend);
  await buy(page);
  await expect(page.getByText('Amount due: 10.00 EUR')).toBeVisible();
  await takePicture(page, 'asked');
  await answerBank(page, 'cancel');
  await press(page, 'Pay Now');
  await expect(waiting(page)).toBeVisible();
  await takePicture(page, 'waiting');
  backend.control.answers({ operation: LOOK, answers: [{ status: 500 }] });
  backend.control.clearLog();
  await page.waitForTimeout(5000);
  expect(callsOf(backend, LOOK)).toHaveLength(2);
});
