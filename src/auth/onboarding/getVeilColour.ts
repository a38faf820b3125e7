/*
 * Builds the rgba colour laid over the picture: black for the dark theme, white for anything else,
 * undefined included.
 */
import { onboardingImageConfig } from '@/core/theme/themeConfiguration';
import { ThemeEnum } from '@/platform/backend-client';

/** The picture always shines through a little. */
const HIGHEST_OPACITY = 0.9;

export function getVeilColour(themeInForce?: string, configuration = onboardingImageConfig) {
  const { darkOverlayOpacity = 0.8, lightOverlayOpacity = 0.9 } = configuration;
  const isDark = themeInForce === ThemeEnum.DARK;
  // -0.5 counts as 0.5, and 1.5 is cut to 0.9 below.
  const opacity = Math.abs(isDark ? darkOverlayOpacity : lightOverlayOpacity);
  const shade = isDark ? '0, 0, 0' : '255, 255, 255';
  return `rgba(${shade}, ${Math.min(opacity, HIGHEST_OPACITY)})`;
}
