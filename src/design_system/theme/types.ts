import type { ComponentType } from 'react';

import type { GradientViewProps } from '@/platform/drawing';

export type LoaderType =
  | 'flow'
  | 'bounce'
  | 'pulse'
  | 'swing'
  | 'chase'
  | 'wave'
  | 'circle'
  | 'circleFade'
  | 'grid'
  | 'fold';

export type GradientColors = GradientViewProps['colors'];

export interface ThemeShadow {
  shadowColor: string;
  shadowOffset: { width: number; height: number };
  shadowOpacity: number;
  shadowRadius: number;
  /** The depth on Android. */
  elevation: number;
}

export interface ThemeCore {
  componentSizeXS: number;
  componentSizeS: number;
  componentSizeM: number;
  componentSizeL: number;
  spacingItemsGroup: number;
  spacingXXS: number;
  spacingXS: number;
  spacingS: number;
  spacingM: number;
  spacingL: number;
  maxFontSizeScale: number;
  roundnessBorderRadius: number;
  overlayBackgroundColor: string;
}

/** A text style's tokens: its name followed by `FontFamily` and by `FontSize`. */
export type TextStyleToken =
  | 'fontsHeadingsH1'
  | 'fontsHeadingsH2'
  | 'fontsBodyBig'
  | 'fontsBodySmall'
  | 'fontsSmallTextTiny'
  | 'fontsSmallTextMiniature'
  | 'fontsControlsLarge'
  | 'fontsControlsSmall';

type TextStyleFonts = Record<`${TextStyleToken}FontFamily`, string> &
  Record<`${TextStyleToken}FontSize`, number>;

export type ThemeFonts = TextStyleFonts & {
  fontFamily: string;
  fontFamilyRegular: string;
  fontFamilyMedium: string;
  fontFamilySemiBold: string;
  fontFamilyBold: string;
  fontFamilyExtraBold: string;
};

export interface ThemePalette {
  loaderType: LoaderType;
  gradientPrimary: GradientColors;
  colorPrimary: string;
  colorBase: string;
  color1: string;
  color2: string;
  color3: string;
  colorTextOnPrimary: string;
  colorTextNormal: string;
  colorTextMuted: string;
  colorSuccess: string;
  colorWarning: string;
  colorDanger: string;
  colorInfo: string;
  colorSuccess30: string;
  colorWarning30: string;
  colorDanger30: string;
  colorInfo30: string;
  /** An operator that replaces the record may leave one of them out: no shadow is drawn then. */
  shadows: { shadowPrimary?: ThemeShadow; shadowSecondary?: ThemeShadow };
  fonts: ThemeFonts;
}

/** What an operator's build and the driver's choice say about the theme. */
export type ThemeConfiguration = Partial<ThemeCore> & {
  /** "LIGHT", "DARK" or another value, which gives the plain dark theme. */
  theme?: string;
  light?: Partial<ThemePalette>;
  dark?: Partial<ThemePalette>;
};

export type FontsConfiguration = Partial<TextStyleFonts & Pick<ThemeFonts, 'fontFamily'>>;

/** The record that every component reads; it also carries what its configuration holds. */
export type Theme = ThemeCore & ThemePalette & Pick<ThemeConfiguration, 'theme'>;

export type GradientComponent = ComponentType<GradientViewProps>;
