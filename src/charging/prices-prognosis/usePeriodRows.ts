/*
 * Builds a function that turns a day's price periods into one flat list of table rows. Each period
 * gives a bold heading with its hours, followed by the rows that the shared price helpers return
 * for its fees. The hooks run once, outside that function, so it can be called with any number of
 * periods.
 */
import { useTranslation } from 'react-i18next';

import type { TableListRow } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import type { CurrencySchema, PricePeriodSchema } from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared';

import { usePriceRows } from '../tariff/usePriceRows';

/** Writes the price periods of a day as one table, each period under its hours. */
export function usePeriodRows(currency?: CurrencySchema) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatTime } = useDateTimeFormat();
  const { priceRow, connectionFeeRow } = usePriceRows(currency);

  // The index comes from flatMap; the first period has index 0 and gets no gap above it.
  const toRows = (period: PricePeriodSchema, index: number): TableListRow[] => {
    const { startTime, endTime, connectionFee, energyPerKwh, duration, idle } = period;
    return [
      {
        header: `${formatTime(startTime)}-${formatTime(endTime)}`,
        headerStyle: { fontFamily: theme.fonts.fontFamilyBold },
        style: index > 0 && { marginTop: theme.spacingS },
      },
      ...connectionFeeRow(connectionFee),
      ...priceRow(t('session:start.pricing.per-kwh'), energyPerKwh, 'priceForEnergy'),
      ...priceRow(
        t('session:start.pricing.per-period-minutes', { period: duration?.billableUnit }),
        duration?.billableUnit && duration.fee,
        'priceForDuration',
      ),
      ...priceRow(
        t('session:start.pricing.idle-fee-per-minutes', { idleMinutes: idle?.billableUnit }),
        idle?.billableUnit && idle.fee,
        'priceForIdle',
      ),
    ];
  };
  // Without a currency the list is empty, headings included, so no hours stand there without
  // prices.
  return (periods: PricePeriodSchema[]) => (currency ? periods.flatMap(toRows) : []);
}
