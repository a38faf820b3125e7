import { createAction } from '@reduxjs/toolkit';

import type { CacheOperation } from '@/core/api';
import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import { Storage, StorageKeyEnum } from '@/core/storage';
import type { AppDispatch, RootState } from '@/core/store';
import {
  PaymentStatusEnum,
  type ChargingSessionSchema,
  type Identifier,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { hasSessionEnded } from './sessionStatus';
import type { SessionStart } from './startCharge';
import { isStartRefused, type SessionStartError } from './toSessionStartError';

/** What a guest has under way: nobody else can look it up, and he himself only with his login. */
export interface GuestCharge {
  /** When its start was sent, in milliseconds. */
  startedAt: number;
  /** None as long as nobody has told what became of the start. */
  sessionId?: Identifier;
  /** It is over, but not paid. */
  isUnpaid?: boolean;
}

/** In milliseconds. A start that has brought no charge by then brings none. */
const START_TIME = 90_000;

const KEY = StorageKeyEnum.GUEST_CHARGE;
const UNPAID = new Set<unknown>([PaymentStatusEnum.Failed, PaymentStatusEnum.PartiallyPaid]);

export const setGuestCharge = createAction<GuestCharge | undefined>('setGuestCharge');
export const setRefusedCardId = createAction<number | undefined>('setRefusedCardId');

export const readGuestCharge = () => Storage.getRecord<GuestCharge>(KEY) ?? undefined;

/** Undefined as soon as he is free to sign in, or to leave the app as it was. */
export const selectGuestCharge = (state: RootState) =>
  selectIsAdHoc(state) ? state.charges.guestCharge : undefined;

const remember = (charge?: GuestCharge) => (dispatch: AppDispatch) => {
  // The app may be closed before anybody answers.
  Storage.set(KEY, charge);
  dispatch(setGuestCharge(charge));
};

/** Of one session, or whatever it is. */
export const forgetGuestCharge =
  (sessionId?: Identifier) => (dispatch: AppDispatch, getState: () => RootState) => {
    const charge = selectGuestCharge(getState());
    const isMeant = sessionId === undefined || isSameId(charge?.sessionId, sessionId);
    if (charge && isMeant) dispatch(remember());
  };

/** The pre-authorization has failed, or the card can't be used. */
const ABOUT_THE_CARD = new Set<unknown>([405, 407]);

/** For the start: a guest's is known from the first moment, and so is a card that was refused. */
export const rememberGuest =
  <Answer extends Partial<Session> | null | undefined>(
    start: CacheOperation<SessionStart, Answer>,
  ): typeof start =>
  async (wanted, cache) => {
    const { dispatch, getState } = cache;
    const isOfGuest = () => selectIsAdHoc(getState() as RootState);
    if (isOfGuest()) dispatch(remember({ startedAt: Date.now() }));
    const result = await start(wanted, cache);
    const hasFailed = 'data' in result && hasSessionEnded(result.data?.status);
    if (!isOfGuest() || !(hasFailed || isStartRefused(result.error))) return result;

    dispatch(forgetGuestCharge());
    const { status } = (result.error ?? {}) as SessionStartError;
    if (ABOUT_THE_CARD.has(status)) dispatch(setRefusedCardId(wanted.paymentMethodId));
    return result;
  };

type Session = Pick<ChargingSessionSchema, 'id' | 'status' | 'paymentStatus'> &
  Partial<Pick<ChargingSessionSchema, 'amountDue'>>;

/** No charge is active: none has come of a start that was sent so long ago. */
export const forgetLateStart = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const charge = selectGuestCharge(getState());
  const isLate = !!charge && Date.now() - charge.startedAt > START_TIME;
  if (isLate && charge.sessionId === undefined) dispatch(remember());
};

/** Whatever is heard of his charge passes here. */
export const followGuestCharge =
  (session: Session) => (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const charge = selectGuestCharge(state);
    if (!selectIsAdHoc(state)) return;
    const hasEnded = hasSessionEnded(session.status);
    const isDue = UNPAID.has(session.paymentStatus) && (session.amountDue ?? 1) > 0;
    const isUnpaid = hasEnded && isDue;
    const isKnown = isSameId(charge?.sessionId, session.id) && charge?.isUnpaid === isUnpaid;
    if (hasEnded && !isDue) dispatch(forgetGuestCharge(session.id));
    else if (!isKnown) {
      const startedAt = charge?.startedAt ?? Date.now();
      dispatch(remember({ startedAt, sessionId: session.id, isUnpaid }));
    }
  };
