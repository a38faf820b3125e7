/*
 * Draws three vertical lines from top to bottom at fixed shares of the width, so they need no
 * measuring.
 */
import { useTheme } from '@/design_system/theme';
import { Line } from '@/platform/drawing';

const QUARTERS = ['25%', '50%', '75%'];

/** Quarters of the time that a chart shows. */
export const ChartGrid = () => {
  const { theme } = useTheme();
  return QUARTERS.map((x) => (
    <Line
      key={x}
      x1={x}
      x2={x}
      y1="0"
      y2="100%"
      stroke={theme.colorTextMuted}
      strokeWidth={1}
      strokeOpacity={0.4}
    />
  ));
};
