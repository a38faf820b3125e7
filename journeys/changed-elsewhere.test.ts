/*
 * Opens a form of an account, changes the same account at the backend, and checks that saving
 * keeps both that change and what was typed. Each entry of forms carries its route, its change and
 * its expectations, and runs through three outcomes, which differ in whether the typing comes
 * before or after the change and whether the app goes to the background around it. The clock is
 * installed before the page loads, since sleepWhile moves it on. The last two tests use the same
 * sleep to bring in a right-to-left language while a form holds unsaved text.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './harness';
import { button, field, openMenu, press, startButton } from './onScreen';
import { settle } from './settle';
import { storeLogin } from './storeLogin';

const list = (page: Page, name: string) => page.getByRole('combobox', { name });

interface Form {
  /**
   * Names pressed one after another once the menu is open, so their order is the route to the
   * form.
   */
  way: (string | RegExp)[];
  /** Of his account, on another phone. */
  elsewhere: Record<string, unknown>;
  /** What the form shows of it. */
  shows: (page: Page) => Promise<void>;
  /**
   * Fills a field that elsewhere leaves untouched. If both wrote the same one, holds couldn't tell
   * a kept change from an overwritten one.
   */
  change: (page: Page) => Promise<void>;
  save: string;
  /** What the account then holds. */
  holds: Record<string, unknown>;
}

const me = /^Robin Vermeer/;

const forms: Record<string, Form> = {
  'his details': {
    way: [me, 'Edit Profile'],
    elsewhere: { 'profile.phone': '+4915112345678', 'profile.city': 'Ham' },
    // The one stored number +4915112345678 comes back as two parts, +49 and 15112345678. Save
    // stays disabled, because what came from the account is no edit of his.
    shows: async (page) => {
      await expect(list(page, 'Code')).toHaveText('+49');
      await expect(field(page, 'Phone')).toHaveValue('15112345678');
      await expect(button(page, 'Save Changes')).toBeDisabled();
    },
    change: (page) => field(page, 'First Name').fill('Kim'),
    save: 'Save Changes',
    holds: { profile: { firstName: 'Kim', phone: '+4915112345678', city: 'Ham' } },
  },
  'whom to bill': {
    way: [me, 'Edit'],
    elsewhere: { 'invoiceDetails.name': 'Veldhaven Works' },
    shows: async (page) => {
      await expect(field(page, 'Name')).toHaveValue('Veldhaven Works');
      await expect(button(page, 'Save Changes')).toBeDisabled();
    },
    change: (page) => field(page, 'Address').fill('Quay 1'),
    save: 'Save Changes',
    holds: { invoiceDetails: { name: 'Veldhaven Works', address: 'Quay 1' } },
  },
  'a card': {
    way: ['RFID Cards', 'Key ring'],
    elsewhere: { 'tags.0.status': 'suspended', 'tags.0.payment_method': 77 },
    shows: async (page) => {
      await expect(list(page, 'Status')).toHaveText('Suspended');
      await expect(page.getByText('**** 4444').last()).toBeVisible();
    },
    change: (page) => field(page, 'Tag Name').fill('Lost'),
    save: 'Save',
    holds: { tags: { 0: { name: 'Lost', status: 'suspended', payment_method: 77 } } },
  },
};

/**
 * The change falls between background and foreground, so it is already in the account when the app
 * wakes and can ask for it.
 */
const sleepWhile = async (page: Page, change: () => void) => {
  await page.evaluate(() => window.device.background());
  change();
  // What changes by the day isn't asked for after a glance at another app.
  await page.clock.fastForward('05:00');
  await page.evaluate(() => window.device.foreground());
};

const SHOWS = 'shows, and stays';
const UNHEARD = 'stays, also where nobody tells the phone';

for (const [name, { way, elsewhere, shows, change, save, holds }] of Object.entries(forms)) {
  for (const outcome of [SHOWS, 'leaves alone what he types', UNHEARD]) {
    test(`${name}: what changes elsewhere ${outcome}`, async ({ page, backend }) => {
      await page.clock.install();
      await storeLogin(page, backend, 'full');
      await page.goto('/');
      await openMenu(page);
      for (const step of way) await press(page, step);
      // Typing comes first except in SHOWS, where an edit before the sleep would blur whether the
      // form took over the new values.
      if (outcome !== SHOWS) await change(page);
      const changeElsewhere = () =>
        Object.entries(elsewhere).forEach(([path, value]) =>
          backend.control.changeState({ path: `accounts.full.${path}`, value }),
        );
      // Without a trip to the background, the form is saved while it still shows the old values.
      // The other change survives only if saving doesn't send those back.
      if (outcome === UNHEARD) changeElsewhere();
      else await sleepWhile(page, changeElsewhere);
      if (outcome === SHOWS) {
        await shows(page);
        await change(page);
      }
      await press(page, save);
      // The press returns before the backend has stored anything, hence the poll. Only the listed
      // fields are compared.
      await expect
        .poll(() => backend.control.state({ path: 'accounts.full' }))
        .toMatchObject(holds);
    });
  }
}

for (const [end, leave, firstName] of [
  ['has saved what he types', (page: Page) => press(page, 'Save Changes'), 'Kim'],
  [
    'has turned to something else',
    async (page: Page) => {
      // Leaves the form without saving, so the typed Kim is dropped and the account keeps Robin.
      // The second sleep changes nothing: it only gives the app another return to the foreground.
      await page.evaluate(() => window.device.openLink('https://charge.demo.test/public/cs/5003'));
      await expect(startButton(page)).toBeVisible();
      await sleepWhile(page, () => {});
    },
    'Robin',
  ],
] as const) {
  test(`a language that turns the layout waits until he ${end}`, async ({ page, backend }) => {
    await page.clock.install();
    await storeLogin(page, backend, 'full');
    await page.goto('/');
    await openMenu(page);
    for (const step of [me, 'Edit Profile']) await press(page, step);
    await field(page, 'First Name').fill('Kim');
    await sleepWhile(page, () =>
      backend.control.changeState({ path: 'accounts.full.profile.locale', value: 'ar' }),
    );
    await settle(page, backend);
    // The language has been given time to arrive by now, and the text must still be there. The
    // direction is checked only after he leaves.
    await expect(field(page, 'First Name')).toHaveValue('Kim');
    await leave(page);
    await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
    expect(backend.control.state({ path: 'accounts.full.profile.firstName' })).toBe(firstName);
  });
}
