/*
 * Centres its children on a round gradient.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { getGradientProps } from '@/design_system/components/getGradientProps';
import { useTheme } from '@/design_system/theme';

/** The disc that carries what a map marker shows. */
export const GradientCircle = ({ style, ...rest }: ViewProps) => {
  // Where the theme's context has no gradient component, a plain View keeps the size and the
  // centring.
  const { theme, GradientComponent = View } = useTheme();
  return <GradientComponent {...rest} {...getGradientProps(theme)} style={[styles.disc, style]} />;
};

/**
 * Callers' styles come last, so a pin can shrink the disc.
 */
const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', width: 50, height: 50, borderRadius: 25 },
});
