/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { startStoreForEach } from '@/core/start/startStore';
import type { ChargingSessionSchema, EvseIdentifier } from '@/platform/backend-client';

import { selectPaymentSessionMethodUsed, setPaymentSessionMethod } from '../payments';
import { openCharge, selectCarsOnCable, selectIsChargeLost, SessionEndpoints, takeNews } from '.';

const { getActiveSession, startSession, updateSession, endSession } = SessionEndpoints.endpoints;

const email = 'full';
const app = startStoreForEach();
const read = () => app.store.dispatch(getActiveSession.initiate(undefined, { forceRefetch: true }));
const shown = () => getActiveSession.select()(app.store.getState()).data?.session;
const hear = (session: object, changes = {}) =>
  app.store.dispatch(takeNews({ session: { ...session, ...changes } as never }));
const begin = (evseId: number) => {
  app.control.session({ email, do: 'start', evseId });
  app.control.session({ email, do: 'plugIn' });
  const { id, startedAt } = app.control.state({ path: 'sessions.0' }) as ChargingSessionSchema;
  return { id, startedAt, evseId: `${evseId + 4990}`, status: 'active' };
};

let first: ReturnType<typeof begin>;
let second: ReturnType<typeof begin>;
beforeEach(async () => {
  await app.signIn(email);
  first = begin(11);
  await read();
  second = begin(12);
  await hear(second);
  app.takeAsked();
});

test('both are asked for, each once, and the first one stays on show', async () => {
  await read();
  await app.settled();
  expect(shown()?.id).toBe(first.id);
  expect(app.takeAsked()).toEqual(['sessions.getSessionActive', 'sessions.getSessionBySessionId']);
});

test.each([
  ['its end', 'createSessionEnd', () => endSession.initiate(first.id)],
  ['its boost', 'updateSession', () => updateSession.initiate({ sessionId: first.id })],
  [
    'how it stands',
    'getSessionBySessionId',
    () => getActiveSession.initiate(undefined, { forceRefetch: true }),
  ],
])('who has opened the second one stays there when %s is answered', async (_, name, ask) => {
  const { dispatch } = app.store;
  const operation = `sessions.${name}`;
  app.control.answers({ operation, answers: [{ hold: 'late' }] });
  const asking = dispatch(ask() as ReturnType<typeof endSession.initiate>);
  await waitFor(() => expect(app.takeAsked()).toContain(operation));
  await dispatch(openCharge(second.id));
  expect(shown()?.id).toBe(second.id);
  app.control.release({ hold: 'late' });
  await asking;
  expect(shown()?.id).toBe(second.id);
});

test('a start that is answered after its charge has begun uses up the choice for it', async () => {
  const { dispatch, getState } = app.store;
  const third = { ...second, id: 999, evseId: '5003' };
  const operation = 'sessions.createSessionStart';
  app.control.answers({ operation, answers: [{ hold: 'start', body: { session: third } }] });
  dispatch(setPaymentSessionMethod({ paymentId: 77 }));
  const starting = dispatch(startSession.initiate({ evseId: 13, paymentMethodId: 77 }));
  hear(third);
  expect(shown()?.id).toBe(first.id);
  app.control.release({ hold: 'start' });
  await starting;
  expect(shown()?.id).toBe(first.id);
  expect(selectPaymentSessionMethodUsed(getState()).paymentId).toBeUndefined();
});

test('the next start waits beside the first, and uses up the choice for it once its car has come', async () => {
  const { dispatch, getState } = app.store;
  const third = { id: 999, evseId: '5003', status: 'starting' };
  const operation = 'sessions.createSessionStart';
  app.control.answers({ operation, answers: [{ body: { session: third } }] });
  dispatch(setPaymentSessionMethod({ paymentId: 77 }));
  await dispatch(startSession.initiate({ evseId: 13, paymentMethodId: 77 }));
  const choice = () => selectPaymentSessionMethodUsed(getState()).paymentId;
  expect([shown()?.id, choice()]).toEqual([first.id, 77]);
  hear(third, { status: 'active', startedAt: second.startedAt });
  expect([shown()?.id, choice()]).toEqual([first.id, undefined]);
});

test('a charge that he begins by card leaves the choice of what pays to the start that waits', async () => {
  const { dispatch, getState } = app.store;
  dispatch(setPaymentSessionMethod({ paymentId: 77 }));
  const choice = () => selectPaymentSessionMethodUsed(getState()).paymentId;
  const waiting = { id: 998, evseId: '5003', status: 'starting' };
  hear(waiting);
  hear({ ...second, id: 999, evseId: '5004' });
  expect(choice()).toBe(77);
  hear(waiting, { status: 'active' });
  expect(choice()).toBeUndefined();
});

test('a start is not held up by the question whether the charge before it goes on', async () => {
  const third = { id: 999, evseId: '5003', status: 'starting' };
  const answer = (name: string, scripted: object) =>
    app.control.answers({ operation: `sessions.${name}`, answers: [scripted] });
  answer('createSessionStart', { body: { session: third } });
  answer('getSessionActive', { hold: 'late' });
  const { data } = await app.store.dispatch(startSession.initiate({ evseId: 13 }));
  expect(data?.id).toBe(third.id);
  app.control.release({ hold: 'late' });
  await app.settled();
  // The backend needn't know it yet.
  await read();
  expect(selectCarsOnCable(app.store.getState())).toMatchObject({ 5003: { status: 'starting' } });
});

test('a start whose answer got lost is found beside the charge on show', async () => {
  const third = { id: 999, evseId: '5003', status: 'starting' };
  const answer = (name: string, scripted: object) =>
    app.control.answers({ operation: `sessions.${name}`, answers: [scripted], repeat: true });
  answer('createSessionStart', { drop: true });
  answer('getSessionActive', { body: { session: third } });
  const { data } = await app.store.dispatch(startSession.initiate({ evseId: 13 }));
  expect([data?.id, shown()?.id]).toEqual([third.id, first.id]);
});

