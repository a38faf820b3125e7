/*
 * Puts a price series into a ChartFrame and draws it with ValuesOverTime, without working out a
 * range or a label itself.
 */
import type { ViewProps } from 'react-native';

import { ChartFrame } from './ChartFrame';
import type { ChartPoint, ChartTimes } from './scaleChart';
import { ValuesOverTime } from './ValuesOverTime';

type PricingPeriodsChartProps = ViewProps & {
  pricingPeriods: ChartPoint[];
  /** Top of the value range. */
  maxPrice: number;
  /**
   * Written beside the chart as they are. The line is scaled by the number in maxPrice and not by
   * these texts.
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
