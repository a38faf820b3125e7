/*
 * Combines a chart of one line with its middle line, its labels and a dot at each end. The pivot
 * points stand inside `TimeChart` because they read its scales from the context. They report the
 * first and last value into state here, and the render that follows draws the dots, which come
 * last and so lie over the line.
 */
import { useMemo } from 'react';

import { useTheme } from '@/design_system/theme';

import { ChartMidSeparator } from './ChartMidSeparator';
import { DataPoint } from './DataPoint';
import { LabelsAxisX } from './LabelsAxisX';
import { LabelsAxisY } from './LabelsAxisY';
import { PivotPoint } from './PivotPoint';
import { TimeChart } from './TimeChart';
import type { ChartPoint, ChartTimes } from './types';
import { usePivotCoordinates } from './usePivotCoordinates';

interface ValuesOverTimeProps {
  points: ChartPoint[];
  maxValue: number;
  maxLabel: string;
  /**
   * Stands at half the chart's height, whatever the mean of the points is.
   */
  averageLabel: string;
  formattedTime: ChartTimes;
}

/** One line with a dot at each end, its values and times written beside it. */
export const ValuesOverTime = ({
  points,
  maxValue,
  maxLabel,
  averageLabel,
  formattedTime,
}: ValuesOverTimeProps) => {
  const { theme } = useTheme();
  // Both setters keep their identity, so the effects in `PivotPoint` do not run again merely
  // because this component renders.
  const [first, setFirst] = usePivotCoordinates();
  const [last, setLast] = usePivotCoordinates();
  // Reported pivots render this component again; without the memo, the chart would then get a new
  // array for unchanged points.
  const series = useMemo(() => [{ points, color: theme.colorSuccess }], [points, theme]);
  return (
    <>
      <ChartMidSeparator />
      <TimeChart series={series} maxValue={maxValue}>
        <PivotPoint pointPosition="first" onPivotCalc={setFirst} />
        <PivotPoint pointPosition="last" onPivotCalc={setLast} />
      </TimeChart>
      <LabelsAxisY max={maxLabel} average={averageLabel} />
      <LabelsAxisX formattedTime={formattedTime} />
      {first && <DataPoint offsetX={first.coordinates.x} offsetY={first.coordinates.y} />}
      {last && <DataPoint offsetX={last.coordinates.x} offsetY={last.coordinates.y} />}
    </>
  );
};
