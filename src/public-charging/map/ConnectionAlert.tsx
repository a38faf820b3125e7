/*
 * Shows a warning over the map while the store says that the app is offline, and renders nothing
 * otherwise.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { selectIsOffline } from '@/core/app-state/offlineSlice';
import { useAppSelector } from '@/core/store';
import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { defaultLayoutPaddings } from '@/shared/screen-container/defaultLayoutPaddings';

/** Over the top of the map while it can't be read. */
export const ConnectionAlert = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  // Stands below the other hooks, so that they run in the same order whether the app is offline or
  // not.
  if (!useAppSelector(selectIsOffline)) return null;
  return (
    <View style={styles.top}>
      <Alert
        type="warning"
        title={t('connection-error:title')}
        message={t('connection-error:description')}
        dismissable
      />
    </View>
  );
};

/**
 * The box spans the map's full width; box-none lets touches beside the alert through to the map,
 * while the alert itself can still be dismissed.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    top: {
      ...defaultLayoutPaddings(theme),
      position: 'absolute',
      top: 0,
      start: 0,
      end: 0,
      zIndex: 1,
      alignItems: 'center',
      pointerEvents: 'box-none',
    },
  }),
);
