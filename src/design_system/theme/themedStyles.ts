import type { Theme } from './types';
import { useTheme } from './useTheme';

/** Gives a hook for styles made of the theme's tokens; they are built once for each theme. */
export const themedStyles = <Styles>(build: (theme: Theme) => Styles) => {
  const builtStyles = new WeakMap<Theme, Styles>();

  return function useThemedStyles(): Styles {
    const { theme } = useTheme();
    const known = builtStyles.get(theme);
    if (known) return known;
    const styles = build(theme);
    builtStyles.set(theme, styles);
    return styles;
  };
};
