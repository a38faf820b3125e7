// One module for each weight: the package's index would bundle all eighteen files.
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_800ExtraBold } from '@expo-google-fonts/inter/800ExtraBold';
import { loadAsync, useFonts } from 'expo-font';

import operator from '@operator';

const inter = {
  'Inter-Regular': Inter_400Regular,
  'Inter-Medium': Inter_500Medium,
  'Inter-Semibold': Inter_600SemiBold,
  'Inter-Bold': Inter_700Bold,
  'Inter-Extrabold': Inter_800ExtraBold,
};

const family = operator.theme.fonts?.fontFamily || 'Inter';
const fonts = { ...(family === 'Inter' && inter), ...operator.fontFiles };

/** Saves the first screen some of its wait. */
export const loadAppFonts = () => void loadAsync(fonts).catch(() => {});

/** True when the fonts can be drawn, or can't be had. */
export function useAppFonts(): boolean {
  const [loaded, error] = useFonts(fonts);
  return loaded || error !== null;
}
