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
import { selectPaymentSessionMethodUsed, setPaymentSessionMethod } from '../payments/paymentsSlice';
import { ProfileApiTag } from '../profile/ProfileEndpoints';
import {
  forgetCharge,
  hearOfCharge,
  selectCarsOnCable,
  setActiveSessionEvseErrorCode,
} from './charges';
import { followGuestCharge, forgetGuestCharge, rememberGuest } from './guestCharge';
import {
  hasCharged,
  hasSessionEnded,
  isBeingStopped,
  isOver,
  isStillCharging,
  isWaiting,
  stageOf,
} from './sessionStatus';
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
/** At a charge point that goes by its `id`: only the backend wants that as a number. */
export type SessionStart = Omit<SessionStartSchema, 'evseId'> & { evseId: Identifier };
type SessionChange = { sessionId: Identifier } & Pick<SessionStartSchema, 'smartCharging'>;

export const SessionEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(SessionApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getActiveSession: build.query<ActiveSessionResultSchema, void>({
        queryFn: (_, cache) => toCacheResult(() => readActive(cache)),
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

      startSession: build.mutation<Session, SessionStart>({
        queryFn: rememberGuest(
          withOutcome((payload, cache) => {
            const state = cache.getState() as RootState;
            const shownId = selectShownId(state);
            return {
              once: `start at ${payload.evseId}`,
              write: () => {
                const wanted = { ...payload, evseId: Number(payload.evseId) };
                const start = mobileSDK.sessions().createSessionStart(wanted);
                return showStart(blameMethod(start, payload.paymentMethodId, cache), cache);
              },
              read: () => readStarted(cache),
              find: (session: Session) =>
                !isSameId(session?.id, shownId) &&
                !hasSessionEnded(session?.status) &&
                isAt(payload.evseId, session, state) &&
                session,
            };
          }, toSessionStartError),
        ),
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

const findEvse = (evseId: Identifier, state: RootState) =>
  Object.values(selectLocations(state) ?? {})
    .flatMap(({ zones }) => zones.flatMap(({ evses }) => evses))
    .find(({ id }) => isSameId(id, evseId));

/** Whether a session may be one at that charge point: it names what drivers read on it. */
function isAt(evseId: Identifier, session: Session, state: RootState): boolean {
  const evse = findEvse(evseId, state);
  return !evse || evseMatcher(evse, session?.evseId);
}

const selectShown = (state: RootState): Session => getActiveSession.select()(state).data?.session;
export const selectShownId = (state: RootState) => selectShown(state)?.id;

/** That charge couldn't be read, and may go on. */
export const selectIsChargeLost = (state: RootState) =>
  selectHasUser(state) && !!getActiveSession.select()(state).error;

/**
 * All that is heard of the driver's charges passes here, in whatever order it comes. Which of two is to be seen
 * only the backend can tell: it is asked, unless it has just named this one.
 */
export const showActiveSession =
  ({ session }: ActiveSessionResultSchema, isNamed = false) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    // A login that is over takes its charge with it.
    if (!selectHasUser(getState())) return;
    if (!session) return dispatch(askForCharge());
    const { status } = session;
    const shown = selectShown(getState());
    const isShown = isSameId(shown?.id, session.id);
    const heard = selectCarsOnCable(getState())[session.evseId];
    const known = isShown ? shown : isSameId(heard?.id, session.id) ? heard : undefined;
    const step = known ? stageOf(status) - stageOf(known.status) : 1;
    // What has charged doesn't wait for the car again, and what has ended stays so.
    if (step < 0) return;
    const goesOn = !hasSessionEnded(status);
    dispatch(hearOfCharge(session));
    dispatch(followGuestCharge(session));
    // What pays was chosen for the next charge: that has begun.
    const isNews = known ? !hasCharged(known.status) : goesOn;
    if (isNews && hasCharged(status)) dispatch(forgetPaymentChoice);

    const isNext = goesOn && (!shown || hasSessionEnded(shown.status));
    const isClear = isNamed || isShown || isNext;
    if (isClear) dispatch(show(session));
    const others = Object.values(selectCarsOnCable(getState()));
    const isOtherLeft = !goesOn && others.some((car) => !hasSessionEnded(car.status));
    if (step && (isClear ? isOtherLeft : goesOn)) await dispatch(askForCharge());
  };

const show =
  (session: ChargingSessionSchema) => (dispatch: AppDispatch, getState: () => RootState) => {
    if (!isSameId(selectShownId(getState()), session.id)) {
      dispatch(setActiveSessionEvseErrorCode(undefined));
    }
    // A read that is on its way ends with what is on show by then.
    const entry = { endpointName: 'getActiveSession', arg: undefined, value: { session } } as const;
    dispatch(SessionEndpoints.util.upsertQueryEntries([entry], { keepRequestState: true }));
  };

const forgetPaymentChoice = (dispatch: AppDispatch, getState: () => RootState) => {
  const { paymentId, isBalance } = selectPaymentSessionMethodUsed(getState());
  if (paymentId || isBalance) dispatch(setPaymentSessionMethod({ isBalance: false }));
};

export const askForCharge = () => (dispatch: AppDispatch) =>
  readAnew(getActiveSession, undefined, dispatch).then(
    () => {},
    () => {},
  );

/** The backend names one charge as the active one. The one on show stays while it charges beside that. */
async function readActive(cache: BaseQueryApi): Promise<ActiveSessionResultSchema> {
  const { dispatch } = cache;
  const selectNow = () => selectShown(cache.getState() as RootState);
  const before = selectNow();
  const { session } = await mobileSDK.sessions().getSessionActive();
  // Who is about to sign in has heard of nothing else.
  if (!selectHasUser(cache.getState() as RootState)) return { session };
  // Somebody has told of another one meanwhile: the answer may be older.
  if (!isSameId(selectNow()?.id, before?.id)) return readActive(cache);
  const isPast = session ? isOver : hasSessionEnded;
  const isDoubtful = !isSameId(before?.id, session?.id) && !isPast(selectNow()?.status);
  const last = before && isDoubtful ? await readSession(before.id, cache, true) : undefined;
  const goesOn = session ? isStillCharging(last?.status) : !!last && !isLost(last);
  if (session && !goesOn) dispatch(showActiveSession({ session }, true));
  const isNone = !session && !goesOn && !hasSessionEnded(selectNow()?.status);
  const now = isNone ? null : selectNow();
  dispatch(followGuestCharge(now));
  // The end can have changed the balance, and the live event that tells so was missed.
  if (before && !hasSessionEnded(before.status) && (!now || hasSessionEnded(now.status))) {
    dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
  }
  // What has ended unheard, only its id tells.
  for (const { id, status } of Object.values(selectCarsOnCable(cache.getState() as RootState))) {
    const isKnown = [now?.id, session?.id, before?.id].some((known) => isSameId(known, id));
    if (!isKnown && !hasSessionEnded(status)) void readSession(id, cache).catch(() => {});
  }
  return { session: now ?? null };
}

/** Its charger has lost track of it. */
const isLost = ({ status }: ChargingSessionSchema) => status === SessionStatusEnum.Unknown;

/** Of two that charge he sees the one whose charge point he opens. */
export const openCharge = (sessionId: Identifier) => async (dispatch: AppDispatch) => {
  const session = await readAnew(getSession, sessionId, dispatch);
  if (session && !hasSessionEnded(session.status)) dispatch(showActiveSession({ session }, true));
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
  call: Promise<ActiveSessionResultSchema>,
  cache: BaseQueryApi,
): Promise<Session> {
  const { session } = await call;
  if (!session) return readStarted(cache);
  // On the same cable it ends the one before: that is a boost.
  const isBoost = session.evseId === selectShown(cache.getState() as RootState)?.evseId;
  await cache.dispatch(showActiveSession({ session }, isBoost || hasSessionEnded(session.status)));
  return session;
}

async function readStarted(cache: BaseQueryApi): Promise<Session> {
  try {
    return (await readActive(cache)).session;
  } catch (failure) {
    // It may run all the same: the cache knows then that it has to be asked for until somebody answers.
    void cache.dispatch(askForCharge());
    throw failure;
  }
}

async function readSession(
  sessionId: Identifier,
  { dispatch, getState }: BaseQueryApi,
  isMaybeUnknown = false,
): Promise<Session> {
  try {
    const { session } = await mobileSDK.sessions().getSessionBySessionId(sessionId, true);
    const shown = selectShown(getState() as RootState);
    // He may be looking at the summary of any charge.
    const isPast = !isSameId(shown?.id, sessionId) && hasSessionEnded(session?.status);
    // A start that waits for its car leaves its place to a charge that runs.
    const isNext = isWaiting(shown?.status) && isStillCharging(session?.status);
    if (session) dispatch(isPast ? hearOfCharge(session) : showActiveSession({ session }, isNext));
    if (!session || isLost(session)) dispatch(forgetCharge(sessionId));
    dispatch(showInHistory(session));
    return session;
  } catch (failure) {
    // Of a charge that the backend doesn't know there is nothing left to do.
    const isUnknown = isDeclined(failure) && !isSignedOutBy(failure);
    if (isUnknown) {
      dispatch(forgetGuestCharge(sessionId));
      dispatch(forgetCharge(sessionId));
    }
    if (isUnknown && isMaybeUnknown) return undefined;
    throw failure;
  }
}

async function showChange(
  sessionId: Identifier,
  call: Promise<ActiveSessionResultSchema>,
  cache: BaseQueryApi,
): Promise<Session> {
  const { session } = await call;
  if (!session) return readSession(sessionId, cache);
  cache.dispatch(showActiveSession({ session }));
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
