import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import {
  api,
  getResponseErrorMessage,
  onceAtATime,
  PAGE_SIZE,
  pagedList,
  putAnswer,
  retried,
  rtkBackoff,
  toCacheResult,
} from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch, RootState } from '@/core/store';
import {
  PaymentStatusEnum,
  type ActiveSessionResultSchema,
  type ChargingSessionSchema,
  type Coded,
  type CreateSessionSchema,
  type Identifier,
  type PaymentProcessorTypeEnum,
  type ProfileSessionStatsResultSchema,
  type SessionHistoryPaginatedResponseSchema,
  type SessionStartSchema,
} from '@/platform/backend-client';

import { PaymentProcessorService } from '../payments/PaymentProcessorService';
import { ProfileApiTag } from '../profile/ProfileEndpoints';
import { setActiveSessionEvseErrorCode } from './sessionSlice';
import { hasSessionEnded } from './sessionStatus';
import { toSessionStartError } from './toSessionStartError';

/** All buttons that start or stop a session share one state: what one has begun shows on the others. */
export const SessionCacheKeys = {
  StartSession: 'startSession',
  EndSession: 'endSession',
} as const;

export const SessionApiTag = {
  GetActiveSession: 'GetActiveSession',
  GetProfileSessionHistory: 'GetProfileSessionHistory',
  GetProfileSessionStats: 'GetProfileSessionStats',
  GetSession: 'GetSession',
  CheckCanSessionStart: 'CheckCanSessionStart',
  GetAutochargeAuthorizationId: 'GetAutochargeAuthorizationId',
} as const;

/** A period without an end reaches to now, one without a start to the first session. */
interface Period {
  start_date?: string;
  end_date?: string;
}

interface SessionPayment {
  sessionId: Identifier;
  payload: CreateSessionSchema;
  type?: Coded<PaymentProcessorTypeEnum>;
}

type Session = ChargingSessionSchema | null | undefined;
type SessionChange = { sessionId: Identifier } & Pick<SessionStartSchema, 'smartCharging'>;

export const SessionEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(SessionApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getActiveSession: build.query<ActiveSessionResultSchema, void>({
        queryFn: (_, { dispatch }) =>
          toCacheResult(async () => {
            const answer = await mobileSDK.sessions().getSessionActive();
            dispatch(dropOldErrorCode(answer.session));
            dispatch(readBalanceAfterUnheardEnd(answer.session));
            return answer;
          }),
        providesTags: [SessionApiTag.GetActiveSession],
      }),

      getSession: build.query<Session, Identifier>({
        queryFn: retried((sessionId) => toCacheResult(() => readSession(sessionId)), {
          maxRetries: 2,
          backoff: rtkBackoff(2),
        }),
        // Links carry the id as a text, answers mostly as a number.
        serializeQueryArgs: ({ endpointName, queryArgs }) => `${endpointName}(${queryArgs})`,
        providesTags: (_answer, _failure, id) => [{ type: SessionApiTag.GetSession, id }],
      }),

      getProfileSessionHistory: build.query<
        SessionHistoryPaginatedResponseSchema,
        Period & { page?: number }
      >({
        ...pagedList((page, { start_date, end_date }) =>
          mobileSDK.sessions().getProfileSessionHistory(start_date, end_date, page, PAGE_SIZE),
        ),
        providesTags: [SessionApiTag.GetProfileSessionHistory],
      }),

      getProfileSessionStats: build.query<ProfileSessionStatsResultSchema, Period>({
        queryFn: ({ start_date, end_date }) =>
          toCacheResult(() =>
            mobileSDK.sessions().getProfileSessionStats('0', start_date, end_date),
          ),
        providesTags: [SessionApiTag.GetProfileSessionStats],
      }),

      getSessionReceiptBySessionId: build.query<string | null | undefined, string>({
        queryFn: (sessionId) =>
          toCacheResult(async () => {
            const answer = await mobileSDK.sessions().getSessionBySessionIdReceiptsUrl(sessionId);
            return answer.receiptUrl;
          }),
      }),

      checkCanSessionStart: build.query<
        { startDisabled: false },
        { evseId: string; paymentMethodId?: number }
      >({
        queryFn: (payload) =>
          toCacheResult(async () => {
            await mobileSDK.sessions().optionsSessionStart(payload);
            return { startDisabled: false };
          }, toSessionStartError),
        providesTags: [SessionApiTag.CheckCanSessionStart],
      }),

      /** Filled by a live event only. */
      getAutochargeAuthorizationId: build.query<{ idTag: { id: number | null } }, void>({
        queryFn: () => ({ data: { idTag: { id: null } } }),
        providesTags: [SessionApiTag.GetAutochargeAuthorizationId],
      }),

      startSession: build.mutation<Session, SessionStartSchema>({
        queryFn: onceAtATime((payload, cache) =>
          toCacheResult(
            () => showAnswer(mobileSDK.sessions().createSessionStart(payload), cache, true),
            toSessionStartError,
          ),
        ),
      }),

      updateSession: build.mutation<Session, SessionChange>({
        queryFn: ({ sessionId, ...changes }, cache) =>
          toCacheResult(
            () => showAnswer(mobileSDK.sessions().updateSession(sessionId, changes), cache),
            toSessionStartError,
          ),
      }),

      endSession: build.mutation<Session, Identifier>({
        queryFn: onceAtATime((sessionId, cache) =>
          toCacheResult(() => showAnswer(mobileSDK.sessions().createSessionEnd(sessionId), cache)),
        ),
      }),

      createSessionPay: build.mutation<Session, SessionPayment>({
        queryFn: onceAtATime((payment, { dispatch }) =>
          toCacheResult(
            () => paySession(payment, dispatch),
            (failure) => ({ message: getResponseErrorMessage(failure)?.message }),
          ),
        ),
        invalidatesTags: [
          SessionApiTag.GetProfileSessionHistory,
          SessionApiTag.GetProfileSessionStats,
        ],
      }),
    }),
  });

