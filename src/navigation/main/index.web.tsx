import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { themedStyles } from '@/design_system/theme';
import { restart } from '@/platform/restart';
import { GenericError } from '@/shared/GenericError';
import { LoadingOverlay } from '@/shared/LoadingOverlay';

let Main: ComponentType | undefined;

// A file of its own, so that the first screen of who isn't signed in can be drawn without it.
const fetched = import('./MainNavigationComponent').then(
  (module) => {
    Main = module.MainNavigationComponent;
  },
  () => {},
);

export const MainNavigationComponent = () => {
  const styles = useStyles();
  const [isFetched, setIsFetched] = useState(false);
  useEffect(() => void fetched.then(() => setIsFetched(true)), []);

  if (Main) return <Main />;
  if (isFetched) {
    return <GenericError onRetry={() => void restart.restart()} showBackButton={false} />;
  }
  return (
    <View style={styles.screen}>
      <LoadingOverlay />
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colorBase } }),
);
