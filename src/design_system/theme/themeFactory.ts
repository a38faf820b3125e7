/*
 * Puts together the record of tokens that components read. In `themeFactory` later spreads win:
 * the scaled sizes must follow the raw configuration, or its unscaled numbers would stand, and
 * `fonts` comes last and replaces the palette's. Spacing and component sizes scale with the
 * window's height, font sizes with its width. Toasts start from the default theme instead and take
 * just the bold family from the operator's fonts.
 */
import { normalizeSize } from './normalizeSize';
import { DEFAULT_THEME, THEME_CORE, THEME_DARK, THEME_LIGHT } from './tokens';
import type {
  FontsConfiguration,
  TextStyleToken,
  Theme,
  ThemeConfiguration,
  ThemeCore,
  ThemeFonts,
  ThemePalette,
} from './types';

const TEXT_STYLES: TextStyleToken[] = [
  'fontsHeadingsH1',
  'fontsHeadingsH2',
  'fontsBodyBig',
  'fontsBodySmall',
  'fontsSmallTextTiny',
  'fontsSmallTextMiniature',
  'fontsControlsLarge',
  'fontsControlsSmall',
];

/**
 * Tokens left out here, such as `roundnessBorderRadius`, reach the theme as configured, the same
 * on each phone.
 */
const SCALED_SIZES = [
  'spacingXXS',
  'spacingXS',
  'spacingS',
  'spacingM',
  'spacingL',
  'componentSizeXS',
  'componentSizeS',
  'componentSizeM',
  'componentSizeL',
] as const satisfies (keyof ThemeCore)[];

/** The theme in force: core tokens, the operator's configuration, the chosen palette, scaled sizes. */
export const themeFactory = (
  configuration: ThemeConfiguration,
  fonts?: FontsConfiguration,
): Theme => ({
  ...THEME_CORE,
  ...configuration,
  ...applyThemeOverrides(configuration),
  ...scaleSizes(configuration),
  fonts: nameFonts(fonts),
});

/** The same by day and by night. Of the fonts only the operator's own is sure to be there. */
export const toastThemeFactory = (fonts?: FontsConfiguration): Theme => ({
  ...DEFAULT_THEME,
  fonts: { ...DEFAULT_THEME.fonts, fontFamilyBold: nameFonts(fonts).fontFamilyBold },
});

const applyThemeOverrides = ({ theme, light, dark }: ThemeConfiguration): ThemePalette => {
  // A shallow merge: an overriding field replaces the palette's whole value, nested records
  // included. A missing `light` spreads to nothing.
  if (theme === 'LIGHT') return { ...THEME_LIGHT, ...light };
  // A configuration without a `theme` ends here too, and its `dark` overrides are then passed
  // over.
  return theme === 'DARK' ? { ...THEME_DARK, ...dark } : THEME_DARK;
};

const scaleSizes = (configuration: ThemeConfiguration) => {
  // The cast holds once the loop has filled in each name of `SCALED_SIZES`.
  const sizes = {} as Pick<ThemeCore, (typeof SCALED_SIZES)[number]>;
  for (const name of SCALED_SIZES) {
    // The operator's number is scaled like the default. On iOS with a window 896 high, 44 becomes
    // 44 * 896 / 812 = 48.6 and ends as 49.
    sizes[name] = normalizeSize(configuration[name] ?? THEME_CORE[name], true);
  }
  return sizes;
};

const nameFonts = (configuration: FontsConfiguration = {}): ThemeFonts => {
  // `||` rather than `??`, so an empty name falls back to the default family too.
  const fontFamily = configuration.fontFamily || DEFAULT_THEME.fonts.fontFamily;
  const fonts: ThemeFonts = {
    ...DEFAULT_THEME.fonts,
    fontFamily,
    fontFamilyRegular: `${fontFamily}-Regular`,
    fontFamilyMedium: `${fontFamily}-Medium`,
    fontFamilySemiBold: `${fontFamily}-Semibold`,
    fontFamilyBold: `${fontFamily}-Bold`,
    fontFamilyExtraBold: `${fontFamily}-Extrabold`,
  };
  // Replaces the styles' families and sizes that the spread above copied unchanged from the
  // defaults.
  for (const style of TEXT_STYLES) {
    // The default theme keeps a bare weight in these fields, not a full font name: "Semibold" with
    // the family "Lato" gives "Lato-Semibold".
    const weight = DEFAULT_THEME.fonts[`${style}FontFamily`];
    const size = configuration[`${style}FontSize`] ?? DEFAULT_THEME.fonts[`${style}FontSize`];
    fonts[`${style}FontFamily`] = configuration[`${style}FontFamily`] ?? `${fontFamily}-${weight}`;
    // Scaled by width: 20 in a window 414 wide gives 22.08, which ends as 22 on iOS.
    fonts[`${style}FontSize`] = normalizeSize(size);
  }
  return fonts;
};
