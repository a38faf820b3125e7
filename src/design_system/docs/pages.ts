import type { ComponentType } from 'react';

import type { DesignSystemPageName } from './DesignSystemPageName';

/** Loads a page's file when the page is opened; the file exports the page and nothing else. */
export type PageLoader = () => Promise<Record<string, ComponentType>>;

export const pages: Partial<Record<DesignSystemPageName, PageLoader>> = {
  Main: () => import('./pages/MainPage'),
  Checkbox: () => import('./pages/CheckboxPage'),
  RadioButton: () => import('./pages/RadioButtonPage'),
  Toggle: () => import('./pages/TogglePage'),
  Typography: () => import('./pages/TypographyPage'),
};
