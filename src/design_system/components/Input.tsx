/*
 * Puts a text field between a caption and an error message, and lays a mark and a password switch
 * over its end. `Input` keeps two states, focus and hidden text: the field's events set the first,
 * `ShowTextSwitch` flips the second. The text itself isn't kept here; the caller's remaining props
 * pass through to the field. The field's padding and the place of the switch come from the same
 * constants, so the two move together.
 */
import { useState, type Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { check, eye, eyeSlash, type IconDefinition } from '@/design_system/icons';
import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';
import { keys } from '@/platform/keys';

import { ErrorMessage } from './ErrorMessage';
import { Icon } from './Icon';
import { getTypographyTypeStyle, Typography } from './Typography';

export interface InputProps extends Omit<TextInputProps, 'style'> {
  label?: string;
  disabled?: boolean;
  error?: boolean;
  /** Shown while `error` is set. */
  errorMessage?: string;
  success?: boolean;
  icon?: IconDefinition;
  /**
   * Without it the field keeps its smallest height of 44, which also holds against a lower value.
   */
  inputHeight?: number;
  /**
   * Leads to the text field; `ref` leads to the whole with caption and message.
   */
  formControlRef?: Ref<TextInput>;
  /** Of the whole; `testID` is that of the text field. */
  containerTestID?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

/** A text field with its caption, its state and what is wrong with it. */
export const Input = ({
  label,
  disabled = false,
  error = false,
  errorMessage,
  success = false,
  icon,
  inputHeight,
  formControlRef,
  containerTestID,
  keyboardType,
  secureTextEntry = false,
  onFocus,
  onBlur,
  testID,
  style,
  ref,
  ...rest
}: InputProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  const [isFocused, setIsFocused] = useState(false);
  // The prop gives the starting value; from then on the switch alone changes it.
  const [isHidden, setIsHidden] = useState(secureTextEntry);

  // An icon and `success` together count as one mark, since `InputMark` then draws the icon and
  // drops the tick.
  const hasMark = !!icon || success;
  // Capitals and correction would spoil an address or a password. Both are set before `rest`, so
  // the caller may override them, while `editable` and `secureTextEntry` after it follow
  // `disabled` and the switch whatever is passed.
  const isPlain = keyboardType === 'email-address' || secureTextEntry;
  return (
    <View ref={ref} testID={containerTestID} style={[styles.container, style]}>
      {!!label && (
        <Typography type="bodySmall" style={[styles.label, disabled && styles.muted]}>
          {label}
        </Typography>
      )}
      <View style={styles.row}>
        <TextInput
          aria-label={label}
          aria-invalid={error}
          accessibilityHint={error ? errorMessage : undefined}
          autoCapitalize={isPlain ? 'none' : undefined}
          autoCorrect={isPlain ? false : undefined}
          maxFontSizeMultiplier={theme.maxFontSizeScale}
          {...rest}
          ref={formControlRef}
          testID={testID}
          keyboardType={keyboardType}
          secureTextEntry={isHidden}
          editable={!disabled}
          placeholderTextColor={theme.colorTextMuted}
          onFocus={(event) => {
            // The caller's handler is called even where a disabled field doesn't take on the
            // focused look.
            if (!disabled) setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.field,
            isFocused && !disabled && styles.focused,
            error && styles.invalid,
            disabled && styles.muted,
            rest.multiline && styles.textArea,
            {
              height: inputHeight,
              paddingEnd: FIELD_PADDING + MARK_WIDTH * (+hasMark + +secureTextEntry),
              textAlign: isRTLEnabled() ? 'right' : 'left',
            },
          ]}
        />
        {secureTextEntry && (
          <ShowTextSwitch
            name={label ?? rest['aria-label'] ?? rest.placeholder}
            isHidden={isHidden}
            end={hasMark ? MARK_WIDTH + 8 : 8}
            onPress={() => setIsHidden(!isHidden)}
          />
        )}
        {hasMark && <InputMark icon={icon} />}
      </View>
      {error && !!errorMessage && (
        <ErrorMessage style={styles.errorMessage}>{errorMessage}</ErrorMessage>
      )}
    </View>
  );
};

const FIELD_PADDING = 7;
/**
 * Room kept at the end of the field for each of mark and switch. The booleans are added as
 * numbers: the padding is 7 with neither, 7 + 28 = 35 with one and 7 + 56 = 63 with both.
 */
const MARK_WIDTH = 28;
/**
 * Widens the touch area around the eye without moving it: the area starts 12 nearer to the end and
 * pads by 12. An eye of 20 gets a width of 44 to press; beside a mark its `end` is 36 and the
 * area's 24.
 */
const EYE_MARGIN = 12;

interface ShowTextSwitchProps {
  name?: string;
  isHidden: boolean;
  /** Distance of the eye from the end of the field. */
  end: number;
  onPress: () => void;
}

/** Shows and hides the text of a password field. */
const ShowTextSwitch = ({ name, isHidden, end, onPress }: ShowTextSwitchProps) => {
  const styles = useStyles();
  return (
    <Pressable
      role="switch"
      aria-label={name}
      aria-checked={!isHidden}
      onPress={onPress}
      {...keys.keyActions({ ' ': onPress })}
      style={[styles.touchArea, { end: end - EYE_MARGIN }]}
    >
      <Icon icon={isHidden ? eyeSlash : eye} />
    </Pressable>
  );
};

/** The field's own icon, or a tick for a valid text. */
const InputMark = ({ icon }: { icon?: IconDefinition }) => {
  const { theme } = useTheme();
  const styles = useStyles();
  if (icon) return <Icon size="M" icon={icon} style={[styles.mark, styles.icon]} />;
  return <Icon icon={check} iconColor={theme.colorSuccess} style={[styles.mark, styles.tick]} />;
};

/**
 * The `top` values centre the marks in a field of 44: 6 + 32 + 6 for an icon, 12 + 20 + 12 for the
 * tick. In a taller field they stay at that distance from its top.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    container: { alignItems: 'flex-start', borderRadius: theme.roundnessBorderRadius },
    label: { marginStart: theme.spacingXXS, marginBottom: 2 },
    muted: { color: theme.colorTextMuted },
    row: { width: '100%' },
    field: {
      ...getTypographyTypeStyle(theme, 'controlLarge'),
      minHeight: 44,
      paddingStart: FIELD_PADDING,
      paddingVertical: 0,
      textAlignVertical: 'center',
      borderWidth: 1,
      borderRadius: theme.roundnessBorderRadius,
      borderColor: theme.color2,
      backgroundColor: theme.color1,
      color: theme.colorTextNormal,
      // Browsers would draw a ring of their own around the focused look.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    // Text is centred on Android only; elsewhere it would touch the border.
    textArea: { paddingVertical: FIELD_PADDING },
    focused: { backgroundColor: theme.color2, borderColor: theme.color3 },
    invalid: { borderColor: theme.colorDanger },
    errorMessage: { marginTop: 2 },
    touchArea: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      justifyContent: 'center',
      paddingHorizontal: EYE_MARGIN,
    },
    // Presses go to the text field.
    mark: { position: 'absolute', end: 8, pointerEvents: 'none' },
    icon: { top: 6 },
    tick: { top: 12 },
  }),
);
