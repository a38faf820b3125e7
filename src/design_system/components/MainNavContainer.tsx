import { StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';

/** The bar of the main navigation; it holds a `MainNavLink` for each place. */
export const MainNavContainer = ({ style, ...rest }: ViewProps) => {
  const styles = useStyles();
  return <View accessibilityRole="tablist" {...rest} style={[styles.bar, style]} />;
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      flexWrap: 'nowrap',
      justifyContent: 'space-between',
      backgroundColor: theme.color1,
    },
  }),
);
