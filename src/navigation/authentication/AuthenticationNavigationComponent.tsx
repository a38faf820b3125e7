import { createDrawerNavigator } from '@react-navigation/drawer';

import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';

import { AuthenticationNavigationComponentStack } from './AuthenticationNavigationComponentStack';

const Drawer = createDrawerNavigator<AppParamList>();

/** What a driver sees who is not signed in. Nothing opens the drawer: links know its route. */
export const AuthenticationNavigationComponent = () => (
  <Drawer.Navigator
    drawerContent={() => null}
    screenOptions={{ headerShown: false, swipeEnabled: false }}
  >
    <Drawer.Screen
      name={ScreenName.AuthDrawer}
      getComponent={() => AuthenticationNavigationComponentStack}
    />
  </Drawer.Navigator>
);
