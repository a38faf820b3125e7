/*
 * Draws one series and marks its first and last value with dots. The two PivotPoints inside the
 * chart report those places after drawing, each into its own state, and the next render sets the
 * dots there. With a single value both dots share one place, and with none there is no dot.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { themedStyles, useTheme } from '@/design_system/theme';

import { ChartMidSeparator, LabelsAxisX, LabelsAxisY } from './ChartFrame';
import type { ChartPoint, ChartTimes } from './scaleChart';
import { PivotPoint, TimeChart, usePivotCoordinates } from './TimeChart';

interface ValuesOverTimeProps {
  points: ChartPoint[];
  maxValue: number;
  maxLabel: string;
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
  // Undefined until the chart has been measured, so the first render shows no dots.
  const [first, setFirst] = usePivotCoordinates();
  const [last, setLast] = usePivotCoordinates();
  // Each reported pivot renders this component again, and a new list would make TimeChart scale
  // and draw once more.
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

/**
 * Half of it is taken off both offsets: a point at 100 and 50 puts the dot's corner at 93 and 43.
 */
const SIDE = 14;

/** A dot on a chart, centred on a point of it. */
const DataPoint = ({ offsetX, offsetY }: { offsetX: number; offsetY: number }) => {
  const styles = useStyles();
  return <View style={[styles.dot, { start: offsetX - SIDE / 2, top: offsetY - SIDE / 2 }]} />;
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    dot: {
      position: 'absolute',
      width: SIDE,
      height: SIDE,
      borderRadius: SIDE / 2,
      backgroundColor: theme.colorTextNormal,
    },
  }),
);
