import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { api } from '@/core/api';
import { ofLogin } from '@/core/authentication/ofLogin';
import type { AppDispatch, RootState } from '@/core/store';
import {
  SessionStatusEnum,
  type ActiveSessionResultSchema,
  type ChargingSessionSchema,
  type Identifier,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { selectPaymentSessionMethodUsed, setPaymentSessionMethod } from '../payments/paymentsSlice';
import { ProfileApiTag } from '../profile/ProfileEndpoints';
import { hearOfCar, selectCarsOnCable } from './carsOnCable';
import {
  selectActiveSessionEvseErrorCode,
  selectStartedId,
  setActiveSessionEvseErrorCode,
} from './sessionSlice';
import {
  hasActiveRunningSession,
  hasSessionEnded,
  isOver,
  isStillCharging,
  isWaiting,
} from './sessionStatus';

type Session = Partial<Pick<ChargingSessionSchema, 'id' | 'status' | 'evseId'>> | null | undefined;

/**
 * Who tells: the backend, asked for the active session, for what the driver has pressed or for the charge that he has
 * opened, or a live event.
 */
export type Source = 'read' | 'answer' | 'opened' | 'event';

/** Ids of charges that are over, also when another is shown by now. */
const ended = ofLogin(() => new Set<string>());

/** Ids of charges that were begun on the cable of the last one: their car is there from the first. */
const boosts = ofLogin(() => new Set<string>());

/** In milliseconds. What is older can have ended unheard. */
const FRESH = 5000;
const heard = ofLogin(() => new Map<string, { session: ChargingSessionSchema; at: number }>());

/** A charge that goes on, as its news have just told: it can't always be read. */
export function findHeard(sessionId: Identifier) {
  const { session, at = 0 } = heard().get(String(sessionId)) ?? {};
  return Date.now() - at < FRESH ? session : undefined;
}

/**
 * All that is heard of the driver's charge passes here, and nothing else decides what is shown of it:
 * answers, reads and live events overtake each other. Gives the news, or what is shown if they are none.
 */
export function hearOfSession(
  told: ActiveSessionResultSchema,
  shown: ActiveSessionResultSchema | undefined,
  source: Source,
  { dispatch, getState }: Pick<BaseQueryApi, 'dispatch' | 'getState'>,
) {
  const { session } = told;
  const last = shown?.session;
  const state = getState() as RootState;
  const wasCharging = !!findCar(session, state)?.startedAt;
  const isLastGone = findCar(last, state)?.isGone;
  const isSame = isSameId(session?.id, last?.id);
  const isLate = !!session && ended().has(String(session.id)) && !hasSessionEnded(session.status);
  if (!isLate) dispatch(hearOfCharge(session));
  const isOnItsCable = session?.evseId === last?.evseId && hasCharged(last) && !isLastGone;
  if (source === 'answer' && isOnItsCable && !isSame) boosts().add(String(session?.id));
  const isShown = !isLate && isNews(session, last, source);
  // Beside a start that waits for its car the choice was made for that.
  const isChosen = isShown && !wasCharging && !givesWay(last, session);
  if ((isChosen || source === 'answer') && !isSame && hasCharged(session)) {
    dispatch(forgetPaymentChoice);
  }
  if (!shown) return told;
  // A boost ends one charge to begin the next: another car's doesn't come between them.
  const isOther = wasCharging && !isSame && source !== 'answer' && source !== 'opened';
  if (!isShown || (isOther && isStarting(getState() as RootState))) return shown;
  if (!isSame || hasSessionEnded(session?.status)) dispatch(leave(last, source));
  return told;
}

const leave =
  (last: Session, source: Source) => (dispatch: AppDispatch, getState: () => RootState) => {
    // What the charger reports belongs to one session: it goes when that ends or another begins.
    if (selectActiveSessionEvseErrorCode(getState())) {
      dispatch(setActiveSessionEvseErrorCode(undefined));
    }
    // The end can have changed the balance, and the live event that tells so was missed.
    if (source === 'read' && last && !hasSessionEnded(last.status)) {
      dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
    }
  };

/** Also of one beside the one on show. Once its car has come, it has used up the choice of what pays. */
export const hearOfCharge =
  (session: ChargingSessionSchema | null | undefined) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (!session) return;
    const id = String(session.id);
    if (hasSessionEnded(session.status)) ended().add(id);
    if (isStillCharging(session.status)) heard().set(id, { session, at: Date.now() });
    else heard().delete(id);
    const before = findCar(session, getState());
    dispatch(hearOfCar(session));
    const hasWaited = !!before?.status && !hasCharged(before);
    if (!hasWaited || !hasCharged(findCar(session, getState()))) return;
    const started = findCar({ id: selectStartedId(getState()) }, getState());
    // One begun by card leaves it to the start that still waits.
    if (!started || isSameId(started.id, id) || !isWaiting(started.status)) {
      dispatch(forgetPaymentChoice);
    }
  };

export function isNews(told: Session, shown: Session, source: Source) {
  if (!shown) return true;
  // The last charge still tells how it went, and whose car is on the cable.
  if (!told) return source !== 'read' || !hasSessionEnded(shown.status);
  // What has charged doesn't wait for the car again, and what has ended stays so.
  if (isSameId(told.id, shown.id)) return stageOf(told) >= stageOf(shown);
  if (givesWay(shown, told)) return true;
  // A start elsewhere waits at its own charge point, beside the charge that runs. On the same cable it is a boost.
  const isElsewhere = told.evseId !== shown.evseId;
  if (source === 'answer' && isElsewhere && isStillCharging(shown.status)) return false;
  if (source !== 'event') return true;
  // A second car on the account has a charge of its own: it neither ends nor hides this one.
  if (!isOver(shown.status)) return false;
  // They are numbered as they begin: of an earlier one nobody waits for the end.
  return (
    !isOver(told.status) || (hasSessionEnded(shown.status) && Number(told.id) > Number(shown.id))
  );
}

/**
 * Whether a start that waits for its car leaves its place on show to a charge that runs. One on the same cable is the
 * charge before a boost, and about to end.
 */
export const givesWay = (waiting: Session, other: Session) =>
  !!waiting &&
  isWaiting(waiting.status) &&
  !boosts().has(String(waiting.id)) &&
  isStillCharging(other?.status) &&
  waiting.evseId !== other?.evseId;

const findCar = (session: Session, state: RootState) =>
  Object.values(selectCarsOnCable(state)).find(({ id }) => isSameId(id, session?.id));

const isStarting = ({ api: { mutations } }: RootState) =>
  Object.values(mutations).some(
    (write) => write?.endpointName === 'startSession' && write.status === 'pending',
  );

const hasCharged = (session: Session) =>
  hasActiveRunningSession(session?.status) || session?.status === SessionStatusEnum.Finished;

/** It was made for this charge. One that comes to nothing is tried again, and keeps it. */
const forgetPaymentChoice = (dispatch: AppDispatch, getState: () => RootState) => {
  const { paymentId, isBalance } = selectPaymentSessionMethodUsed(getState());
  if (paymentId || isBalance) dispatch(setPaymentSessionMethod({ isBalance: false }));
};

function stageOf({ status }: NonNullable<Session>) {
  if (hasSessionEnded(status)) return 2;
  return hasActiveRunningSession(status) ? 1 : 0;
}
