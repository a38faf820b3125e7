import { useTranslation } from 'react-i18next';

import { PricingTable } from './PricingTable';
import type { AllowanceProps, TariffViewProps } from './TariffViewProps';
import { usePriceRows } from './usePriceRows';

export const DurationEnergyTariffPricingTestID = {
  DurationEnergyPricing: 'DurationEnergy',
} as const;

export const DurationEnergyTariff = ({
  tariff,
  currency,
  canUseChargingAllowance,
}: TariffViewProps<'duration+energy'> & AllowanceProps) => {
  const { t } = useTranslation();
  const {
    priceRow,
    energyRow,
    connectionFeeRow,
    minPriceRow,
    idleGracePeriodRow,
    durationGracePeriodRow,
  } = usePriceRows(currency, canUseChargingAllowance);
  const period = tariff.pricingPeriodInMinutes ?? 1;
  return (
    <PricingTable
      testID={DurationEnergyTariffPricingTestID.DurationEnergyPricing}
      pricingData={[
        ...connectionFeeRow(tariff.connectionFee),
        ...priceRow(
          t('session:start.pricing.idle-fee-per-minute'),
          tariff.priceForIdle,
          'priceForIdle',
        ),
        ...idleGracePeriodRow(tariff.idleFeeGracePeriodMinutes),
        ...durationGracePeriodRow(tariff.durationFeeGracePeriod),
        ...priceRow(
          t('session:start.pricing.per-period-minutes', { period }),
          tariff.priceForDuration,
          'priceForDuration',
        ),
        ...energyRow(t('session:start.pricing.per-kwh'), tariff.priceForEnergy, 'priceForEnergy'),
        ...minPriceRow(tariff.minPrice),
      ]}
    />
  );
};
