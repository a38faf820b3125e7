/*
 * Drives the balance screens from end to end: history, receipts, vouchers and the automatic
 * top-up. A test sets up or scripts the demo backend, comes in through the menu with
 * `openFromMenu`, and then compares what the screen shows with the calls that the backend has
 * logged. State changed before the app opens is what it starts from; state changed later plays the
 * part of something that happens elsewhere meanwhile. Answers that are held keep a request open
 * until `release`, so that the moments in between can be looked at.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf, untilAnswered } from './callsOf';
import { expect, test } from './harness';
import { alert, button, goBack, openMenu, press, pressBeside, title } from './onScreen';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const HOST = 'https://charge.demo.test/';
const HISTORY = 'payment.getProfileBalanceHistory';
const REDEEM = 'payment.createProfileRedeemVoucher';

/**
 * The login is stored before the page loads, so that the app starts signed in and the menu can be
 * opened at once. The row is found by a pattern, as its name may hold more than the word looked
 * for.
 */
async function openFromMenu(page: Page, backend: DemoBackend, account: string, item: RegExp) {
  await storeLogin(page, backend, account);
  await page.goto('/');
  await openMenu(page);
  await press(page, item);
}

test('the balance shows its history to the end, each operation once, while money comes in', async ({
  page,
  backend,
}) => {
  const path = 'wallets.history.operations';
  const operations = backend.control.state({ path }) as { amount: number }[];
  // Some backends write what was taken off with a minus.
  operations[2]!.amount *= -1;
  // A copy of the newest operation goes in front. Its own note tells it from the one it was copied
  // from.
  const value = [{ ...operations[0], note: 'New' }, ...operations];
  const payload = { balance: 3, currency: { id: 1 } };
  // The list grows at the worst moment: the first page is there, the second is asked for but not
  // yet answered. Everything moves down one place, so an operation already shown can come again at
  // the top of page two. `value` is made once outside, so a second request for that page adds no
  // further row.
  await page.route(/balance-history\?page=2/, (route) => {
    backend.control.changeState({ path, value });
    backend.control.event({ event: 'listenToBalanceChanged', email: 'history', payload });
    return route.continue();
  });
  await openFromMenu(page, backend, 'history', /Balance/);
  const rows = page.getByTestId('HistoryItemGroup');
  // Scrolling to the last row is what brings more rows, so it has to be done anew until all are
  // there. The short timeout ends a fruitless count quickly and lets the next scroll begin.
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    await expect(rows).toHaveCount(26, { timeout: 300 });
  }).toPass();
  const texts = await rows.allTextContents();
  // The count alone would also be right if one row came twice and another were lost. 26 different
  // texts rule that out.
  expect(new Set(texts).size).toBe(26);
  // The operation whose sign was turned stood at index 2 and has moved to 3 behind the new one.
  // The pattern wants a character other than a minus before the minus, so "--4.25" fails.
  expect(texts[3]).toMatch(/[^-]-4\.25/);
});

test('an operation has its receipt or what the operator says about it', async ({
  page,
  backend,
}) => {
  await openFromMenu(page, backend, 'history', /Balance/);
  await page.getByRole('button', { name: 'Info' }).first().click();
  await expect(page.getByText(/blocked for 35 minutes/)).toBeInViewport();
  await takePicture(page, 'info');
  await press(page, 'Ok, got it');
  // The wait begins before the press, as a download that starts at once would otherwise be missed.
  // It is awaited only after the press.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Receipt' }).first().click();
  expect((await download).suggestedFilename()).toMatch(/^top-up-\d+\.pdf$/);
});

test('a voucher is redeemed once, and its money shows', async ({ page, backend }) => {
  await openFromMenu(page, backend, 'full', /Voucher/);
  const field = page.getByRole('textbox', { name: 'Enter Voucher Code:' });
  await expect(button(page, 'Redeem Voucher').last()).toBeDisabled();
  await field.fill('GIFT5');
  await press(page, 'Redeem Voucher');
  await expect(alert(page, 'This voucher has been used.')).toBeVisible();
  await takePicture(page, 'refused');

  await field.fill('GIFT10');
  // The voucher is carried out, but the app hears a 504. It has to find out from the balance what
  // became of it, instead of sending the code again.
  const answers = [{ carriedOut: true, status: 504 }];
  backend.control.answers({ operation: REDEEM, answers });
  await press(page, 'Redeem Voucher');
  await expect(title(page, 'My Balance')).toBeInViewport();
  await expect(page.getByText('20.00 EUR').first()).toBeVisible();
  // One call for GIFT5 and one for GIFT10. A repeat after the 504 would make three.
  expect(callsOf(backend, REDEEM)).toHaveLength(2);
});

