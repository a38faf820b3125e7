import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import {
  useCreateReservationMutation,
  useDeleteReservationMutation,
  useGetReservationRestrictionQuery,
  whenKept,
} from '@/backend/reservation';
import { decidedBy } from '@/core/api/decidedBy';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppSelector } from '@/core/store';
import { ReservationStatus } from '@/platform/backend-client';
import { getRemainingSeconds, useCountdown } from '@/shared/useCountdown';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

import { useAskToReplace } from './ReplacementQuestion';
import { useActiveReservation } from './useActiveReservation';

// Who asks for a reservation and who starts a charge are two: the one waits for the other.
const CREATE_KEY = 'createReservation';

/** What the driver has reserved, for how long, and the ways to reserve and to cancel. */
export function useReservation() {
  const { t } = useTranslation();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { reading, activeReservation, hasActiveReservation, ...reserved } = useActiveReservation();
  const restriction = useGetReservationRestrictionQuery(undefined, useIfSignedIn());
  const [create, creating] = useCreateReservationMutation({ fixedCacheKey: CREATE_KEY });
  const [cancel, cancelling] = useDeleteReservationMutation();
  const tellIfLeft = useTellIfLeft();
  const askToReplace = useAskToReplace();
  const { remainingTime, unformattedTime, startCountdown, stopCountdown } = useCountdown();

  const { status, reservedAt, periodMinutes } = activeReservation ?? {};
  useEffect(() => {
    const secondsLeft = getRemainingSeconds(reservedAt, periodMinutes);
    if (status === ReservationStatus.Active && secondsLeft) startCountdown(secondsLeft);
    else stopCountdown();
  }, [status, reservedAt, periodMinutes, startCountdown, stopCountdown]);

  // The refusal stands in the restriction, and is over with it.
  const { reset } = creating;
  const isRestricted = creating.isError && !!restriction.currentData;
  useEffect(() => {
    if (isRestricted) reset();
  }, [isRestricted, reset]);

  const reserve = async (evseId: string) => {
    const { error } = await create(evseId);
    const { message } = (error ?? {}) as { message?: string };
    if (tellIfLeft(error, message?.trim() || t('reservation:failure'))) reset();
  };

  const reserveEvse = (evseId: string) =>
    hasActiveReservation ? askToReplace(() => void reserve(evseId)) : void reserve(evseId);

  const reservationCancel = async () => {
    if (!activeReservation?.id) return;
    const { error } = await cancel(activeReservation.id);
    if (error) tellIfLeft(error, t('reservation:cancel-failure'));
    else stopCountdown();
  };

  return {
    /** Who reserves may have to give up another one. What else forbids it, the backend says as well. */
    decision: decidedBy({
      reading: isAuthenticated ? reading : undefined,
      restriction: restriction.isLoading ? restriction : undefined,
    }),
    activeReservation,
    hasActiveReservation,
    isReservationQueued: status === ReservationStatus.Queued,
    hasRemainingSeconds: unformattedTime > 0,
    remainingTime,
    /** Says how long it is held, unless it has run out by this phone's clock: that may be wrong. */
    holdText: unformattedTime
      ? t('reservation:reservation-message', { remaining: remainingTime })
      : t('personalAssets:connector-statuses.reserved'),
    reservationRestriction: restriction.currentData,
    ...reserved,
    reserveEvse,
    reservationCancel,
    stopCountdown,
    resetReserveEvse: reset,
    refetchRestriction: () => {
      if (isAuthenticated) void restriction.refetch();
    },
    isLoadingCreateReservation: creating.isLoading,
    /** Without a word of the backend against it: the driver may try again. */
    hasReserveFailed:
      creating.isError &&
      !restriction.currentData &&
      !whenKept({ id: creating.originalArgs }, activeReservation),
    isLoadingReservationCanceling: cancelling.isLoading,
    hasCancelReservationFailed:
      cancelling.isError && cancelling.originalArgs === activeReservation?.id,
  };
}
