import { useTranslation } from 'react-i18next';

import { JoinedTable, JoinedTables } from './JoinedTables';
import type { TariffViewProps } from './TariffViewProps';
import { usePriceRows } from './usePriceRows';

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
