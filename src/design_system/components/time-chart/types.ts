/** A value at an instant. Without a value the line has a gap there. */
export interface ChartPoint {
  time?: Date;
  value?: number | null;
}

export type DatedPoint = ChartPoint & { time: Date };

export interface ChartSeries {
  points: ChartPoint[];
  color: string;
}

/** The written times below a chart. */
export interface ChartTimes {
  startTime: string;
  midTime: string;
  endTime: string;
}

/** A chart point and its place in the drawing, counted from the start edge and the top. */
export interface Pivot {
  coordinates: { x: number; y: number };
  item: DatedPoint;
}
