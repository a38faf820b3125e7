import {
  api,
  getResponseErrorMessage,
  isMessageNonEmpty,
  onceAtATime,
  putAnswer,
  replaceAnswer,
  toCacheResult,
} from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch } from '@/core/store';
import type {
  CreateReservationResultSchema,
  Identifier,
  ReservationQueueInfoSchema,
  ReservationSchema,
} from '@/platform/backend-client';
import { translateKey } from '@/translations';

export const ReservationApiTag = {
  ActiveReservation: 'ActiveReservation',
  ReservationRestriction: 'ReservationRestriction',
  ReservationQueueByEvseId: 'ReservationQueueByEvseId',
} as const;

/** Where only the answer got lost, the reservation has changed all the same. */
const toReadAgain = (_answer: unknown, failure: unknown) => [
  ReservationApiTag.ReservationQueueByEvseId,
  ...(failure ? [ReservationApiTag.ActiveReservation] : []),
];

export const ReservationEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(ReservationApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Empty without one. */
      getActiveReservation: build.query<Partial<ReservationSchema>, void>({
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
        queryFn: onceAtATime((evseId, { dispatch }) =>
          toCacheResult(
            async () => {
              const answer = await mobileSDK.reservations().createReservation({ evseId });
              dispatch(replaceAnswer(getActiveReservation, undefined, answer.reservation));
              return answer;
            },
            (failure) => {
              const record = getResponseErrorMessage(failure);
              dispatch(showRefusal(record?.message));
              return record;
            },
          ),
        ),
        invalidatesTags: toReadAgain,
      }),

      deleteReservation: build.mutation<ReservationSchema, Identifier>({
        queryFn: (id, { dispatch }) => toCacheResult(() => cancelReservation(id, dispatch)),
        invalidatesTags: toReadAgain,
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

/** The reservation controls show it in the place of a restriction. */
function showRefusal(message = '') {
  const text = isMessageNonEmpty(message) ? message : translateKey('reservation:failure');
  return replaceAnswer(getReservationRestriction, undefined, text);
}

/** What is left of a cancelled reservation holds nothing any longer. */
async function cancelReservation(
  id: Identifier,
  dispatch: AppDispatch,
): Promise<ReservationSchema> {
  const answer = await mobileSDK.reservations().deleteReservation(id);
  const reservation = { ...answer.reservation, reservedAt: null, periodMinutes: null };
  dispatch(putAnswer(getActiveReservation, undefined, reservation));
  return reservation;
}
