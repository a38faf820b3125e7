/*
 * Feeds the app answers that are empty, misshapen or incomplete, and a storage that takes nothing,
 * and expects it to go on or to say so. Where the app can do without an answer, it opens as if
 * there were nothing to show; where it can't, the driver sees an error and can ask again. The
 * broken answers are scripted before the action that asks for them. With `repeat` they stay
 * broken, without it the next try gets a proper one.
 */
import { expect, test } from './harness';
import { continueWithEmail, openMenu } from './onScreen';
import { signIn } from './signIn';
import { storeLogin } from './storeLogin';

const HOME = 'Find Charger';
const SORRY = 'Something went wrong. Please try again';

test('the app opens when answers come as nothing, or as something else where it can do without', async ({
  page,
  backend,
}) => {
  for (const [operation, body] of [
    ['embeddedWebApps.getEmbeddedUrls', {}],
    ['content.getTerms', null],
    ['settings.getSettingLocalization', null],
    ['payment.getProfilePaymentMethods', null],
    ['sessions.getProfileSessionHistory', null],
  ] as const) {
    // Repeated, so that asking again doesn't help: the app has to manage without these answers.
    backend.control.answers({ operation, answers: [{ body }], repeat: true });
  }
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  // Who seems to have no card is asked for one first.
  await page.getByRole('button', { name: 'Skip for now and complete later' }).click();
  await expect(page.getByText(HOME)).toBeVisible();
  await openMenu(page);
  await page.getByRole('button', { name: 'Charging History' }).click();
  await expect(page.getByText('There are no results for the selected duration.')).toBeVisible();
});

test('what comes as something else is asked for again', async ({ page, backend }) => {
  const operation = 'content.getTerms';
  // An empty object here is no terms, while `null` in the test above passes for none. Only the
  // first answer is spoilt, so the retry succeeds.
  backend.control.answers({ operation, answers: [{ body: {} }] });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await expect(page.getByText(SORRY)).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText(HOME)).toBeVisible();
});

test('a place without a position takes no other with it', async ({ page, backend }) => {
  // The position is taken away in both forms: here from the pin, below from the full place in the
  // answer.
  backend.control.changeState({ path: 'locations.2.pin', value: { geo: null } });
  // The broken place comes first in the answer. A reader that stops at it would lose the good one
  // behind it too.
  const [lost, found] = [2, 1].map((id) => backend.control.state({ path: `locations.${id}` }));
  const body = { locations: [{ ...(lost as object), location: null }, found] };
  const operation = 'locations.createLocations';
  backend.control.answers({ operation, answers: [{ body }], repeat: true });
  backend.control.changeState({ path: 'accounts.full.favorites', value: ['1', '2'] });
  await storeLogin(page, backend, 'full');
  await page.goto('/');
  await expect(page.getByTestId(/^marker-pin/).first()).toBeInViewport();
  await openMenu(page);
  await page.getByRole('button', { name: 'Favorites' }).click();
  await expect(page.getByText('Old Harbour').last()).toBeInViewport();
});

test('a phone without free storage opens the app and keeps its driver signed in', async ({
  page,
}) => {
  // Runs before the scripts of the page, so the app finds the full storage from its first write
  // on. Replaced on the prototype, `setItem` fails for local and session storage alike, with the
  // error that browsers throw; reading still works.
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded.', 'QuotaExceededError');
    };
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Netherlands' }).click();
  // The driver signs in by hand here, so what keeps him signed in can't come from `setItem`.
  await signIn(page);
  await openMenu(page);
  await expect(page.getByText('full@demo.test')).toBeVisible();
});

test('a login link that was never made is not called sent', async ({ page, backend }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Bulgaria' }).click();
  await page.getByRole('textbox', { name: 'E-mail' }).fill('link@demo.test');
  await continueWithEmail(page);
  const operation = 'registration.createLoginLink';
  // Scripted after the e-mail step and for one call only. The first press gets an answer without a
  // link and must show the error; the second gets a real one and may show when it expires.
  backend.control.answers({ operation, answers: [{ body: null }] });
  await page.getByRole('button', { name: 'Send login link to my email' }).click();
  await expect(page.getByText(SORRY)).toBeVisible();
  await page.getByRole('button', { name: 'Send login link to my email' }).click();
  await expect(page.getByText(/expires in/)).toBeVisible();
});
