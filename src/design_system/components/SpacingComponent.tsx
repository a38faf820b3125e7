/*
 * Wraps its content in equal vertical padding taken from the theme.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/design_system/theme';
import { Spacing } from '@/design_system/types';

interface SpacingComponentProps {
  size?: Spacing;
  testId?: string;
  children?: ReactNode;
}

/** Adds the theme's spacing above and below its content. */
export const SpacingComponent = ({
  size = Spacing.XS,
  testId,
  children,
}: SpacingComponentProps) => {
  const { theme } = useTheme();
  // The size completes the name of a theme key, as XS gives `spacingXS`. A size for which the
  // theme has no value falls back to `spacingXS`; a value of 0 is kept.
  return (
    <View testID={testId} style={{ paddingVertical: theme[`spacing${size}`] ?? theme.spacingXS }}>
      {children}
    </View>
  );
};
