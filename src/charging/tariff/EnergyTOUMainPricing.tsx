import { useTranslation } from 'react-i18next';

import { PricingTable } from './PricingTable';
import type { AllowanceProps, TariffViewProps } from './TariffViewProps';
import { usePriceRows } from './usePriceRows';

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
