import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useGetLocationByEvseIdentifierQuery } from '@/backend/locations/LocationEndpoints';
import { useGetActiveReservationQuery, whenKept } from '@/backend/reservation';
import { useAppState } from '@/core/app-state/useAppState';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useNavigate } from '@/core/navigation/useNavigate';
import { useWish } from '@/core/navigation/useWish';
import { useToast } from '@/design_system/components';
import { useNetworkConnection } from '@/shared/screen-container/useNetworkConnection';

/** The charge point that is kept for the driver, or that he queues for. */
export function useActiveReservation() {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const { navigateToStartChargingSession } = useNavigate();
  const { awaited, wishFor } = useWish<string>();
  const {
    currentData: activeReservation,
    isError,
    refetch,
  } = useGetActiveReservationQuery(undefined, useIfSignedIn());
  const { evseId, evseIdentifier } = activeReservation ?? {};
  const hasActiveReservation = !!whenKept({ id: evseId }, activeReservation);
  const place = useGetLocationByEvseIdentifierQuery(evseIdentifier ?? '', {
    skip: !evseIdentifier,
  });

  // Its end, or its turn in the queue, may have passed unheard.
  const { isAppStateBackToForeground } = useAppState();
  const { isOnline, wasOffline } = useNetworkConnection();
  const isBack = isOnline && (isAppStateBackToForeground || wasOffline);
  const readAgain = useEffectEvent(() => {
    if (hasActiveReservation || isError) void refetch();
    if (place.isError) void place.refetch();
  });
  useEffect(() => {
    if (isBack) readAgain();
  }, [isBack]);

  const locationId = place.currentData?.locations?.[0]?.id;
  return {
    activeReservation,
    hasActiveReservation,
    locationId,
    /** Looks it up first where that has failed. */
    openReserved() {
      if (!evseId) return;
      if (locationId) return navigateToStartChargingSession(locationId, evseId);
      void wishFor(evseId, async (signal) => {
        const { data } = await place.refetch();
        if (signal.aborted) return;
        const [found] = data?.locations ?? [];
        if (found) navigateToStartChargingSession(found.id, evseId);
        else showErrorToast(t('common:generic-error.message'));
      });
    },
    isOpening: !!awaited,
  };
}
