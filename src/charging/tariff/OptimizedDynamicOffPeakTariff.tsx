/*
 * Builds the price table of a tariff that charges energy at one price by day and another by night.
 * The fees come first, then a headed pair of rows for each half of the day, all flattened into one
 * list for PricingTable. The row helpers return empty lists for what isn't charged, so spreading
 * them needs no conditions.
 */
import { useTranslation } from 'react-i18next';

import { useTheme } from '@/design_system/theme';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';

import { PricingTable } from './PricingTable';
import { usePriceRows, type AllowanceProps, type TariffViewProps } from './usePriceRows';

/** The cheap hours are the tariff's night; its day fills the rest. */
export const OptimizedDynamicOffPeakTariff = ({
  tariff,
  currency,
  canUseChargingAllowance,
}: TariffViewProps<'optimised'> & AllowanceProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatTime } = useDateTimeFormat();
  const { priceRow, energyRow } = usePriceRows(currency, canUseChargingAllowance);
  const nightStart = formatTime(tariff.optimisedTariffStart);
  const nightEnd = formatTime(tariff.optimisedTariffEnd);

  const headerStyle = { fontFamily: theme.fonts.fontFamilyBold };
  // The heading goes in only together with its price, so a half of the day that costs nothing
  // leaves no lone heading behind. With a night from 22:00 to 06:00, the day is called with the
  // ends swapped and reads "DAY (06:00 - 22:00)".
  const energyRows = (label: string, start: string, end: string, price?: number | null) => {
    const header = start && end ? `${label} (${start} - ${end})` : label;
    const row = energyRow(t('session:start.pricing.fee-per-kwh'), price);
    return row.length ? [{ header, headerStyle }, ...row] : [];
  };
  // An empty label from the operator falls back to the translation too, which ?? would not do.
  const day = tariff.peakHoursLabel || t('session:start.pricing.day');
  const night = tariff.offPeakHoursLabel || t('session:start.pricing.night');
  return (
    <PricingTable
      pricingData={[
        ...priceRow(t('session:start.pricing.connection-fee'), tariff.connectionFee),
        ...priceRow(t('session:start.pricing.min_price'), tariff.minPrice),
        ...energyRows(day, nightEnd, nightStart, tariff.priceForEnergyAtDay),
        ...energyRows(night, nightStart, nightEnd, tariff.priceForEnergyAtNight),
      ]}
    />
  );
};
