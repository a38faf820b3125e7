/** @jest-environment node */
import { renderHook } from '@testing-library/react-native';

import { setIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { socket } from '@/core/backend-client';
import { startStoreForEach } from '@/core/start/startStore';

import { takeNews } from '../session';
import { useChargeWithoutEvents } from './useChargeWithoutEvents';

const app = startStoreForEach();
const startedAt = new Date().toISOString();
const charge = { id: 101, evseId: '5001', status: 'active', startedAt } as never;
const next = { id: 102, evseId: '5001', status: 'starting' } as never;
const other = { id: 103, evseId: '5002', status: 'active', startedAt } as never;

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a boost begins', [charge, next], true, []],
  ['nobody is signed in any more', [next], false, []],
])('while events come, and another car charges unseen: %s', async (_, shown, isSignedIn, asked) => {
  const { dispatch } = app.store;
  await app.signIn('full');
  for (const session of [other, ...shown]) dispatch(takeNews({ session }, true));
  dispatch(setIsAuthenticated(isSignedIn));
  jest.spyOn(socket, 'isStanding', 'get').mockReturnValue(true);
  const timers = jest.spyOn(global, 'setInterval');
  const { unmount } = renderHook(() => useChargeWithoutEvents(true), { wrapper: app.Frame });
  const due = timers.mock.calls.filter(([, time]) => time === 5000);
  app.takeAsked();
  await app.run(() => due.forEach(([ask]) => ask()));
  expect(app.takeAsked().slice(0, 1)).toEqual(asked);
  unmount();
});
