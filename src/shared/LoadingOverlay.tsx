/*
 * Lays the base colour at 0.8 opacity over the whole parent, with a loader halfway down. The
 * `zIndex` lifts it above siblings that have none, even those that are drawn after it.
 */
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { hexToRgba } from '@/design_system/theme/hexToRgba';

/** Covers its parent while that is busy. */
export const LoadingOverlay = () => {
  const styles = useStyles();
  return (
    <View style={styles.overlay}>
      <Loader size="L" />
    </View>
  );
};

const useStyles = themedStyles(({ colorBase }) =>
  StyleSheet.create({
    overlay: {
      position: 'absolute',
      inset: 0,
      zIndex: 1,
      justifyContent: 'center',
      backgroundColor: hexToRgba(colorBase, 0.8),
    },
  }),
);
