import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { api } from '@/core/api';
import type { AppDispatch, RootState } from '@/core/store';
import {
  SessionStatusEnum,
  type ActiveSessionResultSchema,
  type ChargingSessionSchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { selectPaymentSessionMethodUsed, setPaymentSessionMethod } from '../payments/paymentsSlice';
import { ProfileApiTag } from '../profile/ProfileEndpoints';
import { selectActiveSessionEvseErrorCode, setActiveSessionEvseErrorCode } from './sessionSlice';
import { hasActiveRunningSession, hasSessionEnded } from './sessionStatus';

type Session = Partial<Pick<ChargingSessionSchema, 'id' | 'status'>> | null | undefined;

/** Who tells: a read of the active session knows best which one that is. */
type Source = 'read' | 'other';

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
  if (!shown) return told;
  if (!isNews(told.session, shown.session, source)) return shown;

  const isGone =
    !isSameId(told.session?.id, shown.session?.id) || hasSessionEnded(told.session?.status);
  // What the charger reports belongs to one session: it goes when that ends or another begins.
  if (isGone && selectActiveSessionEvseErrorCode(getState() as RootState)) {
    dispatch(setActiveSessionEvseErrorCode(undefined));
  }
  if (isNewCharge(told.session, shown.session)) dispatch(forgetPaymentChoice);
  // The end can have changed the balance, and the live event that tells so was missed.
  if (isGone && source === 'read' && shown.session && !hasSessionEnded(shown.session.status)) {
    dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
  }
  return told;
}

export function isNews(told: Session, shown: Session, source: Source) {
  if (!told || !shown) return true;
  // What has charged doesn't wait for the car again, and what has ended stays so.
  if (isSameId(told.id, shown.id)) return stageOf(told) >= stageOf(shown);
  if (source === 'read') return true;
  // They are numbered as they begin: an earlier one is over, and its end moves nobody.
  const isEarlier = Number(told.id) < Number(shown.id);
  return !isEarlier && (hasSessionEnded(shown.status) || !hasSessionEnded(told.status));
}

const hasCharged = (session: Session) =>
  hasActiveRunningSession(session?.status) || session?.status === SessionStatusEnum.Finished;

const isNewCharge = (told: Session, shown: Session) =>
  hasCharged(told) && !(isSameId(told?.id, shown?.id) && hasCharged(shown));

/** It was made for this charge. One that comes to nothing is tried again, and keeps it. */
const forgetPaymentChoice = (dispatch: AppDispatch, getState: () => RootState) => {
  const { paymentId, isBalance } = selectPaymentSessionMethodUsed(getState());
  if (paymentId || isBalance) dispatch(setPaymentSessionMethod({ isBalance: false }));
};

function stageOf({ status }: NonNullable<Session>) {
  if (hasSessionEnded(status)) return 2;
  return hasActiveRunningSession(status) ? 1 : 0;
}
