/** The "average" is the price in the middle of a chart's height. */
export function getMaxAndAveragePrice(points: { value?: number | null }[]) {
  const maxPrice = Math.max(0, ...points.map(({ value }) => value ?? 0));
  return { maxPrice, averagePrice: maxPrice / 2 };
}
