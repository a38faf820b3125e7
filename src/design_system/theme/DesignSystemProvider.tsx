import { createContext, useContext, useMemo, type ReactNode } from 'react';

import { DEFAULT_THEME } from './tokens';
import type { GradientComponent, Theme } from './types';

interface DesignSystem {
  theme: Theme;
  GradientComponent?: GradientComponent;
  /** What screen readers say of pieces that show no text. */
  words: { close: string; loading: string };
}

export const DesignSystemContext = createContext<DesignSystem>({
  theme: DEFAULT_THEME,
  words: { close: 'Close', loading: 'Loading' },
});

type ProviderProps = Omit<DesignSystem, 'words'> &
  Partial<Pick<DesignSystem, 'words'>> & { children?: ReactNode };

/** Without `words`, those around it hold. */
export const DesignSystemProvider = ({
  theme,
  GradientComponent,
  words: ownWords,
  children,
}: ProviderProps) => {
  const { words: wordsAround } = useTheme();
  const words = ownWords ?? wordsAround;
  const value = useMemo(
    () => ({ theme, GradientComponent, words }),
    [theme, GradientComponent, words],
  );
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