test.each([
  ['known', {}],
  ['never heard of', { id: 998 }],
])(
  'late news of a charge that is over, %s, stand for none that came after it',
  async (_, other) => {
    const { evseId } = second;
    const next = { id: 999, evseId, status: 'starting' };
    const before = { ...second, ...other };
    const body = { session: { ...before, status: 'finished' } };
    app.control.answers({
      operation: 'sessions.getSessionBySessionId',
      answers: [{ body }],
      repeat: true,
    });
    hear(second, { status: 'finished' });
    for (const status of ['starting', 'active']) {
      hear(next, { status });
      hear(before);
      await app.settled();
      await read();
      const car = selectCarsOnCable(app.store.getState())[evseId as EvseIdentifier];
      expect(car).toMatchObject({ id: next.id, status });
    }
  },
);

describe('while a third waits alone', () => {
  const third = { id: 999, evseId: '5003', status: 'starting' };
  const answer = (name: string, ...answers: object[]) =>
    app.control.answers({ operation: `sessions.${name}`, answers });
  beforeEach(() => {
    for (const index of [0, 1]) {
      app.control.changeState({ path: `sessions.${index}.status`, value: 'finished' });
    }
    answer('getSessionActive', { body: { session: third } });
  });

  test('the one that he may have driven on from is asked for until somebody answers', async () => {
    const { dispatch, getState } = app.store;
    answer('getSessionBySessionId', { status: 503 });
    answer('createSessionStart', { body: { session: third } });
    await dispatch(startSession.initiate({ evseId: 13 }));
    expect(shown()?.id).toBe(first.id);
    await waitFor(() => expect(selectIsChargeLost(getState())).toBe(true));
    answer('getSessionActive', { body: { session: third } });
    await read();
    expect(shown()?.id).toBe(third.id);
  });

  test('what its charger has lost track of leaves the choice for the next charge', async () => {
    const { dispatch, getState } = app.store;
    await read();
    hear(third, { status: 'unknown' });
    dispatch(setPaymentSessionMethod({ paymentId: 78 }));
    hear(third, { status: 'unknown' });
    expect(selectPaymentSessionMethodUsed(getState()).paymentId).toBe(78);
  });
});

test.each([
  ['the backend knows no longer', 'account', 'nobody'],
  ['its charger has lost track of', 'status', 'unknown'],
])('one that %s is asked for once', async (_, field, value) => {
  app.control.changeState({ path: `sessions.0.${field}`, value });
  const answers = [{ body: { session: first } }];
  app.control.answers({ operation: 'sessions.getSessionActive', answers, repeat: true });
  const READ = 'sessions.getSessionBySessionId';
  await read();
  await waitFor(() => expect(selectCarsOnCable(app.store.getState())).not.toHaveProperty('5002'));
  expect(app.takeAsked()).toContain(READ);
  await read();
  expect(app.takeAsked()).not.toContain(READ);
});

test('an answer that is older than the news of a start does not take its place', async () => {
  const third = { id: 999, evseId: '5003', status: 'starting' };
  const answer = (name: string, ...answers: object[]) =>
    app.control.answers({ operation: `sessions.${name}`, answers });
  hear(first, { status: 'finished' });
  hear(second, { status: 'finished' });
  await app.settled();
  const body = { session: { ...first, id: 998 } };
  answer('getSessionActive', { hold: 'older', body }, { body: { session: third } });
  const reading = read();
  await waitFor(() => expect(app.takeAsked()).toContain('sessions.getSessionActive'));
  answer('getSessionBySessionId', { body: { session: third } });
  // He has begun it on his other phone.
  hear(third);
  app.control.release({ hold: 'older' });
  await reading;
  expect(shown()?.id).toBe(third.id);
});

test('a start that waits gives way to the charge that he pays for', async () => {
  const third = { id: 999, evseId: '5003', status: 'starting' };
  const answers = [{ body: { session: third } }];
  hear(first, { status: 'finished' });
  await app.settled();
  hear(second, { status: 'finished' });
  hear(third);
  hear(first, { id: 998, startedAt: new Date().toISOString() });
  app.control.answers({ operation: 'sessions.getSessionActive', answers });
  const body = { session: { ...first, id: 998 } };
  app.control.answers({ operation: 'sessions.getSessionBySessionId', answers: [{ body }] });
  await app.settled();
  await waitFor(() => expect(shown()?.id).toBe(998));
});

test('the next login may be to a backend that numbers its charges anew', async () => {
  hear(first, { status: 'finished' });
  AuthenticationService.resetAppState(app.store.dispatch);
  await app.signIn('first');
  await read();
  hear(first);
  expect(shown()).toMatchObject({ id: first.id, status: 'active' });
});

test('one that can not be read gives way to no other', async () => {
  const operation = 'sessions.getSessionBySessionId';
  app.control.answers({ operation, answers: [{ status: 503 }] });
  expect((await read()).isError).toBe(true);
  expect(shown()?.id).toBe(first.id);
});

test.each(['waiting_for_lock', 'finished'])(
  'once the first is %s the second is shown, and leaves the choice for the next charge',
  async (status) => {
    const { dispatch, getState } = app.store;
    app.control.changeState({ path: 'sessions.1.status', value: status });
    dispatch(setPaymentSessionMethod({ paymentId: 77 }));
    hear(first, { status });
    await waitFor(() => expect(shown()?.id).toBe(second.id));
    expect(selectPaymentSessionMethodUsed(getState()).paymentId).toBe(77);
  },
);
