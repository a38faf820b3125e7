import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContext } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';

import { AcceptPartnerInviteScreen } from '@/auth/partners/AcceptPartnerInviteScreen';
import { TermsOfServiceScreen } from '@/auth/terms/TermsOfServiceScreen';
import { VerifyEmailScreen } from '@/auth/verify-email/VerifyEmailScreen';
import { PaymentsCacheKeys, useDeletePaymentMethodMutation } from '@/backend/payments';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';
import { useTheme } from '@/design_system/theme';
import { RedeemVoucherScreen } from '@/payments/voucher/RedeemVoucherScreen';
import { FavoritesScreen } from '@/public-charging/favourites/FavoritesScreen';
import { LoadingOverlay } from '@/shared/loading-overlay/LoadingOverlay';

import { MenuHeader } from '../headers/MenuHeader';
import { MainMenu } from '../menu/MainMenu';
import { useSystemBarRoom } from '../root/useSystemBarRoom';
import { SettingsScreen } from '../settings/SettingsScreen';
import { ChargingHistoryStackComponent } from './ChargingHistoryStack';
import { defaultDrawerNavScreenOptions } from './defaultDrawerNavScreenOptions';
import { HomeTabsNavigationComponent } from './HomeTabs';
import { MyBalanceStackComponent } from './MyBalanceStack';
import { PaymentsStackComponent } from './PaymentsStack';
import { RfIdStackComponent } from './RfIdStack';
import { SubscriptionsStackComponent } from './SubscriptionsStack';
import { UserProfileStackComponent } from './UserStack';
import { ViewTermsOfServiceStack } from './ViewTermsOfServiceStack';

const Drawer = createDrawerNavigator<AppParamList>();

/** The map with its tabs, and over it the menu with all that it opens. */
export const HomeDrawerNavigationComponent = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const systemBarRoom = useSystemBarRoom();
  const [, { isLoading: isDeletingPaymentMethod }] = useDeletePaymentMethodMutation({
    fixedCacheKey: PaymentsCacheKeys.DELETE_PAYMENT_METHOD,
  });

  return (
    <>
      <Drawer.Navigator
        // The menu lies beside the drawer's screens, and navigates like them.
        drawerContent={({ navigation }) => (
          <NavigationContext.Provider value={navigation as never}>
            <MainMenu />
          </NavigationContext.Provider>
        )}
        screenOptions={{
          ...defaultDrawerNavScreenOptions,
          drawerType: 'front',
          swipeEnabled: false,
          overlayColor: theme.overlayBackgroundColor,
          overlayAccessibilityLabel: t('verify:close-button'),
          header: (props) => <MenuHeader {...props} />,
          sceneStyle: systemBarRoom,
        }}
      >
        <Drawer.Group screenOptions={{ headerShown: false }}>
          <Drawer.Screen
            name={ScreenName.HomeTabs}
            getComponent={() => HomeTabsNavigationComponent}
            // The tabs stand there and leave that room themselves.
            options={{ sceneStyle: undefined }}
          />
          <Drawer.Screen
            name={ScreenName.UserStack}
            getComponent={() => UserProfileStackComponent}
          />
          <Drawer.Screen
            name={ScreenName.PaymentsStack}
            getComponent={() => PaymentsStackComponent}
          />
          <Drawer.Screen
            name={ScreenName.MyBalanceStack}
            getComponent={() => MyBalanceStackComponent}
          />
          <Drawer.Screen
            name={ScreenName.SubscriptionsStack}
            getComponent={() => SubscriptionsStackComponent}
          />
          <Drawer.Screen
            name={ScreenName.ChargingHistoryStack}
            getComponent={() => ChargingHistoryStackComponent}
          />
          <Drawer.Screen
            name={ScreenName.ViewTermsOfServiceStack}
            getComponent={() => ViewTermsOfServiceStack}
          />
          <Drawer.Screen name={ScreenName.RfIdStack} getComponent={() => RfIdStackComponent} />
        </Drawer.Group>
        <Drawer.Screen
          name={ScreenName.Settings}
          getComponent={() => SettingsScreen}
          options={{ title: t('settings:title') }}
        />
        <Drawer.Screen
          name={ScreenName.Favorites}
          getComponent={() => FavoritesScreen}
          options={{ title: t('favorites:title') }}
        />
        <Drawer.Screen
          name={ScreenName.TermsOfService}
          getComponent={() => TermsOfServiceScreen}
          options={{ title: t('terms:title') }}
        />
        <Drawer.Screen
          name={ScreenName.RedeemVoucher}
          getComponent={() => RedeemVoucherScreen}
          options={{ title: t('redeem:title') }}
        />
        <Drawer.Screen
          name={ScreenName.AcceptPartnerInvite}
          getComponent={() => AcceptPartnerInviteScreen}
          options={{ title: t('invite:title') }}
        />
        <Drawer.Screen
          name={ScreenName.VerifyEmail}
          getComponent={() => VerifyEmailScreen}
          options={{ title: t('verify:verify-title', { component: t('verify:email') }) }}
        />
      </Drawer.Navigator>
      {isDeletingPaymentMethod && <LoadingOverlay />}
    </>
  );
};
