/*
 * Keeps the driver's reservation, the restriction on reserving and the queue at a charge point in
 * the API cache. Creating and cancelling put their answer into the cached reservation through
 * `showReservation`, which drops news that comes out of order. Beside each write, `withOutcome`
 * gets a fresh read and a `find` that tells from it whether the write took effect. Invalidated
 * tags then have the queue read again and, where the answer may mislead, the reservation too. A
 * refusal to reserve goes into the cached restriction as well as into the mutation's error.
 */
import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import {
  api,
  getResponseErrorMessage,
  isMessageNonEmpty,
  isOutcomeUnknown,
  isRefused,
  readAnew,
  replaceAnswer,
  toCacheResult,
  withOutcome,
} from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch, RootState } from '@/core/store';
import type {
  CreateReservationResultSchema,
  Identifier,
  ReservationQueueInfoSchema,
  ReservationSchema,
} from '@/platform/backend-client';
import { translateKey } from '@/translations';

import { isSameId } from '../isSameId';
import { whenKept } from './whenKept';

export const ReservationApiTag = {
  ActiveReservation: 'ActiveReservation',
  ReservationRestriction: 'ReservationRestriction',
  ReservationQueueByEvseId: 'ReservationQueueByEvseId',
} as const;

/**
 * Partial, because an empty object stands for having no reservation.
 */
type Reservation = Partial<ReservationSchema>;

export const ReservationEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(ReservationApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Empty without one. */
      getActiveReservation: build.query<Reservation, void>({
        queryFn: () =>
          toCacheResult(async () => {
            // Spreading an absent part adds nothing, so without either the result is `{}`. Where
            // both have a field, `queued` wins.
            const { reservation, queued } = await mobileSDK.reservations().getActiveReservation();
            return { ...reservation, ...queued };
          }),
        providesTags: [ReservationApiTag.ActiveReservation],
      }),

      /** Why the driver may not reserve, in words for him; empty when he may. */
      getReservationRestriction: build.query<string | null | undefined, void>({
        queryFn: () =>
          toCacheResult(async () => {
            const answer = await mobileSDK.reservations().getReservationRestriction();
            return answer.restriction;
          }),
        providesTags: [ReservationApiTag.ReservationRestriction],
      }),

      getReservationQueueByEvseId: build.query<ReservationQueueInfoSchema, string>({
        queryFn: (evseId) =>
          toCacheResult(
            () => mobileSDK.reservations().getReservationQueueByEvseId(evseId),
            getResponseErrorMessage,
          ),
        providesTags: [ReservationApiTag.ReservationQueueByEvseId],
      }),

      createReservation: build.mutation<CreateReservationResultSchema, string>({
        queryFn: withOutcome(
          (evseId, cache) => ({
            once: `reservation of ${evseId}`,
            write: async () => {
              const answer = await mobileSDK.reservations().createReservation({ evseId });
              cache.dispatch(showReservation(answer.reservation));
              return answer;
            },
            read: () => readReservation(cache),
            // Counts as made if the reservation just read is active or queued at this very charge
            // point. One for "12", or a cancelled one for "11", doesn't prove that "11" was
            // reserved.
            find: (reservation: Reservation) =>
              !!whenKept({ id: evseId }, reservation) && {
                reservation: reservation as ReservationSchema,
              },
          }),
          (failure, { dispatch }) => {
            const record = getResponseErrorMessage(failure);
            // Only a refusal becomes a restriction. After other failures the driver may try again,
            // so the controls must not be blocked.
            if (isRefused(failure)) dispatch(showRefusal(record?.message));
            return record;
          },
        ),
        // A late answer may tell of one that is over, and a lost one hide the driver's own.
        invalidatesTags: [
          ReservationApiTag.ActiveReservation,
          ReservationApiTag.ReservationQueueByEvseId,
        ],
      }),

      deleteReservation: build.mutation<Reservation, Identifier>({
        queryFn: withOutcome((id, cache) => ({
          write: () => cancelReservation(id, cache.dispatch),
          read: () => readReservation(cache),
          // An empty answer counts as cancelled too, and `{}` is truthy, so `find` still reports
          // success.
          find: (reservation: Reservation) => !isKept(reservation) && reservation,
        })),
        // With a known outcome the cache already holds the cancelled record, and another read
        // could replace it.
        invalidatesTags: (_answer, failure) => [
          ReservationApiTag.ReservationQueueByEvseId,
          ...(isOutcomeUnknown(failure) ? [ReservationApiTag.ActiveReservation] : []),
        ],
      }),
    }),
  });

export const {
  useCreateReservationMutation,
  useDeleteReservationMutation,
  useGetActiveReservationQuery,
  useGetReservationQueueByEvseIdQuery,
  useGetReservationRestrictionQuery,
} = ReservationEndpoints;

const { getActiveReservation, getReservationRestriction } = ReservationEndpoints.endpoints;

function readReservation({ dispatch }: BaseQueryApi): Promise<Reservation> {
  return readAnew(getActiveReservation, undefined, dispatch);
}

/**
 * Gives the reservation's own charge point, so the comparison of places holds and the status alone
 * decides: active or queued is kept.
 */
const isKept = (reservation?: Reservation) => !!whenKept({ id: reservation?.evseId }, reservation);

/**
 * Shows news of the driver's reservation. The end of one may be told after the next has begun, and the answer to
 * the press that began it after its end.
 */
export const showReservation =
  (told: Reservation) => (dispatch: AppDispatch, getState: () => RootState) => {
    const shown = getActiveReservation.select()(getState()).data;
    const isSame = isSameId(told.id, shown?.id);
    // With 8 active on the screen, the end of 7 is dropped. A new active reservation still
    // replaces 8, since `told` is then kept.
    const isEndOfEarlier = !isSame && isKept(shown) && !isKept(told);
    // With 7 shown as cancelled, a late answer that calls 7 active is dropped.
    const isOverSince = isSame && !isKept(shown) && isKept(told);
    // News without an id, such as `{}`, passes both checks and empties the cache.
    if (told.id && (isEndOfEarlier || isOverSince)) return;
    dispatch(replaceAnswer(getActiveReservation, undefined, told));
  };

/** The reservation controls show it in the place of a restriction. */
function showRefusal(message = '') {
  const text = isMessageNonEmpty(message) ? message : translateKey('reservation:failure');
  return replaceAnswer(getReservationRestriction, undefined, text);
}

/** What is left of a cancelled reservation holds nothing any longer. */
async function cancelReservation(id: Identifier, dispatch: AppDispatch): Promise<Reservation> {
  const answer = await mobileSDK.reservations().deleteReservation(id);
  const reservation = { ...answer.reservation, reservedAt: null, periodMinutes: null };
  // Goes through the same check as other news, so a reservation begun meanwhile isn't overwritten
  // by this end.
  dispatch(showReservation(reservation));
  return reservation;
}
