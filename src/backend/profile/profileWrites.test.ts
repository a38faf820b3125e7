/** @jest-environment node */
import { setProvider } from '@/core/authentication/authenticationSlice';
import { mobileSDK } from '@/core/backend-client';
import { startStoreForEach } from '@/core/start/startStore';
import { AuthStorage } from '@/core/storage';

import { ProfileEndpoints } from '.';

const {
  changePassword,
  deleteProfile,
  getExportUrl,
  getProfile,
  resendCode,
  updateAdHocEmail,
  updateNewsAndPromotions,
  updateProfile,
  verifyProfile,
} = ProfileEndpoints.endpoints;

const app = startStoreForEach();

const profile = () => getProfile.select()(app.store.getState()).data!;
/**
 * Reads the profile as well, because updateProfile and the profile() helper above rely on a cached
 * one.
 */
async function signIn(account: string) {
  await app.signIn(account);
  await app.store.dispatch(getProfile.initiate());
  // By then the backend has noted the profile's language, for which nobody waits.
  await mobileSDK.settings().getSettingOperator();
  app.takeAsked();
}

test('details are saved as a whole, and what another phone has saved since stays', async () => {
  const { dispatch } = app.store;
  await signIn('full');
  // Changed in the backend after the app has read the profile, so the cached copy is out of date
  // when the edit starts.
  app.control.changeState({ path: 'accounts.full.profile.firstName', value: 'Kim' });
  app.control.changeState({ path: 'accounts.full.profile.address', value: '' });
  // Proposed values give way to what the profile already has: the country stays NL although BG is
  // proposed, and the empty postal code doesn't replace 1234 AB.
  const proposed = { country: 'BG', postalCode: '' };
  await dispatch(updateProfile.initiate({ changes: { city: 'Havendorp' }, proposed }));
  const { args } = app.control
    .log()
    .findLast((call) => call.operation === 'profile.updateProfile')!;
  // toEqual wants the complete set. The address is sent empty, as it was read just before the
  // write, and not as the cache still had it.
  expect(args[0]).toEqual({
    firstName: 'Kim',
    lastName: 'Vermeer',
    email: 'full@demo.test',
    phone: '+31612345678',
    country: 'NL',
    city: 'Havendorp',
    address: '',
    postalCode: '1234 AB',
  });
  const saved = { city: 'Havendorp', firstName: 'Kim', country: 'NL' };
  // Checked twice: here it is changeProfile that has filled the cache, and after settling it is
  // the profile read anew.
  expect(profile()).toMatchObject(saved);
  await app.settled();
  expect(profile()).toMatchObject(saved);
});

test('a guest says where his receipt goes', async () => {
  const { dispatch } = app.store;
  await signIn('full');

  await dispatch(updateAdHocEmail.initiate({ email: 'guest@demo.test', sendEmail: true }));
  // updateAdHocEmail doesn't touch the cache itself; the new address arrives with the read that
  // the invalidated tag sets off.
  await app.settled();
  expect(profile().email).toBe('guest@demo.test');
});

test('the code from the mailbox verifies the address, and a wrong one does not', async () => {
  const { dispatch } = app.store;
  await signIn('unverified');
  expect((await dispatch(resendCode.initiate('email'))).data).toBe('success');
  const { code } = app.control.mailbox().at(-1)!;

  const refused = await dispatch(verifyProfile.initiate({ code: '0', type: 'email' }));
  expect(refused.error).toBeDefined();
  expect(profile().email_verified_at).toBeNull();

  await dispatch(verifyProfile.initiate({ code: code!, type: 'email' }));
  await app.settled();
  expect(profile()).toMatchObject({
    email_verified_at: expect.any(String),
    phone_verified_at: null,
  });
});

