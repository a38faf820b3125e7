import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const HISTORY = 'payment.getProfileBalanceHistory';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openBalance(page: Page, backend: DemoBackend, account: string) {
  await storeLogin(page, backend, account);
  await page.goto('/');
  await button(page, 'Menu').click();
  await button(page, /Balance/).click();
  await expect(page.getByRole('heading', { name: 'My Balance' })).toBeVisible();
}

test('the balance shows its history to the end, each operation once, while money comes in', async ({
  page,
  backend,
}) => {
  await openBalance(page, backend, 'history');
  const rows = page.getByTestId('HistoryItemGroup');
  await expect(rows).toHaveCount(10);
  await takePicture(page, 'history');
  await rows.last().scrollIntoViewIfNeeded();
  await expect(rows).toHaveCount(20);
});

test('the balance with vouchers', async ({ page, backend }) => {
  await openBalance(page, backend, 'full');
  await expect(page.getByTestId('HistoryItemGroup')).toHaveCount(3);
  await takePicture(page, 'top');
  await page.getByTestId('HistoryItemGroup').last().scrollIntoViewIfNeeded();
  await takePicture(page, 'below');
  expect(callsOf(backend, HISTORY)).toHaveLength(1);
});
