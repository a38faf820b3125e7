/** @jest-environment node */
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { setIsAdHoc } from '@/core/authentication/authenticationSlice';
import { skipWaits, startStoreForEach } from '@/core/start/startStore';

import '@/platform/payments';

import { setPaymentSessionMethod } from '../payments';
import { ProfileEndpoints } from '../profile';
import {
  selectGuestCharge,
  SessionEndpoints,
  setActiveSessionEvseErrorCode,
  takeNews,
  type SessionStartError,
} from '.';

const operations = SessionEndpoints.endpoints;
const { getActiveSession, getSession, startSession, updateSession, endSession } = operations;
const { checkCanSessionStart, createSessionPay, getProfileSessionHistory } = operations;
const { getProfileSessionStats, getSessionReceiptBySessionId } = operations;
const { getProfile } = ProfileEndpoints.endpoints;

const CHARGER = { evseId: 11, paymentMethodId: 41 };

const app = startStoreForEach();
beforeEach(async () => {
  await app.signIn('full');
  app.takeAsked();
});

const activeSession = () => getActiveSession.select()(app.store.getState()).data?.session;
const asked = () => app.control.log().map(({ operation, args }) => [operation, ...args]);

test.each([
  [
    'the running session',
    () => app.store.dispatch(getActiveSession.initiate()),
    ['getSessionActive'],
    { session: null },
  ],
  [
    'a session by its id',
    () => app.store.dispatch(getSession.initiate(76)),
    ['getSessionBySessionId', '76', true],
    { id: 76, amountDue: 5 },
  ],
  [
    'a receipt',
    () => app.store.dispatch(getSessionReceiptBySessionId.initiate('76')),
    ['getSessionBySessionIdReceiptsUrl', '76'],
    /76\.pdf$/,
  ],
  [
    'the totals of a period',
    () =>
      app.store.dispatch(
        getProfileSessionStats.initiate({ start_date: '2020-01-01', end_date: '2020-02-01' }),
      ),
    ['getProfileSessionStats', '0', '2020-01-01', '2020-02-01'],
    { energy: { all_kwh: 0 } },
  ],
  [
    'whether a charge may start',
    () => app.store.dispatch(checkCanSessionStart.initiate({ evseId: '11', paymentMethodId: 41 })),
    ['optionsSessionStart', { evseId: '11', paymentMethodId: 41 }],
    { startDisabled: false },
  ],
])('%s is read', async (_, read, [operation, ...args], answer) => {
  const { data } = await read();
  if (answer instanceof RegExp) expect(data).toMatch(answer);
  else expect(data).toMatchObject(answer);
  expect(asked()).toEqual([[`sessions.${operation}`, ...args]]);
});

test('what starts, boosts and stops a charge also shows it', async () => {
  const { dispatch } = app.store;
  const { id } = (await dispatch(startSession.initiate(CHARGER)).unwrap())!;
  expect(activeSession()).toMatchObject({ id, status: 'starting', evseId: '5001' });

  app.control.session({ email: 'full', do: 'plugIn' });
  const smartCharging = { enabled: false };
  await dispatch(updateSession.initiate({ sessionId: id, smartCharging }));
  expect(activeSession()).toMatchObject({ id, status: 'active' });

  await dispatch(endSession.initiate(id));
  expect(activeSession()).toMatchObject({ id, status: 'stopping' });
  expect(asked()).toEqual([
    ['sessions.createSessionStart', CHARGER],
    ['sessions.updateSession', `${id}`, { smartCharging }],
    ['sessions.createSessionEnd', `${id}`],
  ]);
});

test('an empty answer tells nothing, and neither does an older read: the charge is read', async () => {
  const { dispatch } = app.store;
  const { answers, release } = app.control;
  answers({ operation: 'sessions.getSessionActive', answers: [{ hold: 'read', body: {} }] });
  const read = dispatch(getActiveSession.initiate());
  answers({
    operation: 'sessions.createSessionStart',
    answers: [{ carriedOut: true, body: {} }],
  });
  const { data } = await dispatch(startSession.initiate(CHARGER));
  expect(data?.status).toBe('starting');
  release({ hold: 'read' });
  await read;
  expect(activeSession()?.status).toBe('starting');
});

