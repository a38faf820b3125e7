import { View, type ViewProps } from 'react-native';

import { useTheme } from '@/design_system/theme';

/** A cell of the bubble above a thumb. */
export const LabelCell = ({ style, ...rest }: ViewProps) => {
  const { theme } = useTheme();
  return <View {...rest} style={[{ padding: theme.spacingXS / 2, alignItems: 'center' }, style]} />;
};
