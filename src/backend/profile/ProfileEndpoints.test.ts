/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { mobileSDK } from '@/core/backend-client';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { startStoreForEach } from '@/core/start/startStore';
import { UserStorage } from '@/core/storage';
import { restart } from '@/platform/restart';
import { changeLanguage } from '@/translations';

import { ProfileEndpoints } from './ProfileEndpoints';

const { getSettings } = SettingsEndpoints.endpoints;
const { getProfile, updateLanguage } = ProfileEndpoints.endpoints;

const restarted = jest.spyOn(restart, 'restart');
const turned = jest.spyOn(restart, 'setRightToLeft');

const app = startStoreForEach();
beforeEach(async () => {
  // The tests leave other languages behind, so each has to begin from the same one.
  await changeLanguage('en');
  // Clears the counts of calls but keeps the spies in place, so that the numbers of restarts below
  // are those of one test.
  jest.clearAllMocks();
  await app.signIn('full');
});

/**
 * Changes the language at the backend only: the app learns of it when it next reads the profile.
 */
const speak = (locale: string) =>
  app.control.changeState({ path: 'accounts.full.profile.locale', value: locale });
/** The profile doesn't wait for them: a later request does. */
async function languagesWritten() {
  await mobileSDK.settings().getSettingOperator();
  // Every write is kept in order, so a needless second one shows up as another entry.
  return app.control
    .log()
    .filter(({ operation }) => operation === 'profile.updateProfile')
    .map(({ args }) => args[0]);
}

test('the profile comes with what the operator asks of it, in the language that it names', async () => {
  const { store, control } = app;
  speak('nb');
  control.changeState({ path: 'settings.global.translations.customLocaleCode', value: 'zyv' });

  const { data } = await store.dispatch(getProfile.initiate());

  expect(data).toMatchObject({
    firstName: 'Robin',
    locale: 'nb-NO',
    fields: { email: 'required' },
  });
  // The operator's own code is added for the phone alone: 'nb' becomes 'nb-NO-x-zyv' here, while
  // the backend is sent plain 'nb-NO'.
  expect(UserStorage.getUserLanguage()).toBe('nb-NO-x-zyv');
  expect(await languagesWritten()).toEqual([{ locale: 'nb-NO' }]);

  // Without forceRefetch the cached profile would be given and nothing tested. The log still holds
  // the first write, so a length of one means that this read has added none.
  await store.dispatch(getProfile.initiate(undefined, { forceRefetch: true }));
  expect(await languagesWritten()).toHaveLength(1);
});

// 'de' is a language that the other tests can choose, so in the second case only the guest's
// profile stands in the way.
test.each([
  ['that the operator does not offer', 'fr', {}],
  ['of a guest', 'de', { isAdHoc: true }],
])('a language %s is left alone', async (_, locale, profile) => {
  speak(locale);
  Object.entries(profile).forEach(([field, value]) =>
    app.control.changeState({ path: `accounts.full.profile.${field}`, value }),
  );
  await app.store.dispatch(getProfile.initiate());
  expect(UserStorage.getUserLanguage()).not.toBe(locale);
  expect(await languagesWritten()).toEqual([]);
});

test('the profile waits for settings on their way, and does without those that fail', async () => {
  const { store, control } = app;
  speak('de');
  // The answer is held until its release, which keeps the settings pending for as long as the test
  // needs.
  control.answers({
    operation: 'settings.getSettingGlobal',
    answers: [{ status: 500, hold: 'settings' }],
  });
  // Only entries with a status have been answered; the held request is in the log without counting
  // here.
  const answered = () => control.log().flatMap((entry) => (entry.status ? entry.operation : []));
  const settings = store.dispatch(getSettings.initiate());
  const profile = store.dispatch(getProfile.initiate());
  await waitFor(() => expect(answered()).toContain('settings.getSettingUser'));
  // By the time that this is answered, the profile has all that it asked for.
  await mobileSDK.settings().getSettingOperator();
  // The profile's own requests are done by now, so only the settings can be what keeps it pending.
  expect(getProfile.select()(store.getState()).status).toBe('pending');

  control.release({ hold: 'settings' });
  expect((await settings).isError).toBe(true);
  expect((await profile).data).toMatchObject({ locale: 'de' });
  // The profile still names 'de', but with the settings failed no language is taken from it.
  expect(UserStorage.getUserLanguage()).toBeNull();
});

