/*
 * Stacks up to three texts in a column that is centred vertically. The hint stays on top, while
 * `reverseTitle` decides on which side of the description the title stands. Missing and empty
 * texts leave no line behind.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Typography } from '@/design_system/components/typography';
import { themedStyles } from '@/design_system/theme';

export interface ItemTextsProps {
  size: 'S' | 'L';
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  /** Puts the title above the description. */
  reverseTitle: boolean;
  hint?: string;
}

export const ItemTexts = ({
  size,
  title,
  titleStyle,
  description,
  reverseTitle,
  hint,
}: ItemTextsProps) => {
  const styles = useStyles();
  // Made once and placed at one of two spots below. The `!!` turns an empty title into false,
  // which React skips, so that no bare string lands in a View.
  const titleLine = !!title && (
    <Typography type={size === 'L' ? 'h1' : 'controlLarge'} style={titleStyle}>
      {title}
    </Typography>
  );
  return (
    <View style={styles.column}>
      {!!hint && (
        <Typography type="bodySmall" style={styles.hint}>
          {hint}
        </Typography>
      )}
      {reverseTitle && titleLine}
      {!!description && (
        <Typography type="bodySmall" style={!!title && styles.description}>
          {description}
        </Typography>
      )}
      {!reverseTitle && titleLine}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    column: { flex: 1, justifyContent: 'center' },
    hint: { marginBottom: theme.spacingXS },
    description: { marginTop: 2 },
  }),
);
