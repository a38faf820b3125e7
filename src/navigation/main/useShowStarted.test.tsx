/** @jest-environment node */
import { renderHook } from '@testing-library/react-native';

import { SessionEndpoints, showActiveSession } from '@/backend/session';
import { startStoreForEach } from '@/core/start/startStore';

import { useShowStarted } from './useShowStarted';

/**
 * These endpoints are used directly, without hooks: startSession is dispatched for each start, and
 * getActiveSession is both requested and read back from the store.
 */
const { getActiveSession, startSession } = SessionEndpoints.endpoints;
const app = startStoreForEach();

const startedAt = new Date().toISOString();
/**
 * The EVSE number follows from the id, so 101 gives '5001'. Only a charging session carries
 * startedAt, the field by which useShowStarted picks out the running one among the others.
 */
const charge = (id: number, isCharging: boolean) => ({
  id,
  evseId: `${4900 + id}`,
  ...(isCharging ? { status: 'active', startedAt } : { status: 'starting' }),
});
const hear = (session: object) =>
  app.run(() => app.store.dispatch(showActiveSession({ session: session as never }, 'event')));
const known = (session: object) =>
  app.control.answers({
    operation: 'sessions.getSessionBySessionId',
    answers: [{ body: { session } }],
    repeat: true,
  });
const start = (evseId: number, answer: object) => {
  app.control.answers({ operation: 'sessions.createSessionStart', answers: [answer] });
  return app.run(() => app.store.dispatch(startSession.initiate({ evseId })));
};

// The rows vary whether the first car is charging from the outset and what becomes of a third
// start. Each must end the same way: a refused or failed start of 103 may not take the place of
// 102.
test.each([
  ['the first one charges', true, undefined],
  ['the first car comes later, too', false, undefined],
  ['a third start is refused', true, { status: 402, body: {} }],
  ['a third start fails', true, { body: { session: { ...charge(103, false), status: 'failed' } } }],
])('once its car has come the last charge is shown: %s', async (_, isCharging, third) => {
  await app.signIn('full');
  await app.run(() => app.store.dispatch(getActiveSession.initiate()));
  renderHook(useShowStarted, { wrapper: app.Frame });
  const shownId = () => getActiveSession.select()(app.store.getState()).data?.session?.id;
  known(charge(101, isCharging));
  await start(11, { body: { session: charge(101, isCharging) } });
  await start(12, { body: { session: charge(102, false) } });
  if (third) await start(13, third);
  // News of 101 alone must leave 101 on show, as 102 is still waiting for its car.
  await hear(charge(101, true));
  expect(shownId()).toBe(101);

  // The answer is replaced before the event goes out, so that a read set off by it already finds
  // 102 charging.
  known(charge(102, true));
  await hear(charge(102, true));
  await app.run();
  expect(shownId()).toBe(102);
});
