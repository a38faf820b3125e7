import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';

import { useNavigate } from '@/core/navigation/useNavigate';
import { Alert } from '@/design_system/components';

import { useReservation } from './useReservation';

/** Lies over the map while the driver has reserved a charge point, and leads to it. */
export const ActiveReservationAlert = () => {
  const { t } = useTranslation();
  const { navigateToStartChargingSession } = useNavigate();
  const { activeReservation, hasActiveReservation, locationId, remainingTime } = useReservation();
  const evseId = activeReservation?.evseId;
  if (!hasActiveReservation) return null;

  return (
    <Pressable
      accessibilityRole="button"
      disabled={!locationId || !evseId}
      onPress={() => evseId && navigateToStartChargingSession(locationId, evseId)}
      style={{ opacity: 0.9 }}
    >
      <Alert
        type="info"
        // Screen readers would say every second that passes.
        role="none"
        aria-live="off"
        title={
          activeReservation?.reservedAt
            ? t('reservation:reservation-message', { remaining: remainingTime })
            : t('reservation:reservation-queue-message')
        }
      />
    </Pressable>
  );
};
