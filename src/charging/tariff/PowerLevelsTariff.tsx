/*
 * Shows tariffs whose price per minute depends on power, either as one flat table or as a block
 * with a table for each level. Both views take the levels in the order they arrive and ask
 * getLevelLimit how far each one reaches. Level prices are formatted directly, while the fees and
 * the minimum price come from usePriceRows and vanish when they aren't charged.
 */
import { useTranslation } from 'react-i18next';

import type { PowerLevelSchema } from '@/platform/backend-client';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { JoinedTable, JoinedTables, PricingTable } from './PricingTable';
import { usePriceRows, type TariffViewProps } from './usePriceRows';

export const PowerLevelTariffPricingTestID = { PowerLevelPricing: 'DurationEnergy' } as const;

export const PowerLevelsTariff = ({ tariff, currency }: TariffViewProps<'power levels'>) => {
  const { t } = useTranslation();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { minPriceRow } = usePriceRows(currency);
  const levels = tariff.powerLevels ?? [];
  // These rows skip priceRow on purpose of the list: a level that costs nothing still shows its
  // price, since without it the power ranges would have a gap.
  const levelRows = levels.map(({ price_per_minute }, index) => {
    const { isOpen, limit } = getLevelLimit(levels, index);
    return {
      header: isOpen
        ? t('session:start.pricing.above', { average_power_kw: limit })
        : t('session:start.pricing.up-to', { average_power_kw: limit }),
      text: `${formatFieldPrice(price_per_minute, currency)}${t('session:start.pricing.min')}`,
    };
  });
  return (
    <PricingTable
      testID={PowerLevelTariffPricingTestID.PowerLevelPricing}
      pricingData={[...levelRows, ...minPriceRow(tariff.minPrice)]}
    />
  );
};

/**
 * Unlike the flat table, each level here needs two prices, so it gets a table of its own with the
 * power range as its title.
 */
export const PeakPowerLevelsTariff = ({
  tariff,
  currency,
}: TariffViewProps<'peak power levels'>) => {
  const { t } = useTranslation();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { connectionFeeRow, minPriceRow, idleGracePeriodRow } = usePriceRows(currency);
  const levels = tariff.powerLevels ?? [];

  const getTitle = (index: number) => {
    const { isOpen, limit } = getLevelLimit(levels, index);
    return isOpen
      ? t('session:start.pricing.peak-above', { peak_power_kw: limit })
      : t('session:start.pricing.peak-up-to', { peak_power_kw: limit });
  };
  // A level may come without an excess price. It then reads as zero, and the row stays.
  const perMinute = (price?: number | null) =>
    `${formatFieldPrice(price ?? 0, currency)}${t('session:start.pricing.min')}`;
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

/** Each level ends at its own power, but the last one goes on from where the one before it ends. */
function getLevelLimit(levels: PowerLevelSchema[], index: number) {
  // For the first level this is undefined, which keeps a single level from being treated as open.
  const levelBefore = levels[index - 1];
  const isOpen = index === levels.length - 1 && !!levelBefore;
  // With 11, 22 and 50 kW, the last level takes 22 from the one before it and its own 50 is not
  // shown. A list of just 11 kW gives a closed limit of 11.00.
  const limit = isOpen ? levelBefore.max_power_kw : levels[index]?.max_power_kw;
  // The index has to come from the same list, as both callers do with map. Outside it there is no
  // limit to convert, and the text would be "NaN".
  return { isOpen, limit: Number(limit).toFixed(2) };
}
