import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { alert, goBack, openMap, openMenu, press, pressInFrame, registerCard } from './onScreen';
import { openCharger } from './openCharger';
import { storeLogin } from './storeLogin';

const bin = (page: Page, name: string) =>
  page.getByRole('button', { name: `Delete: ${name}`, exact: true });
const method = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });
const STORE = 'payment.createProfilePaymentMethods';
const READ = 'payment.getProfilePaymentMethods';

async function openPaymentMethods(
  page: Page,
  backend: DemoBackend,
  { account = 'full', country = 'NL' } = {},
) {
  await storeLogin(page, backend, account, { 'operator.country': country });
  await page.goto('/');
  await openMenu(page);
  await press(page, /Pay via/);
  await expect(page.getByRole('heading', { name: 'Payment Methods' })).toBeInViewport();
}

test('a new default is marked at once, and gives way when the backend refuses it', async ({
  page,
  backend,
}) => {
  const refusal = { status: 422, body: { message: 'This card is blocked.' }, hold: 'bank' };
  backend.control.answers({
    operation: 'payment.updateProfilePaymentMethod',
    answers: [refusal],
  });
  await openPaymentMethods(page, backend);
  await expect(method(page, /4242/)).toBeChecked();

  await method(page, /4444/).click();
  await expect(method(page, /4444/)).toBeChecked();
  backend.control.release({ hold: 'bank' });
  await expect(page.getByText('This card is blocked.')).toBeVisible();
  await expect(method(page, /4242/)).toBeChecked();

  await method(page, /4444/).click();
  await expect(page.getByText('The default payment method is updated.')).toBeVisible();
  await expect(method(page, /4444/)).toBeChecked();
});

