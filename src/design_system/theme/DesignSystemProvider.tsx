import { createContext, useMemo, type ReactNode } from 'react';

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
