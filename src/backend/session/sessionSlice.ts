import { createAction } from '@reduxjs/toolkit';

import { setIsAdHoc } from '@/core/authentication/authenticationSlice';
import { Storage, StorageKeyEnum } from '@/core/storage';
import type { RootState } from '@/core/store';
import { createFieldReducer } from '@/core/store/createFieldReducer';
import type { Coded, EvseErrorCodeEnum, Identifier } from '@/platform/backend-client';

import { readGuestCharge, setGuestCharge, setRefusedCardId, type GuestCharge } from './guestCharge';

const { STARTED_CHARGE } = StorageKeyEnum;

interface SessionState {
  /** What the charger reports about the running session. */
  activeSessionEvseErrorCode?: Coded<EvseErrorCodeEnum>;
  /** Kept for the next run. */
  guestCharge?: GuestCharge;
  /** With which the last guest could not charge. */
  refusedCardId?: number;
  /** Of the charge that was begun last with this phone, until it is shown while it charges. */
  startedId?: Identifier;
}

export const setActiveSessionEvseErrorCode = createAction<
  SessionState['activeSessionEvseErrorCode']
>('setActiveSessionEvseErrorCode');

export const setStartedId = createAction<SessionState['startedId']>('setStartedId');

const readState = (): SessionState => ({
  guestCharge: readGuestCharge(),
  startedId: (Storage.getKey(STARTED_CHARGE) as Identifier | null) ?? undefined,
});

const fields = createFieldReducer(readState, {
  activeSessionEvseErrorCode: setActiveSessionEvseErrorCode,
  guestCharge: setGuestCharge,
  refusedCardId: setRefusedCardId,
  startedId: setStartedId,
});

export const sessionReducer: typeof fields = (state, action) => {
  // The next guest begins anew.
  const hasGuestGone = setIsAdHoc.match(action) && !action.payload;
  const ofGuest = { guestCharge: undefined, refusedCardId: undefined, startedId: undefined };
  const next = fields(hasGuestGone ? { ...state, ...ofGuest } : state, action);
  // The app may be closed before the car comes.
  if (state && next.startedId !== state.startedId) Storage.set(STARTED_CHARGE, next.startedId);
  return next;
};

export const selectActiveSessionEvseErrorCode = ({ session }: RootState) =>
  session.activeSessionEvseErrorCode;
export const selectRefusedCardId = ({ session }: RootState) => session.refusedCardId;
export const selectStartedId = ({ session }: RootState) => session.startedId;
