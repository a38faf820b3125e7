import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import {
  api,
  getResponseErrorMessage,
  getResponseStatus,
  isOutcomeUnknown,
  isSignedOutBy,
  PAGE_SIZE,
  pagedList,
  retried,
  rtkBackoff,
  toCacheResult,
  withOutcome,
} from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import {
  SmartChargingScheduleTypeEnum,
  type ActiveSessionResultSchema,
  type ChargingSessionScheduleSchema,
  type ChargingSessionSchema,
  type Identifier,
  type ProfileSessionStatsResultSchema,
  type SessionHistoryPaginatedResponseSchema,
  type SessionStartSchema,
} from '@/platform/backend-client';

import { readActive, readSession, takeNews } from './activeCharge';
import { rememberGuest } from './guestCharge';
import { payCharge, showInHistory, type SessionPayment } from './payCharge';
import { isBeingStopped } from './sessionStatus';
import { startCharge, type SessionStart } from './startCharge';
import { toSessionStartError } from './toSessionStartError';

/**
 * All buttons that start a charge at one charge point, or stop one charge, share one state: what one has begun shows
 * on the others.
 */
export const keyOfStart = (evseId: Identifier) => `startSession ${evseId}`;
export const keyOfEnd = (sessionId?: Identifier) => `endSession ${sessionId}`;

export const SessionApiTag = {
  GetActiveSession: 'GetActiveSession',
  GetProfileSessionHistory: 'GetProfileSessionHistory',
  GetProfileSessionStats: 'GetProfileSessionStats',
  GetSession: 'GetSession',
  CheckCanSessionStart: 'CheckCanSessionStart',
  GetAutochargeAuthorizationId: 'GetAutochargeAuthorizationId',
} as const;

/** An id comes from a link, too. The cache would take "constructor" for a part of its own. */
const tagOf = (id: Identifier) => ({ type: SessionApiTag.GetSession, id: `session ${id}` });

/** A period without an end reaches to now, one without a start to the first session. */
interface Period {
  start_date?: string;
  end_date?: string;
}

type Session = ChargingSessionSchema | null | undefined;
type SessionChange = { sessionId: Identifier } & Pick<SessionStartSchema, 'smartCharging'>;

export const SessionEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(SessionApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getActiveSession: build.query<ActiveSessionResultSchema, void>({
        queryFn: (_, cache) =>
          toCacheResult(async () => ({ session: (await readActive(cache)).session })),
        providesTags: [SessionApiTag.GetActiveSession],
      }),

      getSession: build.query<Session, Identifier>({
        queryFn: retried((sessionId, cache) => toCacheResult(() => readSummary(sessionId, cache)), {
          maxRetries: 2,
          backoff: rtkBackoff(2),
        }),
        // Links carry the id as a text, answers mostly as a number.
        serializeQueryArgs: ({ endpointName, queryArgs }) => `${endpointName}(${queryArgs})`,
        providesTags: (_answer, _failure, id) => [tagOf(id)],
      }),

      getProfileSessionHistory: build.query<
        SessionHistoryPaginatedResponseSchema,
        Period & { page?: number }
      >({
        ...pagedList(
          (page, { start_date, end_date }) =>
            mobileSDK.sessions().getProfileSessionHistory(start_date, end_date, page, PAGE_SIZE),
          ({ session }) => session.id,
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
        providesTags: (_answer, _failure, id) => [tagOf(id)],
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

      startSession: build.mutation<Session, SessionStart>({
        queryFn: rememberGuest(withOutcome(startCharge, toSessionStartError)),
      }),

      updateSession: build.mutation<Session, SessionChange>({
        queryFn: withOutcome(
          ({ sessionId, ...changes }, cache) => ({
            write: () =>
              showChange(sessionId, mobileSDK.sessions().updateSession(sessionId, changes), cache),
            read: () => readSession(sessionId, cache),
            find: (session: Session) => session?.smartChargingSchedule?.some(isBoost) && session,
          }),
          toSessionStartError,
        ),
      }),

      endSession: build.mutation<Session, Identifier>({
        queryFn: withOutcome((sessionId, cache) => ({
          write: () =>
            showChange(sessionId, mobileSDK.sessions().createSessionEnd(sessionId), cache),
          read: () => readSession(sessionId, cache),
          find: (session: Session) => isBeingStopped(session?.status) && session,
        })),
      }),

      createSessionPay: build.mutation<Session, SessionPayment>({
        queryFn: withOutcome(payCharge, (failure) =>
          isOutcomeUnknown(failure) || isSignedOutBy(failure)
            ? failure
            : {
                status: getResponseStatus(failure),
                message: getResponseErrorMessage(failure)?.message,
              },
        ),
        invalidatesTags: (_answer, failure, { sessionId }) => [
          SessionApiTag.GetProfileSessionStats,
          // Otherwise the summary knows by now.
          ...(isOutcomeUnknown(failure) ? [tagOf(sessionId)] : []),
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

const isBoost = ({ type }: ChargingSessionScheduleSchema) =>
  type === SmartChargingScheduleTypeEnum.BoostStart;

async function readSummary(sessionId: Identifier, cache: BaseQueryApi): Promise<Session> {
  const session = await readSession(sessionId, cache);
  cache.dispatch(showInHistory(session));
  return session;
}

async function showChange(
  sessionId: Identifier,
  call: Promise<ActiveSessionResultSchema>,
  cache: BaseQueryApi,
): Promise<Session> {
  const { session } = await call;
  if (!session) return readSession(sessionId, cache);
  cache.dispatch(takeNews({ session }));
  return session;
}
