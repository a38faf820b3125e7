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
  const { priceRow, energyRow, gracePeriodRow } = usePriceRows(currency, canUseChargingAllowance);
  const period = tariff.pricingPeriodInMinutes ?? 1;
  return (
    <PricingTable
      testID={DurationEnergyTariffPricingTestID.DurationEnergyPricing}
      pricingData={[
        ...priceRow(
          t('session:start.pricing.connection-fee'),
          tariff.connectionFee,
          'connectionFee',
        ),
        ...priceRow(
          t('session:start.pricing.idle-fee-per-minute'),
          tariff.priceForIdle,
          'priceForIdle',
        ),
        ...gracePeriodRow(
          t('session:start.pricing.idle-fee-grace-period'),
          tariff.idleFeeGracePeriodMinutes,
        ),
        ...gracePeriodRow(
          t('session:start.pricing.duration-fee-grace-period-label'),
          tariff.durationFeeGracePeriod,
        ),
        ...priceRow(
          t('session:start.pricing.per-period-minutes', { period }),
          tariff.priceForDuration,
          'priceForDuration',
        ),
        ...energyRow(t('session:start.pricing.per-kwh'), tariff.priceForEnergy, 'priceForEnergy'),
        ...priceRow(t('session:start.pricing.min_price'), tariff.minPrice, 'minPrice'),
      ]}
    />
  );
};
