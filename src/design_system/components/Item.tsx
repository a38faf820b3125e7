import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { themedStyles } from '@/design_system/theme';

import { sharpCorners, type SharpCorners } from './sharpCorners';
import { Typography } from './Typography';

export type ItemProps = Omit<PressableProps, 'style' | 'children'> &
  Partial<ItemTextsProps> &
  SharpCorners & {
    leftElement?: ReactNode;
    rightElement?: ReactNode;
    style?: StyleProp<ViewStyle>;
  };

/** A row of a list: texts between an element at each end. It takes presses only with `onPress`. */
export const Item = ({
  size = 'S',
  title,
  titleStyle,
  description,
  reverseTitle = false,
  hint,
  leftElement,
  rightElement,
  onPress,
  style,
  ...rest
}: ItemProps) => {
  const styles = useStyles();
  const shape = [styles.row, size === 'L' ? styles.large : styles.small, sharpCorners(rest)];
  const content = (
    <>
      {leftElement && <View style={styles.left}>{leftElement}</View>}
      <ItemTexts {...{ size, title, titleStyle, description, reverseTitle, hint }} />
      {rightElement && (
        <View style={[styles.right, size === 'L' ? styles.tallInLarge : styles.tallInSmall]}>
          {rightElement}
        </View>
      )}
    </>
  );

  if (!onPress) {
    return (
      <View {...rest} style={[shape, style]}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      onPress={onPress}
      style={({ pressed }) => [shape, pressed && styles.pressed, style]}
    >
      {content}
    </Pressable>
  );
};

interface ItemTextsProps {
  size: 'S' | 'L';
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  /** Puts the title above the description. */
  reverseTitle: boolean;
  hint?: string;
}

const ItemTexts = ({
  size,
  title,
  titleStyle,
  description,
  reverseTitle,
  hint,
}: ItemTextsProps) => {
  const styles = useStyles();
  const titleLine = !!title && (
    <Typography type={size === 'L' ? 'h1' : 'controlLarge'} style={titleStyle}>
      {loosenFigure(title)}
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

/** But for those between the digits of a number: "1 234" above "567 Ft" would be two. */
const LOOSE_BLANK = /(?<!\d)\u00a0|\u00a0(?!\d)/g;

// A Japanese one has no blanks.
const SENTENCE = / |^\p{L}.*\d.*\p{L}/u;

/** A figure that stands alone and doesn't fit goes on before its unit, not within it. */
const loosenFigure = (title: string) =>
  SENTENCE.test(title) ? title : title.replace(LOOSE_BLANK, ' ');

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: theme.spacingXS,
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
    small: { minHeight: 44, paddingVertical: theme.spacingXXS },
    large: { minHeight: 64, paddingVertical: theme.spacingXS },
    pressed: { opacity: 0.8 },
    left: { marginEnd: theme.spacingXS },
    // A long text leaves room for the title.
    right: {
      flexShrink: 1,
      maxWidth: '70%',
      justifyContent: 'center',
      marginStart: theme.spacingXS,
    },
    // A button may be as tall as the row.
    tallInSmall: { marginVertical: -theme.spacingXXS },
    tallInLarge: { marginVertical: -theme.spacingXS },
    column: { flex: 1, justifyContent: 'center' },
    hint: { marginBottom: theme.spacingXS },
    description: { marginTop: 2 },
  }),
);
