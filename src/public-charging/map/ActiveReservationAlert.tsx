import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';

import { useReservation } from '@/charging/reservation/useReservation';
import { Alert, Loader } from '@/design_system/components';

/** Lies over the map while the driver has reserved a charge point, and leads to it. */
export const ActiveReservationAlert = () => {
  const { t } = useTranslation();
  const { activeReservation, hasActiveReservation, holdText, openReserved, isOpening } =
    useReservation();
  if (!hasActiveReservation) return null;

  return (
    <Pressable accessibilityRole="button" onPress={openReserved} style={styles.alert}>
      <Alert
        type="info"
        // Screen readers would say every second that passes.
        role="none"
        aria-live="off"
        title={
          activeReservation?.reservedAt ? holdText : t('reservation:reservation-queue-message')
        }
      />
      {isOpening && <Loader style={styles.loader} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  alert: { justifyContent: 'center', opacity: 0.9 },
  loader: { position: 'absolute', end: 12 },
});
