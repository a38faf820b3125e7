/*
 * Stacks two charts: a filled one for the schedule and, over it, a line chart for the measured
 * power and the points from getOutOfChargeItemsList. Both get the same maxValue, so their heights
 * can be compared. PivotPoint, inside the line chart, reports a point through setPivot; once that
 * and the container's layout are there, time labels and cursor appear.
 */
import { useMemo } from 'react';
import { StyleSheet, type LayoutRectangle } from 'react-native';

import { ChartMidSeparator } from '@/design_system/components/time-chart/ChartMidSeparator';
import { LabelsAxisX } from '@/design_system/components/time-chart/LabelsAxisX';
import { LabelsAxisY } from '@/design_system/components/time-chart/LabelsAxisY';
import { PivotPoint } from '@/design_system/components/time-chart/PivotPoint';
import { TimeChart } from '@/design_system/components/time-chart/TimeChart';
import type { ChartPoint, ChartTimes } from '@/design_system/components/time-chart/types';
import { usePivotCoordinates } from '@/design_system/components/time-chart/usePivotCoordinates';
import { useTheme, type Theme } from '@/design_system/theme';

import { ChartGrid } from './ChartGrid';
import { CurrentChargeIndicator } from './CurrentChargeIndicator';
import { formatTime } from './formatTime';
import { getMaxAndAvgChargeValues } from './getMaxAndAvgChargeValues';
import { getOutOfChargeItemsList } from './getOutOfChargeItemsList';
import { reconcileChartTimeBounds } from './reconcileChartTimeBounds';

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
  // Holds a place on the chart together with its item, so the cursor's offset and its labels
  // belong to the same measurement.
  const [pivot, setPivot] = usePivotCoordinates();
  // Works on the props as they came in, not on the reconciled series that are drawn.
  const { maxCharge, averageCharge } = getMaxAndAvgChargeValues(
    smartChargingSchedule,
    powerHistory,
  );
  // Inputs are compared by reference: an array changed in place would leave the old series on
  // screen. The theme counts because its colours are stored in the series.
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
 * Reconciling has to come first: the area, the power line and the danger line are all taken from
 * its two results, and a raw array in one of them would mix points from before and after that
 * step.
 */
const toSeries = (schedule: ChartPoint[], history: ChartPoint[], theme: Theme) => {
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
 * Takes the line chart out of the flow and lays it over the filled one from the same corner;
 * without this it would claim a place of its own in the layout.
 */
const styles = StyleSheet.create({ overlay: { position: 'absolute', top: 0, start: 0 } });
