/*
 * Checks the theme's sizes, colours and fonts as `themeFactory` puts them together. `loadOn` loads
 * the factory and the tokens anew against a made-up phone, so one run can compare several windows.
 * The size cases load a phone each, while the colour, override and font cases share one whose
 * window is the reference size, where iOS sizes stay unscaled.
 */
import type * as Factory from './themeFactory';
import type * as Tokens from './tokens';
import type { FontsConfiguration, ThemeConfiguration } from './types';

// The window is read when the modules load, so each phone gets modules of its own.
const loadOn = (OS: string, width: number, height: number, density: number) => {
  // The `!` is needed because TypeScript can't see that `isolateModules` runs its callback, and so
  // the assignment, before returning.
  let modules!: typeof Factory & typeof Tokens;
  jest.isolateModules(() => {
    // `doMock` isn't hoisted as `jest.mock` is, so its factory may use this call's arguments. It
    // must come before the modules are loaded.
    jest.doMock('react-native', () => ({
      Platform: { OS },
      Dimensions: { get: () => ({ width, height }) },
      PixelRatio: {
        roundToNearestPixel: (size: number) => Math.round(size * density) / density,
      },
    }));
    // `requireActual` passes over mocks of the named module alone: `normalizeSize`, loaded beneath
    // it, still gets the mocked react-native.
    modules = {
      ...jest.requireActual<typeof Factory>('./themeFactory'),
      ...jest.requireActual<typeof Tokens>('./tokens'),
    };
  });
  // Takes the mock back for later loads; the modules returned keep the window they have already
  // read.
  jest.dontMock('react-native');
  return modules;
};

// The last two rows differ in density alone. On a height of 568, `spacingS` would be 16 * 568 /
// 812 = 11.2, but the lower limit holds it at 14.4. Density 2 makes that 14.5, which rounds to 15;
// density 3 makes it 14.33, which rounds to 14. Android takes 1 off after rounding.
test.each([
  ['ios', 375, 812, 2, { h1: 20, body: 14, spacingS: 16, spacingL: 64, componentSizeL: 44 }],
  ['android', 375, 812, 2, { h1: 19, body: 13, spacingS: 15, spacingL: 63, componentSizeL: 43 }],
  ['ios', 414, 896, 3, { h1: 22, body: 15, spacingS: 18, spacingL: 71, componentSizeL: 49 }],
  ['ios', 320, 568, 2, { h1: 17, body: 12, spacingS: 15, spacingL: 58, componentSizeL: 40 }],
  ['ios', 320, 568, 3, { h1: 17, body: 12, spacingS: 14, spacingL: 58, componentSizeL: 40 }],
])('sizes on %s at %d x %d, density %d', (system, width, height, density, expected) => {
  const { fonts, spacingS, spacingL, componentSizeL } = loadOn(
    system,
    width,
    height,
    density,
  ).themeFactory({ theme: 'LIGHT' });
  expect({
    h1: fonts.fontsHeadingsH1FontSize,
    body: fonts.fontsBodyBigFontSize,
    spacingS,
    spacingL,
    componentSizeL,
  }).toEqual(expected);
});

/**
 * At 375 by 812 both scale factors are 1, so expected sizes below can equal the configured ones.
 */
const { themeFactory, THEME_DARK, THEME_LIGHT } = loadOn('ios', 375, 812, 2);

const light = { colorBase: 'ivory' };
const dark = { colorBase: 'navy' };
// Both palettes are mostly given at once, to show that the one not chosen has no effect. With
// another value even `dark` is passed over.
test.each<[string, ThemeConfiguration, string, string]>([
  ['light with overrides', { theme: 'LIGHT', light, dark }, 'ivory', THEME_LIGHT.colorPrimary],
  ['plain light', { theme: 'LIGHT', dark }, '#FFFFFF', THEME_LIGHT.colorPrimary],
  ['dark with overrides', { theme: 'DARK', light, dark }, 'navy', THEME_DARK.colorPrimary],
  ['another value', { theme: 'USER_SELECTED', light, dark }, '#000000', THEME_DARK.colorPrimary],
])('colours: %s', (_, configuration, colorBase, colorPrimary) => {
  // `colorBase` shows the override, `colorPrimary` that the rest of the palette is still there
  // around it.
  expect(themeFactory(configuration)).toMatchObject({ colorBase, colorPrimary });
});

test('an operator may replace core tokens, and an override replaces its whole field', () => {
  const { shadowPrimary } = THEME_LIGHT.shadows;
  const theme = themeFactory({
    theme: 'LIGHT',
    spacingS: 20,
    roundnessBorderRadius: 4,
    light: { shadows: { shadowPrimary } },
  });
  expect(theme).toMatchObject({ theme: 'LIGHT', spacingS: 20, roundnessBorderRadius: 4 });
  // Palettes are merged one level deep, so the light theme's `shadowSecondary` isn't carried into
  // the operator's record.
  expect(theme.shadows).toEqual({ shadowPrimary });
});

// A style's own family, "Slab", is taken as it stands, without a weight added; the other names are
// still built from "Lato".
test.each<[FontsConfiguration | undefined, string, string, string]>([
  [undefined, 'Inter-Semibold', 'Inter-Regular', 'Inter-Bold'],
  [{ fontFamily: 'Lato' }, 'Lato-Semibold', 'Lato-Regular', 'Lato-Bold'],
  [{ fontFamily: 'Lato', fontsHeadingsH1FontFamily: 'Slab' }, 'Slab', 'Lato-Regular', 'Lato-Bold'],
])('fonts %j', (configuration, h1, body, bold) => {
  expect(themeFactory({ theme: 'LIGHT' }, configuration).fonts).toMatchObject({
    fontsHeadingsH1FontFamily: h1,
    fontsBodyBigFontFamily: body,
    fontFamilyBold: bold,
  });
});
