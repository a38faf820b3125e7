/*
 * Draws a slider for the charge above a table with the price that uses the night, the day's price
 * and the distance. It keeps no state: the charge comes in as `targetCharge`, a move goes out
 * through `onChange`, and the display follows once the parent passes the new value back. Both
 * prices come from the parent too; only the distance is worked out here.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/settings/useSettings';
import { Slider, SliderSlotValue, TableList, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { DefaultUnitsEnum, type CurrencySchema } from '@/platform/backend-client';
import { formatDistance } from '@/shared/numbers/distance';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

interface OptimizedSliderProps {
  optimizedLabel?: string | null;
  /** km per kWh */
  referenceRange?: number | null;
  currency?: CurrencySchema;
  boostPrice?: number;
  optimizedPrice?: number;
  targetCharge: number;
  sliderMaxKwh: number;
  disabled: boolean;
  onChange: (targetCharge: number) => void;
}

/** Sets how much to charge, and tells what that costs and how far it leads. */
export const OptimizedSlider = ({
  optimizedLabel,
  referenceRange,
  currency,
  boostPrice,
  optimizedPrice,
  targetCharge,
  sliderMaxKwh,
  disabled,
  onChange,
}: OptimizedSliderProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const formatRange = useFormatRange();
  // A price of 0 counts as missing, just as `undefined` does, and hides the whole block. The hooks
  // stand above this return because React needs them in the same order on each render.
  if (!sliderMaxKwh || !boostPrice || !optimizedPrice) return null;

  // `||` lets an empty label fall back to the translation as well, which `??` wouldn't.
  const label = optimizedLabel || t('session:start.pricing.dynamic-optimised.label');
  const boostLabel = t('session:start.pricing.dynamic-optimised.boost-label');
  const title = t('session:start.pricing.dynamic-optimised.i-want-to-top-up-title');
  // Rounded for the slider's own label only; the distance below is reckoned from the unrounded
  // charge.
  const charge = t('units:kwh', { value: Math.round(targetCharge) });
  return (
    <View>
      <Typography type="bodySmall" bold>
        {title}:
      </Typography>
      <Slider
        aria-label={title}
        value={targetCharge}
        minimumValue={1}
        maximumValue={sliderMaxKwh}
        step={1}
        disabled={disabled}
        labelContent={{ slot1: <SliderSlotValue value={charge} /> }}
        onValueChange={(value) => onChange(Number(value))}
        style={styles.slider}
      />
      <TableList
        rows={[
          { header: label.toUpperCase(), text: formatFieldPrice(optimizedPrice, currency) },
          { header: boostLabel.toUpperCase(), text: formatFieldPrice(boostPrice, currency) },
          {
            header: t('session:start.pricing.dynamic-optimised.distance-label'),
            text: referenceRange ? formatRange(targetCharge * referenceRange) : '-',
          },
        ]}
      />
    </View>
  );
};

const MILES_PER_KM = 0.62137;

/**
 * The returned function takes kilometres whatever the driver's units are. 40 kWh at 5 km per kWh
 * are 200 km, which go to `formatDistance` as 124.274 for imperial units and as 200 otherwise.
 */
function useFormatRange() {
  const { defaultUnits } = useSettings();
  const isImperial = defaultUnits === DefaultUnitsEnum.Imperial;
  return (kilometres: number) =>
    formatDistance(isImperial ? kilometres * MILES_PER_KM : kilometres, defaultUnits);
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ slider: { marginVertical: theme.spacingS } }),
);
