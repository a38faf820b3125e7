/*
 * Drives the frame around the app's sections: menu, tab bar, filters, ways back and the entries an
 * operator adds. A journey sets up the demo backend, enters with a stored login, a fresh sign-in
 * or as a guest, and then works the page through roles and visible text. Backend state is mostly
 * changed before the page loads, and answers are held back or failed where the order of events
 * matters. Since `test` comes from the harness, an error thrown or logged in the page fails a
 * journey even when its own expectations hold.
 */
import type { Page } from '@playwright/test';

import { acceptTerms } from './acceptTerms';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { closeMenu, goBack, heading, menu, openMenu, skipSignIn } from './onScreen';
import { signIn } from './signIn';
import { storeLogin } from './storeLogin';

/**
 * A string fits any part of a button's name, whatever the case, and the click refuses to choose
 * between several matches. A name passed here must therefore fit one button on the current screen.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
/**
 * Comparing this with an array of texts checks the number and the order of the tabs as well as
 * their wording.
 */
const tabs = (page: Page) => page.getByRole('tab');

test('each row of the menu opens its section, whose way back leads to the menu', async ({
  page,
  backend,
}) => {
  // The list below includes the voucher row, so the feature is switched on before the app loads.
  backend.control.changeState({
    path: 'settings.global.features.vouchers.isEnabled',
    value: true,
  });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  // Each round begins and ends in the open menu, so a way back that led elsewhere would make the
  // next press fail. Patterns stand for rows that are labelled with account data such as the card
  // or the currency, and whose text differs from the title of their section.
  for (const [row, title] of [
    [/Robin Vermeer/, 'My Profile'],
    [/visa/, 'Payment Methods'],
    [/EUR/, 'My Balance'],
    [/Subscription/, 'Subscriptions'],
    ['Charging History', 'Charging History'],
    ['Favorites', 'Favorites'],
    ['Redeem Voucher', 'Redeem Voucher'],
    ['RFID Cards', 'RFID Cards'],
    ['Settings', 'Settings'],
    ['Terms of Service', 'Terms of Service'],
  ] as const) {
    await press(page, row);
    await expect(heading(page, title)).toBeInViewport();
    await goBack(page);
  }
  await closeMenu(page);
  // A search by role passes over what is hidden from assistive technology, so the row may stay in
  // the document as long as it can't be reached.
  await expect(page.getByRole('button', { name: 'Favorites' })).toBeHidden();
});

test('menu and filters stay open for whoever presses their buttons twice', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'full');
  for (const [opener, content] of [
    ['More Options', 'Clear all'],
    ['Menu', 'Favorites'],
  ] as const) {
    // Loading anew gives the second opener a frame in which nothing is open yet.
    await page.goto('/');
    // The second press lands on the same spot, where the opened panel or its backdrop may lie by
    // then. It must not close what the first one opened.
    await page.getByRole('button', { name: opener }).dblclick();
    await expect(page.getByRole('button', { name: content })).toBeInViewport({ ratio: 1 });
  }
});

test('the way back closes menu and filters before what lies beneath', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  // Selecting the marker creates the layer that has to outlast both panels.
  await page.getByTestId('marker-pin-2').click();
  const place = page.getByText('Orderlaan 5');
  for (const [opener, content] of [
    ['More Options', 'Clear all'],
    ['Menu', 'Charging History'],
  ] as const) {
    // In the second round this also proves that the step back of the first round closed the
    // filters and nothing more.
    await expect(place).toBeInViewport();
    await press(page, opener);
    await expect(page.getByRole('button', { name: content })).toBeInViewport({ ratio: 1 });
    // This is the browser's own step back through its history, not the button in the app that
    // `goBack` stands for.
    await page.goBack();
    await expect(page.getByRole('button', { name: content })).not.toBeInViewport();
  }
  await expect(place).toBeInViewport();
  await page.goBack();
  await expect(place).not.toBeInViewport();
});

