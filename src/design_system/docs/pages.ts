import type { ComponentType } from 'react';

import type { DesignSystemPageName } from './DesignSystemPageName';

/** Loads a page's file when the page is opened; the file exports the page and nothing else. */
export type PageLoader = () => Promise<Record<string, ComponentType>>;

export const pages: Partial<Record<DesignSystemPageName, PageLoader>> = {
  Main: () => import('./pages/MainPage'),
  Battery: () => import('./pages/BatteryPage'),
  Button: () => import('./pages/ButtonPage'),
  Checkbox: () => import('./pages/CheckboxPage'),
  Connector: () => import('./pages/ConnectorPage'),
  ConnectorBox: () => import('./pages/ConnectorBoxPage'),
  Flashlight: () => import('./pages/FlashlightPage'),
  HomeCharger: () => import('./pages/HomeChargerPage'),
  Icon: () => import('./pages/IconPage'),
  IconCircle: () => import('./pages/IconCirclePage'),
  Input: () => import('./pages/InputPage'),
  MapMarkers: () => import('./pages/MapMarkersPage'),
  RadioButton: () => import('./pages/RadioButtonPage'),
  Toggle: () => import('./pages/TogglePage'),
  Typography: () => import('./pages/TypographyPage'),
};
