import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { Alert } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import { useRevealed } from '@/shared/screen-container/ScreenContainerLongView';

interface SessionAlertProps {
  message: string;
  type?: ComponentProps<typeof Alert>['type'];
}

/** One line about the charge that is to start or runs. */
export const SessionAlert = ({ message, type = 'warning' }: SessionAlertProps) => {
  const { theme } = useTheme();
  return (
    <View {...useRevealed()} style={{ marginBottom: theme.spacingS }}>
      <Alert type={type} title={message} />
    </View>
  );
};
