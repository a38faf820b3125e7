import { useTranslation } from 'react-i18next';

import { Slider, SliderSlotValue } from '@/design_system/components';

export const FILTER_POWER_MAX_VALUE = 350;

interface PowerFilterControllerProps {
  /** kW */
  value: number;
  maxPower?: number | null;
  onChange: (power: number) => void;
}

export const PowerFilterController = ({
  value,
  maxPower,
  onChange,
}: PowerFilterControllerProps) => {
  const { t } = useTranslation();
  return (
    <Slider
      aria-label={t('filters:min-power')}
      value={value}
      minimumValue={0}
      maximumValue={maxPower || FILTER_POWER_MAX_VALUE}
      onValueChange={(power) => onChange(Number(power))}
      labelContent={{ slot1: <SliderSlotValue value={value} /> }}
    />
  );
};
