/*
 * Holds the map and the start of a charge side by side in a drawer whose content is the map
 * filters. The map's header is the default for its routes. The start screen replaces it with a
 * title and a way back, and the embedded web app screens show none.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { useTranslation } from 'react-i18next';

import { StartChargingSessionScreen } from '@/charging/start-session/StartChargingSessionScreen';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';
import { isRTLEnabled } from '@/design_system/theme';
import { MapFiltersMenu } from '@/public-charging/filters/MapFiltersMenu';
import { PublicChargingScreen } from '@/public-charging/map/PublicChargingScreen';
import { MapDrawerHeader } from '@/public-charging/place-search/MapDrawerHeader';

import { EmbeddedWebAppErrorScreen } from '../embedded-web-app/EmbeddedWebAppErrorScreen';
import { EmbeddedWebAppScreen } from '../embedded-web-app/EmbeddedWebAppScreen';
import { HeaderTitleBack } from '../headers/HeaderTitleBack';
import { screenLayout } from './screenLayout';
import { useDrawerOptions } from './useDrawerOptions';

/**
 * A navigator apart from the main menu's drawer. The filters menu receives this one's navigation,
 * so what it does there concerns the filters drawer first.
 */
const Drawer = createDrawerNavigator<AppParamList>();

/** The map, with its filters at the end of the screen. */
export const PublicChargingDrawerNavigationComponent = () => {
  const { t } = useTranslation();
  // Spread first, so the position set after it wins. The end of the screen is the left side in
  // right-to-left languages.
  const drawerOptions = useDrawerOptions();
  return (
    <Drawer.Navigator
      screenLayout={screenLayout}
      drawerContent={({ navigation }) => <MapFiltersMenu navigation={navigation} />}
      screenOptions={{
        ...drawerOptions,
        drawerPosition: isRTLEnabled() ? 'left' : 'right',
        // Gets none of the navigator's props, so route and title do not reach it from here.
        header: () => <MapDrawerHeader />,
      }}
    >
      <Drawer.Screen name={ScreenName.PublicCharging} getComponent={() => PublicChargingScreen} />
      <Drawer.Screen
        name={ScreenName.StartChargingSession}
        getComponent={() => StartChargingSessionScreen}
        options={{
          title: t('session:start.title'),
          // Takes navigation out of the props and passes on the rest. With no backBehavior set,
          // going back in a drawer leads to its first route, so the map has to stay first.
          header: ({ navigation, ...props }) => (
            <HeaderTitleBack {...props} onBackPress={navigation.goBack} />
          ),
        }}
      />
      <Drawer.Screen
        name={ScreenName.EmbeddedWebApp}
        getComponent={() => EmbeddedWebAppScreen}
        options={{ headerShown: false }}
      />
      <Drawer.Screen
        name={ScreenName.EmbeddedWebAppError}
        getComponent={() => EmbeddedWebAppErrorScreen}
        options={{ headerShown: false }}
      />
    </Drawer.Navigator>
  );
};
