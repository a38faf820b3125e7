export { DesignSystemProvider } from './DesignSystemProvider';
export { textSide } from './textSide';
export { themedStyles } from './themedStyles';
export { themeFactory } from './themeFactory';
export { DEFAULT_THEME, THEME_CORE, THEME_DARK, THEME_LIGHT } from './tokens';
export type * from './types';
export { useTheme } from './useTheme';
