/*
 * Reports the earliest or latest value of the surrounding chart, with its coordinates, through a
 * callback, and draws nothing itself.
 */
import { useContext, useEffect } from 'react';

import { hasValue, type ScaledChart } from './scaleChart';
import { sortByTime } from './sortByTime';
import { ChartContext } from './TimeChart';
import type { Pivot } from './types';

interface PivotPointProps {
  /**
   * Should stay the same function between renders, since a new one runs the effect again.
   */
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
  // Points without a value are dropped first, so the pivot never lies in a gap. All series count
  // together.
  const points = sortByTime(series.flatMap((one) => one.points.filter(hasValue)));
  const item = points.at(position === 'first' ? 0 : -1);
  // Without a dated value there is no item, and the callback gets undefined.
  return item && { item, coordinates: { x: toX(item), y: toY(item) } };
};
