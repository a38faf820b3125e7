import { createContext, useContext, useMemo, type ReactNode } from 'react';

import { DEFAULT_THEME } from './tokens';
import type { GradientComponent, Theme } from './types';

interface DesignSystem {
  theme: Theme;
  GradientComponent?: GradientComponent;
}

export const DesignSystemContext = createContext<DesignSystem>({ theme: DEFAULT_THEME });

export const DesignSystemProvider = ({
  theme,
  GradientComponent,
  children,
}: DesignSystem & { children?: ReactNode }) => {
  const value = useMemo(() => ({ theme, GradientComponent }), [theme, GradientComponent]);
  return <DesignSystemContext value={value}>{children}</DesignSystemContext>;
};

export const useTheme = () => useContext(DesignSystemContext);

/** Gives a hook for styles made of the theme's tokens; they are built once for each theme. */
export const themedStyles = <Styles,>(build: (theme: Theme) => Styles) => {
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
