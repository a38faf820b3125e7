import { StyleSheet } from 'react-native';

import { Typography, type TypographyProps } from '@/design_system/components/typography';
import { themedStyles } from '@/design_system/theme';

/** What is wrong with a control. Screen readers say it as soon as it shows. */
export const ErrorMessage = ({ style, ...rest }: TypographyProps) => {
  const styles = useStyles();
  return <Typography type="tiny" aria-live="polite" {...rest} style={[styles.message, style]} />;
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ message: { marginStart: theme.spacingXS, color: theme.colorDanger } }),
);
