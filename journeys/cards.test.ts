/*
 * Takes RFID cards and recognised cars through their whole life on an account: held to a reader,
 * typed in, changed, paid for and removed. `openCards` signs in and opens the list, and
 * `goToReader` goes on from there to a charger by scanning its sticker. The number on the sticker
 * decides how the reader behaves, and scripted answers add delays and failures. Many tests end by
 * counting the calls to register, cancel or delete, since a reader left waiting or a card wrongly
 * removed wouldn't show on the screen.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { button, closeMenu, endButton, goBack, heading, openMenu, press } from './onScreen';
import { storeLogin } from './storeLogin';

const REGISTER = 'rfid.createProfileRfidRegister';
const CANCEL = 'rfid.deleteProfileRfidRegister';
const DELETE = 'rfid.deleteProfileRfid';

/**
 * A number and a space may stand before the name, as in "12 Key ring". The anchors keep out
 * buttons that merely contain the name, such as "Remove: Key ring". The name goes into the pattern
 * as it is, so characters with a meaning there would count as such.
 */
const card = (page: Page, name: string) => button(page, new RegExp(`^(\\d+ )?${name}$`)).last();
const alert = (page: Page) => page.getByRole('alert').filter({ visible: true });

/**
 * `row` serves both as the entry in the menu and as the heading of the screen, so it has to be a
 * text that the two share.
 */
async function openCards(page: Page, backend: DemoBackend, row = 'RFID Cards') {
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await press(page, row);
  await expect(heading(page, row)).toBeInViewport();
}

/** The driver stands at the charger, with a card in his hand. */
async function goToReader(page: Page, number: string) {
  await press(page, 'Add RFID Tag');
  await press(page, 'Scan QR Code');
  // The code is handed over once the scanner is on the screen, since before that nothing is there
  // to read it.
  await page.getByTestId('scanner').waitFor();
  const sticker = `https://charge.demo.test/public/cs/${number}`;
  await page.evaluate((link) => window.device.scan(link), sticker);
}

/** The charger waits no longer than so many seconds. */
const waitOnly = ({ control }: DemoBackend, timeout: number) =>
  control.answers({ operation: REGISTER, answers: [{ carriedOut: true, body: { timeout } }] });

test('a card held to the reader comes onto the account once, and the next one begins anew', async ({
  page,
  backend,
}) => {
  await openCards(page, backend);
  await goToReader(page, '5001');
  await expect(page.getByText(/^Time remaining/)).toBeVisible();
  // The charger goes out of use and comes back while it waits for the card. That is no reason to
  // begin anew, which the single call to register below confirms.
  for (const event of ['listenToEVSEUnavailable', 'listenToEVSEAvailable'] as const) {
    backend.control.event({ event, payload: { location_id: 1, evse_id: '13' } });
  }
  await expect(page.getByText(/^RFID tag detected/)).toBeVisible();
  expect(callsOf(backend, REGISTER)).toEqual([[{ evse_identifier: '5001' }]]);
  await page.getByRole('textbox', { name: 'Tag Name' }).fill('Glove box');
  await press(page, 'Add RFID Tag');
  await expect(card(page, 'Glove box')).toBeVisible();

  await goToReader(page, '5003');
  await expect(page.getByText(/^Time remaining/)).toBeVisible();
  await press(page, 'Cancel');
  await expect(page.getByTestId('scanner')).toBeVisible();
  // One cancel for the second reader. The first ended with a card, so there was nothing to call
  // off.
  expect(callsOf(backend, CANCEL)).toHaveLength(1);
});

