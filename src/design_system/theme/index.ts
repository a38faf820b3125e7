export { DesignSystemProvider, themedStyles, useTheme } from './DesignSystemProvider';
export { isRTLEnabled, textSide } from './direction';
export { themeFactory, toastThemeFactory } from './themeFactory';
export { DEFAULT_THEME, THEME_CORE, THEME_DARK, THEME_LIGHT } from './tokens';
export type * from './types';
