/** @jest-environment node */
import { renderHook, waitFor } from '@testing-library/react-native';

import { takeNews } from '@/backend/session';
import { startStoreForEach } from '@/core/start/startStore';

import { useChargingSession } from './useChargingSession';
import { useStartSessionErrors } from './useStartSessionErrors';

const app = startStoreForEach();

/** What a charge point's screen knows, once all that it reads is there. */
async function render() {
  await app.signIn('full');
  const useScreen = () => {
    const session = useChargingSession('11');
    return { ...session, error: useStartSessionErrors(session.startFailure) };
  };
  const { result } = renderHook(useScreen, { wrapper: app.Frame });
  await app.run();
  return result;
}

const START = 'sessions.createSessionStart';
const later = 'We cannot start charging right now. Please try again later!';
const help = {
  shouldShowTopUpButton: false,
  shouldShowUnpaidSessionButton: false,
  shouldVerifyProfile: false,
};

test.each([
  [402, /^You have an unpaid bill/, { shouldShowUnpaidSessionButton: true, sessionId: 77 }],
  [403, 'Said by the backend', { shouldShowTopUpButton: true }],
  [404, later, {}],
  [405, /failed pre-authorization/, {}],
  [406, later, {}],
  [407, 'Payment method cannot be used.', {}],
  [408, 'Access is restricted', {}],
  [409, /^You already have an active session/, {}],
  [412, 'Said by the backend', {}],
  [413, 'Said by the backend', {}],
  [418, 'Add Payment method to be able to start charging.', {}],
  [425, /^You must complete the account verification/, { shouldVerifyProfile: true }],
  [422, 'Unable to start charging. Please try another payment method', {}],
  [500, later, {}],
  [undefined, later, {}],
])('%s says why, and which button helps', async (status, message, expected) => {
  const session = await render();
  const answer = status
    ? { status, body: { message: 'Said by the backend', sessionId: 77 } }
    : { drop: true };
  app.control.answers({ operation: START, answers: [answer, answer] });
  await app.run(() => session.current.start({ evseId: 11 }));

  const errorMessage = expect.stringMatching(message);
  await waitFor(() =>
    expect(session.current.error).toEqual({ ...help, ...expected, errorMessage }),
  );

  await app.run(() => session.current.forgetStart());
  expect(session.current.error).toBeUndefined();
});

test('of two buttons that are pressed at once only the first one starts', async () => {
  const session = await render();
  app.takeAsked();
  const optimised = { evseId: '11', smartCharging: { enabled: true } };
  await app.run(() =>
    Promise.all([session.current.start(optimised), session.current.start({ evseId: '11' })]),
  );
  expect(app.takeAsked().filter((operation) => operation === START)).toHaveLength(1);
});

test.each([
  ['the same session', { id: 5, status: 'active' }, { id: 5, status: 'stopping' }, 'stopping'],
  [
    'one that has ended meanwhile',
    { id: 5, status: 'finished' },
    { id: 5, status: 'active' },
    'finished',
  ],
])('what is heard of %s', async (_, shown, read, status) => {
  const session = await render();
  await app.run(() => app.store.dispatch(takeNews({ session: shown as never }, true)));
  await app.run(() => app.store.dispatch(takeNews({ session: read as never })));
  expect(session.current.activeSession.status).toBe(status);
});
