export interface SliderScale {
  minimumValue: number;
  maximumValue: number;
  step: number;
}

/** Where a value lies on the track, from 0 to 1. */
export const toRatio = (value: number, { minimumValue, maximumValue }: SliderScale) => {
  'worklet';
  const range = maximumValue - minimumValue;
  return range > 0 ? Math.min(Math.max((value - minimumValue) / range, 0), 1) : 0;
};

/** The value on the step nearest to a place on the track. */
export const toValue = (ratio: number, { minimumValue, maximumValue, step }: SliderScale) => {
  'worklet';
  const distance = ratio * (maximumValue - minimumValue);
  const steps = step > 0 ? Math.round(distance / step) * step : distance;
  // Sums of steps such as 0.1 carry rounding errors, which the label would show.
  return Math.min(Number((minimumValue + steps).toFixed(6)), maximumValue);
};

/** Keeps a thumb a step away from its neighbours. */
export const limitThumb = (value: number, index: number, values: number[], scale: SliderScale) => {
  'worklet';
  const before = values[index - 1];
  const after = values[index + 1];
  const lowest = before === undefined ? scale.minimumValue : before + scale.step;
  const highest = after === undefined ? scale.maximumValue : after - scale.step;
  return Math.max(lowest, Math.min(value, highest));
};

/** The thumb that a press at this place on the track moves. */
export const nearestThumb = (ratio: number, positions: number[]) => {
  'worklet';
  let nearest = 0;
  positions.forEach((position, index) => {
    const distance = Math.abs(position - ratio);
    const shortest = Math.abs((positions[nearest] ?? 0) - ratio);
    // Of two thumbs in one place, the one is taken that can move there.
    if (distance < shortest || (distance === shortest && ratio > position)) nearest = index;
  });
  return nearest;
};
