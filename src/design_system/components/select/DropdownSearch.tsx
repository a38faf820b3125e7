/*
 * A text field for a dropdown's search that takes the focus as soon as it appears, which
 * DropdownList relies on when it leaves its rows unfocused.
 */
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { getTypographyTypeStyle } from '@/design_system/components/Typography';
import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';

interface DropdownSearchProps extends TextInputProps {
  /**
   * Called on a click in browsers and when a press begins on phones.
   */
  onTouch?: () => void;
}

/** Takes the text that the entries of an open dropdown are searched for. */
export const DropdownSearch = ({ onTouch, style, ...rest }: DropdownSearchProps) => {
  const { theme } = useTheme();
  const styles = useStyles();
  // The caller's props come after the defaults and can replace them; its style is merged last
  // instead.
  return (
    <TextInput
      autoFocus
      autoCorrect={false}
      maxFontSizeMultiplier={theme.maxFontSizeScale}
      placeholderTextColor={theme.colorTextMuted}
      {...(Platform.OS === 'web' ? { onClick: onTouch } : { onPressIn: onTouch })}
      {...rest}
      style={[styles.field, { textAlign: isRTLEnabled() ? 'right' : 'left' }, style]}
    />
  );
};

/**
 * No vertical padding, as Android's own would crowd the text in a low field.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    field: {
      ...getTypographyTypeStyle(theme, 'controlLarge'),
      paddingHorizontal: 7,
      paddingVertical: 0,
      color: theme.colorTextNormal,
      // Browsers would draw a ring of their own.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
  }),
);
