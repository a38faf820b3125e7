/*
 * Starts, changes, stops, pays for and reports charging sessions. The sessions of all drivers
 * share one list, world.data.sessions, so every lookup here compares accountKey. Handlers alter
 * the stored session, often through its `changes`, and answer with what describeSession makes of
 * it at that moment. Starting and ending go through the simulator's steps, and both history and
 * statistics read the past through findPast.
 */
import { format } from 'date-fns/format';

import type { SessionHistorySchema } from '@/platform/backend-client';

import type { DemoSession } from '../seeds/sessions';
import { describeSession } from '../simulator/describeSession';
import { end, plugIn, receiptOf, start } from '../simulator/steps';
import { Failure } from '../world/Failure';
import { findEvse } from '../world/evses';
import { pageOf } from '../world/pageOf';
import type { Caller, Handlers } from './Handlers';
import { isGoingOn, refuseStart } from './refuseStart';

const findSession = ({ world, accountKey }: Caller, id: number | string) => {
  const session = world.data.sessions.find(
    (candidate) => candidate.account === accountKey && candidate.id === Number(id),
  );
  // The session of another driver ends here too, so the app can't tell it from one that doesn't
  // exist.
  if (!session) throw new Failure(404, { message: 'There is no such session.' });
  return session;
};

const describe = ({ world }: Caller, session?: DemoSession) => ({
  session: session ? describeSession(world, session) : null,
});

/** An optimised charge that the charger has finished: the driver may start it again to boost it. */
const findPaused = ({ world, accountKey }: Caller, evseId: number | string) =>
  world.data.sessions.find(
    (session) =>
      session.account === accountKey &&
      session.evseId === String(evseId) &&
      session.status === 'active' &&
      session.changes?.evseStatus === 'finishing',
  );

/** Days of the driver's clock, both included. */
const findPast = ({ world, accountKey }: Caller, from?: string, to?: string) =>
  world.data.sessions.filter((session) => {
    // A session without a start has no day to compare, and one that is going on isn't past yet.
    if (session.account !== accountKey || isGoingOn(session) || !session.startedAt) return false;
    const day = format(session.startedAt, 'yyyy-MM-dd');
    // Days as zero-padded text sort like the days themselves. The slice cuts off a time of day, so
    // a session late on the last day still counts. A missing bound leaves that side open.
    return (!from || day >= from.slice(0, 10)) && (!to || day <= to.slice(0, 10));
  });

/**
 * Counts on findPast having dropped sessions without a start. Energy or an amount that is still
 * missing becomes 0, as the history always shows a number.
 */
const toHistoryItem = ({ world }: Caller, session: DemoSession): SessionHistorySchema => {
  const { id, startedAt, isPersonal, energy, paymentStatus, totalAmount, amountDue, currency } =
    describeSession(world, session);
  return {
    session: {
      id,
      startedAt: startedAt!,
      isPersonal,
      energy: energy ?? 0,
      paymentStatus,
      amount: totalAmount ?? 0,
      amountDue,
      currency,
    },
    note: findEvse(world, session.evseId).location.name,
  };
};

/**
 * Rounds the total to two decimals, not its parts: 0.004 and 0.004 give 0.01, where rounding first
 * would give 0. An empty list gives 0.
 */
const sum = (values: number[]) =>
  Math.round(values.reduce((total, value) => total + value, 0) * 100) / 100;

