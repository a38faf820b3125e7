/*
 * Chooses between the home and the public chart and puts either into the same frame, which takes
 * the remaining view props. The frame's layout is kept in state here and handed to the home chart
 * alone, which waits for it before it draws time labels and cursor.
 */
import { useState } from 'react';
import type { LayoutRectangle, ViewProps } from 'react-native';

import { ChartFrame } from '@/design_system/components/time-chart/ChartFrame';
import type { ChartPoint, ChartTimes } from '@/design_system/components/time-chart/types';

import { HomeChargingChart } from './HomeChargingChart';
import { PublicChargingChart } from './PublicChargingChart';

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
 * One array for all renders: a [] in the parameter list would be new each time and make the home
 * chart compute its series again.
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
