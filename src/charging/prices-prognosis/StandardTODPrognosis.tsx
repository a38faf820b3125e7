/*
 * Shows a week of days to choose from and reads the price periods of one day at a time. A choice
 * changes the date, which renews the read callback, which makes the effect ask for that day; the
 * retry buttons call the same callback. The periods that come back are written as table rows, and
 * they stay empty until the currency is known.
 */
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useLazyGetTariffPricePeriodsQuery } from '@/backend/tariff';
import { useAppState } from '@/core/app-state/useAppState';
import { Alert, Button, TableList, type TableListRow } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import type { CurrencySchema, Identifier, PricePeriodSchema } from '@/platform/backend-client';
import { addToDate, parseDate } from '@/shared/dates/dates';
import { DateFormats, useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { useCurrency } from '@/shared/prices/useCurrency';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { DaySelect, PrognosisFrame } from './PrognosisFrame';

interface StandardTODPrognosisProps {
  evseTariffId: Identifier;
  currencyId?: Identifier;
}

/** What a tariff charges at the hours of a day, for a week from today. */
export const StandardTODPrognosis = ({ evseTariffId, currencyId }: StandardTODPrognosisProps) => {
  const { t } = useTranslation();
  // Returns a function, so that the hooks inside run once per render however many periods there
  // are.
  const toRows = usePeriodRows(useCurrency(currencyId));
  const days = useComingDays();
  const [chosenDate, setDate] = useState<string>();
  // The chosen day may have passed while the phone slept.
  const date = days.find(({ value }) => value === chosenDate)?.value ?? days[0]!.value;
  // Here data is the last day that was read, whichever it was, while currentData belongs to the
  // day now asked for and is undefined until that one arrives.
  const [readPeriods, { data, currentData, isError, isFetching, isUninitialized }] =
    useLazyGetTariffPricePeriodsQuery();

  // The date is a plain string, so the list of days can be rebuilt on each render without a new
  // read. The callback changes just when the tariff, the date or the trigger does.
  const read = useCallback(
    () => void readPeriods({ tariffId: evseTariffId, date }),
    [readPeriods, evseTariffId, date],
  );
  // Runs after the first render too. Until then the query is uninitialized, which is why that
  // state counts as loading below.
  useEffect(read, [read]);

  // The day before stays in sight, faded, until the chosen one is there, but not under its name.
  const rows = toRows((isFetching ? data : currentData) ?? []);
  // If a read fails with no periods held, the error takes the place of the content. If an earlier
  // day's periods are held, the alert and its button appear within the screen instead.
  return (
    <PrognosisFrame
      evseTariffId={evseTariffId}
      showLoading={isUninitialized || (isFetching && !data)}
      errorComponent={{ show: isError && !data?.length, onErrorRetry: read }}
      pinned={<DaySelect items={days} value={date} onChangeValue={setDate} />}
    >
      {isError && (
        <>
          <Alert type="danger" title={t('common:generic-error.message')} />
          <Button type="text" onPress={read}>
            {t('common:generic-error.retry-button')}
          </Button>
        </>
      )}
      {rows.length > 0 && <TableList rows={rows} style={!currentData && { opacity: 0.4 }} />}
    </PrognosisFrame>
  );
};

/**
 * Offsets from today. The list must not be empty, because the date falls back on its first entry.
 */
const COMING_DAYS = [0, 1, 2, 3, 4, 5, 6];

function useComingDays() {
  // Each return draws them anew.
  useAppState();
  const { formatDate } = useDateTimeFormat();
  // Taken once, so that the seven days count from the same moment even around midnight.
  const now = new Date();
  // On 2026-03-08 the values run from 2026-03-08 to 2026-03-14. The label is for the driver, while
  // the value is the key of the choice and the date sent with the query.
  return COMING_DAYS.map((days) => {
    const date = addToDate(now, days, 'day');
    return { label: formatDate(date), value: parseDate(date, DateFormats.DATE_FORMAT_Y_M_D_DASH) };
  });
}

/** Writes the price periods of a day as one table, each period under its hours. */
function usePeriodRows(currency?: CurrencySchema) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatTime } = useDateTimeFormat();
  const { formatFieldPrice } = usePriceFieldsFormatter();

  // There are hours in which drivers are paid for charging.
  const priceRow = (header: string, price: number | null | undefined, priceField: string) =>
    price ? [{ header, text: formatFieldPrice(price, currency, priceField) }] : [];

  // The heading row comes first, and then up to four prices. A fee per duration or idle time needs
  // its billable unit as well: if that is missing or 0, there is no row, as its label would lack
  // the number.
  const toRows = (period: PricePeriodSchema, index: number): TableListRow[] => {
    const { startTime, endTime, connectionFee, energyPerKwh, duration, idle } = period;
    return [
      {
        header: `${formatTime(startTime)}-${formatTime(endTime)}`,
        headerStyle: { fontFamily: theme.fonts.fontFamilyBold },
        style: index > 0 && { marginTop: theme.spacingS },
      },
      ...priceRow(t('session:start.pricing.connection-fee'), connectionFee, 'connectionFee'),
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
  // flatMap also hands over the index, by which each period but the first gets a gap above it.
  return (periods: PricePeriodSchema[]) => (currency ? periods.flatMap(toRows) : []);
}
