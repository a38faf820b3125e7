/*
 * Shows a tariff priced by peak power as a block of joined tables: one for the fees, one for each
 * power level and one for the minimum price. Each level's table has a regular price and a price
 * for the time after the regular minutes.
 */
import { useTranslation } from 'react-i18next';

import { usePriceFieldsFormatter } from '@/shared';

import { getLevelLimit } from './getLevelLimit';
import { JoinedTable, JoinedTables } from './JoinedTables';
import type { TariffViewProps } from './TariffViewProps';
import { usePriceRows } from './usePriceRows';

export const PeakPowerLevelsTariff = ({
  tariff,
  currency,
}: TariffViewProps<'peak power levels'>) => {
  const { t } = useTranslation();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { connectionFeeRow, minPriceRow, idleGracePeriodRow } = usePriceRows(currency);
  const levels = tariff.powerLevels ?? [];

  // The title depends on the level's place in the list. Levels of 11, 22 and 50 kW read "up to
  // 11.00", "up to 22.00" and "above 22.00".
  const getTitle = (index: number) => {
    const { isOpen, limit } = getLevelLimit(levels, index);
    return isOpen
      ? t('session:start.pricing.peak-above', { peak_power_kw: limit })
      : t('session:start.pricing.peak-up-to', { peak_power_kw: limit });
  };
  // A missing price is written as zero, so a level keeps both of its rows. The rows from
  // usePriceRows differ: they drop out at zero.
  const perMinute = (price?: number | null) =>
    `${formatFieldPrice(price ?? 0, currency)}${t('session:start.pricing.min')}`;
  // The first and last tables disappear when their row lists are empty, as JoinedTable renders
  // nothing without rows.
  return (
    <JoinedTables>
      <JoinedTable
        rows={[
          ...connectionFeeRow(tariff.connectionFee),
          ...idleGracePeriodRow(tariff.idleFeeGracePeriodMinutes),
        ]}
      />
      {levels.map(({ price_per_minute, excess_use_price_per_minute }, index) => (
        <JoinedTable
          key={index}
          title={getTitle(index)}
          rows={[
            { header: t('session:start.pricing.regular'), text: perMinute(price_per_minute) },
            {
              header: t('session:start.pricing.excess', {
                minutes: tariff.regularUseMinutes ?? '',
              }),
              text: perMinute(excess_use_price_per_minute),
            },
          ]}
        />
      ))}
      <JoinedTable rows={minPriceRow(tariff.minPrice)} />
    </JoinedTables>
  );
};
