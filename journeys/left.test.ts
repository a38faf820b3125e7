/*
 * Checks that a write which fails after the driver has left its screen is still told to him, and
 * not a second time when he returns. A table describes for each write how to reach its screen,
 * send it, leave and come back, and one loop makes a test of each entry. The backend holds the
 * failure until the screen is left.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { alert, button, field, goBack, openMap, openMenu, press } from './onScreen';
import { openByCode } from './openByCode';
import { openCharger } from './openCharger';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

interface Write {
  operation: string;
  /**
   * Has to end on the screen that shows the button named in send.
   */
  open: (page: Page, backend: DemoBackend) => Promise<void>;
  /** What the driver presses last before he leaves. */
  send: string;
  /**
   * Where it is missing, the test simply goes back one step.
   */
  leave?: (page: Page) => Promise<void>;
  /** The way back to where he was. */
  comeBack: (page: Page) => Promise<void>;
  told: string;
}

async function openFromMenu(page: Page, backend: DemoBackend, item: RegExp) {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await press(page, item);
}

const writes: Record<string, Write> = {
  'a start': {
    operation: 'sessions.createSessionStart',
    open: (page, backend) => openCharger(page, backend, 'full', '5003'),
    send: 'Start Charging',
    comeBack: (page) => openByCode(page, '5003'),
    told: 'We cannot start charging right now.',
  },
  'a voucher': {
    operation: 'payment.createProfileRedeemVoucher',
    async open(page, backend) {
      await openFromMenu(page, backend, /Voucher/);
      await field(page, 'Enter Voucher Code:').fill('GIFT10');
    },
    send: 'Redeem Voucher',
    comeBack: (page) => press(page, /Voucher/),
    told: 'Failed to fulfill your request.',
  },
  'a change of details': {
    operation: 'profile.updateProfile',
    async open(page, backend) {
      await openFromMenu(page, backend, /Robin Vermeer/);
      await press(page, 'Edit Profile');
      await field(page, 'First Name').fill('Kim');
    },
    send: 'Save Changes',
    comeBack: (page) => press(page, 'Edit Profile'),
    told: 'Something went wrong.',
  },
  'an end': {
    operation: 'sessions.createSessionEnd',
    async open(page, backend) {
      // The charge runs before the page loads, so the app finds it at the start.
      backend.control.session({ email: 'full', do: 'start', evseId: 13 });
      backend.control.session({ email: 'full', do: 'plugIn' });
      await storeLogin(page, backend, 'full');
      await page.goto('/');
    },
    send: 'End Charging Session',
    leave: openMap,
    comeBack: (page) => page.getByRole('tab', { name: 'Charging...' }).click(),
    told: 'We cannot end the charging right now.',
  },
};

for (const [name, { operation, open, send, leave, comeBack, told }] of Object.entries(writes)) {
  test(`${name} that fails once its screen was left is told, and once`, async ({
    page,
    backend,
  }) => {
    await open(page, backend);
    backend.control.answers({ operation, answers: [{ hold: 'slow', status: 503 }] });
    await press(page, send);
    // The screen is left only when the call has reached the backend, or there might be no write
    // left to fail.
    await expect.poll(() => callsOf(backend, operation).length).toBeGreaterThan(0);
    await (leave ? leave(page) : goBack(page));
    backend.control.release({ hold: 'slow' });
    await expect(alert(page, told)).toBeVisible();
    await takePicture(page, 'told');
    // The message has to go by itself before the way back, so that the last check can only meet a
    // second telling.
    await expect(alert(page, told)).toHaveCount(0);
    await comeBack(page);
    // Makes sure the screen is back, as a count of zero would pass anywhere.
    await expect(button(page, send).last()).toBeVisible();
    await expect(alert(page, told)).toHaveCount(0);
  });
}
