/*
 * Renders text in a named style from the theme, and offers the same styles as plain objects. A
 * table ties each name to a font token and a line height, and one function turns an entry into a
 * text style. The component builds its style sheet through that function, so both ways give the
 * same font. Colour, alignment, bold and underline are added by the component alone.
 */
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import {
  textSide,
  themedStyles,
  useTheme,
  type TextStyleToken,
  type Theme,
} from '@/design_system/theme';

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
  const { theme } = useTheme();
  const styles = useStyles();
  // The limit on font scaling comes after `rest`, so a caller cannot change it. Bold has to follow
  // the type's style because it replaces the font family; the caller's `style` comes last and can
  // override all of these.
  return (
    <Text
      {...rest}
      maxFontSizeMultiplier={theme.maxFontSizeScale}
      style={[styles[type], bold && styles.bold, underline && styles.underline, styles.text, style]}
    />
  );
};

/**
 * Source of the allowed `type` names. A new entry also needs its line in `useStyles`, where the
 * component looks the style up by the same name.
 */
const TYPES = {
  h1: { token: 'fontsHeadingsH1', lineHeight: 27 },
  h2: { token: 'fontsHeadingsH2', lineHeight: 19 },
  bodyBig: { token: 'fontsBodyBig', lineHeight: 19 },
  bodySmall: { token: 'fontsBodySmall', lineHeight: 16 },
  tiny: { token: 'fontsSmallTextTiny', lineHeight: 12 },
  miniature: { token: 'fontsSmallTextMiniature', lineHeight: 10 },
  controlLarge: { token: 'fontsControlsLarge', lineHeight: 19 },
  controlSmall: { token: 'fontsControlsSmall', lineHeight: 16 },
} as const satisfies Record<string, { token: TextStyleToken; lineHeight: number }>;

type TypographyType = keyof typeof TYPES;

/** A text style on its own, for components that style a platform text field. */
export const getTypographyTypeStyle = (
  { fonts }: Theme,
  type: TypographyType = 'bodyBig',
): TextStyle => {
  // The types rule this out, but a name from untyped code gives an empty style instead of failing
  // on the destructuring below.
  if (!(type in TYPES)) return {};
  const { token, lineHeight } = TYPES[type];
  // The token is the first part of two font keys: 'h2' reads `fontsHeadingsH2FontFamily` and
  // `fontsHeadingsH2FontSize`, and takes its line height of 19 from the table.
  return {
    fontFamily: fonts[`${token}FontFamily`],
    fontSize: fonts[`${token}FontSize`],
    fontStyle: 'normal',
    lineHeight,
  };
};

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
