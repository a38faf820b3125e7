/*
 * Turns the periods of a charge into a table with one row each, in the order in which they come
 * in. The row texts are made here by the date, number and price formatters and by getPeriodLabel,
 * so Table gets finished strings.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Table, Typography } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import type { CurrencySchema, SessionChargingPeriodSchema } from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { useNumberFormatters } from '@/shared/numbers/useNumberFormatters';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { getPeriodLabel } from './summaryTexts';

interface ChargingPeriodsTableProps {
  chargingPeriods: SessionChargingPeriodSchema[];
  /**
   * Used for the amount in every row.
   */
  currency?: CurrencySchema | null;
}

/** What each part of the charge has cost. */
export const ChargingPeriodsTable = ({ chargingPeriods, currency }: ChargingPeriodsTableProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDate } = useDateTimeFormat();
  const { formatSeconds } = useNumberFormatters();
  const { formatFieldPrice } = usePriceFieldsFormatter();

  // The cells must keep the order of the headers below: start, state, duration, amount. Number
  // makes the free energy comparable: '500' gives a star, while '0', null (0) and undefined (NaN)
  // give none.
  const rows = chargingPeriods.map((period) => [
    formatDate(period.startedAt),
    getPeriodLabel(t, period.state),
    formatSeconds(period.durationInSeconds),
    // The star marks what the driver's subscription has paid for in part.
    `${formatFieldPrice(period.amount, currency)} ${Number(period.freeEnergyWh) > 0 ? '*' : ''}`,
  ]);
  return (
    <View style={{ gap: theme.spacingXS }}>
      <Typography bold>{t('session:summary.state-periods.title')}</Typography>
      <Table
        headers={[
          t('session:summary.state-periods.start'),
          t('session:summary.state-periods.state'),
          t('session:summary.state-periods.duration'),
          t('session:summary.state-periods.amount'),
        ]}
        rows={rows}
      />
    </View>
  );
};
