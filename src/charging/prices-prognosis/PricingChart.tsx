/*
 * Turns price points into what the chart draws: the points themselves, two formatted prices for
 * its height and three formatted times for its width.
 */
import { PricingPeriodsChart } from '@/design_system/components';
import type { CurrencySchema } from '@/platform/backend-client';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { useChartTime } from './useChartTime';

interface PricingChartProps {
  currency: CurrencySchema;
  /**
   * They must come in order of time, since the first and the last are taken as the chart's start
   * and end.
   */
  graphicPeriods: { time: Date; value: number }[];
}

/** How the price goes up and down over a day. */
export const PricingChart = ({ currency, graphicPeriods }: PricingChartProps) => {
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const formattedTime = useChartTime(graphicPeriods);
  const { maxPrice, averagePrice } = getMaxAndAveragePrice(graphicPeriods);
  return (
    <PricingPeriodsChart
      pricingPeriods={graphicPeriods}
      maxPrice={maxPrice}
      formattedPrice={{
        maxPrice: formatFieldPrice(maxPrice, currency),
        averagePrice: formatFieldPrice(averagePrice, currency),
      }}
      formattedTime={formattedTime}
    />
  );
};

/** The "average" is the price in the middle of a chart's height. */
export function getMaxAndAveragePrice(points: { value?: number | null }[]) {
  // The leading 0 gives an empty list a maximum of 0 instead of -Infinity, and keeps it at 0 if
  // all prices are negative. Values 0.2, null and 0.5 give 0.5, and so an "average" of 0.25.
  const maxPrice = Math.max(0, ...points.map(({ value }) => value ?? 0));
  return { maxPrice, averagePrice: maxPrice / 2 };
}
