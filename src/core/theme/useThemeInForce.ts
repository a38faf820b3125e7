import { useColorScheme } from 'react-native';

import { selectUserTheme } from '../settings/settingsSlice';
import { useAppSelector } from '../store';

/** "LIGHT" or "DARK", also when the phone turns at dusk while nothing changes in the store. */
export function useThemeInForce() {
  useColorScheme();
  // The store's hook runs a selector again only if it is another one.
  return useAppSelector((state) => selectUserTheme(state));
}
