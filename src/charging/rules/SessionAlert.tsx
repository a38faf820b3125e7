import type { ComponentProps } from 'react';

import { Alert } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

interface SessionAlertProps {
  message: string;
  type?: ComponentProps<typeof Alert>['type'];
}

/** One line about the charge that is to start or runs. */
export const SessionAlert = ({ message, type = 'warning' }: SessionAlertProps) => {
  const { theme } = useTheme();
  return <Alert type={type} title={message} style={{ marginBottom: theme.spacingS }} />;
};
