/*
 * Checks which screen getInitialRouteName picks for a login type and the age of a link, with the
 * clock frozen at NOW.
 */
import { getInitialRouteName } from './getInitialRouteName';

const NOW = '2026-03-08T06:30:00Z';
const TEN_MINUTES_AGO = '2026-03-08T06:20:00Z';

beforeAll(() => jest.useFakeTimers({ now: new Date(NOW) }));
afterAll(() => jest.useRealTimers());

// The link is 600 seconds old: a lifetime of 11 minutes leaves 60 seconds, one of 10 leaves 0 and
// counts as expired.
test.each([
  ['login_link', TEN_MINUTES_AGO, 11, 'LoginLinkConfirmation'],
  ['login_link', TEN_MINUTES_AGO, 10, 'Login'],
  ['login_link', undefined, undefined, 'Login'],
  ['login_link_and_password', TEN_MINUTES_AGO, 11, 'Login'],
  ['sso', TEN_MINUTES_AGO, 11, 'SsoLogin'],
  ['none', undefined, undefined, 'Login'],
  [undefined, undefined, undefined, 'Login'],
])('login type %s, link of %s for %s minutes: %s', (loginType, createdAt, lifetime, route) => {
  expect(getInitialRouteName(loginType, createdAt, lifetime)).toBe(route);
});
