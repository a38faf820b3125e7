import { useTranslation } from 'react-i18next';

import { useGetLocationByEvseIdentifierQuery } from '@/backend/locations/LocationEndpoints';
import { useGetActiveReservationQuery, whenKept } from '@/backend/reservation';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useNavigate } from '@/core/navigation/useNavigate';
import { useWish } from '@/core/navigation/useWish';
import { useToast } from '@/design_system/components';

/** The charge point that is kept for the driver, or that he queues for. */
export function useActiveReservation() {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const { navigateToStartChargingSession } = useNavigate();
  const { awaited, wishFor } = useWish<string>();
  const reading = useGetActiveReservationQuery(undefined, useIfSignedIn());
  const activeReservation = reading.currentData;
  const { evseId, evseIdentifier } = activeReservation ?? {};
  const hasActiveReservation = !!whenKept({ id: evseId }, activeReservation);
  const place = useGetLocationByEvseIdentifierQuery(evseIdentifier ?? '', {
    skip: !evseIdentifier,
  });

  const locationId = place.currentData?.locations?.[0]?.id;
  return {
    reading,
    activeReservation,
    hasActiveReservation,
    locationId,
    isFindingLocation: place.isFetching,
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
