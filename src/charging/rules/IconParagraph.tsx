import { StyleSheet, View, type ViewProps } from 'react-native';

import { Icon, Typography } from '@/design_system/components';
import type { IconDefinition } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';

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
    row: { flexDirection: 'row', gap: theme.spacingXS, padding: theme.spacingXS },
    texts: { flex: 1 },
  }),
);