test("a second car's charge neither ends nor hides the first one, also while that is read", async () => {
  const { dispatch } = app.store;
  const hear = (id: number, status: string) =>
    dispatch(takeNews({ session: { id, status } as never }));
  const body = { session: { id: 90, status: 'active' } };
  const operation = 'sessions.getSessionActive';
  app.control.answers({ operation, answers: [{ body, hold: 'read' }] });
  const read = dispatch(getActiveSession.initiate());
  hear(91, 'finished');
  app.control.release({ hold: 'read' });
  await read;
  expect(activeSession()?.id).toBe(90);

  hear(92, 'active');
  expect(activeSession()?.id).toBe(90);
  hear(90, 'finished');
  hear(92, 'active');
  hear(90, 'active');
  expect(activeSession()?.id).toBe(92);
});

test.each(['waiting_for_lock', 'finished'])(
  'a charge that is %s stays so, however late the answer to its end comes',
  async (status) => {
    const { dispatch } = app.store;
    const { id } = (await dispatch(startSession.initiate(CHARGER)).unwrap())!;
    app.control.answers({ operation: 'sessions.createSessionEnd', answers: [{ hold: 'answer' }] });
    const ending = dispatch(endSession.initiate(id));
    dispatch(takeNews({ session: { id, status } as never }));
    app.control.release({ hold: 'answer' });

    expect((await ending).data?.status).toBe('stopping');
    expect(activeSession()?.status).toBe(status);
  },
);

test('a charge whose end was missed has the balance that paid it read again', async () => {
  const { dispatch, getState } = app.store;
  await dispatch(getProfile.initiate());
  await dispatch(startSession.initiate(CHARGER));
  app.control.changeState({ path: 'sessions.0.status', value: 'finished' });
  const balances = [{ amount: 3, currencyId: 1 }];
  app.control.changeState({ path: 'accounts.full.profile.balances', value: balances });

  await dispatch(getActiveSession.initiate(undefined, { forceRefetch: true }));
  await Promise.all(dispatch(SessionEndpoints.util.getRunningQueriesThunk()));
  expect(getProfile.select()(getState()).data?.balances).toEqual(balances);
});

test('a charge that runs already does not wait for the car again when its start is answered', async () => {
  const { dispatch } = app.store;
  const body = { session: { id: 90, status: 'starting' } };
  const operation = 'sessions.createSessionStart';
  app.control.answers({ operation, answers: [{ body, hold: 'answer' }] });
  const starting = dispatch(startSession.initiate(CHARGER));
  dispatch(takeNews({ session: { id: 90, status: 'active' } as never }));
  app.control.release({ hold: 'answer' });

  expect((await starting).data?.status).toBe('starting');
  expect(activeSession()?.status).toBe('active');
});

test.each([
  ['Eco', { smartCharging: { mode: 'optimised', enabled: true } }, {}, false],
  ['another card', { paymentMethodId: 42 }, {}, false],
  ['that card', { paymentMethodId: 41 }, {}, true],
  ['what is asked for', {}, {}, true],
  [
    'what is asked for',
    { smartCharging: { mode: 'optimised' } },
    { smartCharging: { mode: 'optimised', enabled: true } },
    true,
  ],
] as const)(
  'a charge there by %s is taken for the start whose answer got lost: %j %j %s',
  async (_, told, wanted, is) => {
    const session = { id: 90, evseId: '5001', status: 'starting', ...told };
    const answer = (name: string, scripted: object) =>
      app.control.answers({ operation: `sessions.${name}`, answers: [scripted], repeat: true });
    answer('createSessionStart', { drop: true });
    answer('getSessionActive', { body: { session } });
    const { data } = await app.store.dispatch(startSession.initiate({ ...CHARGER, ...wanted }));
    expect(data?.id).toBe(is ? 90 : undefined);
    // He sees it in any case.
    expect(activeSession()?.id).toBe(90);
  },
);

test.each([
  ['is taken', 'starting', true],
  ['has failed at once', 'failed', false],
])('a guest whose start %s has a charge: %s %s', async (_, status, is) => {
  const { dispatch, getState } = app.store;
  dispatch(setIsAdHoc(true));
  const body = { session: { id: 90, evseId: '5001', status } };
  const answers = [{ hold: 'start', body }];
  app.control.answers({ operation: 'sessions.createSessionStart', answers });
  const starting = dispatch(startSession.initiate(CHARGER));
  // News of his last one come late, and tell nothing of this.
  dispatch(takeNews({ session: { id: 89, status: 'finished' } as never }));
  expect(selectGuestCharge(getState())).toBeDefined();
  app.control.release({ hold: 'start' });
  await starting;
  expect(!!selectGuestCharge(getState())).toBe(is);
});

