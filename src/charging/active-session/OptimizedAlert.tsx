/*
 * Wraps an icon paragraph in a coloured box with the alert role, so that screen readers can
 * announce it when it appears.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { IconParagraph } from '@/charging/rules';
import { circleBoltSolid } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';

interface OptimizedAlertProps {
  title: string;
  description: string;
  style?: StyleProp<ViewStyle>;
}

/** Tells of a charge that follows the price. */
export const OptimizedAlert = ({ style, ...texts }: OptimizedAlertProps) => {
  const styles = useStyles();
  // The caller's style comes last in the array and so wins over the box where both set the same
  // property.
  return (
    <IconParagraph {...texts} role="alert" icon={circleBoltSolid} style={[styles.box, style]} />
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    box: {
      alignItems: 'center',
      minHeight: 64,
      marginBottom: theme.spacingS,
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
  }),
);
