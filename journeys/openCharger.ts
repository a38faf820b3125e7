import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { openByCode } from './openByCode';
import { storeLogin } from './storeLogin';

/** A driver who is signed in stands at the charge point that bears the number, and opens it. */
export async function openCharger(
  page: Page,
  backend: DemoBackend,
  account: string,
  number: string,
) {
  await storeLogin(page, backend, account);
  await page.goto('/');
  await openByCode(page, number);
}
