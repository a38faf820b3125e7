/*
 * Builds the price table of a tariff with a lower price for optimised energy and a regular one for
 * boost. Two row names need markup, so they are made as elements first and then passed to the same
 * row helpers that take plain texts. Rows without a price vanish, and their prepared headers with
 * them.
 */
import { useTranslation } from 'react-i18next';

import { Typography } from '@/design_system/components';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';

import { PricingTable, RowHeader } from './PricingTable';
import { usePriceRows, type AllowanceProps, type TariffViewProps } from './usePriceRows';

export const OptimizedDynamicTariff = ({
  tariff,
  currency,
  canUseChargingAllowance,
}: TariffViewProps<'optimised dynamic pricing'> & AllowanceProps) => {
  const { t } = useTranslation();
  const { priceRow, energyRow, durationGracePeriodRow } = usePriceRows(
    currency,
    canUseChargingAllowance,
  );
  const optimised = (
    <RowHeader>
      <Bold>{tariff.optimisedLabel || t('session:start.pricing.dynamic-optimised.label')}</Bold>{' '}
      {t('session:start.pricing.per-kwh-optimized-1')}
    </RowHeader>
  );
  // Without a period the fee counts as charged per single minute, so the text always has a number
  // to show.
  const duration = (
    <RowHeader detail={<Hours from={tariff.durationFeeFrom} to={tariff.durationFeeTo} />}>
      {t('session:start.pricing.per-period-minutes', {
        period: tariff.pricingPeriodInMinutes ?? 1,
      })}
    </RowHeader>
  );
  // Only the optimised price goes through energyRow and can carry the allowance's star. The boost
  // price uses priceRow and stays unmarked: 0.25 and 0.30 show as "0.25*" and "0.30".
  return (
    <PricingTable
      pricingData={[
        ...priceRow(t('session:start.pricing.connection-fee'), tariff.connectionFee),
        ...priceRow(t('session:start.pricing.min_price'), tariff.minPrice),
        ...energyRow(optimised, tariff.priceForEnergyWhenOptimized),
        ...priceRow(t('session:start.pricing.per-kwh-boost'), tariff.priceForEnergy),
        ...priceRow(duration, tariff.priceForDuration),
        ...durationGracePeriodRow(tariff.durationFeeGracePeriod),
      ]}
    />
  );
};

interface HoursProps {
  from?: string | null;
  to?: string | null;
}

/** When the fee applies, unless it always does. */
const Hours = ({ from, to }: HoursProps) => {
  const { t } = useTranslation();
  const { formatTime } = useDateTimeFormat();
  // One end alone would make a broken sentence, so both are needed. The return stands after the
  // hooks because React needs them to run in the same order on each render.
  if (!from || !to) return null;
  return (
    <>
      {t('session:start.pricing.dynamic-optimised.period-from')} <Bold>{formatTime(from)}</Bold>{' '}
      {t('session:start.pricing.dynamic-optimised.period-to')} <Bold>{formatTime(to)}</Bold>{' '}
      {t('session:start.pricing.dynamic-optimised.period-only')}
    </>
  );
};

const Bold = ({ children }: { children: string }) => (
  <Typography type="bodySmall" bold>
    {children}
  </Typography>
);
