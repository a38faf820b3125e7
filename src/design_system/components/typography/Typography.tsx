/*
 * Draws a React Native Text in a style picked by type from a sheet built for the theme. Later
 * styles win: the type first, then bold, underline, colour and alignment, and the caller's style
 * last.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';

import { textSide, themedStyles, useTheme } from '@/design_system/theme';

import { getTypographyTypeStyle, type TypographyType } from './getTypographyTypeStyle';

export type TypographyProps = TextProps & {
  type?: TypographyType;
  bold?: boolean;
  underline?: boolean;
};

/** Every text of the app, in one of the theme's eight text styles. */
export const Typography = ({
  type = 'bodyBig',
  bold,
  underline,
  style,
  ...rest
}: TypographyProps) => {
  // maxFontSizeMultiplier comes after the spread props, so a caller can't replace the theme's
  // limit.
  const { theme } = useTheme();
  const styles = useStyles();
  return (
    <Text
      {...rest}
      maxFontSizeMultiplier={theme.maxFontSizeScale}
      style={[styles[type], bold && styles.bold, underline && styles.underline, styles.text, style]}
    />
  );
};

/**
 * The first eight keys must match TypographyType, as they are looked up by it. bold replaces just
 * the family, so size and line height stay those of the type.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    h1: getTypographyTypeStyle(theme, 'h1'),
    h2: getTypographyTypeStyle(theme, 'h2'),
    bodyBig: getTypographyTypeStyle(theme, 'bodyBig'),
    bodySmall: getTypographyTypeStyle(theme, 'bodySmall'),
    tiny: getTypographyTypeStyle(theme, 'tiny'),
    miniature: getTypographyTypeStyle(theme, 'miniature'),
    controlLarge: getTypographyTypeStyle(theme, 'controlLarge'),
    controlSmall: getTypographyTypeStyle(theme, 'controlSmall'),
    bold: { fontFamily: theme.fonts.fontFamilyBold },
    underline: { textDecorationLine: 'underline' },
    text: { color: theme.colorTextNormal, textAlign: textSide.start },
  }),
);
