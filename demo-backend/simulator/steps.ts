/*
 * Takes a charging session from its start to its receipt by writing into the stored record, then
 * telling the apps of the session's account. The status goes from starting to active in plugIn,
 * and end closes the session with one of three last statuses. What a session costs and owes is
 * read through describeSession, while the outcome of a payment is kept in session.changes. Each
 * step alters the record before it sends anything, because the messages are built from the record
 * as it is then.
 */
import type { ChargingSessionSchema, SessionStartSchema } from '@/platform/backend-client';

import { WITHOUT_CARD } from '../operations/refuseStart';
import type { DemoSession } from '../seeds/sessions';
import type { Demo } from '../server/Demo';
import { changeBalance } from '../world/balance';
import { changeEvse, findEvse } from '../world/evses';
import { nextId } from '../world/nextId';
import { freeEvse, takeUpReservation } from '../world/reservations';
import { sendMessage } from '../world/sendMessage';
import { describeSession } from './describeSession';

/**
 * The world's clock can be moved, so times taken from the system clock would not fit the rest of
 * the data.
 */
const now = ({ world }: Demo) => world.clock.now().toISOString();

export const tellChange = ({ world, live }: Demo, session: DemoSession) =>
  live.tellUser(session.account, 'listenToSessionChanged', {
    session: describeSession(world, session),
  });

export const change = (
  demo: Demo,
  session: DemoSession,
  changes: Partial<ChargingSessionSchema>,
) => {
  // Field by field, a later change replaces an earlier one and the others stay.
  session.changes = { ...session.changes, ...changes };
  tellChange(demo, session);
};

/** It waits for the car. */
export const start = (
  demo: Demo,
  account: string,
  { evseId, paymentMethodId, smartCharging }: SessionStartSchema,
) => {
  const { sessions } = demo.world.data;
  const session: DemoSession = {
    id: nextId(sessions),
    account,
    evseId: String(evseId),
    status: 'starting',
    requestedAt: now(demo),
    paymentMethodId,
    smartCharging,
  };
  // The newest session stands first, and payDebts goes through the list in this order.
  sessions.unshift(session);
  takeUpReservation(demo, account, session.evseId);
  // Any status but available also makes the charge point unavailable, so maps hear of it here,
  // with no reservation left on it.
  changeEvse(demo, evseId, { status: 'preparing', reservationId: null });
  // His other phone hasn't asked.
  tellChange(demo, session);
  return session;
};

export const plugIn = (demo: Demo, session: DemoSession) => {
  // The start time is set first, since the charge point gets the same one on the next line.
  Object.assign(session, { status: 'active', startedAt: now(demo) });
  changeEvse(demo, session.evseId, { status: 'charging', startedAt: session.startedAt });
  tellChange(demo, session);
};

/**
 * Takes what the balance can give and returns the rest. With a balance of 5 and an amount of
 * 12.30, it books 5 and returns 7.30. An empty balance books nothing, so no entry of zero gets
 * into the history.
 */
const payWithBalance = (demo: Demo, { account }: DemoSession, amount: number) => {
  const balance = Number(demo.world.data.accounts[account]?.profile.balances?.[0]?.amount ?? 0);
  const paid = Math.min(balance, amount);
  if (paid > 0) changeBalance(demo, account, -paid, { note: 'Charging' });
  // Rounds to hundredths, as subtracting decimals can leave a tiny remainder that would count as a
  // debt.
  return Math.round((amount - paid) * 100) / 100;
};

/** The balance pays for what it was too small for before. */
export const payDebts = (demo: Demo, account: string) => {
  for (const session of demo.world.data.sessions.filter((one) => one.account === account)) {
    const amount = Number(describeSession(demo.world, session).amountDue ?? 0);
    // Reads the balance anew for each session. A balance of 10 against debts of 4 and 8 settles
    // the first and leaves 2 of the second.
    const amountDue = amount && payWithBalance(demo, session, amount);
    // Equal amounts mean that nothing was due or nothing could be paid, so the earlier payment
    // details stay.
    if (amountDue === amount) continue;
    const paymentStatus = amountDue ? 'partially_paid' : 'paid';
    const paymentDetails = { type: 'voucher' as const };
    session.changes = { ...session.changes, amountDue, paymentStatus, paymentDetails };
  }
};

/** A card pays only what the balance can't, but at another operator's charger, where that is unknown. */
const usesBalance = ({ world }: Demo, { account, evseId, paymentMethodId }: DemoSession) => {
  // Without a payment method the balance is all there is to pay with.
  if (!paymentMethodId) return true;
  const { profile, paymentMethods = [] } = world.data.accounts[account] ?? {};
  const method = paymentMethods.find(({ id }) => id === paymentMethodId);
  return (
    !WITHOUT_CARD.includes(method?.type) &&
    findEvse(world, evseId).evse.operatorId === profile?.operatorId
  );
};

/** Finished, or over before anything was charged. */
export const end = (
  demo: Demo,
  session: DemoSession,
  status: 'finished' | 'failed' | 'expired',
  changes: Partial<ChargingSessionSchema> = {},
) => {
  // Comes before describeSession, so that the total is worked out for a session that has stopped.
  Object.assign(session, { status, stoppedAt: now(demo) });
  const { totalAmount, paymentMethodId } = describeSession(demo.world, session);
  const amount = totalAmount ?? 0;
  const rest = usesBalance(demo, session) ? payWithBalance(demo, session, amount) : amount;
  // The card counts as the payer when it covers a rest, or when there was nothing to pay. For 12
  // with a balance of 5, it takes the other 7 and nothing stays due. Without a card those 7 stay
  // due, as partially paid. A balance that covers everything makes it a voucher, even if a card
  // was chosen.
  const isPaidByCard = !!paymentMethodId && (rest > 0 || !amount);
  const amountDue = isPaidByCard ? 0 : rest;
  // The order decides: what the session already had in its changes wins over the values worked out
  // here, and the caller's changes win over both.
  session.changes = {
    amountDue,
    paymentStatus: amountDue ? 'partially_paid' : 'paid',
    paymentDetails: isPaidByCard
      ? { type: 'card', methodId: paymentMethodId }
      : { type: 'voucher' },
    ...session.changes,
    ...changes,
  };
  freeEvse(demo, session.evseId);
  demo.live.tellUser(session.account, 'listenToSessionEnded', {
    session: describeSession(demo.world, session),
  });
};

export const receiptOf = ({ url }: Demo['world'], { id, hasReceipt }: DemoSession) =>
  hasReceipt ? `${url}/documents/receipts/session-${id}.pdf` : undefined;

export const issueReceipt = ({ world, live }: Demo, session: DemoSession) => {
  // Has to come first: receiptOf gives no address without this flag, and both the mail and the
  // live message need one. It also keeps the simulator from issuing a second receipt.
  session.hasReceipt = true;
  const { isAdHoc, email } = world.data.accounts[session.account]?.profile ?? {};
  // Guests have no history to look it up in.
  if (isAdHoc && email) {
    sendMessage(world, {
      to: email,
      subject: 'Your receipt',
      text: `Thank you for charging with us. Your receipt: ${receiptOf(world, session)}`,
      link: receiptOf(world, session),
    });
  }
  live.tellUser(session.account, 'listenToAllSessionReceiptsAreIssued', {
    sessionId: session.id,
    receiptUrl: receiptOf(world, session)!,
  });
};
