import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Typography } from '@/design_system/components';
import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';

import { readTypedCode } from './readTypedCode';

interface CodeInputProps {
  value: string;
  onChange: (code: string) => void;
  /** Called each time that the last cell is filled. */
  onComplete: (code: string) => void;
  cells: number;
  label: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
}

/**
 * Takes a code of digits, one in each cell. Under the cells lies one text field, whose own text can't be
 * seen. A press on a digit empties its cell and those after it.
 */
export const CodeInput = ({
  value,
  onChange,
  onComplete,
  cells,
  label,
  disabled = false,
  style,
  ref,
}: CodeInputProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current!);

  const takeText = (text: string) => {
    const code = readTypedCode(text, value, cells);
    if (code === value) return;
    onChange(code);
    if (code.length === cells) onComplete(code);
  };

  const typeAnewFrom = (index: number) => {
    onChange(value.slice(0, index));
    field.current?.focus();
  };

  return (
    <View style={[styles.cells, disabled && styles.faded, style]}>
      <TextInput
        ref={field}
        aria-label={label}
        value={value}
        onChangeText={takeText}
        editable={!disabled}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        maxFontSizeMultiplier={theme.maxFontSizeScale}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        caretHidden
        selectionColor="transparent"
        style={styles.field}
      />
      {Array.from({ length: cells }, (_, index) => (
        <Pressable
          key={index}
          aria-hidden
          accessible={false}
          tabIndex={-1}
          disabled={disabled}
          onPress={() => typeAnewFrom(index)}
          style={[
            styles.cell,
            index >= value.length && styles.empty,
            isFocused && index === value.length && styles.next,
          ]}
        >
          <Typography type="h1">{value[index]}</Typography>
        </Pressable>
      ))}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    // Digits are read from left to right in every language.
    cells: { flexDirection: isRTLEnabled() ? 'row-reverse' : 'row', gap: theme.spacingXXS },
    cell: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 48,
      borderWidth: 1,
      borderRadius: theme.roundnessBorderRadius,
      borderColor: theme.color3,
      backgroundColor: theme.color1,
    },
    // The press reaches the text field, where a long one pastes.
    empty: { pointerEvents: 'none' },
    next: { borderColor: theme.colorPrimary, backgroundColor: theme.color2 },
    faded: { opacity: 0.5 },
    field: {
      position: 'absolute',
      inset: 0,
      // So small that a press anywhere puts the cursor behind the last digit.
      fontSize: 1,
      color: 'transparent',
      // Browsers would draw a ring of their own around the cells.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
  }),
);