const refusals = [
  ['402', { status: 402, body: { sessionId: 77, message: 'Pay first' } }],
  ['403', { status: 403, body: { message: 'Top up' } }],
  ['409', { status: 409, body: {} }],
  ['500', { status: 500 }],
  ['401', { status: 401, body: { message: 'Sign in' } }],
  ['nothing', { drop: true }],
] as const;

test.each([
  ['start', 'createSessionStart', () => app.store.dispatch(startSession.initiate(CHARGER))],
  ['boost', 'updateSession', () => app.store.dispatch(updateSession.initiate({ sessionId: 5 }))],
  [
    'check',
    'optionsSessionStart',
    () => app.store.dispatch(checkCanSessionStart.initiate({ evseId: '11' })),
  ],
])('a refused %s says why and signs nobody out', async (_, operation, call) => {
  for (const [name, answer] of refusals) {
    app.control.answers({ operation: `sessions.${operation}`, answers: [answer], repeat: true });
    const { error } = await call();
    const status = name === 'nothing' ? {} : { status: Number(name) };
    expect([name, error]).toEqual([name, { ...status, ...('body' in answer && answer.body) }]);
  }
  expect(app.store.getState()).toMatchObject({
    authentication: { isAuthenticated: true },
    globalErrors: {},
  });
});

test('a session that can not be read is asked for at 0, 2 and 6 seconds', async () => {
  app.control.answers({
    operation: 'sessions.getSessionBySessionId',
    answers: [{ status: 500 }],
    repeat: true,
  });
  // A link can carry any id.
  const { error } = await skipWaits(() => app.store.dispatch(getSession.initiate('constructor')));

  expect(error).toMatchObject({ response: { status: 500 } });
  const times = app.control.log().map(({ at }) => Date.parse(at));
  expect(times.map((time) => Math.round((time - times[0]!) / 1000))).toEqual([0, 2, 6]);
});

/** Browsers hand over no answer of 407. */
const unanswered = { answers: [{ drop: true }], repeat: true };

test.each([
  ['has expired', 'accounts.full.paymentMethods.0.hasExpired', true, 407],
  ['is gone', 'accounts.full.paymentMethods', [], 407],
  ['is as good as ever', 'accounts.full.paymentMethods.0.hasExpired', false, undefined],
])('a payment without an answer, by a method that %s: %s', async (_, path, value, status) => {
  app.control.changeState({ path, value });
  app.control.answers({ operation: 'sessions.createSessionStart', ...unanswered });
  app.control.answers({ operation: 'sessions.createSessionPay', ...unanswered });
  const payment = { sessionId: 77, payload: { paymentMethodId: 41 } };
  const { dispatch } = app.store;
  const failures = [
    await dispatch(startSession.initiate(CHARGER)),
    await dispatch(createSessionPay.initiate(payment)),
  ];
  expect(failures.map(({ error }) => (error as SessionStartError).status)).toEqual([
    status,
    status,
  ]);
});

test('what pays was chosen for one charge: it counts until that has run', async () => {
  const { dispatch, getState } = app.store;
  const choice = { paymentId: 77 };
  dispatch(setPaymentSessionMethod(choice));
  await dispatch(getActiveSession.initiate());
  const hear = (id: number, status: string) => {
    dispatch(takeNews({ session: { id, status } as never }));
    return getState().payment.paymentSessionMethod.paymentId;
  };
  const heard = [hear(80, 'starting'), hear(80, 'expired'), hear(81, 'starting')];
  expect([...heard, hear(81, 'active')]).toEqual([77, 77, 77, undefined]);
  // The next one can be thought of before this one is over.
  dispatch(setPaymentSessionMethod(choice));
  expect([hear(81, 'stopping'), hear(81, 'finished')]).toEqual([77, 77]);
});