test('a voucher of which nobody can tell shows where its money would be', async ({
  page,
  backend,
}) => {
  await openFromMenu(page, backend, 'full', /Voucher/);
  await page.getByRole('textbox', { name: 'Enter Voucher Code:' }).fill('GIFT10');
  // The history fails as well, so the app can't look up whether the voucher counted. It may then
  // call it neither redeemed nor refused.
  backend.control.answers({ operation: HISTORY, answers: [{ status: 500 }] });
  backend.control.answers({ operation: REDEEM, answers: [{ carriedOut: true, status: 504 }] });
  await press(page, 'Redeem Voucher');
  await expect(alert(page, 'Your payment is being processed.')).toBeVisible();
  await expect(page.getByTestId('CurrentBalanceSection')).toContainText('20.00 EUR');
});

test('a voucher that comes by link is redeemed at each visit, but moves nobody who has left', async ({
  page,
  backend,
}) => {
  await openFromMenu(page, backend, 'full', /Voucher/);
  // The address goes in as an argument, because the function runs in the page, where `HOST`
  // doesn't exist.
  const open = (code: string) =>
    page.evaluate((url) => window.device.openLink(url), `${HOST}public/v/${code}`);
  await goBack(page);
  await press(page, /Settings/);
  // The answer is held so that the driver can leave while the voucher is still on its way.
  backend.control.answers({ operation: REDEEM, answers: [{ hold: 'voucher' }] });
  await open('GIFT10');
  // The outer list holds the calls, the inner one the arguments of a call. Waiting here makes sure
  // that the request has left before the driver does.
  await expect.poll(() => callsOf(backend, REDEEM)).toEqual([[{ voucher: 'GIFT10' }]]);
  await goBack(page);
  backend.control.release({ hold: 'voucher' });
  await expect(alert(page, 'The voucher value will be deposited to your balance.')).toBeVisible();
  // This proves something only after the message above: before the answer is there, nobody would
  // have been moved anyway.
  await expect(title(page, 'My Balance')).toHaveCount(0);

  await open('GIFT20');
  await expect(title(page, 'My Balance')).toBeInViewport();
  await expect(page.getByText('Time-limited vouchers:')).toBeVisible();
  expect(callsOf(backend, REDEEM)).toEqual([[{ voucher: 'GIFT10' }], [{ voucher: 'GIFT20' }]]);
});

// The two sides of the threshold of 10.00. A balance of 10 has reached it already, so switching on
// buys at once; 10.01 has not, so the top-up is only set up for later. `as const` keeps each row a
// tuple, so that the three values keep their own types.
for (const [balance, operation, text] of [
  [10, 'topUps.createTopUpPurchase', /will be charged 10\.00.* credited with 12\.00.* again/],
  [10.01, 'topUps.createTopUpAutoTopUp', /^When your balance reaches 10\.00/],
] as const) {
  test(`at ${balance} an automatic top-up calls ${operation}`, async ({ page, backend }) => {
    const path = 'accounts.full.profile.balances.0.amount';
    backend.control.changeState({ path, value: balance });
    // What he has is known without them.
    backend.control.answers({ operation: 'cache.getCurrencies', answers: [{ hold: 'late' }] });
    await openFromMenu(page, backend, 'full', /Balance/);
    await press(page, 'Settings');
    const toggle = page.getByRole('switch', { name: 'Enable Top Up' });
    await toggle.click();
    await page.getByRole('radio').nth(1).click();
    await expect(page.getByText(text)).toBeInViewport();
    await takePicture(page, 'sheet');
    // The button has to be at rest before the answers are scripted, so that the first of them goes
    // to the look that the press takes.
    await expect(button(page, 'Confirm').locator('[role=progressbar]')).toHaveCount(0);
    // The press looks once more. What he has switched on shows before the next answer.
    const answers = [{}, { hold: 'status' }];
    backend.control.answers({ operation: 'topUps.getTopUpStatus', answers });
    await press(page, 'Confirm');
    await expect(page.getByTestId('AutoTopUpSection')).toContainText('12.00 EUR');
    // The pattern fits both the purchase and the setting up, so the list also shows if the app has
    // called the wrong one, or both.
    const writes = /createTopUp/;
    const asked = backend.control.log().filter((entry) => writes.test(entry.operation));
    expect(asked.map((entry) => entry.operation)).toEqual([operation]);
  });
}

test('an automatic top-up is not switched off before it is on', async ({ page, backend }) => {
  const operation = 'topUps.createTopUpAutoTopUp';
  const path = 'accounts.full.profile.balances.0.amount';
  // 50 is well above the threshold, so the press sets the top-up up and buys nothing.
  backend.control.changeState({ path, value: 50 });
  backend.control.answers({ operation, answers: [{ hold: 'switch' }] });
  await openFromMenu(page, backend, 'full', /Balance/);
  await press(page, 'Settings');
  const toggle = page.getByRole('switch', { name: 'Enable Top Up' });
  await toggle.click();
  await page.getByRole('radio').nth(1).click();
  await press(page, 'Confirm');
  // The sheet is closed only once the call is out. Closed earlier, it would test a press that
  // asked for nothing.
  await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
  await pressBeside(page.getByRole('dialog'));
  await expect(button(page, 'Cancel')).toHaveCount(0);
  // The request outlives its sheet. Until it is answered the switch stays locked, or a second
  // press could ask to switch off what isn't on yet.
  await expect(toggle).toBeDisabled();
  backend.control.release({ hold: 'switch' });
  await expect(page.getByTestId('AutoTopUpSection')).toContainText('12.00 EUR');
});

