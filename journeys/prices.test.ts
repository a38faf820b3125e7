/*
 * Checks what a driver is told about prices: the planner that weighs a charge in the night against
 * one at once, and the prognosis by hour and by day. A test opens a charger by its code, and the
 * charger decides which kind of prices appears. Time is part of the data here, so the page's clock
 * is set or moved, and the backend's with it where a new day begins.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './harness';
import { alert, goBack, press } from './onScreen';
import { openByCode } from './openByCode';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

/**
 * The label's parent holds label and value, so their texts come joined, as in 'ECO11.20 EUR'.
 * Without exact, 'ECO' would also match the button 'Start Eco Charging'.
 */
const lineOf = (page: Page, name: string) => page.getByText(name, { exact: true }).locator('..');

test('a charge by two in the night costs less than one at once', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  // Reckoned in the page, as its time zone is set by the configuration and may differ from that of
  // the test's process.
  const eightAtNight = await page.evaluate(() => new Date().setHours(20, 0, 0, 0));
  await page.clock.setFixedTime(eightAtNight);
  await page.goto('/');

  // No plan is made, nor sent, before the charge point's power is known.
  const operation = 'tariffs.getChargePointByEvseIdOffPeakSettings';
  backend.control.answers({ operation, answers: [{ hold: 'power' }] });
  await openByCode(page, '5048');
  const startInTheNight = page.getByRole('button', { name: 'Start Eco Charging' });
  // A charge at once needs no plan, so it doesn't wait for the power.
  await expect(page.getByRole('button', { name: 'Start BOOST Charging' })).toBeEnabled();
  await expect(startInTheNight).toBeDisabled();
  await expect(page.getByRole('slider')).toBeHidden();
  backend.control.release({ hold: 'power' });
  await expect(startInTheNight).toBeEnabled();
  await expect(lineOf(page, 'ECO')).toHaveText('ECO11.20 EUR');
  await expect(lineOf(page, 'BOOST')).toHaveText('BOOST20.00 EUR');
  await expect(lineOf(page, 'Distance')).toHaveText('Distance300.0 km');
  await takePicture(page, 'planner');

  // The night has no room for all: the last kWh costs what it costs by day.
  await page.getByRole('slider').press('ArrowLeft');
  // One step less takes 0.40 EUR off, from 11.20 to 10.80.
  await expect(lineOf(page, 'ECO')).toHaveText('ECO10.80 EUR');

  // By breakfast there is none of it left.
  await press(page, /^Charge by time/);
  // The field takes 24-hour time, however it is displayed. Nine o'clock is three hours after the
  // night's prices end.
  await page.locator('input[type=time]').fill('09:00');
  await expect(startInTheNight).toBeDisabled();
  await expect(alert(page, 'Charge by time: 10:00 PM - 6:00 AM')).toBeVisible();
  await takePicture(page, 'too-late');
});

test('the prices of the coming hours, and what is said when there are none', async ({
  page,
  backend,
}) => {
  const operation = 'tariffs.getTariffTouByEvseIdPricePeriods';
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openByCode(page, '5046');
  // Lined up before the prognosis is asked for. Prices can come only when all three failures are
  // used up.
  backend.control.answers({ operation, answers: Array(3).fill({ status: 500 }) });
  await page.getByRole('button', { name: 'Price prognosis' }).click();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(lineOf(page, '3:00 PM - 4:00 PM')).toContainText('0.21 EUR');
  // The sun pays at noon: what costs nothing isn't listed.
  await expect(page.getByText('12:00 PM - 1:00 PM')).toBeHidden();
  await takePicture(page, 'forecast');

  await page.getByRole('combobox', { name: 'Date' }).click();
  await page.getByRole('option').nth(1).click();
  // Today's noon was missing, so this line also proves that the list has changed to the other day.
  await expect(lineOf(page, '12:00 PM - 1:00 PM')).toContainText('0.21 EUR');
  await page.getByText('11:00 PM - 12:00 AM').scrollIntoViewIfNeeded();
  // The choice of the day stays in sight while the hours scroll, down to the last one.
  await expect(page.getByRole('combobox', { name: 'Date' })).toBeInViewport();
  await takePicture(page, 'forecast-scrolled');

  await goBack(page);
  await expect(page.getByRole('heading', { name: 'Start Session' })).toBeInViewport();
});

test('who is paid for charging in the sun sees it', async ({ page, backend }) => {
  const noon = {
    startTime: '12:00:00',
    endTime: '13:00:00',
    energyPerKwh: -0.05,
    connectionFee: 0,
  };
  const operation = 'tariffs.getTariffByTariffGroupPricePeriods';
  backend.control.answers({ operation, answers: [{ body: [noon] }] });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openByCode(page, '5051');
  await page.getByRole('button', { name: 'Price prognosis' }).click();
  await expect(page.getByText('-0.050 EUR')).toBeVisible();
  // A fee of nothing isn't mentioned. This is checked after the price is there, since on an empty
  // page it would pass too.
  await expect(page.getByText(/Connection fee/)).toBeHidden();
});

const DAY_MS = 24 * 3_600_000;

for (const [prices, charger] of [
  ['forecast by the hour', '5046'],
  ['of each day', '5051'],
] as const) {
  test(`after a night the prices ${prices} begin with the new day`, async ({ page, backend }) => {
    // Installed before the page loads, so that the app's dates and timers all follow this clock.
    await page.clock.install();
    await storeLogin(page, backend, 'full');
    await page.goto('/');
    await openByCode(page, charger);
    await page.getByRole('button', { name: 'Price prognosis' }).click();
    const day = page.getByRole('combobox', { name: 'Date' });
    await day.click();
    // The app's own label for the next day is kept for comparison, so no date has to be formatted
    // here. Escape then closes the list without choosing.
    const tomorrow = (await page.getByRole('option').nth(1).textContent())!;
    await page.keyboard.press('Escape');
    await expect(day).not.toContainText(tomorrow);

    await page.evaluate(() => window.device.background());
    // Backend and page move by the same day while the app is in the background. If only one did,
    // they would disagree about what today is.
    backend.control.clock({ advanceMs: DAY_MS });
    await page.clock.fastForward(DAY_MS);
    await page.evaluate(() => window.device.foreground());
    await expect(day).toContainText(tomorrow);
    await day.click();
    // The day that is over must be gone from the choice, not merely be deselected.
    await expect(page.getByRole('option').first()).toHaveText(tomorrow);
  });
}
