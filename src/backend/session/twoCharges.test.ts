/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { startStoreForEach } from '@/core/start/startStore';
import type { ChargingSessionSchema } from '@/platform/backend-client';

import { setLocations } from '../map';
import { selectPaymentSessionMethodUsed, setPaymentSessionMethod } from '../payments';
import {
  readOther,
  selectIsChargeLost,
  selectOthers,
  SessionEndpoints,
  showActiveSession,
} from '.';
import { forgetCar } from './carsOnCable';

const { getActiveSession, startSession, updateSession, endSession } = SessionEndpoints.endpoints;

const email = 'full';
const app = startStoreForEach();
const read = () => app.store.dispatch(getActiveSession.initiate(undefined, { forceRefetch: true }));
const shown = () => getActiveSession.select()(app.store.getState()).data?.session;
const hear = (session: object, changes = {}) =>
  app.store.dispatch(showActiveSession({ session: { ...session, ...changes } as never }, 'event'));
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
  hear(second);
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
  await dispatch(readOther(second.id, () => true));
  expect(shown()?.id).toBe(second.id);
  app.control.release({ hold: 'late' });
  await asking;
  expect(shown()?.id).toBe(second.id);
});

test('who has left the second one before it is read stays with the first', async () => {
  await app.store.dispatch(readOther(second.id));
  expect(shown()?.id).toBe(first.id);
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

  test('the late answer to its end brings no charge back', async () => {
    const { dispatch } = app.store;
    answer('createSessionEnd', {
      hold: 'end',
      body: { session: { ...first, status: 'stopping' } },
    });
    const ending = dispatch(endSession.initiate(first.id));
    await waitFor(() => expect(app.takeAsked()).toContain('sessions.createSessionEnd'));
    await read();
    expect(shown()?.id).toBe(third.id);
    app.control.release({ hold: 'end' });
    await ending;
    expect(shown()?.id).toBe(third.id);
  });

  test('once its car has come, no older answer hides it behind a fourth', async () => {
    await read();
    await app.settled();
    answer('getSessionActive', { body: { session: { ...second, id: 1000 } } });
    answer('getSessionBySessionId', { hold: 'old', body: { session: third } });
    const reading = read();
    await waitFor(() => expect(app.takeAsked()).toContain('sessions.getSessionBySessionId'));
    hear(third, { status: 'active', startedAt: second.startedAt });
    app.control.release({ hold: 'old' });
    await reading;
    expect(shown()).toMatchObject({ id: third.id, status: 'active' });
  });

  test('the one that he may have driven on from is asked for until somebody answers', async () => {
    const { dispatch, getState } = app.store;
    answer('getSessionBySessionId', { status: 503 }, { status: 503 });
    answer('createSessionStart', { body: { session: third } });
    await dispatch(startSession.initiate({ evseId: 13 }));
    expect(shown()?.id).toBe(first.id);
    await waitFor(() => expect(selectIsChargeLost(getState())).toBe(true));
    answer('getSessionActive', { body: { session: third } });
    await read();
    expect(shown()?.id).toBe(third.id);
  });

  test('its choice is used up also where only a read tells that it has charged', async () => {
    const { dispatch, getState } = app.store;
    await read();
    dispatch(setPaymentSessionMethod({ paymentId: 78 }));
    const session = { ...third, status: 'finished', startedAt: second.startedAt };
    answer('getSessionActive', { body: { session: null } });
    answer('getSessionBySessionId', { body: { session } });
    await read();
    expect(selectPaymentSessionMethodUsed(getState()).paymentId).toBeUndefined();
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

describe('a boost that begins the first anew', () => {
  const answer = (name: string, given: object) =>
    app.control.answers({ operation: `sessions.${name}`, answers: [given], repeat: true });
  const boost = () => app.store.dispatch(startSession.initiate({ evseId: 11 }));
  const next = (id: number) => ({ id, evseId: '5001', status: 'starting' });
  const run = { status: 'active', startedAt: new Date().toISOString() };

  test('stays on show while the second charges', async () => {
    answer('createSessionStart', { body: { session: next(990) } });
    await boost();
    hear(second);
    expect(shown()?.id).toBe(990);
    hear(next(990), run);
    expect(shown()?.id).toBe(990);
  });

  test('stays on show when an older read names the one before', async () => {
    answer('getSessionActive', { hold: 'read', body: { session: first } });
    answer('createSessionStart', { body: { session: next(991) } });
    answer('getSessionBySessionId', { body: { session: next(991) } });
    const reading = read();
    await waitFor(() => expect(app.takeAsked()).toContain('sessions.getSessionActive'));
    await boost();
    app.control.release({ hold: 'read' });
    await reading;
    expect(shown()?.id).toBe(991);
  });

  test('uses up the choice also where late news of the one before come between', async () => {
    const { dispatch, getState } = app.store;
    answer('createSessionStart', { body: { session: next(992) } });
    dispatch(setPaymentSessionMethod({ paymentId: 77 }));
    await boost();
    hear(first);
    hear(next(992), run);
    expect(selectPaymentSessionMethodUsed(getState()).paymentId).toBeUndefined();
  });
});

test('of a start without an answer an event tells, though the backend names the first', async () => {
  const { dispatch } = app.store;
  const third = { id: 999, evseId: '5003', status: 'starting' };
  const zones = [{ evses: [{ id: '13', identifier: '5003' }] }];
  dispatch(setLocations({ locations: { 1: { zones } as never } }));
  const answers = {
    createSessionStart: { status: 504 },
    getSessionActive: { body: { session: first } },
    getSessionBySessionId: { body: { session: third } },
  };
  for (const [name, answer] of Object.entries(answers)) {
    app.control.answers({ operation: `sessions.${name}`, answers: [answer], repeat: true });
  }
  const starting = dispatch(startSession.initiate({ evseId: 13 }));
  hear(third);
  expect((await starting).data?.id).toBe(third.id);
});

test('where his last car has left, a start waits for the next one and hides no other charge', async () => {
  const { dispatch } = app.store;
  const third = { id: 999, evseId: '5001', status: 'starting' };
  dispatch(forgetCar(second.id));
  hear(first, { status: 'finished' });
  const zones = [{ evses: [{ id: '11', identifier: '5001', status: 'available' }] }];
  dispatch(setLocations({ locations: { 1: { zones } as never } }));
  dispatch(showActiveSession({ session: third as never }));
  expect(shown()?.id).toBe(third.id);
  hear(second);
  expect(shown()?.id).toBe(second.id);
});

test('one that the backend knows no longer is not asked for again', async () => {
  const answers = [{ body: { session: null } }];
  app.control.answers({ operation: 'sessions.getSessionBySessionId', answers });
  await app.store.dispatch(readOther(second.id));
  expect(selectOthers(app.store.getState(), first.id)).toEqual([]);
});

test('the next login may be to a backend that numbers its charges anew', async () => {
  hear(first, { status: 'finished' });
  AuthenticationService.resetAppState(app.store.dispatch);
  await app.signIn('first');
  await read();
  hear(first);
  expect(shown()).toMatchObject({ id: first.id, status: 'active' });
});

test.each([
  ['a moment ago is opened at once', 0, true],
  ['a minute ago can have ended since, and is read first', 60_000, false],
])('what was heard of %s', async (_, age, isAtOnce) => {
  const operation = 'sessions.getSessionBySessionId';
  app.control.answers({ operation, answers: [{ hold: 'slow' }] });
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + age);
  const opening = app.store.dispatch(readOther(second.id, () => true));
  clock.mockRestore();
  expect(shown()?.id).toBe(isAtOnce ? second.id : first.id);
  await waitFor(() => expect(app.takeAsked()).toContain(operation));
  app.control.release({ hold: 'slow' });
  await opening;
  expect(shown()?.id).toBe(second.id);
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

test('a boost that ends the first and begins it anew is not interrupted by the second', async () => {
  const next = { ...first, id: 999 };
  const operation = 'sessions.createSessionStart';
  app.control.answers({ operation, answers: [{ hold: 'boost', body: { session: next } }] });
  const boosting = app.store.dispatch(startSession.initiate({ evseId: 11 }));
  hear(first, { status: 'finished' });
  hear(second);
  expect(shown()?.id).toBe(first.id);
  app.control.release({ hold: 'boost' });
  await boosting;
  expect(shown()?.id).toBe(next.id);
});
