/** @jest-environment node */
import { startStoreForEach } from '@/core/start/startStore';

import { ProfileEndpoints } from '.';
import { ProfileVerifyEndpoints } from './ProfileVerifyEndpoints';

const { getProfile } = ProfileEndpoints.endpoints;
const { sendVerifyEmailLink } = ProfileVerifyEndpoints.endpoints;
/**
 * The escapes %2F and %3d differ in case on purpose: decoding the link or encoding it anew would
 * change them, and the comparison with the requested address would fail.
 */
const LINK = 'https://charge.demo.test/public/profile/verify/email/1?signature=a%2Fb%3d';

const app = startStoreForEach();
const ask = jest.spyOn(globalThis, 'fetch');
beforeEach(async () => {
  ask.mockReset();
  await app.signIn('unverified');
  await app.store.dispatch(getProfile.initiate());
});

const follow = (link: string) => app.store.dispatch(sendVerifyEmailLink.initiate(link));
const verifiedAt = () => getProfile.select()(app.store.getState()).data?.email_verified_at;

// The prefix is compared after the URL has been normalised. The row with %2e%2e/../delete climbs
// two levels and becomes /public/profile/delete, which no longer starts with the path of
// verification links.
test.each([
  'https://elsewhere.test/public/profile/verify/email/1',
  'https://charge.demo.test.elsewhere.test/public/profile/verify/email/1',
  'https://charge.demo.test@elsewhere.test/public/profile/verify/email/1',
  'http://charge.demo.test/public/profile/verify/email/1',
  'https://charge.demo.test/public/profile/verify/email/%2e%2e/../delete',
  'https://charge.demo.test/elsewhere/public/profile/verify/email/1',
  'no address',
])('%s is not asked', async (link) => {
  expect(await follow(link)).toMatchObject({ isError: true });
  expect(ask).not.toHaveBeenCalled();
  expect(verifiedAt()).toBeNull();
});

test('the link is asked as it came, and its answer counts at once', async () => {
  ask.mockResolvedValue(new Response('Thank you'));
  expect(await follow(LINK)).toMatchObject({ data: 'Thank you' });
  expect((ask.mock.calls[0]![0] as Request).url).toBe(LINK);
  // With -4 digits the two times may lie up to 5000 ms apart. The stored value is a string of
  // milliseconds, hence Number.
  expect(Number(verifiedAt())).toBeCloseTo(Date.now(), -4);
});

test('where the answer is lost, the profile tells', async () => {
  ask.mockRejectedValue(new Error('No connection'));
  expect(await follow(LINK)).toMatchObject({ isError: true });
  const path = 'accounts.unverified.profile.email_verified_at';
  // The first attempt failed because the profile was still unverified. Now the backend has the
  // date while the cache doesn't, so the second lost answer is settled by reading the profile.
  app.control.changeState({ path, value: '2026-01-15T09:30:00Z' });
  expect(await follow(LINK)).toMatchObject({ isSuccess: true });
});
