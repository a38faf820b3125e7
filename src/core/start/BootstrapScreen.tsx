/*
 * Chooses between the loading screen, the error view and the open app. Three things have to come
 * together before it opens: the reads judged by `useBootstrapApp`, the fonts and the end of the
 * logo's animation. They may finish in any order. While the loading screen stands, it also uses
 * the time to have the first map pins read.
 */
import { useEffect, useMemo, useState, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StatusBar, StyleSheet } from 'react-native';

import { useBroadcastUpdates } from '@/backend/live-updates/useBroadcastUpdates';
import { hasActiveRunningSession } from '@/backend/session/sessionStatus';
import { PressGuard } from '@/design_system/components/PressGuard';
import { DesignSystemProvider } from '@/design_system/theme';
import { RootNavigation } from '@/navigation/RootNavigation';
import { ThemeEnum } from '@/platform/backend-client';
import { GradientView } from '@/platform/drawing';
import { useAppFonts } from '@/platform/fonts';
import { KeyboardProvider } from '@/platform/keyboard';
import { GestureHandlerRootView } from '@/platform/motion';
import { readEarlyPins } from '@/public-charging/map/earlyPins';

import { selectIsAuthenticated } from '../authentication/authenticationSlice';
import { useAppDispatch, useAppSelector, type RootState } from '../store';
import type { loadingConfiguration } from '../theme/themeConfiguration';
import { useThemeFactory } from '../theme/useThemeFactory';
import { Loading } from './Loading';
import ScreenContainerViewRestricted from './ScreenContainerViewRestricted';
import { startReads } from './startReads';
import { useBootstrapApp } from './useBootstrapApp';

interface BootstrapScreenProps {
  loadingScreenConfig: typeof loadingConfiguration;
}

/** Shows the loading screen or what went wrong, then the app. */
export const BootstrapScreen = ({ loadingScreenConfig }: BootstrapScreenProps) => {
  const { isBootstrapping, isBootstrapped, hasError, revalidate } = useBootstrapApp();
  const { theme } = useThemeFactory();
  const words = useWords();
  const hasFonts = useAppFonts();
  // Without an animation `Loading` never reports an end, so the state has to begin as finished.
  // Otherwise the loading screen would stay for good.
  const [hasAnimationFinished, setHasAnimationFinished] = useState(!loadingScreenConfig.isAnimated);

  const isReady = hasAnimationFinished && hasFonts;
  // Reads that are done while the logo still moves give false here and true for `isStarting`, so
  // the loading screen stays. If the reads have stopped without success and the rest is ready,
  // both are false: neither child is drawn, and the frame shows the error if there is one.
  const isOpen = isBootstrapped && isReady;
  // With everything there before the first picture, the app opens without another.
  const isStarting = !isOpen && (isBootstrapping || !isReady);

  return (
    <DesignSystemProvider theme={theme} GradientComponent={GradientView} words={words}>
      <StatusBar barStyle={theme.theme === ThemeEnum.DARK ? 'light-content' : 'dark-content'} />
      <ScreenContainerViewRestricted
        style={styles.screen}
        showErrorComponent={hasError && !isBootstrapped}
        onErrorRetry={revalidate}
      >
        {isOpen && <OpenApp />}
        {isStarting && (
          <StartingApp
            loadingScreenConfig={loadingScreenConfig}
            onAnimationFinished={setHasAnimationFinished}
          />
        )}
      </ScreenContainerViewRestricted>
    </DesignSystemProvider>
  );
};

function useWords() {
  const { t } = useTranslation();
  // The object goes into the design system's provider, so it is made anew only when `t` changes,
  // as it does with the language.
  return useMemo(
    () => ({ close: t('addPaymentMethod:cancel'), loading: t('message:loading') }),
    [t],
  );
}

/** Shows the logo, and has the first pins read for whoever begins with the map. */
const StartingApp = (props: ComponentProps<typeof Loading>) => {
  const dispatch = useAppDispatch();
  // Gives undefined as long as the map isn't known to come first, which keeps the effect below
  // idle. The settings may arrive before or after the active session; the pins are asked for once
  // both are there.
  const settings = useAppSelector((state) =>
    isMapFirst(state) ? startReads.settings.selectData(state) : undefined,
  );
  useEffect(() => {
    if (settings) dispatch(readEarlyPins(settings));
  }, [dispatch, settings]);
  return <Loading {...props} />;
};

/**
 * An unanswered or failed read of the active session counts as "not the map": without `isSuccess`,
 * missing data would look like a driver who isn't charging. Someone who isn't signed in gets false
 * too.
 */
function isMapFirst(state: RootState) {
  const { data, isSuccess } = startReads.activeSession.select(state);
  const isCharging = hasActiveRunningSession(data?.session?.status);
  return selectIsAuthenticated(state) && isSuccess && !isCharging;
}

/** Follows what happens while the driver is in the app. */
const OpenApp = () => {
  // Hooks have to run in each render, so this one is called with undefined until the profile is
  // there.
  useBroadcastUpdates(useAppSelector(startReads.profile.selectData)?.id);
  return (
    <GestureHandlerRootView style={styles.screen}>
      <KeyboardProvider>
        <PressGuard>
          <RootNavigation />
        </PressGuard>
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
};

/**
 * Shared by the frame and the gesture root. Both need it to fill their parent, or the content
 * inside would have no full height to stretch to.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } });
