import type { DrawerNavigationOptions } from '@react-navigation/drawer';

/** What the app's drawers start from. */
export const defaultDrawerNavScreenOptions = {
  headerShown: true,
  drawerType: 'slide',
  swipeEnabled: true,
  drawerStyle: { width: '85%' },
} satisfies DrawerNavigationOptions;
