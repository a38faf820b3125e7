import { PricingTable } from '../tariff/PricingTable';
import type { TariffViewProps } from '../tariff/TariffViewProps';
import { usePriceRows } from '../tariff/usePriceRows';

/** What holds at any hour. The prices of the hours are in the prognosis. */
export const StandardTODMainPricing = ({ tariff, currency }: TariffViewProps<'standard_tod'>) => {
  const { minPriceRow, idleGracePeriodRow } = usePriceRows(currency);
  return (
    <PricingTable
      pricingData={[
        ...idleGracePeriodRow(tariff.idleFeeGracePeriodMinutes),
        ...minPriceRow(tariff.minPrice),
      ]}
    />
  );
};
