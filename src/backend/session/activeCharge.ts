import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { api, isDeclined, isSignedOutBy, readAnew } from '@/core/api';
import { selectHasUser } from '@/core/authentication/authenticationSlice';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch, RootState } from '@/core/store';
import type {
  ActiveSessionResultSchema,
  ChargingSessionSchema,
  Identifier,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { selectPaymentSessionMethodUsed, setPaymentSessionMethod } from '../payments/paymentsSlice';
import { ProfileApiTag } from '../profile/ProfileEndpoints';
import {
  forgetCharge,
  hearOfCharge,
  selectCarsOnCable,
  setActiveSessionEvseErrorCode,
} from './charges';
import { followGuestCharge, forgetGuestCharge, forgetLateStart } from './guestCharge';
import type { SessionEndpoints } from './SessionEndpoints';
import {
  hasCharged,
  hasSessionEnded,
  isLost,
  isOver,
  isStillCharging,
  isWaiting,
  stageOf,
} from './sessionStatus';

/*
 * Which of his charges the driver sees. Events, reads and the answers to his presses tell of them, and overtake each
 * other on their way:
 *
 * - News of the charge on show are shown, unless they lead back.
 * - With none on show, one that goes on is shown.
 * - In any other case the backend is asked which charge is active. The one on show stays while it charges, otherwise
 *   the one that the backend names takes its place.
 *
 * The charge on show is the cached answer of `getActiveSession`, and stands nowhere else. How a start is found whose
 * answer got lost stands in `startCharge.ts`, whose car is still on a cable in `charges.ts`, and what is asked for
 * after a sleep in `live-updates/catchUp.ts`.
 */

type Session = ChargingSessionSchema | null | undefined;
type GetState = () => RootState;

/** The operations are built on this file, which knows them by their types alone. */
export const sessions = api as unknown as typeof SessionEndpoints;

export const selectShown = (state: RootState): Session =>
  sessions.endpoints.getActiveSession.select()(state).data?.session;

export const selectShownId = (state: RootState): Identifier | undefined => selectShown(state)?.id;

/** The charge on show couldn't be read, and may go on. */
export const selectIsChargeLost = (state: RootState): boolean =>
  selectHasUser(state) && !!sessions.endpoints.getActiveSession.select()(state).error;

const selectOpenCars = (state: RootState) =>
  Object.values(selectCarsOnCable(state)).filter(({ status }) => !hasSessionEnded(status));

/** All that is heard of the driver's charges passes here. `isNamed` says that this one is to be seen. */
export const showActiveSession =
  ({ session }: ActiveSessionResultSchema, isNamed = false) =>
  async (dispatch: AppDispatch, getState: GetState) => {
    // A login that is over takes its charge with it.
    if (!selectHasUser(getState())) return;
    if (!session) return dispatch(askForCharge());
    const step = dispatch(hear(session));
    if (step < 0) return;
    const shown = selectShown(getState());
    const goesOn = !hasSessionEnded(session.status);
    const isNext = goesOn && (!shown || hasSessionEnded(shown.status));
    const isOnShow = isNamed || isNext || isSameId(shown?.id, session.id);
    if (isOnShow) dispatch(show(session));

    const isOtherLeft = selectOpenCars(getState()).some(({ id }) => !isSameId(id, session.id));
    // Which one is to be seen then only the backend can tell.
    const isUnclear = isOnShow ? isOver(session.status) && isOtherLeft : goesOn;
    if (step && isUnclear) await dispatch(askForCharge());
  };

/** Tells how far this leads the charge on. Below zero it is old: a charge goes only forward. */
const hear =
  (session: ChargingSessionSchema) =>
  (dispatch: AppDispatch, getState: GetState): number => {
    const { id, evseId, status } = session;
    const heard = [selectShown(getState()), selectCarsOnCable(getState())[evseId]];
    const last = heard.find((one) => isSameId(one?.id, id))?.status;
    const step = last ? stageOf(status) - stageOf(last) : 1;
    if (step < 0) return step;
    dispatch(hearOfCharge(session));
    dispatch(followGuestCharge(session));
    const hasCarCome = hasCharged(status) && (last ? !hasCharged(last) : !hasSessionEnded(status));
    if (hasCarCome) dispatch(forgetPaymentChoice);
    return step;
  };

/** What pays was chosen for the next charge. One that he has begun by card leaves it to the start that waits. */
const forgetPaymentChoice = (dispatch: AppDispatch, getState: GetState) => {
  if (selectOpenCars(getState()).some(({ status }) => isWaiting(status))) return;
  const { paymentId, isBalance } = selectPaymentSessionMethodUsed(getState());
  if (paymentId || isBalance) dispatch(setPaymentSessionMethod({ isBalance: false }));
};

const show = (session: ChargingSessionSchema) => (dispatch: AppDispatch, getState: GetState) => {
  if (!isSameId(selectShownId(getState()), session.id)) {
    dispatch(setActiveSessionEvseErrorCode(undefined));
  }
  // A read that is on its way ends with what is on show by then.
  const entry = { endpointName: 'getActiveSession', arg: undefined, value: { session } } as const;
  dispatch(sessions.util.upsertQueryEntries([entry], { keepRequestState: true }));
};

export const askForCharge = () => (dispatch: AppDispatch) =>
  readAnew(sessions.endpoints.getActiveSession, undefined, dispatch).then(
    () => {},
    () => {},
  );

/** Of two that charge the driver sees the one whose charge point he opens. */
export const openCharge = (sessionId: Identifier) => async (dispatch: AppDispatch) => {
  const session = await readAnew(sessions.endpoints.getSession, sessionId, dispatch);
  if (session && !hasSessionEnded(session.status)) dispatch(showActiveSession({ session }, true));
};

/** Asks which charge is active, and gives the one that is to be seen. */
export async function readActive(cache: BaseQueryApi): Promise<ActiveSessionResultSchema> {
  const { dispatch } = cache;
  const getState = cache.getState as GetState;
  const before = selectShown(getState());
  const { session } = await mobileSDK.sessions().getSessionActive();
  // Who is about to sign in has heard of nothing else.
  if (!selectHasUser(getState())) return { session };
  const last = await readShown(session, cache);
  // Somebody has told of another one meanwhile: the answer may be older.
  if (!isSameId(selectShownId(getState()), before?.id)) return readActive(cache);

  const isBeside = isStillCharging(last?.status) && !isSameId(last?.id, session?.id);
  if (!session) dispatch(forgetLateStart());
  else if (isBeside) dispatch(hear(session));
  else dispatch(showActiveSession({ session }, true));
  const now = session || (last && !isLost(last.status)) ? selectShown(getState()) : null;
  // The end can have changed the balance, and the live event that tells so was missed.
  if (before && !hasSessionEnded(before.status) && (!now || hasSessionEnded(now.status))) {
    dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
  }
  // Of the others only their ids tell whether they have ended unheard.
  const told = [before, session, now];
  for (const { id } of selectOpenCars(getState())) {
    if (told.some((one) => isSameId(one?.id, id))) continue;
    void readSession(id, cache).catch(() => {});
  }
  return { session: now ?? null };
}

/** The charge on show, read by its id where the active one leaves open whether it goes on. */
function readShown(active: Session, cache: BaseQueryApi): Session | Promise<Session> {
  const shown = selectShown(cache.getState() as RootState);
  const isPast = active ? isOver : hasSessionEnded;
  if (!shown || isSameId(shown.id, active?.id) || isPast(shown.status)) return shown;
  return readSession(shown.id, cache, true);
}

export async function readSession(
  sessionId: Identifier,
  { dispatch, getState }: BaseQueryApi,
  isMaybeUnknown = false,
): Promise<Session> {
  try {
    const { session } = await mobileSDK.sessions().getSessionBySessionId(sessionId, true);
    const shown = selectShown(getState() as RootState);
    // The driver has to see what he pays for, and to end it.
    const isFirst = isWaiting(shown?.status) && isStillCharging(session?.status);
    if (session) dispatch(showActiveSession({ session }, isFirst));
    if (!session || isLost(session.status)) dispatch(forgetCharge(sessionId));
    return session;
  } catch (failure) {
    const isUnknown = isDeclined(failure) && !isSignedOutBy(failure);
    // Of a charge that the backend doesn't know there is nothing left to do.
    if (isUnknown && !isOnItsWay(sessionId, getState() as RootState)) {
      dispatch(forgetGuestCharge(sessionId));
      dispatch(forgetCharge(sessionId));
    }
    if (isUnknown && isMaybeUnknown) return undefined;
    throw failure;
  }
}

/** The backend may not know a start yet that it has just accepted beside another charge. */
const isOnItsWay = (sessionId: Identifier, state: RootState) =>
  isStillCharging(selectShown(state)?.status) &&
  selectOpenCars(state).some(({ id, status }) => isSameId(id, sessionId) && isWaiting(status));
