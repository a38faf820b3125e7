import { StyleSheet, View } from 'react-native';

import { themedStyles } from '@/design_system/theme';

import { Typography, type TypographyProps } from './Typography';
import { useAnnouncement } from './useAnnouncement';

/** What is wrong with a control. Screen readers say it as soon as it shows. */
export const ErrorMessage = ({ style, ...rest }: TypographyProps) => {
  const styles = useStyles();
  useAnnouncement(typeof rest.children === 'string' ? rest.children : undefined);
  return (
    <View aria-live="polite">
      <Typography type="tiny" {...rest} style={[styles.message, style]} />
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ message: { marginStart: theme.spacingXS, color: theme.colorDanger } }),
);
