import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import {
  api,
  getResponseErrorMessage,
  getResponseStatus,
  isDeclined,
  isOutcomeUnknown,
  isSignedOutBy,
  PAGE_SIZE,
  pagedList,
  putAnswer,
  readAnew,
  retried,
  rtkBackoff,
  toCacheResult,
  withOutcome,
} from '@/core/api';
import { selectHasUser } from '@/core/authentication/authenticationSlice';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch, RootState } from '@/core/store';
import {
  PaymentStatusEnum,
  SessionStatusEnum,
  SmartChargingScheduleTypeEnum,
  type ActiveSessionResultSchema,
  type ChargingSessionScheduleSchema,
  type ChargingSessionSchema,
  type Coded,
  type CreateSessionSchema,
  type Identifier,
  type PaymentProcessorTypeEnum,
  type ProfileSessionStatsResultSchema,
  type SessionHistoryPaginatedResponseSchema,
  type SessionStartSchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { evseMatcher } from '../map/getEvse';
import { selectLocations } from '../map/mapSlice';
import { blameMethod } from '../payments/blameMethod';
import { PaymentProcessorService } from '../payments/PaymentProcessorService';
import { forgetCar, selectCarsOnCable, selectOthers } from './carsOnCable';
import { followGuestCharge, forgetGuestCharge, rememberGuest } from './guestCharge';
import { findHeard, givesWay, hearOfCharge, hearOfSession, type Source } from './sessionNews';
import { setStartedId } from './sessionSlice';
import { hasSessionEnded, isBeingStopped, isOver, isWaiting } from './sessionStatus';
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

/** What is paid, or will be once the bank has done its work. */
const IN_HAND = new Set<unknown>([PaymentStatusEnum.Paid, PaymentStatusEnum.Pending]);

type Session = ChargingSessionSchema | null | undefined;
type SessionChange = { sessionId: Identifier } & Pick<SessionStartSchema, 'smartCharging'>;

export const SessionEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(SessionApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getActiveSession: build.query<ActiveSessionResultSchema, void>({
        queryFn: (_, cache) =>
          toCacheResult(async () => {
            const before = selectShown(cache.getState());
            const answer = await mobileSDK.sessions().getSessionActive();
            const shown = selectShown(cache.getState());
            // What was heard of it meanwhile is newer, also that there is one, or none any more.
            const isOld =
              !answer.session || !shown?.session || isSameId(shown.session.id, answer.session.id);
            const heard =
              shown && shown !== before && isOld ? shown : await hearAnswer(answer, cache);
            cache.dispatch(askForOthers([heard.session, answer.session]));
            return heard;
          }),
        providesTags: [SessionApiTag.GetActiveSession],
      }),

      getSession: build.query<Session, Identifier>({
        queryFn: retried((sessionId, cache) => toCacheResult(() => readSession(sessionId, cache)), {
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
        providesTags: (_answer, _failure, id) => [{ type: SessionApiTag.GetSession, id }],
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
        queryFn: rememberGuest(
          withOutcome((payload, cache) => {
            const state = cache.getState() as RootState;
            const shownId = selectShown(state)?.session?.id;
            return {
              once: `start at ${payload.evseId}`,
              write: () => {
                const start = mobileSDK.sessions().createSessionStart(payload);
                return showStart(
                  payload,
                  blameMethod(start, payload.paymentMethodId, cache),
                  cache,
                );
              },
              read: () => readStarted(payload, cache),
              find: (session: Session) =>
                session?.id !== shownId &&
                !hasSessionEnded(session?.status) &&
                isAt(payload.evseId, session, state) &&
                session,
            };
          }, toSessionStartError),
        ),
        onQueryStarted: async (_, { dispatch, queryFulfilled }) => {
          const { data } = await queryFulfilled.catch(() => ({ data: undefined }));
          if (data && !hasSessionEnded(data.status)) dispatch(setStartedId(data.id));
        },
      }),

      updateSession: build.mutation<Session, SessionChange>({
        queryFn: withOutcome(
          ({ sessionId, ...changes }, cache) => ({
            write: () =>
              showChange(sessionId, mobileSDK.sessions().updateSession(sessionId, changes), cache),
            read: () => showSession(sessionId, cache),
            find: (session: Session) => session?.smartChargingSchedule?.some(isBoost) && session,
          }),
          toSessionStartError,
        ),
      }),

      endSession: build.mutation<Session, Identifier>({
        queryFn: withOutcome((sessionId, cache) => ({
          write: () =>
            showChange(sessionId, mobileSDK.sessions().createSessionEnd(sessionId), cache),
          read: () => showSession(sessionId, cache),
          find: (session: Session) => isBeingStopped(session?.status) && session,
        })),
      }),

      createSessionPay: build.mutation<Session, SessionPayment>({
        queryFn: withOutcome(
          (payment, cache) => ({
            once: `payment of ${payment.sessionId}`,
            write: () => showPayment(payment, requestPayment(payment, cache), cache),
            read: () => showPayment(payment, readSession(payment.sessionId, cache), cache),
            // The bank may still be at work.
            find: (session: Session) => IN_HAND.has(session?.paymentStatus) && session,
          }),
          (failure) =>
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
          ...(isOutcomeUnknown(failure) ? [{ type: SessionApiTag.GetSession, id: sessionId }] : []),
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

const { getActiveSession, getSession } = SessionEndpoints.endpoints;
const { updateQueryData } = SessionEndpoints.util;

const isBoost = ({ type }: ChargingSessionScheduleSchema) =>
  type === SmartChargingScheduleTypeEnum.BoostStart;

const selectActive = getActiveSession.select();

function selectShown(state: unknown): ActiveSessionResultSchema | undefined {
  return selectActive(state as RootState).data;
}

export const selectShownId = (state: RootState) => selectShown(state)?.session?.id;

const findEvse = (evseId: number, state: RootState) =>
  Object.values(selectLocations(state) ?? {})
    .flatMap(({ zones }) => zones.flatMap(({ evses }) => evses))
    .find(({ id }) => isSameId(id, evseId));

/** Whether a session may be one at that charge point: it names what drivers read on it. */
function isAt(evseId: number, session: Session, state: RootState): boolean {
  const evse = findEvse(evseId, state);
  return !evse || evseMatcher(evse, session?.evseId);
}

/** That charge couldn't be read, and may go on. */
export const selectIsChargeLost = (state: RootState) =>
  selectHasUser(state) && !!selectActive(state).error;

/** Shows news of the driver's charge, if they are any. */
export const showActiveSession =
  (answer: ActiveSessionResultSchema, source: Source = 'answer') =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    // A login that is over takes its charge with it.
    if (!selectHasUser(state)) return;
    const shown = selectShown(state);
    // With two cars that doesn't tell whose charge is over.
    if (!answer.session && selectOthers(state, shown?.session?.id).length) {
      void readAnew(getActiveSession, undefined, dispatch).catch(() => {});
      return;
    }
    const value = hearOfSession(answer, shown, source, { dispatch, getState });
    dispatch(followGuestCharge(value.session));
    if (value === shown) return;
    // A read that is on its way may be about another charge: it decides by itself what is older.
    const entry = { endpointName: 'getActiveSession', arg: undefined, value } as const;
    dispatch(SessionEndpoints.util.upsertQueryEntries([entry], { keepRequestState: true }));
    const last = shown?.session;
    const wasOver = isSameId(last?.id, value.session?.id) && isOver(last?.status);
    if (isOver(value.session?.status) && !wasOver) void dispatch(showNext());
  };

/** Where another car of his goes on, it takes the place of the one that is done. */
const showNext = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  // A boost can end one charge to begin the next.
  await Promise.allSettled(dispatch(api.util.getRunningMutationsThunk()));
  const { session } = selectShown(getState()) ?? {};
  if (!isOver(session?.status) || !selectOthers(getState(), session?.id).length) return;
  await readAnew(getActiveSession, undefined, dispatch).catch(() => {});
};

/** What becomes of a charge beside the one on show. It takes its place if the driver has opened it. */
export const readOther =
  (sessionId: Identifier, isOpen = () => false) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const heard = findHeard(sessionId);
    if (heard && isOpen()) dispatch(showActiveSession({ session: heard }, 'opened'));
    const session = await readAnew(getSession, sessionId, dispatch);
    const isShown = isSameId(selectShownId(getState()), sessionId);
    // Its charger has lost track of it, or the backend has.
    if (!session || session.status === SessionStatusEnum.Unknown) dispatch(forgetCar(sessionId));
    else if (isShown || !hasSessionEnded(session.status)) {
      dispatch(showActiveSession({ session }, isOpen() ? 'opened' : 'event'));
    }
  };

/** A charge that is over can still be paid: its summary tells how that went. */
export const showEnd = (session: Session) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (!session || !hasSessionEnded(session.status)) return;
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

async function showStart(
  wanted: SessionStartSchema,
  call: Promise<ActiveSessionResultSchema>,
  cache: BaseQueryApi,
): Promise<Session> {
  const { session } = await call;
  if (!session) return readStarted(wanted, cache);
  cache.dispatch(showActiveSession({ session }));
  const shownId = selectShown(cache.getState())?.session?.id;
  if (shownId && !isSameId(shownId, session.id)) void checkLast(shownId, cache);
  return session;
}

/** He may have driven on, and nobody has told of the end of his last charge. */
async function checkLast(sessionId: Identifier, cache: BaseQueryApi) {
  const session = await showSession(sessionId, cache).catch(() => undefined);
  if (session && session.status !== SessionStatusEnum.Unknown) return;
  // The cache knows then that it has to be asked for until somebody answers.
  await readAnew(getActiveSession, undefined, cache.dispatch).catch(() => {});
}

/** The charge that the driver has just asked for, unless the backend names another car's. */
async function readStarted({ evseId }: SessionStartSchema, cache: BaseQueryApi): Promise<Session> {
  const { dispatch, getState } = cache;
  try {
    const answer = await mobileSDK.sessions().getSessionActive();
    const state = getState() as RootState;
    const isWanted = isAt(evseId, answer.session, state);
    dispatch(showActiveSession(answer, isWanted ? 'answer' : 'event'));
    // An event may have told of the wanted one beside that.
    const heard = selectCarsOnCable(state)[findEvse(evseId, state)?.identifier ?? ''];
    return isWanted || !heard || heard.stoppedAt ? answer.session : readSession(heard.id, cache);
  } catch (failure) {
    // It may run all the same: the cache knows then that it has to be asked for until somebody answers.
    void readAnew(getActiveSession, undefined, dispatch).catch(() => {});
    throw failure;
  }
}

async function hearAnswer(answer: ActiveSessionResultSchema, cache: BaseQueryApi) {
  const told = await findShown(answer, cache);
  const heard = hearOfSession(told, selectShown(cache.getState()), 'read', cache);
  cache.dispatch(followGuestCharge(heard.session));
  return heard;
}

/**
 * The backend names one charge as the active one. The one on show may be over unheard, or go on beside that: only
 * its id tells.
 */
async function findShown(
  answer: ActiveSessionResultSchema,
  cache: BaseQueryApi,
): Promise<ActiveSessionResultSchema> {
  const shown = selectShown(cache.getState())?.session;
  const isPast = answer.session ? isOver : hasSessionEnded;
  if (!shown || isPast(shown.status) || isSameId(shown.id, answer.session?.id)) return answer;
  const session = await readSession(shown.id, cache).catch((failure) => {
    if (!answer.session || isDeclined(failure) || givesWay(shown, answer.session)) return undefined;
    // It may go on all the same: the other one doesn't take its place.
    cache.dispatch(hearOfCharge(answer.session));
    throw failure;
  });
  // The driver has opened another one meanwhile.
  const now = selectShown(cache.getState())?.session;
  if (!isSameId(now?.id, shown.id)) return findShown(answer, cache);
  if (session?.status === SessionStatusEnum.Unknown) cache.dispatch(forgetCar(shown.id));
  if (!session || session.status === SessionStatusEnum.Unknown) return answer;
  // Its car may have come meanwhile.
  const isStillWaiting = isWaiting(now?.status) && givesWay(session, answer.session);
  if (answer.session && (hasSessionEnded(session.status) || isStillWaiting)) return answer;
  cache.dispatch(hearOfCharge(answer.session));
  return { session };
}

/** Two cars can charge on one account: what becomes of the one that isn't shown, only its id tells. */
const askForOthers =
  (told: Session[]) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    for (const { id } of selectOthers(getState())) {
      if (told.some((session) => isSameId(session?.id, id))) continue;
      void dispatch(readOther(id)).catch(() => {});
    }
  };

async function readSession(sessionId: Identifier, { dispatch }: BaseQueryApi): Promise<Session> {
  try {
    const { session } = await mobileSDK.sessions().getSessionBySessionId(sessionId, true);
    dispatch(followGuestCharge(session));
    if (hasSessionEnded(session?.status)) dispatch(hearOfCharge(session));
    dispatch(showInHistory(session));
    return session;
  } catch (failure) {
    // Of a charge that the backend doesn't know there is nothing left to do.
    const isUnknown = isDeclined(failure) && !isSignedOutBy(failure);
    if (isUnknown) {
      dispatch(forgetGuestCharge(sessionId));
      dispatch(forgetCar(sessionId));
    }
    throw failure;
  }
}

/** The driver may have opened another one since he has asked for that. */
async function showChange(
  sessionId: Identifier,
  call: Promise<ActiveSessionResultSchema>,
  cache: BaseQueryApi,
): Promise<Session> {
  const { session } = await call;
  if (!session) return showSession(sessionId, cache);
  cache.dispatch(showActiveSession({ session }, 'event'));
  return session;
}

async function showSession(sessionId: Identifier, cache: BaseQueryApi): Promise<Session> {
  const session = await readSession(sessionId, cache);
  if (session) cache.dispatch(showActiveSession({ session }, 'event'));
  return session;
}

/** The list keeps the pages that were opened, and wouldn't learn that one of its sessions was paid. */
const showInHistory = (session: Session) =>
  updateQueryData('getProfileSessionHistory', {}, (history) => {
    const shown = history.data.find((item) => isSameId(item.session.id, session?.id));
    if (shown) Object.assign(shown.session, session);
  });

/** In the summary of the session, where that is open. */
async function showPayment(
  { sessionId }: SessionPayment,
  call: Promise<Session>,
  { dispatch }: BaseQueryApi,
): Promise<Session> {
  const session = await call;
  dispatch(updateQueryData('getSession', sessionId, (shown) => addNews(shown, session)));
  // Only what is over is paid, and not every answer says so.
  const ended = { ...session, id: sessionId, status: SessionStatusEnum.Finished };
  if (session) dispatch(followGuestCharge(ended));
  dispatch(showInHistory(session));
  return session;
}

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
