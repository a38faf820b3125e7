import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { ToastContainer } from '@/design_system/components';
import { errorReporter } from '@/platform/errors';
import { LayoutDirectionRoot } from '@/platform/layout-direction';
import { SafeAreaProvider } from '@/platform/safe-area';
import { textsReady } from '@/translations';

import { watchConnection } from '../app-state/watchConnection';
import { store } from '../store/store';
import { loadingConfiguration } from '../theme/themeConfiguration';
import { BootstrapScreen } from './BootstrapScreen';
import { Crash } from './Crash';
import { restoreLogin } from './restoreLogin';

export default function App() {
  const isReady = useStoredState();
  return (
    <errorReporter.Boundary fallback={Crash}>
      <LayoutDirectionRoot>
        <NavigationContainer>
          <Provider store={store}>
            <SafeAreaProvider>
              {isReady && <BootstrapScreen loadingScreenConfig={loadingConfiguration} />}
            </SafeAreaProvider>
            <ToastContainer />
          </Provider>
        </NavigationContainer>
      </LayoutDirectionRoot>
    </errorReporter.Boundary>
  );
}

/** The first reads are made as the stored user, and the first texts are in his language. */
function useStoredState() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void Promise.allSettled([restoreLogin(store.dispatch), textsReady]).then(() =>
      setIsReady(true),
    );
    return watchConnection(store.dispatch);
  }, []);
  return isReady;
}