test('an automatic top-up that another phone has switched on buys nothing here', async ({
  page,
  backend,
}) => {
  await openFromMenu(page, backend, 'full', /Balance/);
  await press(page, 'Settings');
  const toggle = page.getByRole('switch', { name: 'Enable Top Up' });
  await toggle.click();
  await page.getByRole('radio').nth(1).click();
  await expect(button(page, 'Confirm')).toBeInViewport();
  // A request still under way could bring the other phone's change to the app before the press.
  // The press itself has to find it.
  await untilAnswered(backend);
  backend.control.changeState({ path: 'wallets.full.automaticPackage', value: 5 });
  await press(page, 'Confirm');
  await expect(button(page, 'Confirm')).toHaveCount(0);
  // The package chosen on the other phone shows as chosen here, though no purchase was made.
  await expect(page.getByRole('radio').nth(1)).toBeChecked();
  expect(callsOf(backend, 'topUps.createTopUpPurchase')).toEqual([]);
});

test('an automatic top-up buys only at the balance that its sheet names', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  control.changeState({ path: 'accounts.full.profile.balances.0.amount', value: 50 });
  await openFromMenu(page, backend, 'full', /Balance/);
  await press(page, 'Settings');
  await page.getByRole('switch', { name: 'Enable Top Up' }).click();
  await page.getByRole('radio').nth(1).click();
  await expect(page.getByText(/^When your balance reaches 10\.00/)).toBeInViewport();
  await expect(button(page, 'Confirm')).toBeEnabled();
  // With the threshold at 60 a balance of 50 is suddenly low enough to buy. The driver has agreed
  // to 10.00, so the press only renews the text and leaves him to confirm again.
  control.changeState({ path: 'topUps.threshold', value: '60' });
  await press(page, 'Confirm');
  await expect(page.getByText(/will be charged 10\.00.* reaches 60\.00/)).toBeInViewport();
  expect(control.log().filter(({ operation }) => /createTopUp/.test(operation))).toEqual([]);
});

test('an automatic top-up that can not be switched off stays on, and says so', async ({
  page,
  backend,
}) => {
  const operation = 'topUps.deleteTopUpAutoTopUp';
  await openFromMenu(page, backend, 'auto', /Balance/);
  await press(page, 'Settings');
  const toggle = page.getByRole('switch', { name: 'Enable Top Up' });
  await expect(toggle).toBeChecked();
  // Several failures in a row, since a single one would stay unseen if the call is repeated
  // without the driver.
  backend.control.answers({ operation, answers: Array(6).fill({ status: 500 }) });
  await toggle.click();
  await expect(toggle).toBeDisabled();
  // The switch shows off as soon as it is pressed, before the backend has agreed. The failure has
  // to turn it back, together with the chosen package.
  await expect(toggle).not.toBeChecked();
  await expect(alert(page, /^Failed to fulfill your request/)).toBeVisible();
  await expect(toggle).toBeChecked();
  await expect(page.getByRole('radio').nth(1)).toBeChecked();
  await takePicture(page, 'still-on');

  await toggle.click();
  await expect(toggle).not.toBeChecked();
  await expect(toggle).toBeEnabled();
  await goBack(page);
  await expect(page.getByTestId('AutoTopUpSection')).toContainText('Off');
});

test('an automatic top-up is on as long as it is not off', async ({ page, backend }) => {
  const operation = 'topUps.deleteTopUpAutoTopUp';
  await openFromMenu(page, backend, 'auto', /Balance/);
  await press(page, 'Settings');
  backend.control.answers({ operation, answers: [{ hold: 'off' }] });
  const toggle = page.getByRole('switch', { name: 'Enable Top Up' });
  await toggle.click();
  await expect.poll(() => callsOf(backend, operation)).toHaveLength(1);
  await goBack(page);
  const row = page.getByTestId('AutoTopUpSection');
  // The row tells what is in force, not what has been asked for: while the answer is held, the
  // top-up is still on.
  await expect(row).toContainText('12.00 EUR');
  await press(page, 'Settings');
  // The screen was left and opened anew, so the lock can't live in the screen alone.
  await expect(toggle).toBeDisabled();
  await goBack(page);
  backend.control.release({ hold: 'off' });
  await expect(row).toContainText('Off');
});

test('a voucher redeemed beside an open top-up leaves one balance', async ({ page, backend }) => {
  await openFromMenu(page, backend, 'full', /Balance/);
  await press(page, 'Top Up');
  await page.evaluate((url) => window.device.openLink(url), `${HOST}public/v/GIFT10`);
  await expect(title(page, 'My Balance')).toBeInViewport();
  // This counts what is in the page, visible or not, so a second balance hidden behind the first
  // is found too.
  await expect(page.getByTestId('CurrentBalanceSection')).toHaveCount(1);
  await goBack(page);
  // A single step back leads to the menu, so the open top-up is no longer in between.
  await expect(button(page, 'Charging History')).toBeInViewport();
});
