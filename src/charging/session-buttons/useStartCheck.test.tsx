/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useChargingSession, useStartSessionErrors } from '@/charging/session-control';
import { startStoreForEach } from '@/core/start/startStore';

import { useStartCheck } from './useStartCheck';

const app = startStoreForEach();

const place = { evseId: '11', isAvailable: true };

interface Visit {
  isFocused: boolean;
  isPaymentKnown?: boolean;
}

/** A charge point's screen, which asks whenever the driver comes back to it. */
async function open(account: string) {
  await app.signIn(account);
  const useScreen = ({ isFocused, isPaymentKnown = true }: Visit) => {
    const session = useChargingSession('11');
    const isStarting = session.startUnderWay === 'here';
    const check = useStartCheck({ ...place, isFocused, isPaymentKnown, isStarting, session });
    const error = useStartSessionErrors(check.refusal ?? session.startFailure);
    return { session, check, error };
  };
  const initialProps: Visit = { isFocused: true };
  const { result, rerender } = renderHook(useScreen, { wrapper: app.Frame, initialProps });
  await app.run();
  // Once it is known who he is, he is asked about anew.
  await app.run();
  const lookAgain = () => {
    act(() => rerender({ isFocused: false }));
    act(() => rerender({ isFocused: true }));
  };
  const comeBack = async () => {
    lookAgain();
    await app.run();
  };
  return { screen: result, comeBack, lookAgain, rerender };
}

const CHECK = 'sessions.optionsSessionStart';

test('a top-up helps only where the operator offers one', async () => {
  const body = { topUpEnabled: false };
  app.control.answers({ operation: 'topUps.getTopUpStatus', answers: [{ body }] });
  app.control.answers({ operation: CHECK, answers: [{ status: 403 }], repeat: true });
  const { screen } = await open('full');
  expect(screen.current.error).toMatchObject({ shouldShowTopUpButton: false });
});

test.each([
  ['the address', null, /e-mail address/],
  ['the number, when the address is verified', '2026-01-01', /phone number/],
])('who has to verify it is asked for %s', async (_, value, message) => {
  app.control.changeState({ path: 'accounts.unverified.profile.email_verified_at', value });
  const { screen } = await open('unverified');
  expect(screen.current.check.refusal).toBeDefined();
  expect(screen.current.error).toMatchObject({
    errorMessage: expect.stringMatching(message),
    shouldVerifyProfile: true,
  });
});

test('what has changed since he was asked about is asked about, too', async () => {
  const { screen, lookAgain } = await open('full');
  app.control.answers({ operation: CHECK, answers: [{ hold: 'first' }, { status: 409 }] });
  app.takeAsked();
  lookAgain();
  await waitFor(() => expect(app.takeAsked()).toContain(CHECK));
  lookAgain();
  app.control.release({ hold: 'first' });
  await app.run();
  await waitFor(() => expect(screen.current.check.refusal?.status).toBe(409));
});

test('a refusal holds as long as anybody knows what pays', async () => {
  app.control.answers({ operation: CHECK, answers: [{ status: 403 }], repeat: true });
  const { screen, rerender } = await open('full');
  expect(screen.current.check.refusal?.status).toBe(403);
  app.takeAsked();
  act(() => rerender({ isFocused: true, isPaymentKnown: false }));
  await app.run();
  expect(screen.current.check.refusal).toBeUndefined();
  expect(app.takeAsked()).toEqual([]);
  act(() => rerender({ isFocused: true }));
  await app.run();
  expect(app.takeAsked()).toContain(CHECK);
});

test('a refused check comes before a refused start, until it is passed', async () => {
  app.control.answers({ operation: CHECK, answers: [{ status: 409 }], repeat: true });
  app.control.answers({ operation: 'sessions.createSessionStart', answers: [{ status: 402 }] });
  const { screen, comeBack } = await open('full');
  await app.run(() => screen.current.session.start({ evseId: 11 }));
  await waitFor(() => expect(screen.current.session.startFailure?.status).toBe(402));
  await waitFor(() => expect(screen.current.check.refusal?.status).toBe(409));
  expect(screen.current.error?.errorMessage).toMatch(/already have an active session/);
  app.control.answers({ operation: CHECK, answers: [] });
  await comeBack();
  expect(screen.current.error?.errorMessage).toMatch(/unpaid bill/);
});

test('a start that was refused for what the check refuses, too, is forgotten with that', async () => {
  const { screen, comeBack } = await open('full');
  app.control.answers({ operation: CHECK, answers: [{ status: 402 }], repeat: true });
  app.control.answers({ operation: 'sessions.createSessionStart', answers: [{ status: 402 }] });
  await app.run(() => screen.current.session.start({ evseId: 11 }));
  await waitFor(() => expect(screen.current.check.refusal?.status).toBe(402));
  // He has paid on another phone.
  app.control.answers({ operation: CHECK, answers: [] });
  await comeBack();
  expect(screen.current.error).toBeUndefined();
});
