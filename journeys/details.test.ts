/*
 * Fills in the forms for personal and invoice details and checks what reaches the backend, not
 * just what the screen shows. Tests prepare an account or its answers through backend.control,
 * open the form by way of the menu or a charger, and read the sent arguments back with callsOf.
 * Save Changes serves as a gauge throughout: it is disabled while there is nothing new to send.
 * Coming back to the screen before the form, seen by its button in the viewport, is the sign that
 * saving has worked, and the calls are read after that.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { button, field, openMenu, startButton } from './onScreen';
import { openCharger } from './openCharger';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const SAVE = 'profile.updateProfile';
const INVOICE = 'invoices.createInvoiceDetails';

const save = (page: Page) => button(page, 'Save Changes');

/**
 * The exact name matters, as a plain one would also match options that merely contain it.
 */
async function choose(page: Page, list: string, option: string) {
  await page.getByRole('combobox', { name: list }).click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

/**
 * The country is that of the operator and is stored before the app loads. The profile has its own,
 * which the tests choose in the form.
 */
async function openDetails(page: Page, backend: DemoBackend, account: string, country = 'NL') {
  await storeLogin(page, backend, account, { 'operator.country': country });
  await page.goto('/');
  await openMenu(page);
  await page.getByText(`${account}@demo.test`).click();
  await button(page, 'Edit Profile').click();
}

/** Of the last attempt. The app also tells the profile its language. */
const savedDetails = (backend: DemoBackend) =>
  callsOf(backend, SAVE).findLast(([details]) => !('locale' in (details as object)))?.[0];

test('whoever changes his first name keeps his number, and all that he has typed', async ({
  page,
  backend,
}) => {
  await openDetails(page, backend, 'oldphone');
  await expect(save(page)).toBeDisabled();
  await field(page, 'First Name').fill('Kim');

  // The first two belong to fields of the form and are shown there. There is no field for iban, so
  // its text joins the general message: "Not saved. No IBAN."
  const errors = {
    email: ['This e-mail has an account.'],
    city: ['Where is that?'],
    iban: ['No IBAN.'],
  };
  const refusal = { status: 422, body: { message: 'Not saved.', errors } };
  // A single answer without repeat: only the next save is refused.
  backend.control.answers({ operation: SAVE, answers: [refusal] });
  await save(page).click();
  await expect(page.getByRole('alert')).toHaveText('Not saved. No IBAN.');
  await expect(page.getByText('Where is that?')).toBeVisible();
  // Of the two fields at fault, the focus goes to the e-mail.
  await expect(field(page, 'E-Mail')).toBeFocused();
  await takePicture(page, 'refused');
  // Sending the same refused values again is no use, so the button waits until one of them
  // changes.
  await expect(save(page)).toBeDisabled();
  await field(page, 'E-Mail').fill('kim@demo.test');
  // What is wrong with the city may have been the address.
  await expect(page.getByText('Where is that?')).toBeVisible();
  await expect(save(page)).toBeEnabled();
  await field(page, 'City').fill('Havendorp');

  // The profile can't be read either, so what he typed has to survive in the form itself, through
  // a failure that repeats until it is lifted.
  for (const operation of [SAVE, 'profile.getProfile']) {
    const answers = [{ status: 503, body: { errors: [] } }];
    backend.control.answers({ operation, answers, repeat: true });
  }
  await save(page).click();
  await expect(page.getByRole('alert')).toContainText('Something went wrong');
  await expect(field(page, 'City')).toHaveValue('Havendorp');
  for (const operation of [SAVE, 'profile.getProfile']) {
    backend.control.answers({ operation, answers: [] });
  }
  await save(page).click();
  await expect(button(page, 'Edit Profile')).toBeInViewport();
  // The old number goes back as 0612345678, with no country code added, though he touched only
  // other fields.
  expect(savedDetails(backend)).toEqual({
    firstName: 'Kim',
    lastName: 'Vermeer',
    email: 'kim@demo.test',
    phone: '0612345678',
    country: 'NL',
    city: 'Havendorp',
    address: 'Kanaalstraat 12',
    postalCode: '1234 AB',
  });
});

test('a number brings its code along, and goes with the state when the country changes', async ({
  page,
  backend,
}) => {
  await openDetails(page, backend, 'full', 'US');
  const code = page.getByRole('combobox', { name: 'Code' });
  // The pasted number has a blank in front and its code inside. The code moves to the list and
  // 15112345678 stays in the field.
  await field(page, 'Phone').fill(' +4915112345678');
  await expect(code).toHaveText('+49');
  await expect(field(page, 'Phone')).toHaveValue('15112345678');

  await choose(page, 'Country', 'United States');
  await expect(code).toHaveText('+1');
  // Typed key by key into a field that the change of country has emptied. Were the old digits
  // still there, the result couldn't be exactly (212) 555-1234.
  await field(page, 'Phone').pressSequentially('2125551234');
  await expect(field(page, 'Phone')).toHaveValue('(212) 555-1234');
  // Tried without a state, which the United States needs. The form stops here and brings the
  // message into view.
  await save(page).click();
  await expect(page.getByText('The field is required')).toBeInViewport();
  await takePicture(page, 'state');
  await choose(page, 'State', 'California');
  await save(page).click();
  await expect(button(page, 'Edit Profile')).toBeInViewport();
  // The list's +1 and the bare digits of (212) 555-1234 are joined again to +12125551234.
  expect(savedDetails(backend)).toMatchObject({
    country: 'US',
    state: 'CA',
    phone: '+12125551234',
  });

  await button(page, 'Edit Profile').click();
  await choose(page, 'Country', 'Netherlands');
  await expect(page.getByRole('combobox', { name: 'State' })).toHaveCount(0);
  await save(page).click();
  await expect(button(page, 'Edit Profile')).toBeInViewport();
  // State and phone are sent as empty strings. Left out of the call, they couldn't tell the
  // backend to forget CA and the American number.
  expect(savedDetails(backend)).toMatchObject({ country: 'NL', state: '', phone: '' });
});

test('a company says more than a driver who pays for himself, before either can charge', async ({
  page,
  backend,
}) => {
  await openCharger(page, backend, 'noinvoice', '5001');
  await button(page, 'Add Invoice Details').click();
  await expect(page.getByRole('combobox', { name: 'Client type' })).toHaveText('Individual');
  await expect(page.getByRole('combobox', { name: 'Country' })).toHaveText('Netherlands');
  // The field isn't merely hidden for an individual: it is absent, and comes with the choice of
  // Company.
  await expect(field(page, 'VAT number')).toHaveCount(0);
  await takePicture(page, 'individual');

  await choose(page, 'Client type', 'Company');
  await field(page, 'Name').fill('Veldhaven Works');
  await save(page).click();
  // The name is filled in, so the focus lands on the next thing a company has to give.
  await expect(field(page, 'VAT number')).toBeFocused();
  await takePicture(page, 'company');
  // Changing the type takes the complaint away with its field, and the form can be saved again. A
  // fault left on an absent field would block it.
  await choose(page, 'Client type', 'Individual');
  await expect(page.getByText('The field is required')).toHaveCount(0);
  await expect(save(page)).toBeEnabled();
  await choose(page, 'Client type', 'Company');
  await field(page, 'VAT number').fill('NL001234567B01');
  await field(page, 'Address').fill('Quay 1');
  // The e-mail may be left empty, but whatever is in it must be an address. The check comes when
  // the field is left.
  await field(page, 'E-mail').fill('robin');
  await field(page, 'E-mail').blur();
  await expect(page.getByText('must be a valid email address')).toBeVisible();
  await field(page, 'E-mail').fill('');
  await save(page).click();
  await expect(startButton(page)).toBeInViewport();
  // Exactly one call: the earlier press without a VAT number was stopped in the form. The outer
  // list holds the calls, the inner one the arguments of a call.
  expect(callsOf(backend, INVOICE)).toEqual([
    [
      {
        client_type: 'company',
        name: 'Veldhaven Works',
        vat_number: 'NL001234567B01',
        individual_country: 'NL',
        address: 'Quay 1',
        email: '',
      },
    ],
  ]);
});

test('who needs no more than what the form proposes saves that, and can charge', async ({
  page,
  backend,
}) => {
  // Set before the form opens, so that not even a name is required. Client type and country are
  // proposed already, and saving must work with nothing typed.
  backend.control.changeState({ path: 'invoiceFields.name.requiredFor', value: [] });
  await openCharger(page, backend, 'noinvoice', '5001');
  await button(page, 'Add Invoice Details').click();
  await save(page).click();
  await expect(startButton(page)).toBeInViewport();
});

test('a company that lives in no country has nothing to save before it changes something', async ({
  page,
  backend,
}) => {
  // There is no individual_country in it. If the form counted a country it proposes by itself as
  // an edit, Save would be enabled at once.
  const value = { client_type: 'company', name: 'Works', vat_number: 'NL1', address: 'Quay 1' };
  backend.control.changeState({ path: 'accounts.full.invoiceDetails', value });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await openMenu(page);
  await page.getByText('full@demo.test').click();
  await button(page, 'Edit').click();
  await expect(field(page, 'VAT number')).toHaveValue('NL1');
  await expect(save(page)).toBeDisabled();
  await field(page, 'Address').fill('Quay 2');
  await expect(save(page)).toBeEnabled();
});
