import { useEffectEvent, useLayoutEffect, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Alert, Separator } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { CurrencySchema, TariffSchema } from '@/platform/backend-client';

import { OptimizedSlider } from './OptimizedSlider';
import { getMaxCharge, type OffPeakPlan } from './planOffPeak';
import { TimePicker } from './TimePicker';

interface OptimizedDynamicOffPeakProps {
  currency?: CurrencySchema;
  tariff: Partial<TariffSchema>;
  boostPrice?: number;
  optimizedPrice?: number;
  offPeakMaxPowerInKwh: number;
  isOptimizedChargingAvailable: boolean;
  /** Keeps the room for it: the buttons below don't move when it comes. */
  isOptimizedChargingExpected: boolean;
  optimizedOffPeakData: OffPeakPlan;
  onTimeChange: (chargeByTime: Date) => void;
  onChargeChange: (targetCharge: number) => void;
}

/** Where the driver says by when he needs how much, and sees what the night saves him. */
export const OptimizedDynamicOffPeak = ({
  currency,
  tariff,
  boostPrice,
  optimizedPrice,
  offPeakMaxPowerInKwh,
  isOptimizedChargingAvailable,
  isOptimizedChargingExpected,
  optimizedOffPeakData: { chargeByTime, targetCharge },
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

  return (
    <>
      <Separator style={styles.separator} />
      <Alert title={t('session:start.pricing.dynamic-optimised.charge-by-time-description')} />
      <TimePicker dateTime={chargeByTime} onChange={onTimeChange} style={styles.time} />
      {(isOptimizedChargingAvailable || isOptimizedChargingExpected) && (
        <View
          {...{ inert: isOptimizedChargingExpected }}
          aria-hidden={isOptimizedChargingExpected}
          style={isOptimizedChargingExpected && styles.unseen}
        >
          <OptimizedSlider
            optimizedLabel={optimisedLabel}
            referenceRange={referenceRange}
            currency={currency}
            boostPrice={boostPrice}
            optimizedPrice={optimizedPrice}
            targetCharge={targetCharge}
            sliderMaxKwh={sliderMaxKwh}
            onChange={onChargeChange}
          />
        </View>
      )}
      <Separator style={styles.separator} />
    </>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    separator: { marginVertical: theme.spacingS },
    time: { marginVertical: theme.spacingS },
    unseen: { opacity: 0, pointerEvents: 'none' },
  }),
);
