/** @jest-environment node */
import { act, cleanup, renderHook } from '@testing-library/react-native';

import { setProvider } from '@/core/authentication/authenticationSlice';
import { OperatorStorage } from '@/core/operator-setup/OperatorStorage';
import { startStore } from '@/core/start/startStore';
import { AuthStorage, UserStorage } from '@/core/storage';
import { ToastService } from '@/design_system/components/toast/ToastService';
import '@/platform/google-sign-in';

import { useLogout } from './useLogout';

jest.spyOn(console, 'log').mockImplementation();
/**
 * Kept in a variable because the failure that handleLogout logs arrives here, as the last test
 * checks.
 */
const warn = jest.spyOn(console, 'warn').mockImplementation();

const showToast = jest.spyOn(ToastService, 'addNotification').mockImplementation();
// Forgets the recorded calls but keeps the silent implementations, which a reset would remove.
beforeEach(() => jest.clearAllMocks());

const LOGOUT = 'registration.createLogout';
const refuse = (operation: string) => ({ operation, answers: [{ status: 503 }], repeat: true });

let app: Awaited<ReturnType<typeof startStore>>;
let progress: boolean[];
afterEach(async () => {
  window.device.signIn('succeed');
  // Unmounts the hook before the store behind it is stopped.
  cleanup();
  await app.stop();
});

/**
 * Signs in, logs out through the hook and returns the operations that the logout asked for. The
 * refused operation is set up only after the sign-in, which may need it itself.
 */
async function logOut(provider: string, refused?: string) {
  app = await startStore();
  await app.signIn('full');
  // Overrides the provider in the store, by which useLogout decides whether Google has to be
  // signed out as well.
  app.store.dispatch(setProvider(provider));
  progress = [];
  const useLogoutWithProgress = () => {
    const logout = useLogout();
    // Notes a value only when it differs from the last, so repeated renders don't count, but a
    // button that is free for a moment between two steps does. The first false is noted because
    // the list is still empty.
    if (progress.at(-1) !== logout.isLogoutInProgress) progress.push(logout.isLogoutInProgress);
    return logout;
  };
  const { result } = renderHook(useLogoutWithProgress, { wrapper: app.Frame });
  await act(() => app.settled());
  // Drops what the start and the sign-in asked for, so that the list returned below belongs to the
  // logout alone.
  app.takeAsked();
  if (refused) app.control.answers(refuse(refused));
  await act(() => result.current.handleLogout());
  await act(() => app.settled());
  return app.takeAsked();
}
test('a logout keeps country and language', async () => {
  OperatorStorage.setOperatorCountry('NL');
  UserStorage.setUserLanguage('de');
  await logOut('google');

  expect(window.device.calls().at(-1)).toMatchObject({ name: 'google.signOut' });
  expect(showToast).not.toHaveBeenCalled();
  expect(AuthStorage.getAuthToken()).toBeNull();
  expect(app.store.getState().authentication.isAuthenticated).toBe(false);
  expect(OperatorStorage.getOperatorCountry()).toBe('NL');
  expect(UserStorage.getUserLanguage()).toBe('de');
  // Between its steps, too, a second press must find the button busy.
  expect(progress).toEqual([false, true, false]);
});

// The last column tells whether the backend was asked to log out. Only the Apple row gets that
// far: the settings are read before it, and a failing Google logout stops it too.
test.each<[string, string, string | undefined, boolean]>([
  ['the settings of the sign-in', 'password', 'settings.getSettingLoginAndSignup', false],
  ['the logout itself', 'apple', LOGOUT, true],
  ['the logout from Google', 'google', undefined, false],
])('who is refused %s stays signed in', async (_, provider, operation, isLogoutAsked) => {
  // Matters for the Google row alone, where no operation is refused; the other providers don't
  // call Google.
  window.device.signIn('fail');
  const asked = await logOut(provider, operation);
  expect(asked.includes(LOGOUT)).toBe(isLogoutAsked);
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ text1: expect.stringContaining("couldn't sign you out") }),
  );
  expect(AuthStorage.getAuthToken()).not.toBeNull();
  expect(app.store.getState().authentication.isAuthenticated).toBe(true);
});

// The operator settings are read when the token is already gone, so handleLogout logs the 503
// instead of showing a toast.
test('what fails after a logout is no failed logout', async () => {
  await logOut('password', 'settings.getSettingOperator');
  expect(showToast).not.toHaveBeenCalled();
  expect(warn).toHaveBeenCalledWith(expect.objectContaining({ status: 503 }));
  expect(AuthStorage.getAuthToken()).toBeNull();
});