export const {
  useCreateSessionPayMutation,
  useEndSessionMutation,
  useGetActiveSessionQuery,
  useGetAutochargeAuthorizationIdQuery,
  useGetProfileSessionHistoryQuery,
  useGetProfileSessionStatsQuery,
  useGetSessionQuery,
  useGetSessionReceiptBySessionIdQuery,
  useLazyCheckCanSessionStartQuery,
  useLazyGetActiveSessionQuery,
  useLazyGetSessionQuery,
  useStartSessionMutation,
  useUpdateSessionMutation,
} = SessionEndpoints;

const { getActiveSession } = SessionEndpoints.endpoints;
const { updateQueryData } = SessionEndpoints.util;

export const showActiveSession = (answer: ActiveSessionResultSchema) => (dispatch: AppDispatch) => {
  dispatch(dropOldErrorCode(answer.session));
  dispatch(putAnswer(getActiveSession, undefined, answer));
};

/** What the charger reports belongs to one session: it goes when that ends or another begins. */
function dropOldErrorCode(session: Session) {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    if (!state.session.activeSessionEvseErrorCode) return;
    const { data: shown } = getActiveSession.select()(state);
    const isAnother = shown && shown.session?.id !== session?.id;
    if (isAnother || hasSessionEnded(session?.status)) {
      dispatch(setActiveSessionEvseErrorCode(undefined));
    }
  };
}

/** A charge's end can change the balance. The live event that tells so may have been missed. */
function readBalanceAfterUnheardEnd(session: Session) {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    const shown = getActiveSession.select()(getState()).data?.session;
    if (!shown || hasSessionEnded(shown.status)) return;
    if (shown.id !== session?.id || hasSessionEnded(session.status)) {
      dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
    }
  };
}

/**
 * Shows what was read of the active session by its id. A live event can overtake that: what has ended
 * stays so, and no other session gives way to it.
 */
export const refreshActiveSession =
  (session: ChargingSessionSchema) => (dispatch: AppDispatch, getState: () => RootState) => {
    const shown = getActiveSession.select()(getState()).data?.session;
    if (shown?.id === session.id && !hasSessionEnded(shown.status)) {
      dispatch(showActiveSession({ session }));
    }
  };

async function showAnswer(
  call: Promise<ActiveSessionResultSchema>,
  { dispatch, getState }: BaseQueryApi,
  isStart = false,
): Promise<Session> {
  const { session } = await call;
  const shown = getActiveSession.select()(getState() as RootState).data?.session;
  // Live events can overtake the answer: a new charge may run by now, and what has ended stays so.
  const isOvertaken = shown?.id === session?.id && (isStart || hasSessionEnded(shown?.status));
  if (session && !isOvertaken) dispatch(showActiveSession({ session }));
  return session;
}

async function readSession(sessionId: Identifier): Promise<Session> {
  const { session } = await mobileSDK.sessions().getSessionBySessionId(sessionId, true);
  return session;
}

async function paySession(payment: SessionPayment, dispatch: AppDispatch): Promise<Session> {
  const { sessionId } = payment;
  const session = await requestPayment(payment).catch((failure) => findPaid(sessionId, failure));
  dispatch(
    updateQueryData('getSession', sessionId, (shown) => ({ ...shown, ...session }) as Session),
  );
  return session;
}

async function requestPayment({ sessionId, payload, type }: SessionPayment): Promise<Session> {
  const answer = await mobileSDK.sessions().createSessionPay(sessionId, payload);
  const isConfirmed = await confirmPayment(answer.session, type);
  return isConfirmed ? readSession(sessionId) : answer.session;
}

/** On a bad network a payment can succeed and its answer get lost: the session tells. */
async function findPaid(sessionId: Identifier, failure: unknown): Promise<Session> {
  const session = await readSession(sessionId).catch(() => undefined);
  if (session?.paymentStatus !== PaymentStatusEnum.Paid) throw failure;
  return session;
}

/** Where the bank asks for it, the user proves that he pays. Tells whether he has. */
async function confirmPayment(session: Session, type: SessionPayment['type']) {
  const scaMeta = session?.scaPendingTransaction?.scaMeta;
  if (!type || !scaMeta) return false;
  const answer = await PaymentProcessorService.completePayment(type, scaMeta);
  return !answer?.error;
}
