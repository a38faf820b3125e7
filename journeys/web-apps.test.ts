/*
 * Checks the operator's web pages that the app shows in an iframe, opened from the menu, at a
 * charger or after signing in, and the help screen beside them. Where timing matters, an answer of
 * the backend is held under a name, the driver moves on, and the release lets it arrive late. The
 * tests then look at whether the frame is there and whether the screen below can still be used.
 */
import type { Page } from '@playwright/test';

import { callsOf } from './callsOf';
import { expect, test } from './harness';
import {
  alert,
  button,
  goBack,
  menu,
  openMap,
  openMenu,
  pressInFrame,
  startButton,
} from './onScreen';
import { signIn } from './signIn';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const operatorsPage = (page: Page) => page.frameLocator('iframe');

test("the menu opens the operator's page anew each time", async ({ page, backend }) => {
  // Some operators name what is no address of the web.
  backend.control.changeState({ path: 'embeddedWebApps.tips.backUrl', value: 'app://back' });
  // With the theme left to the system, the colour scheme that the browser emulates below decides
  // between light and dark.
  await storeLogin(page, backend, 'full', { 'user.theme': 'SYSTEM' });
  await page.goto('/');
  for (const colorScheme of ['light', 'dark'] as const) {
    await page.emulateMedia({ colorScheme });
    await openMenu(page);
    await button(page, 'Charging tips').click();
    await expect(operatorsPage(page).getByText('fastest between')).toBeVisible();
    await takePicture(page, `tips-${colorScheme}`);
    await pressInFrame(page, 'Back');
    await expect(menu(page)).toBeVisible();
    // The frame has to be gone from the page, not merely hidden, before the second round opens it.
    // Otherwise that round could pass on the page left from the first.
    await expect(page.locator('iframe')).toHaveCount(0);
  }

  const operation = 'pages.webApp';
  // Drops each call without an answer, so that the app shows its own message in place of the page.
  backend.control.answers({ operation, answers: [{ drop: true }], repeat: true });
  await openMenu(page);
  await button(page, 'Charging tips').click();
  await expect(page.getByText('We could not load the content')).toBeVisible();
  await takePicture(page, 'failed');
  await goBack(page);
  await expect(menu(page)).toBeVisible();
});

test('the page about a charger leads to its start, also where it fails', async ({
  page,
  backend,
}) => {
  // Where both addresses are the same, the page is closed.
  const value = `${backend.url}/web-apps/parking/close`;
  backend.control.changeState({ path: 'embeddedWebApps.parking.backUrl', value });
  await storeLogin(page, backend, 'member');
  // Loads the app anew, so the second run doesn't lean on what the first left on the screen.
  const openCharger = async () => {
    await page.goto('/?position=52.3724,4.9003');
    await button(page, 'Order, AC').click();
    await page.getByRole('button', { name: /^Type 2/ }).click();
    await page.getByText('ID: 5012').click();
  };
  const start = startButton(page);

  await openCharger();
  await expect(operatorsPage(page).getByText('Parking here')).toBeVisible();
  await takePicture(page, 'parking');
  await pressInFrame(page, 'Close');
  await expect(start).toBeVisible();
  await expect(page.getByText('ID: 5012')).toBeVisible();

  const operation = 'embeddedWebApps.getEmbeddedUrlTrigger';
  // A single failure without repeat is enough: the charger must show its start although the page
  // before it can't be fetched.
  backend.control.answers({ operation, answers: [{ status: 503 }] });
  await openCharger();
  await expect(start).toBeVisible();
});

test('whoever signs in is greeted once', async ({ page, backend }) => {
  // Without a stored login the driver has to sign in, which is what brings the greeting up.
  await storeLogin(page, backend, null);
  await page.goto('/');
  await signIn(page, 'member');
  await expect(operatorsPage(page).getByText('Welcome to Veldhaven')).toBeVisible();
  await takePicture(page, 'greeting');
  await goBack(page);
  await expect(menu(page)).toBeVisible();
  await page.reload();
  // Waits until the app is drawn again. The count of frames would be zero on an empty page too,
  // and so prove nothing.
  await expect(menu(page)).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a late greeting leaves the driver at the charger of his link', async ({ page, backend }) => {
  const operation = 'embeddedWebApps.getEmbeddedUrls';
  backend.control.answers({ operation, answers: [{ hold: 'pages' }], repeat: true });
  await storeLogin(page, backend, null);
  await page.goto('/public/cs/5001');
  await signIn(page, 'member');
  await expect(page.getByText('ID: 5001')).toBeVisible();
  // Listening starts before the release and is awaited after it. The other way round, the answer
  // could be gone before anybody waits for it.
  const answer = page.waitForResponse(/embedded/);
  backend.control.release({ hold: 'pages' });
  await answer;
  // A click fails in Playwright if something else lies over the button, so this also shows that no
  // greeting has come up.
  await button(page, 'Change').click();
  await expect(page.getByRole('heading', { name: 'Payment' })).toBeVisible();
  // The list of pages came too late, so the app must not even have asked for the greeting.
  expect(callsOf(backend, 'embeddedWebApps.getEmbeddedUrlTrigger')).toEqual([]);
});

test('nor does it come up once a link has led him on', async ({ page, backend }) => {
  const operation = 'embeddedWebApps.getEmbeddedUrlTrigger';
  backend.control.answers({ operation, answers: [{ hold: 'greeting' }] });
  await storeLogin(page, backend, null);
  await page.goto('/');
  await signIn(page, 'member');
  // The link may be opened only once the greeting has been asked for, else the case of an answer
  // under way isn't met.
  await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
  await page.evaluate(() => window.device.openLink('https://charge.demo.test/help'));
  const help = page.getByRole('heading', { name: 'Help Desk' });
  await expect(help).toBeInViewport();
  const answer = page.waitForResponse(/embedded/);
  backend.control.release({ hold: 'greeting' });
  await answer;
  await button(page, 'How do I start charging?').click();
  await expect(help).toBeInViewport();
});

test('the help keeps what it has shown', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full', { 'user.theme': 'SYSTEM' });
  // The clock is installed before the app loads, so that its timers run on it and can be moved
  // forward below.
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Help' }).click();
  await button(page, '+31201234567').click();
  const calls = await page.evaluate(() => window.device.calls());
  // The number is handed to the device as a tel link, and the recorded calls of the device show
  // it.
  expect(calls).toContainEqual({ name: 'links.open', args: ['tel:+31201234567'] });
  await button(page, 'When do I pay?').click();
  await expect(page.getByText('After each session')).toBeInViewport();
  await takePicture(page, 'help');
  await page.emulateMedia({ colorScheme: 'dark' });
  await takePicture(page, 'help-dark');

  const operation = 'content.getContent';
  backend.control.answers({ operation, answers: [{ status: 503 }], repeat: true });
  await openMap(page);
  await page.getByRole('tab', { name: 'Help' }).click();
  const asked = () => backend.control.log().filter((entry) => entry.operation === operation);
  // The content was asked for earlier with success, so the last entry is what counts. Its 503
  // proves that the renewed request has failed while the help stays on the screen.
  await expect.poll(() => asked().at(-1)?.status).toBe(503);
  await page.evaluate(() => window.device.online(false));
  // Moves the app's timers on by four seconds, instead of waiting that long for the message about
  // the connection.
  await page.clock.runFor(4000);
  await expect(alert(page, 'Connection error')).toBeVisible();
  await takePicture(page, 'offline');
  // Nothing may lie over it.
  await button(page, '+31201234567').click();
});
