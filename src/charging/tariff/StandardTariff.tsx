/*
 * Builds the price table of a standard tariff, whose idle and duration fees can be charged per
 * period of several minutes. The names of these two fees are worked out first, as they depend on
 * the period, and the row helpers then drop each fee that isn't charged.
 */
import { useTranslation } from 'react-i18next';

import { PricingTable, RowHeader } from './PricingTable';
import { usePriceRows, type AllowanceProps, type TariffViewProps } from './usePriceRows';

export const StandardTariff = ({
  tariff,
  currency,
  canUseChargingAllowance,
}: TariffViewProps<'standard'> & AllowanceProps) => {
  const { t } = useTranslation();
  const { priceRow, energyRow, connectionFeeRow, minPriceRow } = usePriceRows(
    currency,
    canUseChargingAllowance,
  );
  // A period of zero counts as none, so the names fall back to the forms without minutes.
  const { pricingPeriodInMinutes: period, standardTariffDurationLastUnit: lastPeriod } = tariff;
  const idleFee = period
    ? t('session:start.pricing.idle-fee-per-minutes', { idleMinutes: period })
    : t('session:start.pricing.idle-fee');
  // The detail needs both numbers: a period of 15 minutes and a last unit of 4 limit the fee to
  // the first 60 minutes.
  const durationFee = (
    <RowHeader
      detail={
        !!period &&
        !!lastPeriod &&
        t('session:start.pricing.duration-fee-only-for', { duration: period * lastPeriod })
      }
    >
      {period
        ? t('session:start.pricing.duration-fee-per', { duration: period })
        : t('session:start.pricing.duration-fee')}
    </RowHeader>
  );
  return (
    <PricingTable
      pricingData={[
        ...connectionFeeRow(tariff.connectionFee),
        ...minPriceRow(tariff.minPrice),
        ...energyRow(t('session:start.pricing.per-kwh'), tariff.standardTariffFeePerKwh),
        ...priceRow(idleFee, tariff.standardTariffIdleFee),
        ...priceRow(durationFee, tariff.standardTariffDurationFee),
      ]}
    />
  );
};
