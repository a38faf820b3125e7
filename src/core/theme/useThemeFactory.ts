import { useMemo } from 'react';

import { themeFactory } from '@/design_system/theme';

import { fontsConfiguration, themeConfiguration } from './themeConfiguration';
import { useThemeInForce } from './useThemeInForce';

/** The operator's theme in the driver's choice of light or dark. */
export function useThemeFactory() {
  const themeInForce = useThemeInForce();
  const theme = useMemo(
    () => themeFactory({ ...themeConfiguration, theme: themeInForce }, fontsConfiguration),
    [themeInForce],
  );
  return { theme };
}
