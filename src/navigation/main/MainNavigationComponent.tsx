import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';
import { PaymentsAtBank } from '@/payments/wallet/PaymentsAtBank';

import { useLinks } from '../links/useLinks';
import { HomeDrawerNavigationComponent } from '../navigators/HomeDrawer';
import { screenLayout } from '../navigators/screenLayout';
import { useFetchRequiredInitialData } from './useFetchRequiredInitialData';
import { useSummaryOfGuest } from './useSummaryOfGuest';
import { useWelcome } from './useWelcome';

const Stack = createNativeStackNavigator<AppParamList>();

/** What a driver sees who has signed in or went on without it. */
export const MainNavigationComponent = () => {
  useFetchRequiredInitialData();
  const { hasLedDriver } = useLinks();
  useWelcome(hasLedDriver);
  useSummaryOfGuest();
  return (
    <>
      <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name={ScreenName.HomeDrawer}
          getComponent={() => HomeDrawerNavigationComponent}
        />
      </Stack.Navigator>
      <PaymentsAtBank />
    </>
  );
};
