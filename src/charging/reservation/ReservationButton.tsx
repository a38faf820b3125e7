/*
 * Draws the reserve button and hands the decision on to DecidedButton, which gets it unchanged. A
 * running reservation disables the button whatever the disabled prop says.
 */
import { useTranslation } from 'react-i18next';

import type { Decision } from '@/core/api/decidedBy';
import { timer } from '@/design_system/icons';
import { DecidedButton } from '@/shared/DecidedButton';

interface ReservationButtonProps {
  decision: Decision<unknown>;
  isLoading: boolean;
  disabled: boolean;
  /**
   * Without a number, or with 0, the label names no time; with 30 the translation gets 30 as its
   * minutes.
   */
  reservationMinutes?: number | null;
  onPress: () => void;
}

export const ReservationButton = ({
  decision,
  isLoading,
  disabled,
  reservationMinutes,
  onPress,
}: ReservationButtonProps) => {
  const { t } = useTranslation();
  return (
    <DecidedButton
      decision={decision}
      type="secondary"
      leftIcon={timer}
      isLoading={isLoading}
      loadingText={isLoading ? t('reservation:reserving') : undefined}
      disabled={disabled || isLoading}
      onPress={onPress}
    >
      {reservationMinutes
        ? t('reservation:start-button', { minutes: reservationMinutes })
        : t('reservation:start-button-untimed')}
    </DecidedButton>
  );
};
