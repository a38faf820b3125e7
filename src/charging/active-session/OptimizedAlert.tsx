import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Typography } from '@/design_system/components';
import { circleBoltSolid } from '@/design_system/icons/circleBoltSolid';
import { themedStyles } from '@/design_system/theme';

interface OptimizedAlertProps {
  title: string;
  description: string;
  style?: StyleProp<ViewStyle>;
}

/** Tells of a charge that follows the price. */
export const OptimizedAlert = ({ title, description, style }: OptimizedAlertProps) => {
  const styles = useStyles();
  return (
    <View role="alert" style={[styles.box, style]}>
      <Icon size="L" icon={circleBoltSolid} />
      <View style={styles.texts}>
        <Typography type="bodySmall" bold>
          {title}
        </Typography>
        <Typography type="bodySmall">{description}</Typography>
      </View>
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: theme.spacingXS,
      minHeight: 64,
      marginBottom: theme.spacingS,
      padding: theme.spacingXS,
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
    texts: { flex: 1 },
  }),
);
