/*
 * Renders what stands inside a button, coloured by the button's type. Loading is decided first and
 * returns early, so icons, underline and fading belong to the label alone. Both branches return
 * fragments, which makes the pieces direct children of the button's row.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '@/design_system/components/icon';
import { Loader } from '@/design_system/components/loader/Loader';
import { Typography } from '@/design_system/components/typography';
import type { IconDefinition } from '@/design_system/icons';
import { useTheme, type LoaderType, type Theme } from '@/design_system/theme';

export type ButtonType = 'primary' | 'secondary' | 'text';

interface ButtonContentProps {
  type: ButtonType;
  size: 'L' | 'M';
  /**
   * Left out when rightIcon is given too: one icon at most is drawn.
   */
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
 * The satisfies clause makes a new type without a colour, or a colour that is no theme key, fail
 * to compile.
 */
const COLORS = {
  primary: 'colorTextOnPrimary',
  secondary: 'colorTextNormal',
  text: 'colorPrimary',
} as const satisfies Record<ButtonType, keyof Theme>;

/** The label with its icon or, while the button loads, the spinner. */
export const ButtonContent = ({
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
  const color = theme[COLORS[type]];
  // Icon and spinner are one step smaller than the button: L gives M, M gives S.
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

  // This comes on top of the fading of the whole box, so a disabled secondary label ends at 0.5 *
  // 0.5 = 0.25, while the other types stay at 0.5.
  const faded = isDisabled && type === 'secondary' && styles.faded;
  const iconProps = { size: smallerSize, iconColor: color } as const;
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

const styles = StyleSheet.create({
  // A label that is too long for its line wraps, and the button grows.
  label: { flexShrink: 1, paddingVertical: 2, textAlign: 'center' },
  faded: { opacity: 0.5 },
});
