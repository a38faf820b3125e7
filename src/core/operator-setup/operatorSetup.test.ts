/** @jest-environment node */
import type { OperatorSetupSchema } from '@/platform/backend-client';

import { AuthenticationService } from '../authentication/AuthenticationService';
import { setIsAuthenticationSkipped } from '../authentication/authenticationSlice';
import { startStore } from '../start/startStore';
import { Storage } from '../storage';
import { OperatorSetupEndpoints } from './OperatorSetupEndpoints';
import { OperatorStorage } from './OperatorStorage';

const { operatorSetup } = OperatorSetupEndpoints.endpoints;

/**
 * Each test starts the app itself, after it has filled the storage that the initial state is read
 * from.
 */
let app: Awaited<ReturnType<typeof startStore>>;
// A country or a list length left over from one test would change which case the next one runs
// into.
beforeEach(() => Storage.clearAllKeys());
afterEach(() => app.stop());

/**
 * Goes through the real endpoint, so that the normalising and `applyOperatorSetup` take part; only
 * the backend's answer is made up.
 */
const readSetup = async (body: object) => {
  app.control.answers({ operation: 'settings.getSettingOperator', answers: [{ body }] });
  return (await app.store.dispatch(operatorSetup.initiate())).data;
};
const countries = ['NL', 'DE', 'US'].map((code) => ({ code, name: code }));
/**
 * It has three countries: a stored length of 3 means the same list, 2 another one.
 */
const choice: OperatorSetupSchema = { isEnabled: true, countries, defaultCountry: 'NL' };

// The columns are the name, the answer, the stored country, list length and skip flag, and the
// country expected afterwards. With 'DE' and 2 stored, an enabled answer with three countries
// counts as a changed list and gives null, while a disabled one skips the setup and takes the
// default 'NL'.
test.each<[string, Partial<OperatorSetupSchema>, string | null, number, boolean, string | null]>([
  ['a first start leaves the choice open', choice, null, 0, false, null],
  ['a chosen country stays', choice, 'DE', 3, false, 'DE'],
  ['with other countries to choose from, all drivers choose anew', choice, 'DE', 2, false, null],
  ['the operator chooses', { ...choice, isEnabled: false }, 'DE', 2, false, 'NL'],
  ["the choice that was the operator's is now the driver's", choice, 'NL', 3, true, null],
  ['an answer without countries', { isEnabled: false }, 'DE', 3, false, null],
  ['nothing to choose from', { ...choice, countries: [] }, null, 0, false, 'NL'],
])('%s', async (_, setup, country, length, hasSkipped, expected) => {
  OperatorStorage.setOperatorCountry(country);
  OperatorStorage.setOperatorCountriesListLength(length);
  OperatorStorage.setHasSkippedOperatorSetup(hasSkipped);
  app = await startStore();
  await readSetup(setup);

  // Store and storage are both checked, since a country in only one of them would change with the
  // next start.
  expect(app.store.getState().operatorSetup.operatorCountry).toBe(expected);
  expect(OperatorStorage.getOperatorCountry()).toBe(expected);
  // Nobody is in the app in these rows, so the new length is stored each time.
  expect(OperatorStorage.getOperatorCountriesListLength()).toBe(setup.countries?.length ?? 0);
});

// All rows start with 'NL'. The columns are the name, what differs from `choice`, the stored
// length and skip flag, and the country after signing out.
test.each<[string, Partial<OperatorSetupSchema>, number, boolean, string | null]>([
  ['who may choose now', {}, 3, true, null],
  ['who has other countries to choose from', {}, 2, false, null],
  ['who may choose no longer', { isEnabled: false, defaultCountry: 'DE' }, 3, false, 'DE'],
])('a signed-in driver %s keeps his country until he signs out', async (...row) => {
  const [, setup, length, hasSkipped, expected] = row;
  OperatorStorage.setOperatorCountry('NL');
  OperatorStorage.setOperatorCountriesListLength(length);
  OperatorStorage.setHasSkippedOperatorSetup(hasSkipped);
  app = await startStore();
  await app.signIn('full');
  await readSetup({ ...choice, ...setup });
  // With a user, a country and a stored length above 0, `applyOperatorSetup` returns before it
  // writes anything, so the old length is still there to compare with.
  expect(OperatorStorage.getOperatorCountry()).toBe('NL');

  // From here on the answer counts: a set flag hands the choice to the driver, 2 against 3 is a
  // changed list, and a disabled setup brings 'DE'.
  AuthenticationService.resetAppState(app.store.dispatch);
  expect(OperatorStorage.getOperatorCountry()).toBe(expected);
});

test('who is in the app without an account loses his country only outside of it', async () => {
  OperatorStorage.setOperatorCountry('NL');
  OperatorStorage.setOperatorCountriesListLength(2);
  app = await startStore();
  const { dispatch } = app.store;
  dispatch(setIsAuthenticationSkipped(true));
  await readSetup(choice);
  // The same reset runs twice. While authentication is skipped the country stays; afterwards the
  // stored 2 against three countries counts as a change.
  AuthenticationService.resetAdHocState(dispatch);
  expect(OperatorStorage.getOperatorCountry()).toBe('NL');

  dispatch(setIsAuthenticationSkipped(false));
  AuthenticationService.resetAdHocState(dispatch);
  expect(OperatorStorage.getOperatorCountry()).toBeNull();
});
