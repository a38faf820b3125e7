/*
 * Draws a square Pressable around one icon and takes the icon from whichever source the caller
 * gives. The order of its styles decides the ground: the normal colour, then none for a plain or
 * disabled button, then the pressed colour unless it is disabled, then the caller's own style.
 */
import { Pressable, StyleSheet, type PressableProps } from 'react-native';

import { themedStyles, useTheme } from '@/design_system/theme';

import { Icon, type IconSource } from './Icon';
import { getPressableStyle, touchSlop, type PressableStyle } from './pressable';

type ButtonIconProps = Omit<PressableProps, 'style' | 'children'> &
  IconSource & {
    size?: 'M' | 'L';
    /** The bare icon, which shows a ground only while it is pressed. */
    plain?: boolean;
    style?: PressableStyle;
  };

/** A square button of one icon; `accessibilityLabel` says what it does. */
export const ButtonIcon = ({
  size = 'M',
  icon,
  customSVG,
  externalSVG,
  plain = false,
  disabled,
  style,
  ...rest
}: ButtonIconProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  const source = { icon, customSVG, externalSVG };
  // The sides given to touchSlop are those of the medium and large styles and have to change with
  // them.
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={touchSlop(size === 'M' ? 32 : 44)}
      {...rest}
      disabled={disabled}
      style={(state) => [
        styles.square,
        size === 'M' ? styles.medium : styles.large,
        (disabled || plain) && styles.bare,
        state.pressed && !disabled && styles.pressed,
        getPressableStyle(style, state),
      ]}
    >
      <Icon
        {...source}
        size={size}
        iconColor={disabled ? theme.colorTextMuted : theme.colorTextNormal}
      />
    </Pressable>
  );
};

/**
 * The padding leaves 24 for the icon in the medium square (32 − 2 × 4) and 34 in the large one (44
 * − 2 × 5).
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    square: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
    },
    medium: { width: 32, height: 32, padding: 4 },
    large: { width: 44, height: 44, padding: 5 },
    bare: { backgroundColor: 'transparent' },
    pressed: { backgroundColor: theme.color2 },
  }),
);
