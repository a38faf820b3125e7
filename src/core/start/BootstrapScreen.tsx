import { useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';

import { useBroadcastUpdates } from '@/backend/live-updates/useBroadcastUpdates';
import { DesignSystemProvider } from '@/design_system/theme';
import { RootNavigation } from '@/navigation/RootNavigation';
import { ThemeEnum } from '@/platform/backend-client';
import { GradientView } from '@/platform/drawing';
import { useAppFonts } from '@/platform/fonts';
import { KeyboardProvider } from '@/platform/keyboard';
import { GestureHandlerRootView } from '@/platform/motion';

import { useRefetchTranslatableResources } from '../language/useRefetchTranslatableResources';
import { useAppSelector } from '../store';
import type { loadingConfiguration } from '../theme/themeConfiguration';
import { useThemeFactory } from '../theme/useThemeFactory';
import { Loading } from './Loading';
import ScreenContainerViewRestricted from './ScreenContainerViewRestricted';
import { startReads } from './startReads';
import { useBootstrapApp } from './useBootstrapApp';
import { useSessionOnReturn } from './useSessionOnReturn';

interface BootstrapScreenProps {
  loadingScreenConfig: typeof loadingConfiguration;
}

/** Shows the loading screen or what went wrong, then the app. */
export const BootstrapScreen = ({ loadingScreenConfig }: BootstrapScreenProps) => {
  const { isBootstrapped, hasError, revalidate } = useBootstrapApp();
  const { theme } = useThemeFactory();
  useRefetchTranslatableResources();
  const hasFonts = useAppFonts();
  const [hasAnimationFinished, setHasAnimationFinished] = useState(!loadingScreenConfig.isAnimated);

  return (
    <DesignSystemProvider theme={theme} GradientComponent={GradientView}>
      <StatusBar barStyle={theme.theme === ThemeEnum.DARK ? 'light-content' : 'dark-content'} />
      <ScreenContainerViewRestricted
        style={styles.screen}
        showErrorComponent={hasError && !isBootstrapped}
        onErrorRetry={revalidate}
      >
        {isBootstrapped && hasAnimationFinished && hasFonts ? (
          <OpenApp />
        ) : (
          <Loading
            loadingScreenConfig={loadingScreenConfig}
            onAnimationFinished={setHasAnimationFinished}
          />
        )}
      </ScreenContainerViewRestricted>
    </DesignSystemProvider>
  );
};

/** Follows what happens while the driver is in the app. */
const OpenApp = () => {
  useBroadcastUpdates(useAppSelector(startReads.profile.selectData)?.id);
  useSessionOnReturn();
  return (
    <GestureHandlerRootView style={styles.screen}>
      <KeyboardProvider>
        <RootNavigation />
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
