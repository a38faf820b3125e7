/*
 * Draws a full-width line as the top border of an empty View; the caller's `style` can override
 * it.
 */
import { View, type ViewProps } from 'react-native';

import { useTheme } from '@/design_system/theme';

/** A thin line across. */
export const Separator = ({ style, ...rest }: ViewProps) => {
  const { theme } = useTheme();
  return (
    <View
      {...rest}
      style={[{ width: '100%', borderTopWidth: 1, borderColor: theme.color3 }, style]}
    />
  );
};
