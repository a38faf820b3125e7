import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { SDK } from '../src/platform/backend-client/SDK';
import { OAUTH } from '../src/platform/backend-client/startClient';
import { expect, test } from './harness';
import { button, field, press, title } from './onScreen';
import { storeLogin } from './storeLogin';

const HOST = 'https://charge.demo.test/';
const VOUCHER = 'public/v/GIFT10';
const REDEEM = 'payment.createProfileRedeemVoucher';

const map = (page: Page) => button(page, 'Menu');
const openLink = (page: Page, link: string) =>
  page.evaluate((address) => window.device.openLink(address), link);

/** By the keyboard: in every language. */
async function signIn(page: Page, account = 'full') {
  const write = async (text: string) => {
    await page.getByRole('textbox').last().fill(text);
    await page.keyboard.press('Enter');
  };
  await write(`${account}@demo.test`);
  await expect(page.locator('input[type=password]').last()).toBeVisible();
  await write('Passw0rd!');
}

async function mailLoginLink({ control, url }: DemoBackend) {
  const client = new SDK(url, OAUTH, undefined, () => {});
  await client.registration().createLoginLink({ email: 'full@demo.test' });
  return control.mailbox().at(-1)!.link!;
}

/** Whose login has asked for it, each time. */
const askedBy = ({ control }: DemoBackend, wanted: string) =>
  control
    .log()
    .flatMap(({ operation, token }) => (operation === wanted ? [token?.split('@')[0]] : []));

interface Phone {
  page: Page;
  backend: DemoBackend;
}
type Step = readonly [words: string, act: (phone: Phone) => Promise<unknown>];

/** A driver becomes somebody else, or his phone another's. */
type Way = [who: Step, underWay: Step, changes: Step, finds: Step];

const start = (account: string | null, stored = {}, path = '') =>
  async function open({ page, backend }: Phone) {
    await storeLogin(page, backend, account, stored);
    await page.goto(`/${path}`);
  };

const visitor: Step = [
  'a visitor',
  async (phone) => {
    await start(null, { terms_accepted: true })(phone);
    await press(phone.page, 'Skip for now');
    await expect(map(phone.page)).toBeVisible();
  },
];
const driver: Step = [
  'a driver',
  async (phone) => {
    await start('full')(phone);
    await expect(map(phone.page)).toBeVisible();
  },
];
const somebody: Step = ['somebody at the sign-in', start(null, { terms_accepted: true })];

const voucher: Step = ['with a voucher', ({ page }) => openLink(page, HOST + VOUCHER)];
const nothing: Step = ['', async () => {}];

const isRedeemedBy = (...accounts: string[]): Step => [
  accounts.length ? 'it is redeemed once' : 'it is redeemed by nobody',
  async ({ page, backend }) => {
    // Whom a link has led finds no menu there.
    if (!accounts.length) await press(page, 'Menu');
    if (!accounts.length) await expect(page.getByText('@demo.test')).toBeVisible();
    await expect.poll(() => askedBy(backend, REDEEM)).toEqual(accounts);
  },
];

const linksThatWait: Way[] = [
  [
    visitor,
    [
      'who has left a voucher',
      async ({ page }) => {
        await openLink(page, HOST + VOUCHER);
        await expect(title(page, 'Redeem Voucher')).toBeInViewport();
        await page.goBack();
      },
    ],
    [
      'signs in later',
      async ({ page }) => {
        await press(page, 'Menu');
        await press(page, 'Login or Sign-up');
        await signIn(page);
      },
    ],
    isRedeemedBy(),
  ],
  [
    visitor,
    ['who is asked to sign in for a voucher', ({ page }) => openLink(page, HOST + VOUCHER)],
    [
      'arrives by the link of a mail',
      async ({ page, backend }) => {
        await expect(title(page, 'Redeem Voucher')).toBeInViewport();
        await openLink(page, await mailLoginLink(backend));
      },
    ],
    isRedeemedBy('full'),
  ],
  [
    ['a driver who has new terms to accept', start('first', {}, VOUCHER)],
    nothing,
    [
      'cancels, and the next one signs in',
      async ({ page }) => {
        await press(page, 'Cancel (Logout)');
        await signIn(page);
      },
    ],
    isRedeemedBy(),
  ],
  [
    ['a visitor who has terms to accept', start(null, {}, VOUCHER)],
    nothing,
    [
      'turns back, and the next one signs in',
      async ({ page }) => {
        await press(page, 'Skip for now');
        await press(page, 'Back to Login');
        await signIn(page);
      },
    ],
    isRedeemedBy(),
  ],
  [
    somebody,
    voucher,
    [
      'has an Arabic profile, with which the app restarts',
      async ({ page, backend }) => {
        backend.control.changeState({ path: 'accounts.full.profile.locale', value: 'ar' });
        const restarted = page.waitForEvent('load');
        await signIn(page);
        await restarted;
      },
    ],
    isRedeemedBy('full'),
  ],
  [
    somebody,
    voucher,
    [
      'chooses Arabic and signs in',
      async ({ page }) => {
        await press(page, 'Back to country selection');
        const restarted = page.waitForEvent('load');
        await page.getByRole('combobox').click();
        await page.getByRole('option').last().click();
        await restarted;
        await signIn(page);
      },
    ],
    isRedeemedBy('full'),
  ],
  ...(['full', 'link'] as const).map((account): Way => [
    driver,
    [
      'whose login turns out to be over when he opens a voucher',
      async ({ page, backend }) => {
        backend.control.revoke({ email: 'full@demo.test' });
        await openLink(page, HOST + VOUCHER);
        await expect(page.getByText('Your session has expired')).toBeVisible();
        backend.control.clearLog();
      },
    ],
    [
      account === 'full' ? 'signs in again' : 'leaves the phone to the next one',
      ({ page }) => signIn(page, account),
    ],
    isRedeemedBy(...(account === 'full' ? ['full'] : [])),
  ]),
  [
    visitor,
    nothing,
    [
      'opens the link for a new password',
      ({ page }) => openLink(page, `${HOST}public/password/reset/0a1b`),
    ],
    ['can choose it', ({ page }) => expect(field(page, 'New password')).toBeVisible()],
  ],
  [
    ['somebody without a country', start(null, { 'operator.country': null })],
    nothing,
    [
      'opens the login link of his mail',
      async ({ page, backend }) => {
        await openLink(page, await mailLoginLink(backend));
        await page.getByText('Germany').click();
      },
    ],
    [
      'is signed in there',
      async ({ page }) => {
        await expect(map(page)).toBeVisible();
        const country = await page.evaluate(() => localStorage.getItem('kv:operator.country'));
        expect(country).toBe('"DE"');
      },
    ],
  ],
];

for (const [who, underWay, changes, finds] of linksThatWait) {
  const words = [who, underWay, changes].map(([text]) => text).join(' ');
  test(`${words.replace(/ +/g, ' ')}: ${finds[0]}`, async ({ page, backend }) => {
    for (const [, act] of [who, underWay, changes, finds]) await act({ page, backend });
  });
}
