/*
 * Derives whole-number axis labels from a power history and hands them, with the untouched points,
 * to ValuesOverTime for drawing.
 */
import type { ChartPoint, ChartTimes } from '@/design_system/components/time-chart/types';
import { ValuesOverTime } from '@/design_system/components/time-chart/ValuesOverTime';

import { getMaxAndAvgChargeValues } from './getMaxAndAvgChargeValues';

interface PublicChargingChartProps {
  powerHistory: ChartPoint[];
  formattedTime: ChartTimes;
  metrics: string;
}

/** The measured power. */
export const PublicChargingChart = ({
  powerHistory,
  formattedTime,
  metrics,
}: PublicChargingChartProps) => {
  // With an empty schedule the measurements alone set the range: a peak of 7.2 gives 8 and 4.
  const { maxCharge, averageCharge } = getMaxAndAvgChargeValues([], powerHistory);
  return (
    <ValuesOverTime
      points={powerHistory}
      maxValue={maxCharge}
      maxLabel={`${maxCharge} ${metrics}`}
      averageLabel={`${averageCharge} ${metrics}`}
      formattedTime={formattedTime}
    />
  );
};
