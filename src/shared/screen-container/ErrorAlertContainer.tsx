import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';

import { defaultLayoutPaddings } from './defaultLayoutPaddings';

interface AlertEntry {
  title: string;
  message: string;
  type?: ComponentProps<typeof Alert>['type'];
}

interface ErrorAlertContainerProps {
  alerts: AlertEntry[];
  /** They push the content down. */
  isAbove?: boolean;
}

/** Alerts that lie over the top of their parent's content. */
export const ErrorAlertContainer = ({ alerts, isAbove }: ErrorAlertContainerProps) => {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  if (!alerts.length) return null;
  return (
    <View style={[styles.stack, !isAbove && [styles.over, { width }]]}>
      {alerts.map(({ title, message, type = 'warning' }, index) => (
        <Alert
          key={`error_alert_${index + 1}_${title}`}
          dismissable
          {...{ type, title, message }}
        />
      ))}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    stack: { gap: theme.spacingXS },
    over: {
      position: 'absolute',
      top: 0,
      start: 0,
      zIndex: 1,
      // Around its alerts, and after they are closed, the content takes the presses.
      pointerEvents: 'box-none',
      ...defaultLayoutPaddings(theme),
    },
  }),
);
