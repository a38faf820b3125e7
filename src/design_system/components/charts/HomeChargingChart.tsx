/*
 * Lays a line chart of the measured power over a filled chart of the planned power. Both lists are
 * brought to the same time bounds and both charts get the same maximum, so that equal times and
 * values meet in the same place. PivotPoint inside the line chart reports where the latest value
 * is drawn; that goes into state and comes back as the position of the cursor. The time labels and
 * the cursor appear only when this pivot and the container's layout are both known.
 */
import { useMemo } from 'react';
import { StyleSheet, type LayoutRectangle } from 'react-native';

import { useTheme, type Theme } from '@/design_system/theme';
import { Line } from '@/platform/drawing';

import {
  getMaxAndAvgChargeValues,
  getOutOfChargeItemsList,
  reconcileChartTimeBounds,
} from './chargeSeries';
import { ChartMidSeparator, LabelsAxisX, LabelsAxisY } from './ChartFrame';
import { CurrentChargeIndicator } from './CurrentChargeIndicator';
import type { ChartPoint, ChartTimes } from './scaleChart';
import { PivotPoint, TimeChart, usePivotCoordinates } from './TimeChart';

interface HomeChargingChartProps {
  powerHistory: ChartPoint[];
  smartChargingSchedule: ChartPoint[];
  formattedTime: ChartTimes;
  metrics: string;
  /** Known after the first layout. */
  chartContainerLayout?: LayoutRectangle;
}

/** The measured power over the planned one, with a cursor on the latest measurement. */
export const HomeChargingChart = ({
  powerHistory,
  smartChargingSchedule,
  formattedTime,
  metrics,
  chartContainerLayout,
}: HomeChargingChartProps) => {
  const { theme } = useTheme();
  const [pivot, setPivot] = usePivotCoordinates();
  // Both lists count, so neither rises above the top: 10.8 planned and 7.2 measured give 11 and 6.
  const { maxCharge, averageCharge } = getMaxAndAvgChargeValues(
    smartChargingSchedule,
    powerHistory,
  );
  // Storing the pivot renders this component again. Without the memo that would hand new lists to
  // both charts and have them drawn anew.
  const { areas, lines } = useMemo(
    () => toSeries(smartChargingSchedule, powerHistory, theme),
    [smartChargingSchedule, powerHistory, theme],
  );
  return (
    <>
      <TimeChart isFilled series={areas} maxValue={maxCharge} />
      <ChartMidSeparator />
      <LabelsAxisY max={`${maxCharge} ${metrics}`} average={`${averageCharge} ${metrics}`} />
      <TimeChart series={lines} maxValue={maxCharge} style={styles.overlay}>
        <ChartGrid />
        <PivotPoint onPivotCalc={setPivot} />
      </TimeChart>
      {chartContainerLayout && pivot && (
        <>
          <LabelsAxisX formattedTime={formattedTime} />
          <CurrentChargeIndicator
            offsetX={pivot.coordinates.x}
            offsetY={pivot.coordinates.y}
            timeLabel={formatTime(pivot.item.time)}
            consumptionLabel={`${pivot.item.value} kW`}
            containerWidth={chartContainerLayout.width}
          />
        </>
      )}
    </>
  );
};

/**
 * The danger line repeats part of the measured one and comes second, so it covers it there.
 */
const toSeries = (schedule: ChartPoint[], history: ChartPoint[], theme: Theme) => {
  // This has to come before the search for zeros, which reads the schedule in order of time. It
  // can also close a last run: with 3 at 20:00, 0 at 21:00 and a history up to 22:00, the empty
  // point added at 22:00 ends the span, and the measurements from 21:00 on turn to the danger
  // colour.
  const { chargingSchedule, powerHistory } = reconcileChartTimeBounds(schedule, history);
  return {
    areas: [{ points: chargingSchedule, color: theme.colorSuccess }],
    lines: [
      { points: powerHistory, color: theme.colorSuccess },
      {
        points: getOutOfChargeItemsList(chargingSchedule, powerHistory),
        color: theme.colorDanger,
      },
    ],
  };
};

/**
 * As shares of the width these need no measured size.
 */
const QUARTERS = ['25%', '50%', '75%'];

/** Quarters of the time that a chart shows. */
const ChartGrid = () => {
  const { theme } = useTheme();
  return QUARTERS.map((x) => (
    <Line
      key={x}
      x1={x}
      x2={x}
      y1="0"
      y2="100%"
      stroke={theme.colorTextMuted}
      strokeWidth={1}
      strokeOpacity={0.4}
    />
  ));
};

/** Local hours and minutes, as 19:05. */
const formatTime = (date: Date) =>
  [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');

/**
 * Takes the line chart out of the flow, so that it lies on the filled chart and not below it.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, start: 0 },
});
