/** @jest-environment node */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { ProfileEndpoints } from '@/backend/profile';
import { createTestNavigators } from '@/core/navigation/createTestNavigators';
import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { VerifyProfileAlert } from './VerifyProfileAlert';

const app = startStoreForEach();

/**
 * Changes the cached profile without a request. It needs a profile in the cache already: with none
 * there, updateQueryData changes nothing.
 */
const verify = (type: 'email' | 'phone') =>
  app.store.dispatch(
    ProfileEndpoints.util.updateQueryData('getProfile', undefined, (profile) => {
      // The draft may be written to directly, as the toolkit makes a new state from it.
      profile[`${type}_verified_at`] = '1';
    }),
  );

test('the alert leads to what is not verified yet, and goes with it', async () => {
  await app.signIn('unverified');
  const { Frame, navigation } = createTestNavigators(app.store, {
    PublicCharging: {},
    ProfileVerify: {},
  });
  render(<VerifyProfileAlert />, { wrapper: Frame });
  // The profile arrives later than the first render, so the button is waited for.
  fireEvent.press(await screen.findByRole('button'));
  expect(navigation.getCurrentRoute()?.name).toBe('ProfileVerify');

  // One proof alone must leave the alert in place.
  act(() => void verify('email'));
  expect(screen.getAllByRole('button')).toHaveLength(1);
  act(() => void verify('phone'));
  await waitFor(() => expect(screen.queryAllByRole('button')).toHaveLength(0));
});
