/*
 * Puts a heading above its children, evenly spaced; the header role lets screen readers present
 * the title as a heading.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Typography } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

export const ProfileSection = ({ title, children }: { title: string; children: ReactNode }) => {
  const { theme } = useTheme();
  return (
    <View style={{ gap: theme.spacingS }}>
      <Typography type="h2" accessibilityRole="header">
        {title}
      </Typography>
      {children}
    </View>
  );
};
