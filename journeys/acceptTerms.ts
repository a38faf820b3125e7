import type { Page } from '@playwright/test';

/** What new drivers and guests do before the app opens. */
export async function acceptTerms(page: Page) {
  await page.getByRole('checkbox', { name: 'I accept the Terms of Service' }).click();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
}
