import type { ChartPoint } from '@/design_system/components/time-chart/types';

/** The top of the value range in whole numbers, and its half for the label of the middle line. */
export const getMaxAndAvgChargeValues = (schedule: ChartPoint[], history: ChartPoint[]) => {
  let largest = 0;
  for (const { value } of [...schedule, ...history]) {
    if (value && value > largest) largest = value;
  }
  const maxCharge = Math.ceil(largest);
  return { maxCharge, averageCharge: Math.round(maxCharge / 2) };
};
