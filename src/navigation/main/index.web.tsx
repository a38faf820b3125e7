import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { themedStyles } from '@/design_system/theme';
import { restart } from '@/platform/restart';
import { GenericError } from '@/shared/GenericError';
import { LoadingOverlay } from '@/shared/LoadingOverlay';

type Navigators = typeof import('./beyondSignIn');

let navigators: Navigators | undefined;
let fetched: Promise<void> | undefined;

/** Has what follows the sign-in fetched. It is a file of its own, since the first screens don't need it. */
export function fetchNavigators() {
  fetched ??= import('./beyondSignIn').then(
    (module) => {
      navigators = module;
    },
    // The next who needs it tries again.
    () => {
      fetched = undefined;
    },
  );
  return fetched;
}

// Who is signed in begins there.
if (AuthenticationService.getAuthToken()) void fetchNavigators();

const fetchedNavigator = (name: keyof Navigators) => {
  const FetchedNavigator = () => {
    const styles = useStyles();
    const [isFetched, setIsFetched] = useState(false);
    useEffect(() => void fetchNavigators().then(() => setIsFetched(true)), []);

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
