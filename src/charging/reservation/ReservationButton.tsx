import { useTranslation } from 'react-i18next';

import { Button } from '@/design_system/components';
import { timer } from '@/design_system/icons';

interface ReservationButtonProps {
  isLoading: boolean;
  disabled: boolean;
  reservationMinutes?: number | null;
  onPress: () => void;
}

export const ReservationButton = ({
  isLoading,
  disabled,
  reservationMinutes,
  onPress,
}: ReservationButtonProps) => {
  const { t } = useTranslation();
  return (
    <Button
      type="secondary"
      leftIcon={timer}
      isLoading={isLoading}
      loadingText={t('reservation:reserving')}
      disabled={disabled || isLoading}
      onPress={onPress}
    >
      {reservationMinutes
        ? t('reservation:start-button', { minutes: reservationMinutes })
        : t('reservation:start-button-untimed')}
    </Button>
  );
};
