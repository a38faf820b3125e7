import { StyleSheet, View } from 'react-native';

import { Icon, Typography } from '@/design_system/components';
import { circleBoltSolid } from '@/design_system/icons/circleBoltSolid';
import { themedStyles } from '@/design_system/theme';

/** Tells of a charge that follows the price. */
export const OptimizedAlert = ({ title, description }: { title: string; description: string }) => {
  const styles = useStyles();
  return (
    <View role="alert" style={styles.box}>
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
