/*
 * Turns a type name into a React Native text style: family and size come from the theme's fonts,
 * the line height from a fixed table.
 */
import type { TextStyle } from 'react-native';

import type { TextStyleToken, Theme } from '@/design_system/theme';

/**
 * A token is the start of two font keys: fontsBodyBig reads fontsBodyBigFontFamily and
 * fontsBodyBigFontSize.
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

export type TypographyType = keyof typeof TYPES;

/** A text style on its own, for components that style a platform text field. */
export const getTypographyTypeStyle = (
  { fonts }: Theme,
  type: TypographyType = 'bodyBig',
): TextStyle => {
  // A name outside the table gets an empty style; otherwise the destructuring below would throw.
  if (!(type in TYPES)) return {};
  const { token, lineHeight } = TYPES[type];
  return {
    fontFamily: fonts[`${token}FontFamily`],
    fontSize: fonts[`${token}FontSize`],
    fontStyle: 'normal',
    lineHeight,
  };
};