test('a card that somebody has already is refused', async ({ page, backend }) => {
  await openCards(page, backend);
  await goToReader(page, '5002');
  await expect(page.getByText(/already registered to another account/)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(card(page, 'Key ring')).toBeVisible();
  // The card belongs to somebody else. Leaving this screen must not try to take it off an account,
  // as leaving with a new card does.
  expect(callsOf(backend, DELETE)).toEqual([]);
});

test('a reader to which nobody holds a card says so, and is asked again', async ({
  page,
  backend,
}) => {
  await openCards(page, backend);
  // The short wait holds for one call. The second try gets the usual time, so it can be seen
  // counting down again.
  waitOnly(backend, 1);
  await goToReader(page, '5003');
  await expect(page.getByText(/^No RFID tag was recognized/)).toBeVisible();
  await press(page, 'Try Again');
  await expect(page.getByText(/^Time remaining/)).toBeVisible();
  expect(callsOf(backend, REGISTER)).toHaveLength(2);
});

/**
 * Puts a card on the account behind the app's back: the state changes, but no event is sent. The
 * cards that are there already are kept, as the new value replaces the whole list.
 */
const addUnheard = ({ control }: DemoBackend) => {
  const path = 'accounts.full.tags';
  const tag = { id: 20, type: 'rfid', status: 'active' };
  control.changeState({ path, value: [...(control.state({ path }) as object[]), tag] });
};

// Three occasions to look at the list without being told. In the first the time has to run out, so
// it is short, yet long enough to see the countdown and add the card. The others wait 60 seconds,
// so that the end of the time can't be what finds the card. `satisfies` gives the functions the
// types of their parameters.
for (const [until, timeout, miss] of [
  ['the time is over', 5, async (_page, backend) => addUnheard(backend)],
  [
    'the live connection is back',
    60,
    async (_page, backend) => {
      // The card has to come while the line is down. Added before or after, it wouldn't show that
      // the return of the connection makes the app look.
      backend.control.live({ connected: false });
      addUnheard(backend);
      backend.control.live({ connected: true });
    },
  ],
  [
    'the driver looks at the app again',
    60,
    async (page, backend) => {
      // The same order as above: the card comes while the app is in the background, and coming
      // back is what finds it.
      await page.evaluate(() => window.device.background());
      addUnheard(backend);
      await page.evaluate(() => window.device.foreground());
    },
  ],
] satisfies [string, number, (page: Page, backend: DemoBackend) => Promise<void>][]) {
  test(`a card of which no event tells is found once ${until}`, async ({ page, backend }) => {
    await openCards(page, backend);
    waitOnly(backend, timeout);
    await goToReader(page, '5003');
    await expect(page.getByText(/^Time remaining/)).toBeVisible();
    await miss(page, backend);
    await expect(page.getByText(/^RFID tag detected/)).toBeVisible();
  });
}

test('who is led elsewhere leaves no reader waiting', async ({ page, backend }) => {
  await openCards(page, backend);
  // The charger is already waiting, but the app hasn't heard so yet. This is the gap in which the
  // driver is led away.
  backend.control.answers({ operation: REGISTER, answers: [{ carriedOut: true, hold: 'slow' }] });
  await goToReader(page, '5003');
  await expect.poll(() => callsOf(backend, REGISTER)).toHaveLength(1);
  const action = { name: 'TopUp3DS', params: { paymentTransactionId: 1 } };
  await page.evaluate((data) => window.device.openNotification({ action: data }), action);
  await expect(heading(page, 'Top Up Balance')).toBeInViewport();
  backend.control.release({ hold: 'slow' });
  // The cancel can follow only once the late answer is there. The app has to send it although the
  // screen that asked is no longer in front.
  await expect.poll(() => callsOf(backend, CANCEL)).toHaveLength(1);

  await goBack(page);
  await goBack(page);
  await press(page, 'RFID Cards');
  await expect(card(page, 'Key ring')).toBeVisible();
  await goBack(page);
  await expect(button(page, 'Charging History')).toBeInViewport();
  // Coming back to the cards doesn't start the reader again.
  expect(callsOf(backend, REGISTER)).toHaveLength(1);
});

test("a reader that can't be asked is no card that wasn't recognised", async ({
  page,
  backend,
}) => {
  await openCards(page, backend);
  const body = { message: 'The reader is being cleaned.' };
  // First a refusal with words of its own, which are shown as they are. Then a success that leaves
  // zero seconds, in which no card could be held: that counts as a failure, not as a card that
  // wasn't recognised.
  const answers = [{ status: 422, body }, { body: { timeout: 0 } }];
  backend.control.answers({ operation: REGISTER, answers });
  await goToReader(page, '5003');
  await expect(alert(page).first()).toContainText(body.message);
  await press(page, 'Try Again');
  await expect(alert(page).first()).toContainText('Something went wrong');
  await expect(page.getByText(/No RFID tag|Timeout/)).toBeHidden();

  await press(page, 'Try Again');
  // Scripted for good, so that each attempt to cancel fails.
  backend.control.answers({ operation: CANCEL, answers: [{ status: 500 }], repeat: true });
  await expect(page.getByText(/^Time remaining/)).toBeVisible();
  await press(page, 'Cancel');
  // The first cancel fails and leaves the driver on the screen with a choice. The second lets him
  // out to the scanner even though the backend still refuses, so he isn't shut in.
  await expect(button(page, 'Try Again')).toBeVisible();
  await press(page, 'Cancel');
  await expect(page.getByTestId('scanner')).toBeVisible();
});

test("another operator's charger takes no cards", async ({ page, backend }) => {
  await openCards(page, backend);
  backend.control.changeState({
    path: 'locations.1.zones.0.evses.0.roamingEvseId',
    value: 'NL*RMG*E1',
  });
  await goToReader(page, '5001');
  await expect(alert(page)).toContainText('only be added to local charging stations');
  // The app refuses by itself, before any reader has been asked to wait.
  expect(callsOf(backend, REGISTER)).toEqual([]);
});

test('who gives up a new card takes it off his account again', async ({ page, backend }) => {
  await openCards(page, backend);
  await goToReader(page, '5001');
  await expect(page.getByText(/^RFID tag detected/)).toBeVisible();
  // The first attempt to take the card off fails. The screen has to stay, or the card would remain
  // on the account without the driver knowing.
  backend.control.answers({ operation: DELETE, answers: [{ status: 500 }] });
  await page.keyboard.press('Escape');
  await expect(alert(page)).toContainText('Something went wrong');
  await page.keyboard.press('Escape');
  await expect(card(page, 'Key ring')).toBeVisible();
  // The list ends with the same card as before, so the new one is gone.
  await expect(button(page, /^Remove: /).last()).toHaveAccessibleName('Remove: Holiday card');
});

test('a card is added by its number, changed and removed, and the backend can object', async ({
  page,
  backend,
}) => {
  await openCards(page, backend);
  await press(page, 'Enter RFID Tag Manually');
  await page.getByLabel('RFID Tag #').fill('nonsense');
  await page.getByLabel('Tag Name').fill('Spare');
  await press(page, 'Add RFID Tag');
  // The objection leaves the form open with its name filled in, so below only the number is typed
  // again.
  await expect(page.getByText('This is no card number.').first()).toBeVisible();
  await page.getByLabel('RFID Tag #').fill('04A2B3');
  await press(page, 'Add RFID Tag');

  await card(page, 'Spare').click();
  await page.getByLabel('Tag Name').fill('Reserve');
  await page.getByRole('combobox', { name: 'Status' }).click();
  await page.getByRole('option', { name: 'Suspended' }).click();
  // The choice has to show before saving, or the press could send the old status.
  await expect(page.getByRole('combobox', { name: 'Status' })).toHaveText('Suspended');
  backend.control.answers({ operation: 'rfid.updateProfileRfid', answers: [{ status: 500 }] });
  await press(page, 'Save');
  await expect(alert(page).first()).toContainText('Something went wrong');
  await press(page, 'Save');
  await expect(card(page, 'Reserve')).toBeVisible();

  const body = { message: 'A charge is under way with this card.' };
  // The reason comes from the backend and has to show in the dialog, which stays open so that the
  // same button can be pressed again.
  backend.control.answers({ operation: DELETE, answers: [{ status: 409, body }] });
  await press(page, 'Remove: Reserve');
  await press(page, 'Remove RFID Tag');
  await expect(page.getByRole('dialog')).toContainText(body.message);
  await press(page, 'Remove RFID Tag');
  await expect(card(page, 'Reserve')).toBeHidden();
});

test('what pays for one card pays for no other', async ({ page, backend }) => {
  await openCards(page, backend);
  await card(page, 'Company car').click();
  // This card is paid for by something other than the default. Looking at it and leaving must not
  // carry that over to the cards added next.
  await expect(page.getByText('Veldhaven Works', { exact: true })).toBeVisible();
  await press(page, 'Cancel');

  // A new one is paid by the default method, unless the driver wants another.
  for (const [name, choice] of [
    ['Spare', undefined],
    ['Second', /4444/],
    ['Third', undefined],
  ] as const) {
    await press(page, 'Enter RFID Tag Manually');
    await page.getByLabel('RFID Tag #').fill(`04A2B${name.length}`);
    await page.getByLabel('Tag Name').fill(name);
    if (choice) {
      await press(page, 'Change');
      await page.getByRole('radio', { name: choice }).click();
      // Choosing a method leads away from the form and back. What was typed before has to survive
      // that.
      await expect(page.getByLabel('Tag Name')).toHaveValue(name);
    }
    await expect(page.getByText(choice ?? /4242/).last()).toBeInViewport();
    await press(page, 'Add RFID Tag');
    await expect(card(page, name)).toBeVisible();
  }
  const sent = callsOf(backend, 'rfid.createProfileRfids');
  // The default is 41, and 77 is the one chosen for the second card. The third falls back to 41,
  // so a choice doesn't stick. Only the method is compared; whatever else was sent may differ.
  const methods = [41, 77, 41].map((payment_method) => [
    expect.objectContaining({ payment_method }),
  ]);
  expect(sent).toEqual(methods);

  await card(page, 'Second').click();
  await page.getByLabel('Tag Name').fill('Two');
  await press(page, 'Save');
  await expect(card(page, 'Two')).toBeVisible();
  const [, changes] = callsOf(backend, 'rfid.updateProfileRfid')[0]!;
  // Compared in full: renaming sends the card's own method 77 along, and not the default 41.
  expect(changes).toEqual({ name: 'Two', status: 'active', payment_method: 77 });
});

test('an expired card can only be looked at', async ({ page, backend }) => {
  await openCards(page, backend);
  await card(page, 'Holiday card').click();
  await expect(page.getByLabel('Tag Name')).not.toBeEditable();
  await expect(button(page, 'Save')).toBeDisabled();
  // No choice is offered at all, not even a disabled one.
  await expect(page.getByRole('combobox')).toHaveCount(0);
  await press(page, 'Cancel');
  await expect(card(page, 'Key ring')).toBeVisible();
});

test('a car that a charger has just recognised is named, though the list is late', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  const email = 'full';
  await openCards(page, backend, 'Autocharge');
  // The list has now been loaded once without the new car, so what the app remembers of it is out
  // of date when the car is recognised.
  await expect(card(page, 'Van')).toBeVisible();
  await goBack(page);
  control.session({ email, do: 'start', evseId: 58 });
  control.session({ email, do: 'plugIn' });
  await closeMenu(page);
  await page.getByRole('tab', { name: 'Charging...' }).click();
  // Held before the car is recognised, so that the request which would bring its name is the one
  // that waits.
  control.answers({ operation: 'rfid.getProfileRfids', answers: [{ hold: 'list' }] });
  control.session({ email, do: 'detectVehicle' });
  await press(page, 'Confirm');
  // Until the list is there the screen has a general heading. It has to change to the car's
  // identifier by itself when the answer comes.
  await expect(heading(page, 'Edit RFID Tag')).toBeInViewport();
  control.release({ hold: 'list' });
  await expect(heading(page, 'A4:CF:12:B0:66:1D')).toBeInViewport();
  await page.getByLabel('Description').fill('Estate');
  // A description isn't enough. The type of vehicle has to be chosen too before the car can be
  // saved.
  await expect(button(page, 'Save')).toBeDisabled();
  await page.getByRole('combobox', { name: 'Vehicle type' }).click();
  await page.getByRole('option', { name: 'Private car' }).click();
  await expect(page.getByRole('combobox', { name: 'Status' })).toHaveText('Active');
  await press(page, 'Save');
  await expect(page.getByText(/^The vehicle ID has been successfully added/)).toBeVisible();
  // Saving leads back to the charge, which has gone on meanwhile and can still be ended.
  await expect(endButton(page)).toBeInViewport();
});
