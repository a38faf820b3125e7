import type { ComponentType } from 'react';

import type { DesignSystemPageName } from './DesignSystemPageName';

/** Loads a page's file when the page is opened; the file exports the page and nothing else. */
export type PageLoader = () => Promise<Record<string, ComponentType>>;

export const pages: Partial<Record<DesignSystemPageName, PageLoader>> = {
  Main: () => import('./pages/MainPage'),
  Typography: () => import('./pages/TypographyPage'),
};
