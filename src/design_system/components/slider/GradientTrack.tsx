/*
 * Draws the theme's gradient over the space its parent gives it, or nothing when `useTheme` offers
 * no `GradientComponent`.
 */
import { getGradientProps } from '@/design_system/components/button';
import { useTheme } from '@/design_system/theme';

/** Fills the chosen part of the track. */
export const GradientTrack = () => {
  const { theme, GradientComponent } = useTheme();
  if (!GradientComponent) return null;
  return <GradientComponent {...getGradientProps(theme)} style={{ flex: 1, borderRadius: 12 }} />;
};
