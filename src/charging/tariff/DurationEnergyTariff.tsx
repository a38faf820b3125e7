import { useTranslation } from 'react-i18next';

import { JoinedTable, JoinedTables, PricingTable } from './PricingTable';
import { usePriceRows, type AllowanceProps, type TariffViewProps } from './usePriceRows';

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

export const DurationEnergyTODTariff = ({
  tariff,
  currency,
}: TariffViewProps<'duration+energy time of day'>) => {
  const { t } = useTranslation();
  const { priceRow, connectionFeeRow, minPriceRow, idleGracePeriodRow, durationGracePeriodRow } =
    usePriceRows(currency);
  const perPeriod = t('session:start.pricing.per-period-minutes', {
    period: tariff.pricingPeriodInMinutes ?? 1,
  });
  const perKwh = t('session:start.pricing.per-kwh');
  return (
    <JoinedTables>
      <JoinedTable
        rows={[
          ...connectionFeeRow(tariff.connectionFee),
          ...idleGracePeriodRow(tariff.idleFeeGracePeriodMinutes),
          ...durationGracePeriodRow(tariff.durationFeeGracePeriod),
          ...minPriceRow(tariff.minPrice),
        ]}
      />
      <JoinedTable
        title={t('session:start.pricing.day')}
        rows={[
          ...priceRow(perPeriod, tariff.priceForDurationAtDay, 'priceForDurationAtDay'),
          ...priceRow(perKwh, tariff.priceForEnergyAtDay, 'priceForEnergyAtDay'),
        ]}
      />
      <JoinedTable
        title={t('session:start.pricing.night')}
        rows={[
          ...priceRow(perPeriod, tariff.priceForDurationAtNight, 'priceForDurationAtNight'),
          ...priceRow(perKwh, tariff.priceForEnergyAtNight, 'priceForEnergyAtNight'),
        ]}
      />
    </JoinedTables>
  );
};
