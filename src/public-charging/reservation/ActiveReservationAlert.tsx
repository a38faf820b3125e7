import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { useNavigate } from '@/core/navigation/useNavigate';
import { Alert } from '@/design_system/components';

import { useReservation } from './useReservation';

const MARGINS = 60;

/** Lies over the map while the driver has reserved a charge point, and leads to it. */
export const ActiveReservationAlert = () => {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { navigateToStartChargingSession } = useNavigate();
  const { activeReservation, hasActiveReservation, locationId, remainingTime } = useReservation();
  const evseId = activeReservation?.evseId;
  if (!hasActiveReservation) return null;

  return (
    <Pressable
      accessibilityRole="button"
      disabled={!locationId || !evseId}
      onPress={() => evseId && navigateToStartChargingSession(locationId, evseId)}
      style={[styles.alert, { width: width - MARGINS }]}
    >
      <Alert
        type="info"
        title={
          activeReservation?.reservedAt
            ? t('reservation:reservation-message', { remaining: remainingTime })
            : t('reservation:reservation-queue-message')
        }
      />
    </Pressable>
  );
};

const styles = StyleSheet.create({ alert: { zIndex: 1, opacity: 0.9 } });
