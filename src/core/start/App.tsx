/*
 * Draws the root of the app: an error boundary outside, then layout direction, navigation and the
 * store, with the toasts beside the first screen under a theme of their own. The first screen is
 * mounted only once `whenRestored` has settled, and the splash goes at the same moment. The
 * watchers start on mount and don't wait for that.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { ToastContainer } from '@/design_system/components';
import { DesignSystemProvider, themeFactory, toastThemeFactory } from '@/design_system/theme';
import { watchLinks } from '@/navigation/links/watchLinks';
import { errorReporter } from '@/platform/errors';
import { LayoutDirectionRoot } from '@/platform/layout-direction';
import { restart } from '@/platform/restart';
import { initialMetrics, SafeAreaProvider } from '@/platform/safe-area';
import { hideSplash } from '@/platform/splash';
import { GenericError } from '@/shared/GenericError';

import { watchReturns } from '../app-state/useAppState';
import { watchConnection } from '../app-state/watchConnection';
import {
  fontsConfiguration,
  loadingConfiguration,
  themeConfiguration,
} from '../theme/themeConfiguration';
import { BootstrapScreen } from './BootstrapScreen';
import { store, whenRestored } from './data';

/**
 * A promise can't be asked whether it has settled, so its outcome is copied here for the first
 * render. On the web the app runs only after `whenRestored`; this handler was added earlier, so
 * the flag is already true then and no empty picture is drawn.
 */
let isRestored = false;
void whenRestored.then(() => {
  isRestored = true;
});

export default function App() {
  const isReady = useIsRestored();
  // What a watcher returns goes to React as the effect's cleanup, so the short arrow form matters
  // here and in the next two effects.
  useEffect(() => watchConnection(store.dispatch), []);
  useEffect(() => watchReturns(), []);
  useEffect(() => watchLinks(), []);
  // Whatever the first picture is: the loading screen, a failure of the start, or a crash.
  useEffect(() => {
    if (isReady) void hideSplash();
  }, [isReady]);

  return (
    <errorReporter.Boundary fallback={Crash}>
      <LayoutDirectionRoot>
        {/* The browser's tab keeps the operator's name. */}
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Provider store={store}>
            <SafeAreaProvider initialMetrics={initialMetrics}>
              {isReady && <BootstrapScreen loadingScreenConfig={loadingConfiguration} />}
            </SafeAreaProvider>
            <DesignSystemProvider theme={toastTheme}>
              <ToastContainer />
            </DesignSystemProvider>
          </Provider>
        </NavigationContainer>
      </LayoutDirectionRoot>
    </errorReporter.Boundary>
  );
}

/**
 * Built once, so the theme keeps its identity across renders. `App` can use it from above because
 * its body runs only after the module has loaded.
 */
const toastTheme = toastThemeFactory(fontsConfiguration);

function useIsRestored() {
  const [isReady, setIsReady] = useState(isRestored);
  // `void` keeps the promise from being returned, as React accepts only a function or nothing from
  // an effect. A failed login or text load also gets here, since `whenRestored` never rejects.
  useEffect(() => void whenRestored.then(() => setIsReady(true)), []);
  return isReady;
}

/** Stands in for an app that can't draw itself. Its retry starts the app anew. */
const Crash = () => (
  <DesignSystemProvider theme={themeFactory(themeConfiguration, fontsConfiguration)}>
    <GenericError onRetry={() => void restart.restart()} showBackButton={false} />
  </DesignSystemProvider>
);
