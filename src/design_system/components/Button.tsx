/*
 * Renders a pressable button in three looks, with its label and icon or, while it loads, a
 * spinner. Button measures the box while the label is in it and holds that as the minimum width
 * during loading, so the button doesn't shrink around the spinner; it also guards the press
 * handler. ButtonContent picks what goes inside from the same type and size. A primary button
 * draws its ground with the theme's GradientComponent if there is one, and in a plain colour
 * otherwise.
 */
import { useState, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type PressableProps,
} from 'react-native';

import { Loader } from '@/design_system/components/loader/Loader';
import type { IconDefinition } from '@/design_system/icons';
import {
  themedStyles,
  useTheme,
  type GradientColors,
  type LoaderType,
  type Theme,
} from '@/design_system/theme';

import { getGradientProps } from './getGradientProps';
import { Icon } from './Icon';
import { getPressableStyle, touchSlop, type PressableStyle } from './pressable';
import { Typography } from './Typography';

type ButtonType = 'primary' | 'secondary' | 'text';

export type ButtonProps = Omit<PressableProps, 'style' | 'children'> & {
  type?: ButtonType;
  size?: 'L' | 'M';
  leftIcon?: IconDefinition;
  rightIcon?: IconDefinition;
  children?: ReactNode;
  /** Shows a spinner in place of the label; presses do nothing meanwhile. */
  isLoading?: boolean;
  loadingText?: string;
  loaderType?: LoaderType;
  gradient?: GradientColors;
  style?: PressableStyle;
};

export const Button = ({
  type = 'primary',
  size = 'L',
  leftIcon,
  rightIcon,
  disabled,
  children,
  isLoading,
  loadingText,
  loaderType,
  gradient,
  onPress,
  style,
  ...rest
}: ButtonProps) => {
  const { theme, GradientComponent } = useTheme();
  const styles = useStyles();
  // 0 until a labelled button has been laid out, so one that loads from the start is only as wide
  // as its spinner needs. A caller that will load later passes isLoading as false, not undefined,
  // or no width is measured.
  const [labelledWidth, setLabelledWidth] = useState(0);

  const height = size === 'L' ? theme.componentSizeL : theme.componentSizeM;
  // These props go to whichever component draws the ground. The minimum width falls back to 0
  // after loading, so a shorter label can make the button narrower again.
  const box = {
    style: [
      styles.box,
      styles[type],
      { minHeight: height, minWidth: isLoading ? labelledWidth : 0 },
      type === 'primary' && !GradientComponent && styles.plainGround,
      disabled && styles.faded,
    ],
    // Most buttons never load, and needn't be drawn a second time to know their width.
    onLayout:
      isLoading === undefined
        ? undefined
        : ({ nativeEvent }: LayoutChangeEvent) => {
            // The width with the spinner must not overwrite the one that is being held.
            if (!isLoading) setLabelledWidth(nativeEvent.layout.width);
          },
  };
  const content = { type, size, leftIcon, rightIcon, loadingText, loaderType };

  // The accessibility props and hitSlop stand before rest, so a caller can replace them.
  return (
    <Pressable
      accessibilityRole="button"
      // A spinner has no name of its own.
      accessibilityLabel={
        isLoading && typeof children === 'string' ? loadingText || children : undefined
      }
      accessibilityState={{ disabled: !!disabled, busy: !!isLoading }}
      hitSlop={touchSlop(height)}
      {...rest}
      disabled={disabled}
      onPress={(event) => {
        // Loading blocks the press here and leaves disabled alone, so a loading button isn't faded
        // and is reported as busy, not as disabled.
        if (!isLoading) onPress?.(event);
      }}
      style={(state) => [
        styles.container,
        styles[`${type}Container`],
        state.pressed && styles[`${type}Pressed`],
        getPressableStyle(style, state),
      ]}
    >
      {({ pressed }) => {
        const label = (
          <ButtonContent
            {...content}
            isLoading={!!isLoading}
            isPressed={pressed}
            isDisabled={!!disabled}
          >
            {children}
          </ButtonContent>
        );
        return type === 'primary' && GradientComponent ? (
          <GradientComponent {...getGradientProps(theme, gradient)} {...box}>
            {label}
          </GradientComponent>
        ) : (
          <View {...box}>{label}</View>
        );
      }}
    </Pressable>
  );
};

