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
  rememberCharge,
  selectCarsOnCable,
  setActiveSessionEvseErrorCode,
} from './charges';
import { followGuestCharge, forgetGuestCharge, forgetLateStart } from './guestCharge';
import type { SessionEndpoints } from './SessionEndpoints';
import {
  hasCharged,
  hasSessionEnded,
  isUnknown,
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
 * - Where the backend names none, the one on show is read by its id: its end shows, however long ago that was.
 *
 * `takeNews` is where they all come in, `readActive` is the question.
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

/** Nobody could say which charge is active: the one on show may go on. */
export const selectIsChargeLost = (state: RootState): boolean =>
  selectHasUser(state) && !!sessions.endpoints.getActiveSession.select()(state).error;

const selectOpenCars = (state: RootState) =>
  Object.values(selectCarsOnCable(state)).filter(({ status }) => !hasSessionEnded(status));

/** All that is heard of the driver's charges passes here. One that `isNamed` is to be seen, whatever is on show. */
export const takeNews =
  ({ session }: ActiveSessionResultSchema, isNamed = false) =>
  async (dispatch: AppDispatch, getState: GetState) => {
    // A login that is over takes its charge with it.
    if (!selectHasUser(getState())) return;
    if (!session) return dispatch(askForCharge());
    const { id, status } = session;
    const news = dispatch(remember(session));
    if (news === 'late') return;

    const shown = selectShown(getState());
    const goesOn = !hasSessionEnded(status);
    const isNext = goesOn && (!shown || hasSessionEnded(shown.status));
    const isOnShow = isNamed || isNext || isSameId(shown?.id, id);
    if (isOnShow) dispatch(show(session));

    // Another one goes on, and only the backend can tell whether he is to see it.
    const isOtherOpen = selectOpenCars(getState()).some((car) => !isSameId(car.id, id));
    const isNextUnclear = isOnShow ? isOver(status) && isOtherOpen : goesOn;
    if (news === 'further' && isNextUnclear) await dispatch(askForCharge());
  };

/** Tells whether this leads the charge further. A charge goes only forward: what would lead it back is late. */
const remember =
  (session: ChargingSessionSchema) =>
  (dispatch: AppDispatch, getState: GetState): 'late' | 'known' | 'further' => {
    const { id, status } = session;
    const charges = [selectShown(getState()), ...getState().charges.cars];
    const last = charges.find((one) => isSameId(one?.id, id))?.status;
    if (last && stageOf(status) < stageOf(last)) return 'late';
    dispatch(rememberCharge(session));
    dispatch(followGuestCharge(session));
    // Of one that is over already when he first hears of it, he has made no choice.
    const hasCarCome = hasCharged(status) && (last ? !hasCharged(last) : !hasSessionEnded(status));
    if (hasCarCome) dispatch(forgetPaymentChoice);
    return last && stageOf(status) === stageOf(last) ? 'known' : 'further';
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
  if (session && !hasSessionEnded(session.status)) dispatch(takeNews({ session }, true));
};

interface Active {
  /** The one that the driver sees. */
  session: ChargingSessionSchema | null;
  /** The one that the backend names. Beside another car that charges it is not on show. */
  named: Session;
}

/** Asks which charge is active. */
export async function readActive(cache: BaseQueryApi): Promise<Active> {
  const { dispatch } = cache;
  const getState = cache.getState as GetState;
  const before = selectShown(getState());
  const { session: named } = await mobileSDK.sessions().getSessionActive();
  // Who is about to sign in has heard of nothing else.
  if (!selectHasUser(getState())) return { session: named ?? null, named };
  const shown = await readShown(named, cache);
  // Somebody has told of another one meanwhile: the answer may be older.
  if (!isSameId(selectShownId(getState()), before?.id)) return readActive(cache);

  const isBeside = isStillCharging(shown?.status) && !isSameId(shown?.id, named?.id);
  if (!named) dispatch(forgetLateStart());
  else if (isBeside) dispatch(remember(named));
  else dispatch(takeNews({ session: named }, true));
  // One that nobody can tell of any more has no end to show.
  const isGone = !named && (!shown || isUnknown(shown.status));
  const session = isGone ? null : selectShown(getState());
  // The end can have changed the balance, and the live event that tells so was missed.
  if (before && !hasSessionEnded(before.status) && (!session || hasSessionEnded(session.status))) {
    dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
  }
  // Whether the others have ended unheard, only their ids tell.
  const told = [before, named, session];
  for (const { id } of selectOpenCars(getState())) {
    if (told.some((one) => isSameId(one?.id, id))) continue;
    void readSession(id, cache).catch(() => {});
  }
  return { session: session ?? null, named };
}

/** The charge on show, read by its id where the answer leaves open whether it goes on. */
function readShown(named: Session, cache: BaseQueryApi): Session | Promise<Session> {
  const shown = selectShown(cache.getState() as RootState);
  // One that only waits for its cable to be taken gives way to the next, and is followed to its end without one.
  const isPast = named ? isOver : hasSessionEnded;
  if (!shown || isSameId(shown.id, named?.id) || isPast(shown.status)) return shown;
  return readSession(shown.id, cache, true);
}

/** What it tells is taken as news. One that the backend needn't know any more is no failure. */
export async function readSession(
  sessionId: Identifier,
  { dispatch, getState }: BaseQueryApi,
  isMaybeGone = false,
): Promise<Session> {
  try {
    const { session } = await mobileSDK.sessions().getSessionBySessionId(sessionId, true);
    const shown = selectShown(getState() as RootState);
    // The driver has to see what he pays for, and to end it.
    const isFirst = isWaiting(shown?.status) && isStillCharging(session?.status);
    if (session) dispatch(takeNews({ session }, isFirst));
    if (!session || isUnknown(session.status)) dispatch(forgetCharge(sessionId));
    return session;
  } catch (failure) {
    if (!isDeclined(failure) || isSignedOutBy(failure)) throw failure;
    // Of a charge that the backend doesn't know there is nothing left to do.
    if (!isOnItsWay(sessionId, getState() as RootState)) {
      dispatch(forgetGuestCharge(sessionId));
      dispatch(forgetCharge(sessionId));
    }
    if (isMaybeGone) return undefined;
    throw failure;
  }
}

/** The backend may not know a start yet that it has just accepted beside another charge. */
const isOnItsWay = (sessionId: Identifier, state: RootState) =>
  isStillCharging(selectShown(state)?.status) &&
  selectOpenCars(state).some(({ id, status }) => isSameId(id, sessionId) && isWaiting(status));
