/*
 * Browser journeys through the profile: changing the password, exporting the data, waiting for
 * invoice details and removing the account. Each starts from openProfile with the same demo
 * driver. Answers of the demo backend are scripted by operation before the click that needs them;
 * they are used up in turn, after which the backend answers by itself, unless repeat keeps them in
 * force. The checks look at the page and, where nothing may be sent, at the log of calls.
 */
import type { Page } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';
import { callsOf } from './callsOf';
import { expect, test } from './harness';
import { button, field, openMenu } from './onScreen';
import { storeLogin } from './storeLogin';
import { takePicture } from './takePicture';

const SAVE = 'profile.updateProfile';

/**
 * The login is stored before the page is opened, so the app starts with it. Further entries for
 * the storage can be handed in, such as the provider of the login.
 */
async function openProfile(page: Page, backend: DemoBackend, stored = {}) {
  await storeLogin(page, backend, 'full', stored);
  await page.goto('/');
  await openMenu(page);
  await page.getByText('full@demo.test').click();
}

test('a driver changes his password, also when the answer gets lost', async ({ page, backend }) => {
  // Counts only the calls that carry a password, whatever else goes through the same operation.
  const changes = () =>
    callsOf(backend, SAVE).filter(([change]) => 'password' in (change as object));
  // Fills the fields in the order of their labels: the old password, the new one, its repetition.
  // Then it submits.
  const type = async (...passwords: string[]) => {
    for (const [index, name] of ['Old password', 'New password', 'Please repeat'].entries()) {
      await field(page, name).fill(passwords[index]!);
    }
    await button(page, 'Change').click();
  };
  await openProfile(page, backend);
  await button(page, 'Change Password').click();
  await button(page, 'Change').click();
  await expect(page.getByText('The field is required')).toHaveCount(3);
  // Two faults at once: "abc" is too short and lacks a special character, and the repetition
  // differs from it.
  await type('wrong', 'abc', 'Abcdefg1!');
  await expect(page.getByText(/at least 8 characters, .* and at least 1 special/)).toBeVisible();
  await expect(page.getByText('Your passwords do not match')).toBeVisible();
  await takePicture(page, 'unfit');
  // The form itself has stopped both attempts, the empty and the unfit one.
  expect(changes()).toEqual([]);
  // Correcting one field has to clear the fault shown for the pair, without another click on the
  // button.
  await field(page, 'New password').fill('Abcdefg1!');
  await expect(page.getByText('Your passwords do not match')).toHaveCount(0);

  // The form has nothing against this any more: the refusal of the old password comes from the
  // backend.
  await type('wrong', 'Abcdefg1!', 'Abcdefg1!');
  await expect(page.getByText('This is not your password.')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveText('The password was not changed.');
  await takePicture(page, 'refused');

  // A failure with nothing done: the old password still holds, so the next attempt can use the
  // same entries.
  backend.control.answers({ operation: SAVE, answers: [{ status: 503 }] });
  await type('Passw0rd!', 'Abcdefg1!', 'Abcdefg1!');
  await expect(page.getByRole('alert')).toContainText('Something went wrong');

  // The change is made, but a 504 comes back. The driver must hear of success, or he would try
  // again with an old password that no longer fits.
  backend.control.answers({ operation: SAVE, answers: [{ carriedOut: true, status: 504 }] });
  await button(page, 'Change').click();
  await expect(page.getByText('The password is successfully updated')).toBeVisible();
  await expect(button(page, 'Change Password')).toBeInViewport();
  await takePicture(page, 'changed');
});

test('a driver takes all his data along', async ({ page, backend }) => {
  // Set before the app opens, so that the profile is built without the city.
  backend.control.changeState({ path: 'settings.user.fields.city', value: 'disabled' });
  const operation = 'profile.getExportCreate';
  backend.control.answers({ operation, answers: [{ status: 500 }] });
  // Repeated, so that a second request from the app fails as well and the notice stays.
  backend.control.answers({
    operation: 'invoices.getInvoiceDetails',
    answers: [{ status: 500 }],
    repeat: true,
  });
  // Who logs in through another provider has no password here, so the button to change it is
  // missing below.
  await openProfile(page, backend, { 'auth.provider': 'google' });
  await expect(page.getByText('Robin', { exact: true })).toBeVisible();
  await takePicture(page, 'profile');
  await expect(page.getByText('Netherlands')).toBeVisible();
  await expect(page.getByText('City')).toHaveCount(0);
  await expect(page.getByText('Invoices are not available at this time')).toBeVisible();
  await expect(button(page, 'Change Password')).toHaveCount(0);

  await button(page, 'Export All Private Data').click();
  await expect(page.getByText('The file failed to download')).toBeVisible();

  // Holding the answer keeps the export under way while the locked buttons are checked.
  backend.control.answers({ operation, answers: [{ hold: 'export' }] });
  await button(page, 'Export All Private Data').click();
  await expect(button(page, 'Remove account')).toBeDisabled();
  await expect(button(page, 'Logout')).toBeDisabled();
  await takePicture(page, 'exporting');
  // The wait begins before the answer is released; otherwise the download could start with nobody
  // listening.
  const download = page.waitForEvent('download');
  backend.control.release({ hold: 'export' });
  expect((await download).suggestedFilename()).toMatch(/^profile_[\d-]+\.yaml$/);
});

test('a driver can leave while nobody tells whom to bill, and nothing moves when they do', async ({
  page,
  backend,
}) => {
  const operation = 'invoices.getInvoiceDetails';
  backend.control.answers({ operation, answers: [{ hold: 'slow' }] });
  await openProfile(page, backend);
  await expect(button(page, 'Logout')).toBeEnabled();
  await takePicture(page, 'waiting');
  // Measured while the details are missing and compared once they are there: the late block must
  // not push the button from under a finger.
  const place = await button(page, 'Logout').boundingBox();
  backend.control.release({ hold: 'slow' });
  await expect(page.getByText('Invoice Details')).toBeVisible();
  await takePicture(page, 'late');
  expect(await button(page, 'Logout').boundingBox()).toEqual(place);
});

test('an account is gone only when its driver wants it', async ({ page, backend }) => {
  const operation = 'profile.deleteProfile';
  const body = { message: 'A charge is still to be paid.' };
  // One answer for each of the three attempts: refused with a reason, failed, and carried out with
  // the answer lost.
  const answers = [{ status: 409, body }, { status: 503 }, { carriedOut: true, status: 504 }];
  backend.control.answers({ operation, answers });
  await openProfile(page, backend);
  await button(page, 'Remove account').click();
  await takePicture(page, 'question');
  await button(page, 'Cancel').click();
  // Cancelling has sent nothing, so all three answers are still waiting.
  expect(callsOf(backend, operation)).toEqual([]);

  const remove = async () => {
    await button(page, 'Remove account').click();
    await button(page, 'Yes, delete my account').click();
  };
  await remove();
  await expect(page.getByText(body.message)).toBeVisible();
  await remove();
  await expect(page.getByText('Unable to remove the account right now')).toBeVisible();
  await remove();
  await expect(field(page, 'E-mail')).toBeVisible();
  // The login ends together with the account. As the driver wanted that, it must not look like an
  // expired session.
  await expect(page.getByText('Your session has expired')).toHaveCount(0);
  await takePicture(page, 'gone');
});
