import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { storeLogin } from './storeLogin';

/** A driver's favourite location. */
interface Place {
  id: number;
  name: string;
}

const OLD_HARBOUR = { id: 1, name: 'Old Harbour' };

/** Opens the start screen of the charge point that bears the number. */
export async function openCharger(
  page: Page,
  backend: DemoBackend,
  account: string,
  number: string,
  { id, name }: Place = OLD_HARBOUR,
) {
  backend.control.changeState({ path: `accounts.${account}.favorites`, value: [`${id}`] });
  await storeLogin(page, backend, account);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Find Charger' }).click();
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Favorites' }).click();
  await page.getByRole('button', { name }).last().click();
  // A click would scroll to it, and with it all that lies beside the screen.
  await page.getByRole('button', { name: `Show ${number}`, exact: true }).dispatchEvent('click');
}
