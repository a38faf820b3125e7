import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { acceptTerms } from './acceptTerms';
import { press, pressInFrame, skipSignIn } from './onScreen';
import { openByCode } from './openByCode';
import { storeLogin } from './storeLogin';

/** Guests may charge there. */
export const GUEST_CHARGER = '5057';

/** Somebody without an account stands at a charge point. */
export async function arriveAsVisitor(
  page: Page,
  backend: DemoBackend,
  country: string,
  charger = GUEST_CHARGER,
) {
  await storeLogin(page, backend, null, { 'operator.country': country, terms_accepted: true });
  await page.goto('/');
  // The operator's own page for signing in.
  if (country === 'LT') await press(page, 'Close');
  await skipSignIn(page);
  await openByCode(page, charger);
}

export async function giveCard(page: Page, number: string) {
  await page.frameLocator('iframe').getByLabel('Card number').fill(number);
  await pressInFrame(page, 'Register');
}

/** In Lithuania, where the steps are few. */
export async function startAsGuest(page: Page) {
  await press(page, 'Charge Ad-hoc');
  await acceptTerms(page);
  await giveCard(page, '4111 1111 1111 2222');
}
