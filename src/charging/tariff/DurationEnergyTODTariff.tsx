import { useTranslation } from 'react-i18next';

import { JoinedTable, JoinedTables } from './JoinedTables';
import type { TariffViewProps } from './TariffViewProps';
import { usePriceRows } from './usePriceRows';

export const DurationEnergyTODTariff = ({
  tariff,
  currency,
}: TariffViewProps<'duration+energy time of day'>) => {
  const { t } = useTranslation();
  const { priceRow, gracePeriodRow } = usePriceRows(currency);
  const perPeriod = t('session:start.pricing.per-period-minutes', {
    period: tariff.pricingPeriodInMinutes ?? 1,
  });
  const perKwh = t('session:start.pricing.per-kwh');
  return (
    <JoinedTables>
      <JoinedTable
        rows={[
          ...priceRow(
            t('session:start.pricing.connection-fee'),
            tariff.connectionFee,
            'connectionFee',
          ),
          ...gracePeriodRow(
            t('session:start.pricing.idle-fee-grace-period'),
            tariff.idleFeeGracePeriodMinutes,
          ),
          ...gracePeriodRow(
            t('session:start.pricing.duration-fee-grace-period-label'),
            tariff.durationFeeGracePeriod,
          ),
          ...priceRow(t('session:start.pricing.min_price'), tariff.minPrice, 'minPrice'),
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
