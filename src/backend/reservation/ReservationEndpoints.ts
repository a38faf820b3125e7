import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import {
  api,
  getResponseErrorMessage,
  isMessageNonEmpty,
  isOutcomeUnknown,
  isRefused,
  putAnswer,
  readAnew,
  replaceAnswer,
  toCacheResult,
  withOutcome,
} from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type {
  CreateReservationResultSchema,
  Identifier,
  ReservationQueueInfoSchema,
  ReservationSchema,
} from '@/platform/backend-client';
import { translateKey } from '@/translations';

import { whenKept } from './whenKept';

export const ReservationApiTag = {
  ActiveReservation: 'ActiveReservation',
  ReservationRestriction: 'ReservationRestriction',
  ReservationQueueByEvseId: 'ReservationQueueByEvseId',
} as const;

type Reservation = Partial<ReservationSchema>;

export const ReservationEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(ReservationApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Empty without one. */
      getActiveReservation: build.query<Reservation, void>({
        queryFn: () =>
          toCacheResult(async () => {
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
              cache.dispatch(replaceAnswer(getActiveReservation, undefined, answer.reservation));
              return answer;
            },
            read: () => readReservation(cache),
            find: (reservation: Reservation) =>
              !!whenKept({ id: evseId }, reservation) && {
                reservation: reservation as ReservationSchema,
              },
          }),
          (failure, { dispatch }) => {
            const record = getResponseErrorMessage(failure);
            if (isRefused(failure)) dispatch(showRefusal(record?.message));
            // Otherwise he would take his own charge point for another driver's.
            if (isOutcomeUnknown(failure)) {
              dispatch(api.util.invalidateTags([ReservationApiTag.ActiveReservation]));
            }
            return record;
          },
        ),
        invalidatesTags: [ReservationApiTag.ReservationQueueByEvseId],
      }),

      deleteReservation: build.mutation<Reservation, Identifier>({
        queryFn: withOutcome((id, cache) => ({
          write: () => cancelReservation(id, cache.dispatch),
          read: () => readReservation(cache),
          find: (reservation: Reservation) =>
            !whenKept({ id: reservation.evseId }, reservation) && reservation,
        })),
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

/** The reservation controls show it in the place of a restriction. */
function showRefusal(message = '') {
  const text = isMessageNonEmpty(message) ? message : translateKey('reservation:failure');
  return replaceAnswer(getReservationRestriction, undefined, text);
}

/** What is left of a cancelled reservation holds nothing any longer. */
async function cancelReservation(
  id: Identifier,
  dispatch: BaseQueryApi['dispatch'],
): Promise<Reservation> {
  const answer = await mobileSDK.reservations().deleteReservation(id);
  const reservation = { ...answer.reservation, reservedAt: null, periodMinutes: null };
  dispatch(putAnswer(getActiveReservation, undefined, reservation));
  return reservation;
}
