import type { Page } from '@playwright/test';

import { PASSWORD } from '../src/platform/backend-client/startClient';
import { expect } from './harness';

/** From the screen that asks for the e-mail address. By the keyboard: in every language. */
export async function signIn(page: Page, account = 'full') {
  const write = async (text: string) => {
    await page.getByRole('textbox').last().fill(text);
    await page.keyboard.press('Enter');
  };
  await write(`${account}@demo.test`);
  await expect(page.locator('input[type=password]').last()).toBeVisible();
  await write(PASSWORD);
}