test('the second of two quick presses misses what the first has brought beneath the finger', async ({
  page,
  backend,
}) => {
  await storeLogin(page, backend, 'history');
  // So low that the sheet's button lies over the second row's.
  await page.setViewportSize({ width: 375, height: 516 });
  await page.goto('/');
  await openMenu(page);
  await press(page, 'My Balance');
  const rowButtons = page.getByRole('button', { name: 'Info' });
  // Measured before the sheet opens, as the raw mouse presses further down need the place of the
  // second row's button.
  const { x, y } = (await rowButtons.nth(1).boundingBox())!;
  await rowButtons.first().click();
  const close = page.getByRole('button', { name: 'Ok, got it' });
  await expect(close).toBeInViewport({ ratio: 1 });
  // The first press closes the sheet and the second falls on the row's button that was under it.
  // If it got through, a sheet would open again and its button would not stay hidden.
  await page.mouse.dblclick(x + 15, y + 15);
  await expect(close).toBeHidden();

  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await press(page, 'RFID Cards');
  await press(page, /^Key ring/);
  // Here the first press changes the section. The second must not trigger whatever Payment Methods
  // shows at the same place, or its heading would give way.
  await page.getByRole('button', { name: 'Change' }).dblclick();
  await expect(heading(page, 'Payment Methods')).toBeInViewport();
});

test('a way back that is pressed twice leads to the menu, not on to its first row', async ({
  page,
  backend,
}) => {
  // The clock is replaced before the page loads, so that the app's timers and animations obey it
  // from the start.
  await page.clock.install();
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await press(page, 'Charging History');
  await expect(heading(page, 'Charging History')).toBeInViewport();
  await expect(page.getByRole('button', { name: 'Favorites' })).toBeHidden();

  // The clock can only be moved forward here, so the target lies a minute ahead of real time. From
  // now on the page's time moves only when `runFor` is called.
  await page.clock.pauseAt(Date.now() + 60_000);
  const place = (await page.getByRole('button', { name: 'Go back' }).boundingBox())!;
  // Pressing by coordinates skips the checks of a locator click, which would wait for the button
  // to be still and uncovered. A finger doesn't wait either.
  const pressThere = () => page.mouse.click(place.x + 10, place.y + 10);
  await pressThere();
  // Time advances in steps of 20 ms until the menu comes into view, so the second press falls
  // early in the transition, when a row may already lie under the finger.
  await expect(async () => {
    await page.clock.runFor(20);
    await expect(page.getByText('Robin Vermeer')).toBeInViewport({ timeout: 100 });
  }).toPass();
  await pressThere();
  await page.clock.resume();
  // Had the second press opened the first row, the profile would now cover the menu and this row
  // could not be pressed.
  await press(page, 'Favorites');
  await expect(heading(page, 'Favorites')).toBeInViewport();
});

test('keys lead into the menu, not to what it covers, and back', async ({ page, backend }) => {
  const opener = menu(page);
  const search = page.getByTestId('SearchField');
  // An element that the browser bars from focus ignores `focus()` without an error, so the
  // expectation after each call tells whether the field can be reached.
  const tryToFocus = () => search.evaluate((field) => field.focus());
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await opener.press('Enter');
  await page.keyboard.press('Tab');
  await expect(page.locator('*:focus')).toContainText('Robin Vermeer');
  await tryToFocus();
  await expect(search).not.toBeFocused();

  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
  // The same attempt now succeeds, which shows that it was the open menu that kept the field out
  // of reach before.
  await tryToFocus();
  await expect(search).toBeFocused();
});

