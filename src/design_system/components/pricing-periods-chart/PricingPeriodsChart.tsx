/*
 * Draws prices as values over time within a chart's frame. It hands the points, the top of the
 * range and the ready-made texts to the drawing, and the remaining view props to the frame around
 * it.
 */
import type { ViewProps } from 'react-native';

import { ChartFrame } from '@/design_system/components/time-chart/ChartFrame';
import type { ChartPoint, ChartTimes } from '@/design_system/components/time-chart/types';
import { ValuesOverTime } from '@/design_system/components/time-chart/ValuesOverTime';

type PricingPeriodsChartProps = ViewProps & {
  pricingPeriods: ChartPoint[];
  /** Top of the value range. */
  maxPrice: number;
  /**
   * Texts to show as they are: they aren't worked out from the points or maxPrice, so the caller
   * must keep them in step.
   */
  formattedPrice: { maxPrice: string; averagePrice: string };
  formattedTime: ChartTimes;
};

/** A price over time. */
export const PricingPeriodsChart = ({
  pricingPeriods,
  maxPrice,
  formattedPrice,
  formattedTime,
  ...rest
}: PricingPeriodsChartProps) => (
  <ChartFrame {...rest}>
    <ValuesOverTime
      points={pricingPeriods}
      maxValue={maxPrice}
      maxLabel={formattedPrice.maxPrice}
      averageLabel={formattedPrice.averagePrice}
      formattedTime={formattedTime}
    />
  </ChartFrame>
);
