/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { showActiveSession } from '@/backend/session';
import { mobileSDK } from '@/core/backend-client';
import { startStoreForEach } from '@/core/start/startStore';

import { useChargingSession } from './useChargingSession';

const app = startStoreForEach();

/** The store tells of its last changes with the next frame. */
const run = (step: () => unknown) =>
  act(async () => {
    await step();
    await new Promise(requestAnimationFrame);
  });

/** Shows the hook once all that it reads is there. */
async function render(account: string) {
  await app.signIn(account);
  const { result } = renderHook(() => useChargingSession(), { wrapper: app.Frame });
  await run(app.settled);
  return result;
}

const argumentsOf = (operation: string) =>
  app.control.log().flatMap((entry) => (entry.operation === operation ? [entry.args] : []));

const check = 'sessions.optionsSessionStart';
const start = 'sessions.createSessionStart';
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
  const session = await render('full');
  const answer = status
    ? { status, body: { message: 'Said by the backend', sessionId: 77 } }
    : { drop: true };
  app.control.answers({ operation: start, answers: [answer, answer] });
  await run(() => session.current.handleStartSession('11'));

  await waitFor(() => expect(session.current.sessionError).toBeDefined());
  const { errorMessage, ...rest } = session.current.sessionError!;
  expect(errorMessage).toMatch(message);
  expect(rest).toEqual({ ...help, ...expected });

  await run(() => session.current.resetStartSession());
  expect(session.current.sessionError).toBeUndefined();
});

test('a top-up helps only where the operator offers one', async () => {
  const body = { topUpEnabled: false };
  app.control.answers({ operation: 'topUps.getTopUpStatus', answers: [{ body }] });
  app.control.answers({ operation: check, answers: [{ status: 403 }] });
  const session = await render('full');
  await run(() => session.current.handleCheckCanStartSession({ evseId: '11' }));
  expect(session.current.sessionError).toMatchObject(help);
});

test.each([
  ['the address', null, /e-mail address/],
  ['the number, when the address is verified', '2026-01-01', /phone number/],
])('who has to verify it is asked for %s', async (_, value, message) => {
  app.control.changeState({ path: 'accounts.unverified.profile.email_verified_at', value });
  const session = await render('unverified');
  await run(() => session.current.handleCheckCanStartSession({ evseId: '11' }));
  expect(session.current.hasCheckSessionStartFailed).toBe(true);
  expect(session.current.sessionError).toMatchObject({
    errorMessage: expect.stringMatching(message),
    shouldVerifyProfile: true,
  });
});

test('a refused check comes before a refused start, until it is passed', async () => {
  const session = await render('full');
  app.control.answers({ operation: check, answers: [{ status: 409 }] });
  app.control.answers({ operation: start, answers: [{ status: 402 }] });
  const ask = () => run(() => session.current.handleCheckCanStartSession({ evseId: '11' }));
  await ask();
  await run(() => session.current.handleStartSession(11));
  await waitFor(() => expect(session.current.isLoadingStartSession).toBe(false));
  expect(session.current.sessionError?.errorMessage).toMatch(/already have an active session/);
  await ask();
  expect(session.current.sessionError?.errorMessage).toMatch(/unpaid bill/);
});

const offPeak = { top_up_kwh: 20, charge_by_time: '07:30' };
test.each([
  [undefined, undefined, {}],
  [
    'optimised_dynamic_pricing',
    offPeak,
    { smartCharging: { enabled: true, mode: 'optimised_dynamic_pricing' } },
  ],
  ['optimised', offPeak, { smartCharging: { enabled: true, mode: 'optimised', ...offPeak } }],
] as const)('a start %s with %j', async (mode, offPeakOptions, expected) => {
  const session = await render('full');
  await run(() => session.current.handleStartSession('11', 77, mode, offPeakOptions));
  await waitFor(() => expect(session.current.activeSession?.status).toBe('starting'));
  expect(session.current.hasRunningSession).toBe(false);
  expect(argumentsOf(start)).toEqual([[{ evseId: 11, paymentMethodId: 77, ...expected }]]);
});

test('a boost changes the charge, and begins a finished one anew at the EVSE with its id', async () => {
  const session = await render('full');
  // The number that drivers read on this one is the id of its neighbour.
  app.control.session({ email: 'full', do: 'start', evseId: 31, smartCharging: { enabled: true } });
  app.control.session({ email: 'full', do: 'plugIn' });
  const { session: running } = (await mobileSDK.sessions().getSessionActive()) as any;
  const show = (changes: object) =>
    run(() => app.store.dispatch(showActiveSession({ session: { ...running, ...changes } })));

  await show({});
  await run(() => session.current.handleBoostSession());
  expect(argumentsOf('sessions.updateSession')).toEqual([
    [`${running.id}`, { smartCharging: { enabled: false } }],
  ]);

  await show({ evseStatus: 'finishing' });
  await run(() => session.current.handleBoostSession());
  await waitFor(() => expect(argumentsOf(start)).toHaveLength(1));
  expect(argumentsOf(start)).toEqual([[{ evseId: 31, smartCharging: { enabled: false } }]]);
});

test('a boost whose EVSE can not be found says so', async () => {
  const session = await render('full');
  const lost = { id: 1, status: 'active', evseStatus: 'finishing', evseId: 'nowhere' };
  await run(() => app.store.dispatch(showActiveSession({ session: lost as never })));
  await run(() => session.current.handleBoostSession());
  expect(session.current.hasUpdateSessionError).toBe(true);
  await run(() => session.current.resetUpdateSession());
  expect(session.current.hasUpdateSessionError).toBe(false);
});

test.each([
  ['the same session', { id: 5, status: 'active' }, { id: 5, status: 'stopping' }, 'stopping'],
  [
    'one that has ended meanwhile',
    { id: 5, status: 'finished' },
    { id: 5, status: 'active' },
    'finished',
  ],
  ['another one', { id: 6, status: 'starting' }, { id: 5, status: 'active' }, 'starting'],
])('what was read anew of %s', async (_, shown, read, status) => {
  const session = await render('full');
  await run(() => app.store.dispatch(showActiveSession({ session: shown as never })));
  await run(() => session.current.updateActiveSessionCache(read as never));
  expect(session.current.activeSession?.status).toBe(status);
});
