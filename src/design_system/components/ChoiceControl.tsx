import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { themedStyles } from '@/design_system/theme';
import { keys } from '@/platform/keys';

import { ErrorMessage } from './ErrorMessage';
import { touchSlop } from './pressable';
import { Typography } from './Typography';

/** What checkbox, radio button and toggle have in common. */
export interface ChoiceProps extends Omit<ViewProps, 'children' | 'role'> {
  label?: string;
  checked?: boolean;
  disabled?: boolean;
  /** Shown above the control unless it is disabled. */
  errorMessage?: string;
  /** Of the pressable row; `containerTestID` is that of the whole. */
  testID?: string;
  containerTestID?: string;
}

interface ChoiceControlProps extends ChoiceProps {
  role: 'checkbox' | 'radio' | 'switch';
  /** Of the pressable row, which grows with a long label. */
  height?: number;
  onPress?: () => void;
  /** The drawing that shows the state. */
  children: ReactNode;
}

const GLYPH_SIDE = 32;

/** A control of two states with its label. The caller keeps the state. */
export const ChoiceControl = ({
  role,
  height,
  label,
  checked = false,
  disabled = false,
  errorMessage,
  onPress,
  testID,
  containerTestID,
  'aria-label': name = label,
  children,
  ...rest
}: ChoiceControlProps) => {
  const styles = useStyles();
  return (
    <View {...rest} testID={containerTestID}>
      {!!errorMessage && !disabled && <ErrorMessage>{errorMessage}</ErrorMessage>}
      <Pressable
        role={role}
        aria-label={name}
        aria-checked={checked}
        disabled={disabled}
        hitSlop={touchSlop(height ?? GLYPH_SIDE)}
        onPress={onPress}
        {...keys.keyActions({ ' ': !disabled && onPress })}
        testID={testID}
        style={[styles.row, { minHeight: height }]}
      >
        {children}
        {!!label && (
          <Typography
            type="controlLarge"
            bold={checked}
            style={[styles.label, disabled && styles.disabled]}
          >
            {label}
          </Typography>
        )}
      </Pressable>
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    label: { flexGrow: 1, flexShrink: 1 },
    disabled: { color: theme.colorTextMuted },
  }),
);