test('a profile that is on its way does not undo the language that the driver chooses', async () => {
  const { store, control } = app;
  // Copied before the choice, so the held answer still carries the old language when it arrives
  // after it.
  const body = control.state({ path: 'accounts.full.profile' });
  control.answers({ operation: 'profile.getProfile', answers: [{ body, hold: 'old' }] });
  const profile = store.dispatch(getProfile.initiate());
  await store.dispatch(updateLanguage.initiate('de'));
  control.release({ hold: 'old' });
  await profile;
  expect(UserStorage.getUserLanguage()).toBe('de');
  // The one write is that of the choice: the late profile has neither changed the language back
  // nor written its own.
  expect(await languagesWritten()).toEqual([{ locale: 'de' }]);
});

test('a language that the backend could not note is spoken until it can', async () => {
  const { store, control } = app;
  const read = () => store.dispatch(getProfile.initiate(undefined, { forceRefetch: true }));
  await read();
  const operation = 'profile.updateProfile';
  // Without repeat only the next two writes fail, that of the choice and that of the first read
  // after it. The second read can then deliver the language.
  control.answers({ operation, answers: [{ status: 503 }, { status: 503 }] });
  await store.dispatch(updateLanguage.initiate('de'));
  await read();
  await read();
  expect(UserStorage.getUserLanguage()).toBe('de');
  const path = 'accounts.full.profile.locale';
  await waitFor(() => expect(control.state({ path })).toBe('de'));
  // The next step has to wait for this: while the choice is unheard, the phone's language wins
  // over that of the profile. Afterwards a change at the backend counts again, as 'nb-NO' shows.
  await waitFor(() => expect(UserStorage.getIsLanguageUnheard()).toBe(false));

  control.changeState({ path: 'accounts.full.profile.locale', value: 'nb-NO' });
  await read();
  expect(UserStorage.getUserLanguage()).toBe('nb-NO');
});

test('a language chosen just before a logout is not written to the next profile', async () => {
  const { store, control } = app;
  const operation = 'settings.getSettingGlobal';
  // Choosing a language asks for these settings before it writes, so holding them stops the choice
  // halfway.
  control.answers({ operation, answers: [{ hold: 'late' }] });
  const asking = store.dispatch(updateLanguage.initiate('de'));
  // The logout must come after the request has gone out, or the choice wouldn't be under way yet.
  await waitFor(() => expect(control.log().map((entry) => entry.operation)).toContain(operation));
  AuthenticationService.resetAppState(store.dispatch);
  // With somebody else logged in, a late write would succeed and land in the wrong profile.
  await app.signIn('first');
  control.release({ hold: 'late' });
  await asking;
  expect(await languagesWritten()).toEqual([]);
  expect(UserStorage.getUserLanguage()).not.toBe('de');
});

test('a new reading direction restarts the app once, also when the backend notes no language', async () => {
  const { store, control } = app;
  speak('ar');
  // With every write failing, the backend never confirms the language, and each later read meets
  // the same situation again.
  control.answers({ operation: 'profile.updateProfile', answers: [{ status: 500 }], repeat: true });

  expect((await store.dispatch(getProfile.initiate())).isSuccess).toBe(true);
  await store.dispatch(getSettings.initiate(undefined, { forceRefetch: true }));
  await store.dispatch(getProfile.initiate(undefined, { forceRefetch: true }));
  expect(turned).toHaveBeenLastCalledWith(true);
  // Counted after two reads of the profile and one of the settings: only the first read may
  // restart, or the app would do so without end.
  expect(restarted).toHaveBeenCalledTimes(1);

  control.answers({
    operation: 'profile.updateProfile',
    answers: [{ status: 500, hold: 'slow' }],
    repeat: true,
  });
  const choice = store.dispatch(updateLanguage.initiate('en'));
  await waitFor(() => expect(turned).toHaveBeenLastCalledWith(false));
  // The direction is already set while the write is held, but the restart waits for its answer,
  // since it could cut the request off.
  expect(restarted).toHaveBeenCalledTimes(1);
  control.release({ hold: 'slow' });
  expect((await choice).error).toMatchObject({ response: { status: 500 } });
  // The failed write is reported to the caller, and the restart follows all the same: one for
  // Arabic, one for English.
  expect(restarted).toHaveBeenCalledTimes(2);
});
