import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useGetLocationByEvseIdentifierQuery } from '@/backend/locations';
import {
  useCreateReservationMutation,
  useDeleteReservationMutation,
  useGetActiveReservationQuery,
  useGetReservationRestrictionQuery,
} from '@/backend/reservation';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';
import { showAlert } from '@/platform/alert';
import { ReservationStatus } from '@/platform/backend-client';
import { getRemainingSeconds, useCountdown } from '@/shared';

const { Active, Queued } = ReservationStatus;

/** What the driver has reserved, for how long, and the ways to reserve and to cancel. */
export function useReservation() {
  const { t } = useTranslation();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { currentData: activeReservation } = useGetActiveReservationQuery(undefined, {
    skip: !isAuthenticated,
  });
  const restriction = useGetReservationRestrictionQuery(undefined, { skip: !isAuthenticated });
  const { evseIdentifier, status, reservedAt, periodMinutes } = activeReservation ?? {};
  const { currentData: place } = useGetLocationByEvseIdentifierQuery(evseIdentifier ?? '', {
    skip: !evseIdentifier,
  });
  const [create, creating] = useCreateReservationMutation();
  const [cancel, cancelling] = useDeleteReservationMutation();
  const { remainingTime, startCountdown, stopCountdown } = useCountdown();

  const isReservationQueued = status === Queued;
  const hasActiveReservation = status === Active || isReservationQueued;
  const secondsLeft = getRemainingSeconds(reservedAt, periodMinutes);

  // The clock has the last word: a countdown stands still while the app is away.
  useEffect(() => {
    if (status === Active && secondsLeft) startCountdown(secondsLeft);
    else stopCountdown();
  }, [status, secondsLeft, activeReservation, startCountdown, stopCountdown]);

  const reserveEvse = (evseId: string) => {
    if (!hasActiveReservation) return void create(evseId);
    showAlert(t('reservation:cancel-first-title'), t('reservation:cancel-first-message'), [
      {
        text: t('reservation:cancel-first-ok-btn'),
        style: 'destructive',
        onPress: () => void create(evseId),
      },
      { text: t('reservation:cancel-first-dismiss-btn'), style: 'cancel' },
    ]);
  };

  const reservationCancel = async () => {
    if (!activeReservation?.id) return;
    const { error } = await cancel(activeReservation.id);
    if (!error) stopCountdown();
  };

  return {
    activeReservation,
    hasActiveReservation,
    isReservationQueued,
    hasRemainingSeconds: secondsLeft > 0,
    remainingTime,
    reservationRestriction: restriction.currentData,
    locationId: place?.locations?.[0]?.id,
    reserveEvse,
    reservationCancel,
    stopCountdown,
    resetReserveEvse: creating.reset,
    refetchRestriction: () => {
      if (isAuthenticated) void restriction.refetch();
    },
    isLoadingCreateReservation: creating.isLoading,
    isLoadingReservationCanceling: cancelling.isLoading,
    hasCancelReservationFailed: cancelling.isError,
  };
}
