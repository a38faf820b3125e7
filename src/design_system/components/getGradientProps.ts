import type { GradientColors, Theme } from '@/design_system/theme';

const start = { x: 0, y: 0 };
const end = { x: 1, y: 0 };

/** The gradient view's properties for a gradient from the left edge to the right. */
export const getGradientProps = (theme: Theme, colors?: GradientColors) => ({
  colors: colors ?? theme.gradientPrimary,
  start,
  end,
});