export const sessions: Handlers<'sessions'> = {
  getSessionActive: (caller) =>
    describe(
      caller,
      caller.world.data.sessions.find(
        (session) => session.account === caller.accountKey && isGoingOn(session),
      ),
    ),

  getSessionBySessionId: (caller, id) => describe(caller, findSession(caller, id)),

  createSessionStart: (caller, body) => {
    const paused = findPaused(caller, body.evseId);
    if (paused) end(caller, paused, 'finished', { stopReason: 'new_start_transaction_received' });
    // The app may leave out the method when it boosts; the new session then takes over that of the
    // paused one.
    const paymentMethodId = body.paymentMethodId ?? paused?.paymentMethodId;
    refuseStart(caller, body.evseId, paymentMethodId);

    const session = start(caller, caller.accountKey, { ...body, paymentMethodId });
    // After a pause the car is still connected, so the new session doesn't wait for the driver to
    // plug in.
    if (paused) plugIn(caller, session);
    return describe(caller, session);
  },

  /** Boost: the session goes on at full power and price. */
  updateSession: (caller, id, { smartCharging }) => {
    const session = findSession(caller, id);
    session.smartCharging = smartCharging;
    // A missing smartCharging counts as switched off. Earlier changes are kept by the spread, but
    // the schedule is replaced by the single boost entry. Switching it on only stores the choice.
    if (!smartCharging?.enabled) {
      const timestamp = caller.world.clock.now().toISOString();
      session.changes = {
        ...session.changes,
        isOptimized: false,
        smartChargingSchedule: [{ timestamp, type: 'boost-start' }],
      };
    }
    return describe(caller, session);
  },

  createSessionEnd: (caller, id) => {
    const session = findSession(caller, id);
    if (!isGoingOn(session)) throw new Failure(409, { message: 'This session is over.' });
    // Only marks the session; `end` isn't called here, so stopping is a state of its own that the
    // app gets to see.
    session.status = 'stopping';
    return describe(caller, session);
  },

  // The same check that createSessionStart makes, without starting anything, so the app can learn
  // of a refusal beforehand.
  optionsSessionStart: (caller, { evseId, paymentMethodId }) =>
    refuseStart(caller, evseId, paymentMethodId),

  createSessionPay: (caller, id, { paymentMethodId }) => {
    const session = findSession(caller, id);
    const { amountDue, scaPendingTransaction } = describeSession(caller.world, session);
    // Number turns null into 0 and undefined into NaN; both count as nothing due.
    if (!Number(amountDue)) throw new Failure(409, { message: 'This session is paid.' });
    // Searched only among the caller's own methods, so a foreign id is refused like an expired
    // one.
    const method = caller.account.paymentMethods.find(({ id: own }) => own === paymentMethodId);
    if (!method || method.hasExpired) {
      throw new Failure(407, { message: 'This payment method can not be used.' });
    }

    // Must be taken before the changes below. If the bank wants proof, the driver gets this unpaid
    // view once, though the stored session is already paid.
    const unconfirmed = describe(caller, session);
    session.changes = {
      ...session.changes,
      paymentStatus: 'paid',
      amountDue: 0,
      paymentDetails: { type: 'card', methodId: paymentMethodId },
      failureReason: null,
      scaPendingTransaction: null,
    };
    // The bank has confirmed the payment by the time that the app asks again.
    return scaPendingTransaction ? unconfirmed : describe(caller, session);
  },

  getSessionBySessionIdReceiptsUrl: (caller, id) => ({
    receiptUrl: receiptOf(caller.world, findSession(caller, id)),
  }),

  getProfileSessionHistory: (caller, from, to, page, limit) => {
    // The page is cut first, so only the sessions on it are described and looked up.
    const { data, lastPage } = pageOf(findPast(caller, from, to), page, limit);
    return { data: data.map((session) => toHistoryItem(caller, session)), lastPage };
  },

  getProfileSessionStats: (caller, _chargePoint, from, to) => {
    const past = findPast(caller, from, to).map((one) => describeSession(caller.world, one));
    // Energy is divided by 1000 before adding: 1500 and 2250 give 3.75 kWh. Each list is rounded
    // by itself, so the personal and public figures may differ slightly from the total.
    const kWh = (list: typeof past) => sum(list.map(({ energy }) => Number(energy) / 1000));
    return {
      energy: {
        all_kwh: kWh(past),
        personal_kwh: kWh(past.filter(({ isPersonal }) => isPersonal)),
        public_kwh: kWh(past.filter(({ isPersonal }) => !isPersonal)),
      },
      totalCost: { amount: sum(past.map(({ totalAmount }) => Number(totalAmount))), currencyId: 1 },
    };
  },
};