test('the wish for news shows at once, and not when it is refused', async () => {
  const { dispatch } = app.store;
  await signIn('full');
  // The answer is held back until its release, which leaves time to see the switch already on
  // before the refusal turns it off again.
  app.control.answers({
    operation: 'profile.updateProfile',
    answers: [{ status: 500, hold: 'news' }],
  });
  const refused = dispatch(updateNewsAndPromotions.initiate(true));
  expect(profile().receiveNewsAndPromotions).toBe(true);
  app.control.release({ hold: 'news' });
  await refused;
  expect(profile().receiveNewsAndPromotions).toBe(false);

  // The one prepared answer is used up, so this write reaches the backend as usual.
  const accepted = await dispatch(updateNewsAndPromotions.initiate(true));
  expect(accepted.data).toEqual({ receiveNewsAndPromotions: true });
  expect(profile().receiveNewsAndPromotions).toBe(true);
});

// Each row gives the presses, the prepared answers to the first writes and the expected end. In
// the last row both writes are refused, so the switch returns to false, the value it had before
// any press.
test.each([
  ['a slow first answer', [true, false], [{ delayMs: 200 }], false],
  ['a third press', [true, false, true], [{ delayMs: 200 }], true],
  ['a refused first press', [true, false, true], [{ status: 422 }], true],
  ['no answer at all', [true, false], Array(2).fill({ status: 422 }), false],
])('the news switch ends where it points: %s', async (_, presses, answers, isWanted) => {
  await signIn('full');
  app.control.answers({ operation: 'profile.updateProfile', answers });
  // The presses don't wait for one another, so a later one comes while an earlier one is still
  // unanswered.
  await Promise.all(
    presses.map((isOn) => app.store.dispatch(updateNewsAndPromotions.initiate(isOn))),
  );
  await app.settled();
  expect(profile().receiveNewsAndPromotions).toBe(isWanted);
  const path = 'accounts.full.profile.receiveNewsAndPromotions';
  // The backend must agree with the switch; a right display alone wouldn't show that the writes
  // arrived in order.
  expect(app.control.state({ path })).toBe(isWanted);
});

// With carriedOut the password changes although the answer is a 504, and signing in with the new
// one proves it. After the 503 that sign-in fails. After the 422 it isn't tried, since Passw0rd!
// is still valid and would pass for a success.
test.each([
  ['taken', 'N3w-word', undefined, true],
  ['taken, though the answer got lost', 'N3w-word', { carriedOut: true, status: 504 }, true],
  ['not taken', 'N3w-word', { status: 503 }, false],
  ['refused, as it is the present one', 'Passw0rd!', { status: 422 }, false],
])('a new password is %s', async (_, password, answer, isChanged) => {
  await signIn('full');
  app.control.answers({ operation: 'profile.updateProfile', answers: answer ? [answer] : [] });
  const change = { oldPassword: 'Passw0rd!', password, confirmedPassword: password };
  const { error } = await app.store.dispatch(changePassword.initiate(change));
  expect(!error).toBe(isChanged);
});

test('the export holds what the operator knows', async () => {
  await signIn('full');
  const { data: address } = await app.store.dispatch(getExportUrl.initiate());
  // The endpoint gives an address and not the content, so the file has to be fetched from there.
  expect(await (await fetch(address!)).text()).toContain('full@demo.test');
});

test('a deleted account is signed out; a refused deletion leaves everything', async () => {
  const { dispatch, getState } = app.store;
  await signIn('full');
  // Set by hand so that the deletion takes the Google branch, whose logout the device records.
  dispatch(setProvider('google'));
  const signOuts = () => window.device.calls().filter(({ name }) => name === 'google.signOut');

  app.control.answers({ operation: 'profile.deleteProfile', answers: [{ status: 500 }] });
  // After the 500 the lookup still finds the account, so the failure stands and the login is kept.
  expect((await dispatch(deleteProfile.initiate())).error).toBeDefined();
  expect(AuthStorage.getAuthToken()).not.toBeNull();
  // One sign-out despite the refusal, because the Google logout runs before the deletion is sent.
  expect(signOuts()).toHaveLength(1);

  expect((await dispatch(deleteProfile.initiate())).data).toBe('profile deleted');
  expect(AuthStorage.getAuthToken()).toBeNull();
  expect(getState().authentication.isAuthenticated).toBe(false);
  expect(app.control.state({ path: 'accounts' })).not.toHaveProperty('full');
});
