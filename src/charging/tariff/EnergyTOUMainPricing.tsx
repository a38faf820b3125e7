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
  const { priceRow, energyRow, gracePeriodRow } = usePriceRows(currency, canUseChargingAllowance);
  const { connectionFee, idleFeeGracePeriodMinutes, priceForEnergy, minPrice } = tariff;
  return (
    <PricingTable
      pricingData={[
        ...priceRow(t('session:start.pricing.connection-fee'), connectionFee, 'connectionFee'),
        ...gracePeriodRow(
          t('session:start.pricing.idle-fee-grace-period'),
          idleFeeGracePeriodMinutes,
        ),
        ...energyRow(t('session:start.pricing.per-kwh'), priceForEnergy, 'priceForEnergy'),
        ...priceRow(t('session:start.pricing.min_price'), minPrice, 'minPrice'),
      ]}
    />
  );
};
