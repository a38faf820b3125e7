/*
 * Plays the app's start in a browser against a demo backend: the choice of a country, starts with
 * failing answers or missing code, an app that is too old, logins that are over, and the turn to a
 * right-to-left language. Stored logins and scripted answers are set up before the app is opened,
 * since its first requests go out with the page. Where a test presses Retry, it first lets the
 * network fall silent and then lifts the failure.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { operations } from '../src/platform/backend-client/operations';
import { acceptTerms } from './acceptTerms';
import { arriveAsVisitor, startAsGuest } from './chargeAsGuest';
import { expect, test } from './harness';
import { storeLogin } from './storeLogin';

const CHOICE = 'Where do you charge most often?';
const SIGN_IN = 'Skip for now';
const HOME = 'Find Charger';
const EXPIRED = 'Your session has expired';

/**
 * With repeat the status holds for each later call of the operation, not just for the next one.
 */
const answer = ({ control }: DemoBackend, status: number, ...operations: string[]) =>
  operations.forEach((operation) =>
    control.answers({ operation, answers: [{ status }], repeat: true }),
  );
/**
 * An empty list takes the place of the scripted answers, so the backend answers by itself again.
 */
const heal = ({ control }: DemoBackend, ...operations: string[]) =>
  operations.forEach((operation) => control.answers({ operation, answers: [] }));

/** What failed before the first picture is asked once more with it. */
async function findRetry(page: Page) {
  // While requests are still out, Retry may yet come or go. The locator is resolved when it is
  // used, so a missing button fails at the click and not here.
  await page.waitForLoadState('networkidle');
  return page.getByRole('button', { name: 'Retry' });
}

test('a new driver says where he charges, can change his mind, and need not say it again', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Bulgaria' }).click();
  await page.getByText('Back to country selection').click();
  await page.getByRole('button', { name: 'Netherlands' }).click();
  await expect(page.getByText(SIGN_IN)).toBeVisible();
  // The country must survive the reload: the next step finds the sign-in at once, without a new
  // choice.
  await page.reload();
  await page.getByText(SIGN_IN).click();
  await acceptTerms(page);
  await expect(page.getByText(HOME)).toBeVisible();
});

test('a start that fails says so, and a retry asks again for what was needed', async ({
  page,
  backend,
}) => {
  // All four fail, but the retry is held to the first two alone. The profile was not made to fail,
  // so it must not be asked for again.
  const needed = ['content.getContent', 'settings.getSettingPayments'];
  const unneeded = ['embeddedWebApps.getEmbeddedUrls', 'sessions.getSessionActive'];
  await storeLogin(page, backend, 'full');
  answer(backend, 500, ...needed, ...unneeded);
  await page.goto('/');
  const retry = await findRetry(page);

  heal(backend, ...needed, ...unneeded);
  // Drops the calls of the failed start, or they would pass for those of the retry.
  backend.control.clearLog();
  await retry.click();
  await expect(page.getByText(HOME)).toBeVisible();
  const asked = backend.control.log().map(({ operation }) => operation);
  expect(asked).toEqual(expect.arrayContaining(needed));
  expect(asked).not.toContain('profile.getProfile');
});

test('without any answer there is a way on, once the backend is back', async ({
  page,
  backend,
}) => {
  const operation = 'settings.getSettingOperator';
  backend.control.answers({ operation, answers: [{ drop: true }], repeat: true });
  await page.goto('/');
  const retry = await findRetry(page);
  heal(backend, operation);
  // The app may have noticed by itself.
  await retry.or(page.getByText(CHOICE)).click();
  await expect(page.getByText(CHOICE)).toBeVisible();
});

/**
 * Yields names such as 'settings.getSettingOperator', the form in which answers are scripted. The
 * refresh of the token is added by hand, so that it is refused too.
 */
const everything = Object.entries(operations)
  .flatMap(([group, members]) => Object.keys(members).map((name) => `${group}.${name}`))
  .concat('token.refresh');
/**
 * The last one looks just like the answer to a login that is over, and yet must not end it.
 */
const onTheWay = {
  'a page': { status: 403, page: '<h1>Forbidden</h1>' },
  'a record': { status: 404, body: { message: 'No route matches.' } },
  'a record as for expired logins': { status: 401, body: { message: 'Unauthorized' } },
};

