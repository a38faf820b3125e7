import { useMemo } from 'react';
import { useColorScheme } from 'react-native';

import { themeFactory } from '@/design_system/theme';

import { selectUserTheme } from '../settings/settingsSlice';
import { useAppSelector } from '../store';
import { fontsConfiguration, themeConfiguration } from './themeConfiguration';

/** The operator's theme in the driver's choice of light or dark. */
export function useThemeFactory() {
  // The phone's own choice can change at dusk. A selector of its own makes the store's hook see it.
  useColorScheme();
  const themeInForce = useAppSelector((state) => selectUserTheme(state));

  const theme = useMemo(
    () => themeFactory({ ...themeConfiguration, theme: themeInForce }, fontsConfiguration),
    [themeInForce],
  );
  return { theme };
}
