import { isRTLEnabled } from '@/design_system/theme/isRTLEnabled';

/**
 * Strokes a share of a circle from its top, where the drawing must be turned by a quarter to the
 * left. Layouts from right to left run the other way round.
 */
export const getArcProps = (radius: number, percentage: number, isClockwise: boolean) => {
  const circumference = 2 * Math.PI * radius;
  const gap = (circumference * (100 - percentage)) / 100;
  return {
    strokeDasharray: [circumference, circumference],
    strokeDashoffset: isClockwise === isRTLEnabled() ? -gap : gap,
  };
};
