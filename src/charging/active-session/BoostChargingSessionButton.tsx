/*
 * Offers the boost button when the tariff and the schedule entry in force leave something to
 * boost. It holds no state: the caller supplies the progress flags and the handler.
 */
import { useTranslation } from 'react-i18next';

import { useTariffInfo } from '@/charging/rules';
import { Button } from '@/design_system/components';
import { carBolt } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import {
  PriceTypeEnum,
  SmartChargingScheduleTypeEnum,
  type ChargingSessionScheduleSchema,
  type Identifier,
} from '@/platform/backend-client';

const { BoostStart, Charging } = SmartChargingScheduleTypeEnum;

interface BoostChargingSessionButtonProps {
  isLoading: boolean;
  disabled: boolean;
  tariffId?: Identifier | null;
  /**
   * Null when no entry is in force, which hides the button.
   */
  currentSmartChargingSchedule: ChargingSessionScheduleSchema | null;
  onPress: () => void;
}

/** For who can't wait for the cheap hours. */
export const BoostChargingSessionButton = ({
  isLoading,
  disabled,
  tariffId,
  currentSmartChargingSchedule: current,
  onPress,
}: BoostChargingSessionButtonProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { priceType } = useTariffInfo(tariffId);
  // On an optimised tariff, a Waiting entry shows an active button, a Charging entry shows a
  // disabled one, and BoostStart shows none. Any other price type hides it whatever the entry.
  if (!current || current.type === BoostStart || priceType !== PriceTypeEnum.Optimised) return null;
  return (
    <Button
      type="secondary"
      leftIcon={carBolt}
      isLoading={isLoading}
      loadingText={t('session:running.button-waiting')}
      disabled={disabled || current.type === Charging}
      onPress={onPress}
      style={{ marginBottom: theme.spacingS }}
    >
      {t('session:running.button-boost-charge')}
    </Button>
  );
};
