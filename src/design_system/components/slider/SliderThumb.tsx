import { StyleSheet, View } from 'react-native';

import { getGradientProps } from '@/design_system/components/button';
import { themedStyles, useTheme } from '@/design_system/theme';

/** The disc that is moved along the track. */
export const SliderThumb = ({ disabled = false }: { disabled?: boolean }) => {
  const { theme, GradientComponent } = useTheme();
  const styles = useStyles();
  return (
    <View style={[styles.disc, disabled ? styles.disabled : styles.enabled]}>
      {!disabled && GradientComponent && (
        <GradientComponent {...getGradientProps(theme)} style={styles.gradient} />
      )}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    disc: { width: 32, height: 32, borderRadius: 16 },
    // Android casts a shadow from filled views only.
    enabled: {
      backgroundColor: theme.colorPrimary,
      borderWidth: 2,
      borderColor: theme.colorTextNormal,
      ...theme.shadows.shadowPrimary,
    },
    disabled: { backgroundColor: theme.color2 },
    gradient: { flex: 1, borderRadius: 15 },
  }),
);
