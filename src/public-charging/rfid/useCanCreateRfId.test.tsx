/** @jest-environment node */
import { act, cleanup, renderHook, waitFor } from '@testing-library/react-native';

import { ProfileEndpoints } from '@/backend/profile';
import { startStore } from '@/core/start/startStore';
import '@/translations';

import { useCanCreateRfId } from './useCanCreateRfId';

/**
 * One store serves all rows, so whatever a row writes into its cache is still there for the next.
 */
let app: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  app = await startStore();
  await app.signIn('unverified');
});
afterAll(() => app.stop());
afterEach(cleanup);

const verified = { email_verified_at: '1', phone_verified_at: '1' };

test.each([
  [{}, 'complete the e-mail and phone verification first.'],
  [{ phone_verified_at: '1' }, 'complete the e-mail verification first.'],
  [{ email_verified_at: '1' }, 'complete the phone verification first.'],
  [{ ...verified, fields: { city: 'required' }, city: '' }, 'complete your user profile first.'],
  [verified, undefined],
] as const)('with %j the driver reads %s', async (changes, reason) => {
  // Fetches the profile afresh to undo the row before. Otherwise the phone verified in the second
  // row would still count in the third, which expects it to be missing.
  await app.store.dispatch(
    ProfileEndpoints.endpoints.getProfile.initiate(undefined, { forceRefetch: true }),
  );
  const { result } = renderHook(useCanCreateRfId, { wrapper: app.Frame });
  // The profile is a draft, so it is changed in place and nothing is returned.
  const change = ProfileEndpoints.util.updateQueryData('getProfile', undefined, (profile) => {
    Object.assign(profile, changes);
  });
  act(() => void app.store.dispatch(change));
  // For the last row `reason &&` yields undefined, so the hook must return exactly that.
  await waitFor(() =>
    expect(result.current).toEqual(reason && expect.stringMatching(new RegExp(`${reason}$`))),
  );
});
