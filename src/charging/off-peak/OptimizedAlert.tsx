import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { Icon, Typography } from '@/design_system/components';
import { circleBoltSolid, type IconDefinition } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';

interface OptimizedAlertProps {
  title: string;
  description: string;
  style?: StyleProp<ViewStyle>;
}

/** Tells of a charge that follows the price. */
export const OptimizedAlert = ({ style, ...texts }: OptimizedAlertProps) => {
  const styles = useStyles();
  return (
    <IconParagraph {...texts} role="alert" icon={circleBoltSolid} style={[styles.box, style]} />
  );
};

interface IconParagraphProps extends ViewProps {
  icon: IconDefinition;
  title: string;
  description: string;
}

/** A title and what it means, beside an icon. */
export const IconParagraph = ({ icon, title, description, style, ...rest }: IconParagraphProps) => {
  const styles = useStyles();
  return (
    <View {...rest} style={[styles.row, style]}>
      <Icon size="L" icon={icon} />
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
      alignItems: 'center',
      minHeight: 64,
      marginBottom: theme.spacingS,
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
    row: { flexDirection: 'row', gap: theme.spacingXS, padding: theme.spacingXS },
    texts: { flex: 1 },
  }),
);
