/*
 * Puts the catalogue's navigation and the toasts under the providers they share. They sit in two
 * separate DesignSystemProviders: the pages follow the light or dark theme, while the toasts keep
 * one theme for both. Nothing is drawn until the fonts are ready.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useColorScheme } from 'react-native';

import operator from '@operator';

import { ToastContainer } from '@/design_system/components';
import {
  DesignSystemProvider,
  isRTLEnabled,
  themeFactory,
  toastThemeFactory,
} from '@/design_system/theme';
import { GradientView } from '@/platform/drawing';
import { useAppFonts } from '@/platform/fonts';
import { LayoutDirectionRoot } from '@/platform/layout-direction';
import { GestureHandlerRootView } from '@/platform/motion';
import { SafeAreaProvider } from '@/platform/safe-area';

import { DesignSystemNavigationComponent, linking } from './DesignSystemNavigationComponent';

const { themeConfig, fonts } = operator.theme;
/**
 * Made once at load, so a change of the device's colour scheme just picks the other finished
 * theme.
 */
const themes = {
  light: themeFactory({ ...themeConfig, theme: 'LIGHT' }, fonts),
  dark: themeFactory({ ...themeConfig, theme: 'DARK' }, fonts),
};
const toastTheme = toastThemeFactory(fonts);
/**
 * Null where there is no location or no `theme` in the address; then the device decides.
 */
const chosenTheme = new URLSearchParams(globalThis.location?.search).get('theme');

/** The catalogue with all that it stands on; `?theme=dark` and `?rtl=1` choose theme and direction. */
export const Showcase = () => {
  const deviceTheme = useColorScheme();
  const areFontsReady = useAppFonts();
  if (!areFontsReady) return null;

  // The address goes first: `?theme=light` stays light on a dark device, and any value but "dark"
  // gives light.
  const isDark = (chosenTheme ?? deviceTheme) === 'dark';
  return (
    <LayoutDirectionRoot>
      <GestureHandlerRootView>
        <SafeAreaProvider>
          <DesignSystemProvider
            theme={isDark ? themes.dark : themes.light}
            GradientComponent={GradientView}
          >
            <NavigationContainer linking={linking} direction={isRTLEnabled() ? 'rtl' : 'ltr'}>
              <DesignSystemNavigationComponent />
            </NavigationContainer>
          </DesignSystemProvider>
          <DesignSystemProvider theme={toastTheme}>
            <ToastContainer />
          </DesignSystemProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </LayoutDirectionRoot>
  );
};
