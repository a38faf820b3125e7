/*
 * Maps names to functions that import a documentation screen on demand, so these tables pull in no
 * screen module until its loader is called. A caller looks up a name, awaits the loader and gets
 * the bare component, picked from the module's named exports. Regular pages and demo screens sit
 * in separate tables, and only the first is keyed by DesignSystemPageName. Nothing here catches a
 * failed import: the promise rejects and the caller has to handle it.
 */
import type { ComponentType } from 'react';

import type { DesignSystemPageName } from './DesignSystemPageName';

/** Loads a page's file when the page is opened. */
export type PageLoader = () => Promise<ComponentType>;

/**
 * Record demands an entry for each DesignSystemPageName, so a new name without a loader fails the
 * type check. Keep the paths literal strings, since bundlers read them to find the modules to
 * split off.
 */
export const pages: Record<DesignSystemPageName, PageLoader> = {
  Alert: async () => (await import('./pages/AlertPage')).AlertPage,
  AutoComplete: async () => (await import('./pages/AutocompletePage')).AutocompletePage,
  Battery: async () => (await import('./pages/BatteryPage')).BatteryPage,
  BottomDrawer: async () => (await import('./pages/BottomDrawerPage')).BottomDrawerPage,
  Button: async () => (await import('./pages/ButtonPage')).ButtonPage,
  // The export read here is named IconPage, as in the Flashlight and Icon modules; the path alone
  // tells the three apart.
  ButtonIcon: async () => (await import('./pages/ButtonIconPage')).IconPage,
  ChargeSessionChart: async () =>
    (await import('./pages/ChargeSessionChartPage')).ChargeSessionChartPage,
  Checkbox: async () => (await import('./pages/CheckboxPage')).CheckboxPage,
  Connector: async () => (await import('./pages/ConnectorPage')).ConnectorPage,
  ConnectorBox: async () => (await import('./pages/ConnectorBoxPage')).ConnectorBoxPage,
  Flashlight: async () => (await import('./pages/FlashlightPage')).IconPage,
  HomeCharger: async () => (await import('./pages/HomeChargerPage')).HomeChargerPage,
  Icon: async () => (await import('./pages/IconPage')).IconPage,
  IconCircle: async () => (await import('./pages/IconCirclePage')).IconCirclePage,
  Input: async () => (await import('./pages/InputPage')).InputPage,
  Introduction: async () => (await import('./pages/IntroductionPage')).IntroductionPage,
  Item: async () => (await import('./pages/ItemPage')).ItemPage,
  ItemsGroup: async () => (await import('./pages/ItemsGroupPage')).ItemsGroupPage,
  Loader: async () => (await import('./pages/LoaderPage')).LoaderPage,
  Main: async () => (await import('./pages/MainPage')).MainPage,
  MainNav: async () => (await import('./pages/MainNavPage')).MainNavPage,
  MapMarkers: async () => (await import('./pages/MapMarkersPage')).MapMarkersPage,
  Modal: async () => (await import('./pages/ModalPage')).ModalPage,
  PricingPeriodsChart: async () =>
    (await import('./pages/PricingPeriodsChartPage')).PricingPeriodsChartPage,
  RadioButton: async () => (await import('./pages/RadioButtonPage')).RadioButtonPage,
  SelectBox: async () => (await import('./pages/SelectBoxPage')).SelectBoxPage,
  Separator: async () => (await import('./pages/SeparatorPage')).SeparatorPage,
  Skeleton: async () => (await import('./pages/SkeletonPage')).SkeletonPage,
  Slider: async () => (await import('./pages/SliderPage')).SliderPage,
  SpacingComponent: async () => (await import('./pages/SpacingComponentPage')).SpacingComponentPage,
  Table: async () => (await import('./pages/TablePage')).TablePage,
  TableList: async () => (await import('./pages/TableListPage')).TableListPage,
  Theme: async () => (await import('./pages/ThemePage')).ThemePage,
  Toast: async () => (await import('./pages/ToastPage')).ToastPage,
  Toggle: async () => (await import('./pages/TogglePage')).TogglePage,
  TopBar: async () => (await import('./pages/TopBarPage')).TopBarPage,
  Typography: async () => (await import('./pages/TypographyPage')).TypographyPage,
};

/** Whole screens that pages lead to; the index doesn't list them. */
export const demos: Record<string, PageLoader> = {
  // Keys are plain strings in this table, so an unknown name passes as a key and yields undefined
  // at run time.
  BottomNavigationDemo: async () => (await import('./pages/MainNavPage')).BottomNavigationDemo,
  MapDemo: async () => (await import('./pages/MapDemo')).MapDemo,
  // Comes from the same module as the TopBar page, so opening either one loads the code of both.
  TopBarDemo: async () => (await import('./pages/TopBarPage')).TopBarDemo,
};
