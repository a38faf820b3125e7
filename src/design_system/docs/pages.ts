import type { ComponentType } from 'react';

import type { DesignSystemPageName } from './DesignSystemPageName';

/** Loads a page's file when the page is opened; the file exports the page and nothing else. */
export type PageLoader = () => Promise<Record<string, ComponentType>>;

export const pages: Record<DesignSystemPageName, PageLoader> = {
  Alert: () => import('./pages/AlertPage'),
  AutoComplete: () => import('./pages/AutocompletePage'),
  Battery: () => import('./pages/BatteryPage'),
  BottomDrawer: () => import('./pages/BottomDrawerPage'),
  Button: () => import('./pages/ButtonPage'),
  ButtonIcon: () => import('./pages/ButtonIconPage'),
  ChargeSessionChart: () => import('./pages/ChargeSessionChartPage'),
  Checkbox: () => import('./pages/CheckboxPage'),
  Connector: () => import('./pages/ConnectorPage'),
  ConnectorBox: () => import('./pages/ConnectorBoxPage'),
  Flashlight: () => import('./pages/FlashlightPage'),
  HomeCharger: () => import('./pages/HomeChargerPage'),
  Icon: () => import('./pages/IconPage'),
  IconCircle: () => import('./pages/IconCirclePage'),
  Input: () => import('./pages/InputPage'),
  Introduction: () => import('./pages/IntroductionPage'),
  Item: () => import('./pages/ItemPage'),
  ItemsGroup: () => import('./pages/ItemsGroupPage'),
  Loader: () => import('./pages/LoaderPage'),
  Main: () => import('./pages/MainPage'),
  MainNav: () => import('./pages/MainNavPage'),
  MapMarkers: () => import('./pages/MapMarkersPage'),
  Modal: () => import('./pages/ModalPage'),
  PricingPeriodsChart: () => import('./pages/PricingPeriodsChartPage'),
  RadioButton: () => import('./pages/RadioButtonPage'),
  SelectBox: () => import('./pages/SelectBoxPage'),
  Separator: () => import('./pages/SeparatorPage'),
  Skeleton: () => import('./pages/SkeletonPage'),
  Slider: () => import('./pages/SliderPage'),
  SpacingComponent: () => import('./pages/SpacingComponentPage'),
  Table: () => import('./pages/TablePage'),
  TableList: () => import('./pages/TableListPage'),
  Theme: () => import('./pages/ThemePage'),
  Toast: () => import('./pages/ToastPage'),
  Toggle: () => import('./pages/TogglePage'),
  TopBar: () => import('./pages/TopBarPage'),
  Typography: () => import('./pages/TypographyPage'),
};

/** Whole screens that pages lead to; the index doesn't list them. */
export const demos: Record<string, PageLoader> = {
  BottomNavigationDemo: () => import('./pages/BottomNavigationDemo'),
  MapDemo: () => import('./pages/MapDemo'),
  TopBarDemo: () => import('./pages/TopBarDemo'),
};
