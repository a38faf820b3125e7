/*
 * Draws a button in two layers: the outer Pressable carries the type's ground, shadow and touch
 * slop, while an inner box, a gradient or a plain view, carries padding, border and minimum size.
 * The box reports its width while the label shows, and that width becomes the minimum once the
 * spinner takes over, so the button doesn't shrink. The pressed state goes down through the render
 * function to ButtonContent.
 */
import { useState, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type PressableProps,
} from 'react-native';

import type { IconDefinition } from '@/design_system/icons';
import {
  themedStyles,
  useTheme,
  type GradientColors,
  type LoaderType,
} from '@/design_system/theme';

import { ButtonContent, type ButtonType } from './ButtonContent';
import { getGradientProps } from './getGradientProps';
import { getPressableStyle, type PressableStyle } from './getPressableStyle';
import { touchSlop } from './touchSlop';

export type ButtonProps = Omit<PressableProps, 'style' | 'children'> & {
  type?: ButtonType;
  size?: 'L' | 'M';
  leftIcon?: IconDefinition;
  rightIcon?: IconDefinition;
  children?: ReactNode;
  /** Shows a spinner in place of the label; presses do nothing meanwhile. */
  isLoading?: boolean;
  /**
   * Shown beside the spinner. If children is a plain string, this also becomes the accessibility
   * label, and children stands in when it is missing or empty.
   */
  loadingText?: string;
  loaderType?: LoaderType;
  gradient?: GradientColors;
  style?: PressableStyle;
};

/**
 * What is left in rest is spread after the defaults for role, label, state and slop, so a caller
 * can replace those, but not the handling of disabled, onPress and style.
 */
export const Button = ({
  type = 'primary',
  size = 'L',
  leftIcon,
  rightIcon,
  disabled,
  children,
  isLoading = false,
  loadingText,
  loaderType,
  gradient,
  onPress,
  style,
  ...rest
}: ButtonProps) => {
  const { theme, GradientComponent } = useTheme();
  const styles = useStyles();
  // Stays 0 when the button is loading from its first layout, and then sets no minimum.
  const [labelledWidth, setLabelledWidth] = useState(0);

  // Both the minimum height and the measure for the slop: a height of 36 would give (44 - 36) / 2
  // = 4 on each side, and from 44 up it is 0.
  const height = size === 'L' ? theme.componentSizeL : theme.componentSizeM;
  const box = {
    style: [
      styles.box,
      styles[type],
      { minHeight: height, minWidth: isLoading ? labelledWidth : 0 },
      disabled && styles.faded,
    ],
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      // A width taken while loading could come from a loadingText longer than the label, and would
      // then hold as the minimum even after that text got shorter.
      if (!isLoading) setLabelledWidth(nativeEvent.layout.width);
    },
  };
  const content = { type, size, leftIcon, rightIcon, isLoading, loadingText, loaderType };

  return (
    <Pressable
      accessibilityRole="button"
      // A spinner has no name of its own.
      accessibilityLabel={
        isLoading && typeof children === 'string' ? loadingText || children : undefined
      }
      accessibilityState={{ disabled: !!disabled, busy: isLoading }}
      hitSlop={touchSlop(height)}
      {...rest}
      disabled={disabled}
      onPress={(event) => {
        // Holding the press back here, not through disabled, leaves a loading button at full
        // opacity and announced as busy.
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
          <ButtonContent {...content} isPressed={pressed} isDisabled={!!disabled}>
            {children}
          </ButtonContent>
        );
        // Both wrappers take the same box props, so size and measuring don't depend on whether the
        // theme has a gradient.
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

/**
 * Shared by container and box, so that the outer ground and the inner border follow the same
 * corners.
 */
const RADIUS = 28;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    container: { borderRadius: RADIUS },
    primaryContainer: { backgroundColor: theme.colorPrimary },
    secondaryContainer: {},
    textContainer: { alignSelf: 'center' },
    primaryPressed: { ...theme.shadows.shadowPrimary },
    // Android casts no shadow from a view without a ground.
    secondaryPressed: { ...theme.shadows.shadowPrimary, backgroundColor: theme.colorBase },
    textPressed: {},
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: RADIUS,
    },
    primary: { paddingHorizontal: theme.spacingM },
    secondary: {
      paddingHorizontal: theme.spacingM,
      borderWidth: 2,
      borderColor: theme.colorPrimary,
      backgroundColor: theme.colorBase,
    },
    text: { paddingHorizontal: theme.spacingXS },
    faded: { opacity: 0.5 },
  }),
);