test('a section that was entered deeper leads back step by step', async ({ page, backend }) => {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  // The page can be loaded before the app has set up its receiver for notifications, and a call
  // made too early would throw.
  await page.waitForFunction(() => !!window.device.openNotification);
  const action = { name: 'TopUp3DS', params: { paymentTransactionId: 1 } };
  // The notification leads straight to topping up, though neither the menu nor My Balance has been
  // opened. Both must nevertheless turn up on the way back.
  await page.evaluate((data) => window.device.openNotification({ action: data }), action);
  await expect(heading(page, 'Top Up Balance')).toBeInViewport();
  await goBack(page);
  await expect(heading(page, 'My Balance')).toBeInViewport();
  await goBack(page);
  await expect(page.getByText('Charging History')).toBeInViewport();
});

test("the operator's links open in the app, in the browser, or say that they can't", async ({
  page,
  backend,
}) => {
  const elsewhere = `${backend.url}/documents/terms/3/en`;
  // The items cover a page shown inside the app, a document that is handed to the device, an entry
  // without an address, and one that has neither text nor address.
  backend.control.changeState({
    path: 'content.en.customMenuItems',
    value: [
      { id: 1, text: 'Charging tips', url: `${backend.url}/web-apps/tips` },
      { id: 2, text: 'Elsewhere', url: elsewhere },
      { id: 3, text: 'Nowhere' },
      { id: 4 },
    ],
  });
  await page.goto('/');
  await press(page, 'Netherlands');
  await skipSignIn(page);
  await acceptTerms(page);
  await openMenu(page);
  await press(page, 'Nowhere');
  await expect(page.getByText('Something went wrong. Please try again')).toBeVisible();
  await press(page, 'Elsewhere');
  const calls = await page.evaluate(() => window.device.calls());
  // The device double records its calls, and the link may stand among others, so the list only has
  // to contain it.
  expect(calls).toContainEqual({ name: 'links.open', args: [elsewhere] });
  await press(page, 'Charging tips');
  // The menu's entries vanish because the tips open within the app and cover them.
  await expect(page.getByText('Elsewhere')).toBeHidden();
});

test('a guest is asked nothing of an account, and can sign in from the menu', async ({
  page,
  backend,
}) => {
  await page.goto('/');
  await press(page, 'Netherlands');
  await skipSignIn(page);
  await acceptTerms(page);
  await openMenu(page);
  await press(page, 'Terms of Service');
  await goBack(page);
  const asked = backend.control.log().map(({ operation }) => operation);
  // Proves that the log has been filled, as the next expectation would also hold for an empty one.
  expect(asked).toContain('bootstrap.getPriceFieldsFormatter');
  // Comparing the filtered list with an empty one makes a failure name the operations that should
  // not have been asked.
  expect(
    asked.filter((operation) => /topUp|invoice|subscription|AutoCharge/i.test(operation)),
  ).toEqual([]);
  await press(page, 'Login or Sign-up');
  await expect(page.getByText('Skip for now')).toBeVisible();
});

test('who is charging begins with that; afterwards, what he has reserved is one press away', async ({
  page,
  backend,
}) => {
  const selected = page.getByRole('tab', { selected: true });
  const operation = 'reservations.getActiveReservation';
  // With `repeat` the reservation stays unreadable until the answers are replaced, so the middle
  // tab falls back to the scanner once the charge is over.
  backend.control.answers({ operation, answers: [{ status: 503 }], repeat: true });
  await storeLogin(page, backend, 'busy');
  await page.goto('/');
  await expect(selected).toHaveText('Charging...');
  await expect(tabs(page)).toHaveText(['Find Charger', 'Charging...', 'Help']);

  backend.control.session({ email: 'busy@demo.test', do: 'finish' });
  await expect(heading(page, 'Session Summary')).toBeInViewport();
  await goBack(page);
  await expect(tabs(page)).toHaveText(['Find Charger', 'Scan QR', 'Help']);
  // It couldn't be read at the start.
  backend.control.answers({ operation, answers: [] });
  // Returning to the foreground makes the app read the reservation again, without a reload.
  await page.evaluate(() => {
    window.device.background();
    window.device.foreground();
  });
  await expect(tabs(page)).toHaveText(['Find Charger', 'Reserving ...', 'Help']);
  // The tab changes its label but doesn't take the selection away from the map, unlike a running
  // charge at the start.
  await expect(selected).toHaveText('Find Charger');
  await page.getByRole('tab', { name: 'Reserving ...' }).click();
  await expect(heading(page, 'Start Session')).toBeInViewport();
  await expect(selected).toHaveText('Find Charger');
  await goBack(page);
  await expect(menu(page)).toBeInViewport();
});

