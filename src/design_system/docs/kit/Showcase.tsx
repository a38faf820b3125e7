/*
 * Wraps its children in a padded View with theme-based spacing.
 */
import { Platform, View, type ViewProps } from 'react-native';

import { useTheme } from '@/design_system/theme';

type ShowcaseProps = Pick<ViewProps, 'children' | 'style'> & { shrinkWidthOnWeb?: boolean };

/** Holds the live examples of a section. */
export const Showcase = ({ children, style, shrinkWidthOnWeb = true }: ShowcaseProps) => {
  const { theme } = useTheme();
  // The cap of 500 applies on web alone; undefined sets no limit, and a maxWidth in style still
  // overrides it.
  const maxWidth = Platform.OS === 'web' && shrinkWidthOnWeb ? 500 : undefined;
  return (
    <View style={[{ padding: theme.spacingXS, marginBottom: theme.spacingS, maxWidth }, style]}>
      {children}
    </View>
  );
};