for (const [form, refusal] of Object.entries(onTheWay)) {
  test(`a server on the way that refuses everything with ${form} signs nobody out`, async ({
    page,
    backend,
  }) => {
    const refuse = (answers: object[], ...names: string[]) =>
      names.forEach((operation) => backend.control.answers({ operation, answers, repeat: true }));
    await storeLogin(page, backend, 'full');
    refuse([refusal], ...everything);
    await page.goto('/');
    const retry = await findRetry(page);
    refuse([], ...everything);
    await retry.click();
    await expect(page.getByText(HOME)).toBeVisible();

    await arriveAsVisitor(page, backend, 'LT');
    await startAsGuest(page);
    const end = page.getByRole('button', { name: 'End Charging Session' });
    await expect(end).toBeVisible();
    refuse([refusal], ...everything);
    await page.reload();
    // Used for its wait alone: refusals lifted too early would let the reload succeed.
    await findRetry(page);
    refuse([], ...everything);
    // Only his charge can't be read.
    refuse([onTheWay['a page']], 'sessions.getSessionActive', 'sessions.getSessionBySessionId');
    await page.getByRole('button', { name: 'Retry' }).click();
    await expect(page.getByText(HOME)).toBeVisible();
    // With the refusals gone the same guest must find his charge still running, which shows that
    // his login outlived them.
    refuse([], ...everything);
    await page.reload();
    await page.getByRole('tab', { name: 'Charging' }).click();
    await expect(end).toBeVisible();
  });
}

test('without the rest of its code the app says so, and a retry fetches it', async ({ page }) => {
  const rest = '**/beyondSignIn-*.js';
  await page.route(rest, (route) => route.abort());
  await page.goto('/');
  await page.getByRole('button', { name: 'Netherlands' }).click();
  await page.getByText(SIGN_IN).click();
  await acceptTerms(page);
  const retry = await findRetry(page);

  await page.unroute(rest);
  await retry.click();
  await page.getByText(SIGN_IN).click();
  await expect(page.getByText(HOME)).toBeVisible();
});

test('code that could not be had early is fetched once it is needed', async ({ page }) => {
  // Just the first request is cut off. No Retry is pressed here, so the app has to fetch the code
  // again by itself.
  await page.route('**/beyondSignIn-*.js', (route) => route.abort(), { times: 1 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Netherlands' }).click();
  await page.getByText(SIGN_IN).click();
  await acceptTerms(page);
  await expect(page.getByText(HOME)).toBeVisible();
});

test('an app that is too old leads to its store', async ({ page, backend }) => {
  const storeLinks = { android: `${backend.url}/documents/terms/3/en`, ios: 'https://ios.test' };
  backend.control.answers({
    operation: 'upgrade.createUpgradeCheck',
    answers: [{ status: 426, body: { storeLinks } }],
    repeat: true,
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Update' }).click();
  const calls = await page.evaluate(() => window.device.calls());
  expect(calls).toContainEqual({ name: 'links.open', args: [storeLinks.android] });
});

for (const [who, stored] of [
  ['a driver', {}],
  ['a guest', { is_ad_hoc: true }],
] as const) {
  test(`${who} whose login is over signs in again`, async ({ page, backend }) => {
    await storeLogin(page, backend, 'full', { ...stored, 'user.theme': 'DARK' });
    // Comes after storeLogin, which has just fetched the token that is to be refused.
    backend.control.revoke({ email: 'full@demo.test' });
    await page.goto('/');
    await expect(page.getByText(EXPIRED)).toBeVisible();
    await expect(page.getByText(SIGN_IN)).toBeVisible();

    const keys = await page.evaluate(() => Object.keys({ ...localStorage, ...sessionStorage }));
    const kept = keys.filter((key) => /^(kv|credentials):/.test(key)).sort();
    // Gone are the token, the provider, the theme and the guest's flag, all stored above.
    expect(kept).toEqual([
      'kv:operator.countries_list_length',
      'kv:operator.country',
      'kv:user.locale',
    ]);
  });
}

test('Arabic turns the layout and English turns it back, with one restart each', async ({
  page,
}) => {
  let starts = 0;
  // Listens before the first visit, so that counts too: 1 for it, 1 for Arabic and 1 for English
  // make the 3 below.
  page.on('load', () => starts++);
  await page.goto('/');
  const flag = page.getByRole('button').nth(1).locator('img');
  await page.getByRole('combobox').click();
  await page.getByText('اَلْعَرَبِيَّةُ').click();
  await expect(page.getByText('هولندا')).toBeVisible();
  // Measured in pixels from the left edge: the flag sits far to the right in Arabic, and within 75
  // of the left in English.
  expect((await flag.boundingBox())!.x).toBeGreaterThan(300);

  await page.getByRole('combobox').click();
  await page.getByText('English').click();
  await expect(page.getByText('Netherlands')).toBeVisible();
  expect((await flag.boundingBox())!.x).toBeLessThan(75);
  expect(starts).toBe(3);
});
