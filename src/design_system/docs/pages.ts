import type { ComponentType } from 'react';

import type { DesignSystemPageName } from './DesignSystemPageName';

/** Loads a page's file when the page is opened; the file exports the page and nothing else. */
export type PageLoader = () => Promise<Record<string, ComponentType>>;

export const pages: Partial<Record<DesignSystemPageName, PageLoader>> = {
  AutoComplete: () => import('./pages/AutocompletePage'),
  Battery: () => import('./pages/BatteryPage'),
  Button: () => import('./pages/ButtonPage'),
  ButtonIcon: () => import('./pages/ButtonIconPage'),
  Checkbox: () => import('./pages/CheckboxPage'),
  Connector: () => import('./pages/ConnectorPage'),
  ConnectorBox: () => import('./pages/ConnectorBoxPage'),
  Flashlight: () => import('./pages/FlashlightPage'),
  HomeCharger: () => import('./pages/HomeChargerPage'),
  Icon: () => import('./pages/IconPage'),
  IconCircle: () => import('./pages/IconCirclePage'),
  Input: () => import('./pages/InputPage'),
  Introduction: () => import('./pages/IntroductionPage'),
  Main: () => import('./pages/MainPage'),
  MapMarkers: () => import('./pages/MapMarkersPage'),
  RadioButton: () => import('./pages/RadioButtonPage'),
  Separator: () => import('./pages/SeparatorPage'),
  SpacingComponent: () => import('./pages/SpacingComponentPage'),
  Theme: () => import('./pages/ThemePage'),
  Toggle: () => import('./pages/TogglePage'),
  TopBar: () => import('./pages/TopBarPage'),
  Typography: () => import('./pages/TypographyPage'),
};

/** Whole screens that pages lead to; the index doesn't list them. */
export const demos: Record<string, PageLoader> = {
  TopBarDemo: () => import('./pages/TopBarDemo'),
};
