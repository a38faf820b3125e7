import { useEffectEvent, useLayoutEffect, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { HeldRoom } from '@/charging/tariff/HeldRoom';
import { Alert, Separator } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { CurrencySchema, TariffSchema } from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';

import { OptimizedSlider } from './OptimizedSlider';
import { getMaxCharge, getReadyHours, type OffPeakPlan } from './planOffPeak';
import { TimePicker } from './TimePicker';

interface OptimizedDynamicOffPeakProps {
  currency?: CurrencySchema;
  /** Keeps the room for what waits for it: the buttons below don't move when it comes. */
  isPriceExpected: boolean;
  tariff: Partial<TariffSchema>;
  boostPrice?: number;
  optimizedPrice?: number;
  offPeakMaxPowerInKwh: number;
  isOptimizedChargingAvailable: boolean;
  /** The same. */
  isOptimizedChargingExpected: boolean;
  optimizedOffPeakData: OffPeakPlan;
  /** Not once he has started. */
  isChangeable: boolean;
  onTimeChange: (chargeByTime: Date) => void;
  onChargeChange: (targetCharge: number) => void;
}

/** Where the driver says by when he needs how much, and sees what the night saves him. */
export const OptimizedDynamicOffPeak = ({
  currency,
  isPriceExpected,
  tariff,
  boostPrice,
  optimizedPrice,
  offPeakMaxPowerInKwh,
  isOptimizedChargingAvailable,
  isOptimizedChargingExpected,
  optimizedOffPeakData: { chargeByTime, targetCharge },
  isChangeable,
  onTimeChange,
  onChargeChange,
}: OptimizedDynamicOffPeakProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { defaultTopUpKwh, optimisedLabel, referenceRange } = tariff;
  const sliderMaxKwh = useMemo(
    () => getMaxCharge(chargeByTime, offPeakMaxPowerInKwh),
    [chargeByTime, offPeakMaxPowerInKwh],
  );

  const resetCharge = useEffectEvent(() =>
    onChargeChange(Math.min(sliderMaxKwh, defaultTopUpKwh ?? 0)),
  );
  // Before anything is drawn: no price for the kWh before shall flash up.
  useLayoutEffect(() => resetCharge(), [chargeByTime, defaultTopUpKwh, sliderMaxKwh]);

  const isPossible = isOptimizedChargingAvailable || isOptimizedChargingExpected;
  return (
    <>
      <Separator style={styles.separator} />
      <Alert title={t('session:start.pricing.dynamic-optimised.charge-by-time-description')} />
      <TimePicker
        dateTime={chargeByTime}
        onChange={isChangeable ? onTimeChange : undefined}
        style={styles.time}
      />
      {!isPossible && <ReadyHours tariff={tariff} />}
      {isPossible && (currency || isPriceExpected) && (
        <HeldRoom isHeld={isOptimizedChargingExpected || isPriceExpected}>
          <OptimizedSlider
            optimizedLabel={optimisedLabel}
            referenceRange={referenceRange}
            currency={currency}
            boostPrice={boostPrice}
            optimizedPrice={optimizedPrice}
            targetCharge={targetCharge}
            sliderMaxKwh={sliderMaxKwh}
            disabled={!isChangeable}
            onChange={onChargeChange}
          />
        </HeldRoom>
      )}
      <Separator style={styles.separator} />
    </>
  );
};

/** Says what has to be chosen for the lower price. */
const ReadyHours = ({ tariff }: Pick<OptimizedDynamicOffPeakProps, 'tariff'>) => {
  const { t } = useTranslation();
  const { formatTime } = useDateTimeFormat();
  const hours = getReadyHours(tariff);
  if (!hours) return null;
  const label = t('session:start.pricing.dynamic-optimised.end-time-label');
  return (
    <Alert
      type="warning"
      title={`${label}: ${formatTime(hours.from)} - ${formatTime(hours.until)}`}
    />
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    separator: { marginVertical: theme.spacingS },
    time: { marginVertical: theme.spacingS },
  }),
);