interface ButtonContentProps {
  type: ButtonType;
  size: 'L' | 'M';
  leftIcon?: IconDefinition;
  rightIcon?: IconDefinition;
  children: ReactNode;
  isLoading: boolean;
  loadingText?: string;
  loaderType?: LoaderType;
  isPressed: boolean;
  isDisabled: boolean;
}

/**
 * satisfies makes the compiler ask for a colour when a button type is added, and checks that the
 * theme has it.
 */
const COLORS = {
  primary: 'colorTextOnPrimary',
  secondary: 'colorTextNormal',
  text: 'colorPrimary',
} as const satisfies Record<ButtonType, keyof Theme>;

/** The label with its icon or, while the button loads, the spinner. */
const ButtonContent = ({
  type,
  size,
  leftIcon,
  rightIcon,
  children,
  isLoading,
  loadingText,
  loaderType,
  isPressed,
  isDisabled,
}: ButtonContentProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  const color = theme[COLORS[type]];
  const smallerSize = size === 'L' ? 'M' : 'S';
  const gap = theme.spacingXXS;

  if (isLoading) {
    return (
      <>
        {!!loadingText && (
          <Typography type="controlLarge" bold style={[styles.label, { color, marginEnd: gap }]}>
            {loadingText}
          </Typography>
        )}
        <Loader aria-hidden size={smallerSize} type={loaderType} color={color} />
      </>
    );
  }

  // A disabled box is already at 0.5; on a secondary button the label and icon are faded once
  // more, to 0.5 × 0.5 = 0.25, while the border stays at 0.5.
  const faded = isDisabled && type === 'secondary' && styles.faded;
  const iconProps = { size: smallerSize, iconColor: color } as const;
  // With both icons given, the right one wins and the left one is left out.
  return (
    <>
      {leftIcon && !rightIcon && (
        <Icon {...iconProps} icon={leftIcon} style={[{ marginEnd: gap }, faded]} />
      )}
      <Typography
        type="controlLarge"
        bold
        underline={isPressed && type === 'text'}
        style={[styles.label, { color }, faded]}
      >
        {children}
      </Typography>
      {rightIcon && <Icon {...iconProps} icon={rightIcon} style={[{ marginStart: gap }, faded]} />}
    </>
  );
};

/**
 * The container and the box need the same radius, or the pressed ground and shadow would stick out
 * at the corners.
 */
const RADIUS = 28;

/**
 * The Container and Pressed styles are looked up by the button's type, so each type needs an
 * entry, even an empty one.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    container: { borderRadius: RADIUS },
    // What a blocked button lets shine through; and Android casts no shadow without a ground.
    primaryContainer: { backgroundColor: theme.colorBase },
    secondaryContainer: {},
    textContainer: { alignSelf: 'center' },
    primaryPressed: { ...theme.shadows.shadowPrimary },
    secondaryPressed: { ...theme.shadows.shadowPrimary, backgroundColor: theme.colorBase },
    textPressed: {},
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: RADIUS,
    },
    primary: { paddingHorizontal: theme.spacingM },
    plainGround: { backgroundColor: theme.colorPrimary },
    secondary: {
      paddingHorizontal: theme.spacingM,
      borderWidth: 2,
      borderColor: theme.colorPrimary,
      backgroundColor: theme.colorBase,
    },
    text: { paddingHorizontal: theme.spacingXS },
    faded: { opacity: 0.5 },
    // A label that is too long for its line wraps, and the button grows.
    label: { flexShrink: 1, paddingVertical: 2, textAlign: 'center' },
  }),
);
