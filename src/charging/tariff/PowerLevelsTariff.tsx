import { useTranslation } from 'react-i18next';

import { usePriceFieldsFormatter } from '@/shared';

import { getLevelLimit } from './getLevelLimit';
import { PricingTable } from './PricingTable';
import type { TariffViewProps } from './TariffViewProps';
import { usePriceRows } from './usePriceRows';

export const PowerLevelTariffPricingTestID = { PowerLevelPricing: 'DurationEnergy' } as const;

export const PowerLevelsTariff = ({ tariff, currency }: TariffViewProps<'power levels'>) => {
  const { t } = useTranslation();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { minPriceRow } = usePriceRows(currency);
  const levels = tariff.powerLevels ?? [];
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
