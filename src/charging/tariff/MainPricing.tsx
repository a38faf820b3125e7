import { useTranslation } from 'react-i18next';

import { PricingTable } from './PricingTable';
import { usePriceRows, type AllowanceProps, type TariffViewProps } from './usePriceRows';

export const EnergyTOUMainPricing = ({
  tariff,
  currency,
  canUseChargingAllowance,
}: TariffViewProps<'energy tou'> & AllowanceProps) => {
  const { t } = useTranslation();
  const { energyRow, connectionFeeRow, minPriceRow, idleGracePeriodRow } = usePriceRows(
    currency,
    canUseChargingAllowance,
  );
  const { connectionFee, idleFeeGracePeriodMinutes, priceForEnergy, minPrice } = tariff;
  return (
    <PricingTable
      pricingData={[
        ...connectionFeeRow(connectionFee),
        ...idleGracePeriodRow(idleFeeGracePeriodMinutes),
        ...energyRow(t('session:start.pricing.per-kwh'), priceForEnergy, 'priceForEnergy'),
        ...minPriceRow(minPrice),
      ]}
    />
  );
};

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
