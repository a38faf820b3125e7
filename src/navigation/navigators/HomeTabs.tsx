/*
 * Registers the home tabs and leaves their drawing to BottomTabs. The map, session and scan routes
 * exist whether or not the bar shows them, so navigation can still reach them. The help route
 * alone depends on loaded content.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useTranslation } from 'react-i18next';

import { useGetContentQuery } from '@/backend/content/ContentEndpoints';
import { useHasRunningSession } from '@/backend/session';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';
import { useSettings } from '@/core/settings/useSettings';
import type { ContentResponseSchema } from '@/platform/backend-client';
import { ScanQRScreen } from '@/public-charging/scan-qr/ScanQRScreen';

import { InfoScreen } from '../info-center/HelpScreen';
import { ActiveSessionStackComponent } from './ActiveSessionStack';
import { BottomTabs, type TabWithIcon } from './BottomTabs';
import { PublicChargingStackNavigationComponent } from './PublicChargingStack';
import { screenLayout } from './screenLayout';

/**
 * Limited to names that have an icon, so a tab without one is a type error here and not a failure
 * in the bar.
 */
const Tab = createBottomTabNavigator<Pick<AppParamList, TabWithIcon>>();

/** Where drivers spend their time. Who is charging begins with that. */
export const HomeTabsNavigationComponent = () => {
  const { t } = useTranslation();
  // The navigator reads its initial route only when it is first set up. A charge that starts later
  // changes the bar, but this value does not move the driver.
  const hasRunningSession = useHasRunningSession();
  const { hasInfoCenter } = useGetContentQuery(undefined, {
    // Reduced to one boolean, so other changes in the content cause no render here. Before content
    // arrives it is false and the help tab is absent. An empty faq beside a helpCenter with one
    // key gives false || 1 > 0, so the tab appears.
    selectFromResult: ({ data }) => ({ hasInfoCenter: hasInfoCenterContent(data) }),
  });
  // Changes the scan tab's title, not whether the route exists. Without these settings it is
  // undefined and the scanning title is used.
  const { isQRScannerDisabled } = useSettings().features?.qrScanner ?? {};

  return (
    <Tab.Navigator
      screenLayout={screenLayout}
      initialRouteName={
        hasRunningSession ? ScreenName.ActiveSessionStack : ScreenName.PublicChargingStack
      }
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <BottomTabs {...props} renderLabels />}
    >
      <Tab.Screen
        name={ScreenName.PublicChargingStack}
        getComponent={() => PublicChargingStackNavigationComponent}
        options={{ title: t('nav:map-tab-label') }}
      />
      <Tab.Screen
        name={ScreenName.ActiveSessionStack}
        getComponent={() => ActiveSessionStackComponent}
        options={{ title: t('session:running.charging') }}
      />
      <Tab.Screen
        name={ScreenName.ScanQR}
        getComponent={() => ScanQRScreen}
        options={{ title: isQRScannerDisabled ? t('enterCode:title') : t('rfids:tab-label') }}
      />
      {hasInfoCenter && (
        <Tab.Screen
          name={ScreenName.Help}
          getComponent={() => InfoScreen}
          options={{ title: t('info-center:tab-label') }}
        />
      )}
    </Tab.Navigator>
  );
};

/** Whether the operator has told drivers anything that helps. */
const hasInfoCenterContent = (content?: ContentResponseSchema) =>
  !!content?.faq?.length || Object.keys(content?.helpCenter ?? {}).length > 0;