test('the operator decides about scanner and help', async ({ page, backend }) => {
  const { changeState } = backend.control;
  const scanner = 'settings.global.features.qrScanner';
  changeState({ path: `${scanner}.isQRScannerDisabled`, value: true });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await expect(tabs(page)).toHaveText(['Find Charger', 'Enter ID', 'Help']);

  changeState({ path: `${scanner}.shouldRemoveEnterIdManually`, value: true });
  changeState({ path: 'content.en', value: { faq: [], helpCenter: {} } });
  // The settings changed while the page was open, and the reload makes the app start with them.
  await page.reload();
  await expect(tabs(page)).toHaveText(['Find Charger']);
  // A charger's link still has to work when neither scanner nor manual entry is offered.
  await page.evaluate(() => window.device.openLink('https://charge.demo.test/public/cs/5001'));
  await expect(page.getByText('ID: 5001')).toBeInViewport();
});

test("the operator's page greets a member after his login, and not again", async ({
  page,
  backend,
}) => {
  const greetings = () => callsOf(backend, 'embeddedWebApps.getEmbeddedUrlTrigger');
  backend.control.changeState({ path: 'accounts.full.profile.userGroupIds', value: [7] });
  await page.goto('/');
  await press(page, 'Netherlands');
  await signIn(page);
  await expect(tabs(page).first()).toBeVisible();
  // Polled because the greeting may be requested shortly after the tabs appear.
  await expect.poll(greetings).toHaveLength(1);

  await page.reload();
  await openMenu(page);
  await expect(page.getByText('Robin Vermeer')).toBeVisible();
  // The log still holds the call made before the reload, so one entry in total means that none was
  // added. The member's name, awaited above, shows that his profile has been read again by then.
  expect(greetings()).toHaveLength(1);
});

test("the balance's history comes after what stands above it", async ({ page, backend }) => {
  backend.control.answers({
    operation: 'vouchers.getProfileVouchers',
    answers: [{ hold: 'late' }],
  });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await press(page, 'My Balance');
  // The progress bar proves that the page is open and waiting. Without it, the missing history
  // could merely mean that nothing had been drawn yet.
  await expect(page.getByRole('progressbar')).toBeInViewport();
  await expect(page.getByText('History:')).toHaveCount(0);
  backend.control.release({ hold: 'late' });
  // Being in the document is enough, since the history may begin below the edge of the screen.
  await expect(page.getByText('History:')).toBeAttached();
});

test('what comes late pushes nothing away that a finger aims at', async ({ page, backend }) => {
  for (const operation of [
    'subscriptions.getSubscriptionPlans',
    'sessions.getProfileSessionStats',
  ]) {
    // Both operations share the name of their hold, so a single release lets them go together.
    backend.control.answers({ operation, answers: [{ hold: 'late' }] });
  }
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await expect(page.getByText('Subscription', { exact: true })).toBeVisible();

  await press(page, 'Charging History');
  const view = page.getByRole('button', { name: 'View' }).first();
  await expect(view).toBeInViewport();
  const place = await view.boundingBox();
  backend.control.release({ hold: 'late' });
  // The second measurement means something only after the late parts have arrived, which the
  // vanished progress bars show.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // Compares exact positions, so even a shift of one pixel fails.
  expect((await view.boundingBox())!.y).toBe(place!.y);
});
