/*
 * Tries the ways to a charge point: a scanned sticker and a typed number, with codes that are
 * wrong, foreign or written differently, without a camera and with a late answer. The page shows
 * where the driver ends up, and askedCodes shows which codes reached the backend. The two together
 * tell a code that was looked up in vain from one that was refused without asking.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { goBack, menu, openMap } from './onScreen';
import { openByCode } from './openByCode';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const LOOK_UP = 'locations.getLocationWithEVSEIdentifierById';

const field = (page: Page) => page.getByPlaceholder('ID');
const chargerId = (page: Page) => page.getByText('ID: 5001');
/**
 * A set, so that a repeated request for the same code doesn't count twice.
 */
const askedCodes = (backend: DemoBackend) => new Set(callsOf(backend, LOOK_UP).flat());

test('a charge point opens by its sticker and by its number', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openByCode(page, '5001');
  await expect(chargerId(page)).toBeInViewport();

  await page.getByRole('tab', { name: 'Scan QR' }).click();
  await page.getByRole('button', { name: 'Enter ID Manually' }).click();
  await field(page).fill('5001');
  // Without exact this would match 'Enter ID Manually' as well.
  await page.getByRole('button', { name: 'Enter', exact: true }).click();
  await expect(chargerId(page)).toBeInViewport();
  await goBack(page);
  await expect(menu(page)).toBeInViewport();
});

test('a sticker with more in its address opens, but not as it was once found', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  // %35 is an encoded 5, so the path reads 5001. What follows it, the query and the fragment, must
  // not become part of the code.
  await openByCode(page, '%35001?from=sticker#start');
  await expect(chargerId(page)).toBeInViewport();
  expect(askedCodes(backend)).toEqual(new Set(['5001']));

  // The same code was found a moment ago. The failure must show all the same, so an earlier result
  // may not stand in for a new answer. Six leave room for repeated tries.
  const answers = Array(6).fill({ status: 503 });
  backend.control.answers({ operation: LOOK_UP, answers });
  await openByCode(page, '5001');
  await expect(page.getByText('Something went wrong. Please try again')).toBeVisible();
  await expect(page.getByTestId('scanner')).toBeInViewport();
});

test('a code that leads nowhere is named, and the next one counts', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openByCode(page, 'NL*1/../2');
  await expect(page.getByRole('alert')).toContainText('The NL*1/../2 does not match');
  // The scanner gives the driver a moment to turn away from the code.
  const typeInstead = page.getByRole('button', { name: 'Enter ID Manually' });
  await expect(typeInstead).toBeEnabled();
  await page.evaluate(() => window.device.scan('https://elsewhere.test'));
  // The button was enabled before the scan too. Only by seeing it disabled first is it certain
  // that the scanner has taken the code.
  await expect(typeInstead).toBeDisabled();
  await expect(typeInstead).toBeEnabled();
  // The slashes and dots arrive as one code, and the foreign address wasn't looked up at all.
  expect(askedCodes(backend)).toEqual(new Set(['NL*1/../2']));

  await typeInstead.click();
  await field(page).fill('..');
  await field(page).press('Enter');
  await expect(page.getByRole('alert')).toContainText('The .. does not match');
  // What was typed stays, so that it can be corrected.
  await expect(field(page)).toHaveValue('..');
  await takePicture(page, 'unknown');
  // As an Arabic keyboard writes it.
  await field(page).fill('٥٠٠١');
  await field(page).press('Enter');
  await expect(chargerId(page)).toBeInViewport();
  // The Arabic digits were asked for as 5001, and '..' never reached the backend.
  expect(askedCodes(backend)).toEqual(new Set(['NL*1/../2', '5001']));
});

test('without the camera a driver can type, or allow it', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await page.evaluate(() => window.device.permission('camera', 'denied'));
  await page.getByRole('tab', { name: 'Scan QR' }).click();
  await page.getByRole('button', { name: 'Go to App Settings' }).click();
  await field(page).fill('50');
  await page.getByRole('tab', { name: 'Enter ID' }).focus();
  await expect(field(page)).toHaveValue('50');

  // Permission changes while the app is in the background, as in the phone's settings. The scanner
  // has to appear on return, without another tap.
  await page.evaluate(() => {
    window.device.background();
    window.device.permission('camera', 'granted');
    window.device.foreground();
  });
  await expect(page.getByTestId('scanner')).toBeVisible();
});

test('who turns to the map is not led away from it by a late answer', async ({ page, backend }) => {
  backend.control.answers({ operation: LOOK_UP, answers: [{ hold: 'slow' }] });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openByCode(page, '5001');
  // The request has to be under way before the driver leaves, or there would be no late answer.
  await expect.poll(() => askedCodes(backend).size).toBe(1);
  await openMap(page);
  // Begun before the release, since a response that came earlier would be missed.
  const answered = page.waitForResponse(/5001/);
  backend.control.release({ hold: 'slow' });
  await answered;
  // Going to the scanner and back gives the late answer time to do harm. The map must still be as
  // it was, with its menu in sight.
  await page.getByRole('tab', { name: 'Scan QR' }).click();
  await expect(page.getByRole('button', { name: 'Enter ID Manually' })).toBeEnabled();
  await openMap(page);
  await expect(menu(page)).toBeInViewport();
});
