import { useTranslation } from 'react-i18next';

import { PricingTable } from './PricingTable';
import type { TariffViewProps } from './TariffViewProps';
import { usePriceRows } from './usePriceRows';

export const FlatRateTariff = ({ tariff, currency }: TariffViewProps<'flat rate'>) => {
  const { t } = useTranslation();
  const { priceRow } = usePriceRows(currency);
  const header = t('session:start.pricing.per-session');
  return <PricingTable pricingData={priceRow(header, tariff.priceForSession, 'priceForSession')} />;
};