test('a start whose car is there uses up the choice, though the backend could not say before what runs', async () => {
  const { dispatch, getState } = app.store;
  app.control.answers({ operation: 'sessions.getSessionActive', answers: [{ status: 503 }] });
  await dispatch(getActiveSession.initiate());
  dispatch(setPaymentSessionMethod({ paymentId: 77 }));
  const answers = [{ body: { session: { id: 500, evseId: '5001', status: 'active' } } }];
  app.control.answers({ operation: 'sessions.createSessionStart', answers });
  await dispatch(startSession.initiate(CHARGER));
  expect(getState().payment.paymentSessionMethod.paymentId).toBeUndefined();
});

describe('paying a session', () => {
  const payment = { sessionId: 75, payload: { paymentMethodId: 41 }, type: 'Stripe' } as const;
  const pay = () => app.store.dispatch(createSessionPay.initiate(payment));

  test.each([
    ['is confirmed', 'succeed', 'paid', ['createSessionPay', 'getSessionBySessionId']],
    ['is refused by the bank', 'decline', 'failed', ['createSessionPay']],
  ] as const)('%s', async (_, outcome, paymentStatus, calls) => {
    window.device.card(outcome);
    expect(await pay()).toMatchObject({ data: { id: 75, paymentStatus } });
    expect(app.takeAsked()).toEqual(calls.map((call) => `sessions.${call}`));
    expect(getSession.select(75)(app.store.getState()).isUninitialized).toBe(true);
  });

  test('has succeeded where only its answer got lost', async () => {
    const session = { id: 75, paymentStatus: 'paid' };
    app.control.answers({ operation: 'sessions.createSessionPay', answers: [{ drop: true }] });
    app.control.answers({
      operation: 'sessions.getSessionBySessionId',
      answers: [{ body: { session } }],
    });
    expect((await pay()).data).toEqual(session);
  });

  test('shows at once where the session is open, and the lists are read again in any case', async () => {
    const { dispatch } = app.store;
    await dispatch(getSession.initiate('76'));
    await dispatch(getProfileSessionStats.initiate({}));
    app.takeAsked();
    await dispatch(createSessionPay.initiate({ ...payment, sessionId: 76 }));
    expect(getSession.select(76)(app.store.getState()).data).toMatchObject({
      amountDue: 0,
      totalAmount: 20,
    });

    const answer = { status: 422, body: { message: 'The card has expired' } };
    app.control.answers({ operation: 'sessions.createSessionPay', answers: [answer] });
    expect((await pay()).error).toEqual({ status: 422, message: 'The card has expired' });
    await Promise.all(dispatch(SessionEndpoints.util.getRunningQueriesThunk()));
    expect(app.takeAsked()).toEqual([
      'sessions.createSessionPay',
      'sessions.getProfileSessionStats',
      'sessions.createSessionPay',
      'sessions.getSessionBySessionId',
      'sessions.getProfileSessionStats',
    ]);
  });
});

test('a history of 23 sessions holds each once, read to the end and refreshed', async () => {
  const { dispatch, getState } = app.store;
  const start_date = new Date(Date.now() - 30 * 24 * 3_600_000).toISOString().slice(0, 10);
  const read = (page: number) => dispatch(getProfileSessionHistory.initiate({ start_date, page }));
  const ids = () =>
    getProfileSessionHistory
      .select({ start_date })(getState())
      .data!.data.map(({ session }) => session.id);
  const all = Array.from({ length: 23 }, (_, index) => 77 - index);

  for (const page of [1, 2, 3]) await read(page);
  expect(ids()).toEqual(all);
  expect(asked().map(([, ...args]) => args.slice(2))).toEqual([
    [1, 10],
    [2, 10],
    [3, 10],
  ]);

  app.control.session({ email: 'full', do: 'start', evseId: 11 });
  app.control.session({ email: 'full', do: 'plugIn' });
  app.control.session({ email: 'full', do: 'finish' });
  await read(3).refetch();
  expect(ids()).toEqual([79, ...all]);
});

test.each([
  ['stays while its session goes on', { id: 5, status: 'active' }, 'GroundFailure'],
  ['goes when another is shown', { id: 6, status: 'active' }, undefined],
])("the charger's error %s", (_, session, code) => {
  const { dispatch, getState } = app.store;
  dispatch(takeNews({ session: { id: 5, status: 'active' } as never }));
  dispatch(setActiveSessionEvseErrorCode('GroundFailure'));
  dispatch(takeNews({ session: session as never }, true));
  expect(getState().charges.errorCode).toBe(code);

  AuthenticationService.resetAppState(dispatch);
  expect(getState().charges.errorCode).toBeUndefined();
});