test('two cards that the processor registers one after the other are two cards', async ({
  page,
  backend,
}) => {
  await openPaymentMethods(page, backend);
  for (const [number, digits] of [
    ['5555 5555 5555 1111', /1111/],
    ['4111 1111 1111 2222', /2222/],
  ] as const) {
    await press(page, 'Add');
    backend.control.answers({ operation: READ, answers: [{ hold: 'list' }] });
    await registerCard(page, number);
    await expect(page.getByRole('heading', { name: 'Payment Methods' })).toBeInViewport();
    await expect(page.getByRole('progressbar')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Add' })).toHaveCount(0);
    backend.control.release({ hold: 'list' });
    await expect(method(page, digits)).toBeInViewport();
  }
  const sent = callsOf(backend, STORE).map(([intent]) => intent);
  expect(new Set(sent.map((intent) => JSON.stringify(intent))).size).toBe(2);
  expect(callsOf(backend, 'payment.replaceProfilePaymentMethods')).toHaveLength(2);
});

test("the processor's page can fail and be opened again, and its help line is a call away", async ({
  page,
  backend,
}) => {
  const operation = 'pages.cardProcessor';
  backend.control.answers({ operation, answers: [{ drop: true }], repeat: true });
  await openPaymentMethods(page, backend);
  await press(page, 'Add');
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  backend.control.answers({ operation, answers: [] });
  await press(page, 'Retry');
  await pressInFrame(page, 'Call us');
  const calls = () => page.evaluate(() => window.device.calls());
  await expect.poll(calls).toContainEqual({ name: 'links.open', args: ['tel:+31205550100'] });
  await registerCard(page, '4111 1111 1111 2222');
  await expect(method(page, /2222/)).toBeInViewport();
});

test('a card that the processor has registered is typed once, whatever the backend answers', async ({
  page,
  backend,
}) => {
  await openPaymentMethods(page, backend);
  const answers = [{ status: 500 }, { carriedOut: true, status: 504 }];
  backend.control.answers({ operation: STORE, answers });
  await press(page, 'Add');
  await registerCard(page, '5555 5555 5555 1111');
  await expect(alert(page, 'Adding card failed')).toBeVisible();
  await press(page, 'Retry');
  await expect(method(page, /1111/)).toHaveCount(1);
  expect(callsOf(backend, STORE)).toHaveLength(2);
});

test('who looks elsewhere while his card is stored finds it where he can choose it', async ({
  page,
  backend,
}) => {
  await openCharger(page, backend, 'full', '5003');
  await press(page, 'Change');
  await press(page, 'Add');
  backend.control.answers({ operation: STORE, answers: [{ hold: 'bank' }] });
  await registerCard(page, '4111 1111 1111 2222');
  await expect.poll(() => callsOf(backend, STORE)).toHaveLength(1);
  await page.getByRole('tab', { name: 'Help' }).click();
  backend.control.release({ hold: 'bank' });
  await expect.poll(() => callsOf(backend, READ)).toHaveLength(2);

  await openMap(page);
  await expect(method(page, /2222/)).toBeInViewport();
});

test("a card in the kit's own field is stored only when the kit has confirmed it", async ({
  page,
  backend,
}) => {
  backend.control.answers({ operation: STORE, answers: [{ status: 500 }] });
  await openPaymentMethods(page, backend, { country: 'DE' });
  await press(page, 'Add');
  await expect(page.getByRole('button', { name: 'Add', exact: true })).toBeDisabled();
  await page.getByPlaceholder('4242').fill('4242 4242 4242 4242');

  await page.evaluate(() => window.device.card('decline'));
  await press(page, 'Add');
  await expect(alert(page, 'Adding card failed')).toBeVisible();
  expect(callsOf(backend, STORE)).toEqual([]);

  // The kit confirms a set-up once: after a failure of the backend it needs another.
  await page.evaluate(() => window.device.card('succeed'));
  await press(page, 'Add');
  await expect.poll(() => callsOf(backend, STORE)).toHaveLength(1);
  await expect(alert(page, 'Adding card failed')).toBeVisible();
  await page.evaluate(() => window.device.card('decline'));
  await press(page, 'Add');
  await expect(alert(page, 'Adding card failed')).toBeVisible();
  await page.evaluate(() => window.device.card('succeed'));
  await press(page, 'Add');
  await expect(method(page, /4242/)).toHaveCount(2);
  const calls = await page.evaluate(() => window.device.calls());
  const confirmed = calls.filter(({ name }) => name === 'payments.confirmSetup');
  const secrets = confirmed.map(({ args }) => args[0]);
  expect(new Set(secrets).size).toBe(2);
  expect(secrets).toEqual([secrets[0], secrets[0], secrets[3], secrets[3]]);
});

test('after a card that nobody could tell of, the next one is another card', async ({
  page,
  backend,
}) => {
  await openPaymentMethods(page, backend, { country: 'DE' });
  const add = async () => {
    await press(page, 'Add');
    await page.getByPlaceholder('4242').fill('4242 4242 4242 4242');
    await press(page, 'Add');
  };
  backend.control.answers({ operation: STORE, answers: [{ carriedOut: true, status: 504 }] });
  backend.control.answers({ operation: READ, answers: [{ status: 503 }] });
  await add();
  await expect(alert(page, 'Adding card failed')).toBeVisible();
  await goBack(page);
  await expect(method(page, /4242/)).toHaveCount(2);
  await add();
  await expect(method(page, /4242/)).toHaveCount(3);
});

test('a card is removed after a question, and stays with the reason when that fails', async ({
  page,
  backend,
}) => {
  const body = { message: 'A charge is still to be paid.' };
  const operation = 'payment.deleteProfilePaymentMethod';
  backend.control.answers({ operation, answers: [{ status: 409, body }] });
  await openPaymentMethods(page, backend);
  await expect(bin(page, 'visa **** 4242')).toBeDisabled();

  const remove = async () => {
    await bin(page, 'mastercard **** 4444').click();
    await press(page, 'Yes, remove');
  };
  await remove();
  await expect(alert(page, body.message)).toBeVisible();
  await remove();
  await expect(method(page, /4444/)).toHaveCount(0);
  await expect(bin(page, 'visa **** 4242')).toBeEnabled();
});
