/*
 * Reads the price periods of one charge point, groups them by day and shows one day as a pinned
 * chart and a table. The day picker sets the chosen day, from which the periods, the chart's
 * points and the rows follow on the next render. The query result and that choice are the state
 * here; the rest is worked out anew from them.
 */
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { useGetTariffTouPricePeriodsQuery } from '@/backend/tariff';
import { ScreenName } from '@/core/ScreenName';
import { Alert, TableList } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import type { Identifier } from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { useCurrency } from '@/shared/prices/useCurrency';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';
import { defaultLayoutPaddings } from '@/shared/screen-container/defaultLayoutPaddings';

import { PricingChart } from './PricingChart';
import { DaySelect, PrognosisFrame } from './PrognosisFrame';
import { getPeriodLength, groupByDay, isCurrentPricingPeriod, toChartPoints } from './touPeriods';

interface EnergyTOUPrognosisProps {
  evseId: Identifier;
  evseTariffId: Identifier;
  currencyId?: Identifier;
}

/** What a kWh is forecast to cost, period by period. */
export const EnergyTOUPrognosis = ({
  evseId,
  evseTariffId,
  currencyId,
}: EnergyTOUPrognosisProps) => {
  const { theme } = useTheme();
  const { formatDate, formatTime } = useDateTimeFormat();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const currency = useCurrency(currencyId);
  const { data, isFetching, isError, refetch } = useGetTariffTouPricePeriodsQuery(String(evseId));
  // The map keeps the order in which days first arrive, and that order serves both the picker and
  // the first day shown.
  const days = useMemo(() => groupByDay(data?.periods), [data]);
  const [chosenDay, setChosenDay] = useState<string>();

  const [firstDay = ''] = days.keys();
  // After a new read the chosen day may be gone from the map. The first day then takes its place,
  // so the picker and the table keep naming the same day.
  const day = chosenDay && days.has(chosenDay) ? chosenDay : firstDay;
  // Without a currency no price can be written, so there are no rows, just as for a day without
  // periods.
  const periods = (currency && days.get(day)) ?? [];
  // A failed repeat read does not count while earlier data is still held; those prices stay in
  // sight.
  const hasFailed = isError && !data;
  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (!isFetching && !periods.length && !hasFailed) return <NoPrognosis />;

  // A granularity of 1 gives 60 minutes and 15 stays 15. A missing one gives 0, and then no row is
  // marked as current.
  const minutes = getPeriodLength(data?.granularity);
  const current = { color: theme.colorPrimary, fontFamily: theme.fonts.fontFamilyBold };
  return (
    <PrognosisFrame
      evseTariffId={evseTariffId}
      showLoading={isFetching}
      skeletonLoaderType={ScreenName.PricesPrognosis}
      errorComponent={{ show: hasFailed, onErrorRetry: refetch }}
      pinned={
        <>
          <DaySelect
            items={[...days.keys()].map((value) => ({ label: formatDate(value), value }))}
            value={day}
            onChangeValue={setChosenDay}
          />
          {currency && (
            <PricingChart currency={currency} graphicPeriods={toChartPoints(periods, minutes)} />
          )}
        </>
      }
    >
      <TableList
        rows={periods.map(({ atTime, pricePerKwh }) => {
          // At 15:10 today a 60-minute period from 15:00 is marked, while a 15-minute one from
          // 15:15 is not. The result is false for the others, which leaves their style alone.
          const style = isCurrentPricingPeriod(day, atTime, minutes) && current;
          return {
            header: `${formatTime(atTime)} - ${formatTime(atTime, minutes)}`,
            text: formatFieldPrice(pricePerKwh, currency),
            headerStyle: style,
            textStyle: style,
          };
        })}
      />
    </PrognosisFrame>
  );
};

const NoPrognosis = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={defaultLayoutPaddings(theme)}>
      <Alert title={t('session:start.pricing.no-pricing-periods-alert')} />
    </View>
  );
};
