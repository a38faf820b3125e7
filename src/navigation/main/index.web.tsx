import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { themedStyles } from '@/design_system/theme';
import { restart } from '@/platform/restart';
import { GenericError } from '@/shared/GenericError';
import { LoadingOverlay } from '@/shared/LoadingOverlay';

type Navigators = typeof import('./beyondSignIn');

let navigators: Navigators | undefined;

// A file of its own, so that the first screen of who isn't signed in can be drawn without it.
const fetched = import('./beyondSignIn').then(
  (module) => {
    navigators = module;
  },
  () => {},
);

const fetchedNavigator = (name: keyof Navigators) => {
  const FetchedNavigator = () => {
    const styles = useStyles();
    const [isFetched, setIsFetched] = useState(false);
    useEffect(() => void fetched.then(() => setIsFetched(true)), []);

    const Navigator = navigators?.[name];
    if (Navigator) return <Navigator />;
    if (isFetched) {
      return <GenericError onRetry={() => void restart.restart()} showBackButton={false} />;
    }
    return (
      <View style={styles.screen}>
        <LoadingOverlay />
      </View>
    );
  };
  return FetchedNavigator;
};

export const MainNavigationComponent = fetchedNavigator('MainNavigationComponent');
export const ReConsentTermsStackComponent = fetchedNavigator('ReConsentTermsStackComponent');
export const UserSetupNavigationComponent = fetchedNavigator('UserSetupNavigationComponent');

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colorBase } }),
);
