import { area, line } from 'd3-shape';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useState,
  type ReactNode,
} from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { isRTLEnabled } from '@/design_system/theme';
import { Path, Svg } from '@/platform/drawing';

import {
  CHART_HEIGHT,
  hasValue,
  LINE_WIDTH,
  scaleChart,
  sortByTime,
  type ChartPoint,
  type ChartSeries,
  type Pivot,
  type ScaledChart,
} from './scaleChart';

/** What the pieces inside a chart read. */
const ChartContext = createContext<ScaledChart | undefined>(undefined);

interface TimeChartProps {
  /** Keep the same list while nothing changes: the drawing is made anew with each new one. */
  series: ChartSeries[];
  /** Top of the value range, which starts at 0. */
  maxValue: number;
  /** Fills the ground below the values in place of a line. */
  isFilled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Draws values over time, from the start edge to the end edge. */
export const TimeChart = ({
  series,
  maxValue,
  isFilled = false,
  style,
  children,
}: TimeChartProps) => {
  const [width, setWidth] = useState(0);
  // A line along an edge is drawn in its full width too.
  const margin = isFilled ? 0 : LINE_WIDTH / 2;
  const chart = useMemo(
    () => scaleChart(series, maxValue, width, margin),
    [series, maxValue, width, margin],
  );
  const paths = useMemo(() => drawPaths(chart, isFilled), [chart, isFilled]);
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.drawing, isRTLEnabled() && styles.mirrored, style]}
    >
      {width > 0 && (
        <ChartContext value={chart}>
          <Svg aria-hidden width={width} height={CHART_HEIGHT}>
            {children}
            {paths.map(({ d, color }, index) => (
              <Path
                key={index}
                d={d}
                {...(isFilled ? { fill: color, fillOpacity: 0.3 } : { ...stroke, stroke: color })}
              />
            ))}
          </Svg>
        </ChartContext>
      )}
    </View>
  );
};

const stroke = {
  fill: 'none',
  strokeWidth: LINE_WIDTH,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

const drawPaths = ({ series, toX, toY }: ScaledChart, isFilled: boolean) => {
  const draw = isFilled
    ? area<ChartPoint>(toX, CHART_HEIGHT, toY).defined(hasValue)
    : line<ChartPoint>(toX, toY).defined(hasValue);
  return series.map(({ points, color }) => ({ d: draw(points) ?? '', color }));
};

interface PivotPointProps {
  onPivotCalc: (pivot?: Pivot) => void;
  pointPosition?: 'first' | 'last';
}

/** Stands in a chart and tells where its first or last value is drawn. */
export const PivotPoint = ({ onPivotCalc, pointPosition = 'last' }: PivotPointProps) => {
  const chart = useContext(ChartContext);
  useEffect(() => {
    if (chart) onPivotCalc(findPivot(chart, pointPosition));
  }, [chart, onPivotCalc, pointPosition]);
  return null;
};

const findPivot = ({ series, toX, toY }: ScaledChart, position: 'first' | 'last') => {
  const points = sortByTime(series.flatMap((one) => one.points.filter(hasValue)));
  const item = points.at(position === 'first' ? 0 : -1);
  return item && { item, coordinates: { x: toX(item), y: toY(item) } };
};

/** Keeps a pivot. The same one told again causes no new drawing. */
export const usePivotCoordinates = () => {
  const [pivot, setPivot] = useState<Pivot>();
  const updatePivot = useCallback(
    (next?: Pivot) => setPivot((stored) => (areEqual(stored, next) ? stored : next)),
    [],
  );
  return [pivot, updatePivot] as const;
};

// A later point can stand in the same place: at the end of an axis that grows with it.
const areEqual = (one?: Pivot, other?: Pivot) =>
  one?.coordinates.x === other?.coordinates.x &&
  one?.coordinates.y === other?.coordinates.y &&
  one?.item.value === other?.item.value &&
  Number(one?.item.time) === Number(other?.item.time);

const styles = StyleSheet.create({
  drawing: { width: '100%', height: CHART_HEIGHT },
  mirrored: { transform: [{ scaleX: -1 }] },
});
