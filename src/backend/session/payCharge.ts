import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { putAnswer } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch, RootState } from '@/core/store';
import {
  PaymentStatusEnum,
  SessionStatusEnum,
  type ChargingSessionSchema,
  type Coded,
  type CreateSessionSchema,
  type Identifier,
  type PaymentProcessorTypeEnum,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { blameMethod } from '../payments/blameMethod';
import { PaymentProcessorService } from '../payments/PaymentProcessorService';
import { readSession, sessions } from './activeCharge';
import { followGuestCharge } from './guestCharge';
import { hasSessionEnded } from './sessionStatus';

type Session = ChargingSessionSchema | null | undefined;

export interface SessionPayment {
  sessionId: Identifier;
  payload: CreateSessionSchema;
  type?: Coded<PaymentProcessorTypeEnum>;
}

/** What is paid, or will be once the bank has done its work. */
const IN_HAND = new Set<unknown>([PaymentStatusEnum.Paid, PaymentStatusEnum.Pending]);

/** The payment of a charge that is over, and how it is found where its answer gets lost. */
export const payCharge = (payment: SessionPayment, cache: BaseQueryApi) => ({
  once: `payment of ${payment.sessionId}`,
  write: () => showPayment(payment, requestPayment(payment, cache), cache),
  read: () => showPayment(payment, readSession(payment.sessionId, cache), cache),
  // The bank may still be at work.
  find: (session: Session) => IN_HAND.has(session?.paymentStatus) && session,
});

async function requestPayment(
  { sessionId, payload, type }: SessionPayment,
  cache: BaseQueryApi,
): Promise<Session> {
  const payment = mobileSDK.sessions().createSessionPay(sessionId, payload);
  const answer = await blameMethod(payment, payload.paymentMethodId, cache);
  const isConfirmed = await confirmPayment(answer.session, type);
  return isConfirmed ? readSession(sessionId, cache) : answer.session;
}

/** Where the bank asks for it, the user proves that he pays. Tells whether he has. */
async function confirmPayment(session: Session, type: SessionPayment['type']) {
  const scaMeta = session?.scaPendingTransaction?.scaMeta;
  if (!type || !scaMeta) return false;
  const answer = await PaymentProcessorService.completePayment(type, scaMeta);
  return !answer?.error;
}

/** In the summary of the session, where that is open. */
async function showPayment(
  { sessionId }: SessionPayment,
  call: Promise<Session>,
  { dispatch }: BaseQueryApi,
): Promise<Session> {
  const session = await call;
  const addPayment = (shown: Session) => addNews(shown, session);
  dispatch(sessions.util.updateQueryData('getSession', sessionId, addPayment));
  // Only what is over is paid, and not every answer says so.
  if (session) {
    dispatch(followGuestCharge({ ...session, id: sessionId, status: SessionStatusEnum.Finished }));
  }
  dispatch(showInHistory(session));
  return session;
}

/** The list keeps the pages that were opened, and wouldn't learn that one of its sessions was paid. */
export const showInHistory = (session: Session) =>
  sessions.util.updateQueryData('getProfileSessionHistory', {}, (history) => {
    const shown = history.data.find((item) => isSameId(item.session.id, session?.id));
    if (shown) Object.assign(shown.session, session);
  });

/** A charge that is over can still be paid: its summary tells how that went. */
export const showEnd = (session: Session) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (!session || !hasSessionEnded(session.status)) return;
  const { getSession } = sessions.endpoints;
  const { data } = getSession.select(session.id)(getState());
  if (data) dispatch(putAnswer(getSession, session.id, addNews(data, session)));
};

/** Only who asks for its details gets the long lists of a charge. */
const addNews = (shown: Session, news: Session) =>
  ({
    ...shown,
    ...news,
    chargingPeriods: news?.chargingPeriods?.length ? news.chargingPeriods : shown?.chargingPeriods,
    powerHistory: news?.powerHistory?.length ? news.powerHistory : shown?.powerHistory,
  }) as ChargingSessionSchema;
