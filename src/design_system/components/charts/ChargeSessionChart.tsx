/*
 * Chooses between the public and the home chart and sets the choice into a ChartFrame. The frame
 * reports the size of its inner view, which is kept in state and passed to the home chart, where
 * the time labels and the cursor wait for it. The public chart gets neither that size nor the
 * schedule.
 */
import { useState } from 'react';
import type { LayoutRectangle, ViewProps } from 'react-native';

import { getMaxAndAvgChargeValues } from './chargeSeries';
import { ChartFrame } from './ChartFrame';
import { HomeChargingChart } from './HomeChargingChart';
import type { ChartPoint, ChartTimes } from './scaleChart';
import { ValuesOverTime } from './ValuesOverTime';

type ChargeSessionChartProps = ViewProps & {
  powerHistory: ChartPoint[];
  /** Drawn by the home chart only. */
  smartChargingSchedule?: ChartPoint[];
  formattedTime: ChartTimes;
  type?: 'public' | 'home';
  /** The unit of the values. */
  metrics?: string;
};

/**
 * One list for all renders. A default written as [] in the parameters would be new each time and
 * defeat the memo in HomeChargingChart that depends on it.
 */
const NO_SCHEDULE: ChartPoint[] = [];

/** The power of a charging session over time. */
export const ChargeSessionChart = ({
  powerHistory,
  smartChargingSchedule = NO_SCHEDULE,
  formattedTime,
  type = 'public',
  metrics = '-',
  ...rest
}: ChargeSessionChartProps) => {
  // Undefined until the frame's first layout event.
  const [chartContainerLayout, setChartContainerLayout] = useState<LayoutRectangle>();
  const shared = { powerHistory, formattedTime, metrics };
  return (
    <ChartFrame
      {...rest}
      onChartLayout={({ nativeEvent }) => setChartContainerLayout(nativeEvent.layout)}
    >
      {type === 'home' ? (
        <HomeChargingChart {...shared} {...{ smartChargingSchedule, chartContainerLayout }} />
      ) : (
        <PublicChargingChart {...shared} />
      )}
    </ChartFrame>
  );
};

interface PublicChargingChartProps {
  powerHistory: ChartPoint[];
  formattedTime: ChartTimes;
  metrics: string;
}

/** The measured power. */
const PublicChargingChart = ({
  powerHistory,
  formattedTime,
  metrics,
}: PublicChargingChartProps) => {
  // A schedule given along with the public type has no effect on the range, which follows the
  // history: a peak of 11 gives 11 and, from 5.5, 6.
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
