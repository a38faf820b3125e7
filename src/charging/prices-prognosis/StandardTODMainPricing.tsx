import { useTranslation } from 'react-i18next';

import { PricingTable } from '../tariff/PricingTable';
import type { TariffViewProps } from '../tariff/TariffViewProps';
import { usePriceRows } from '../tariff/usePriceRows';

/** What holds at any hour. The prices of the hours are in the prognosis. */
export const StandardTODMainPricing = ({ tariff, currency }: TariffViewProps<'standard_tod'>) => {
  const { t } = useTranslation();
  const { priceRow, gracePeriodRow } = usePriceRows(currency);
  return (
    <PricingTable
      pricingData={[
        ...gracePeriodRow(
          t('session:start.pricing.idle-fee-grace-period'),
          tariff.idleFeeGracePeriodMinutes,
        ),
        ...priceRow(t('session:start.pricing.min_price'), tariff.minPrice, 'minPrice'),
      ]}
    />
  );
};
