/*
 * Builds the main drawer: the home tabs come first, then sections with stacks of their own, then
 * single screens under the menu's header. Components are given through getComponent, so each is
 * asked for when its route renders. The menu is drawn outside the screens and receives the
 * drawer's navigation through context, which makes navigation hooks inside it act on this drawer.
 * An overlay covers everything while a payment method is being deleted.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContext } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';

import { AcceptPartnerInviteScreen } from '@/auth/partners/AcceptPartnerInviteScreen';
import { TermsOfServiceScreen } from '@/auth/terms/TermsOfServiceScreen';
import { VerifyEmailScreen } from '@/auth/verify-email/VerifyEmailScreen';
import { PaymentsCacheKeys, useDeletePaymentMethodMutation } from '@/backend/payments';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';
import { RedeemVoucherScreen } from '@/payments/voucher/RedeemVoucherScreen';
import { FavoritesScreen } from '@/public-charging/favourites/FavoritesScreen';
import { LoadingOverlay } from '@/shared/LoadingOverlay';

import { MenuHeader } from '../headers/MenuHeader';
import { MainMenu } from '../menu/MainMenu';
import { SettingsScreen } from '../settings/SettingsScreen';
import { ChargingHistoryStackComponent } from './ChargingHistoryStack';
import { HomeTabsNavigationComponent } from './HomeTabs';
import { MyBalanceStackComponent } from './MyBalanceStack';
import { PaymentsStackComponent } from './PaymentsStack';
import { RfIdStackComponent } from './RfIdStack';
import { screenLayout } from './screenLayout';
import { SubscriptionsStackComponent } from './SubscriptionsStack';
import { useDrawerOptions } from './useDrawerOptions';
import { UserProfileStackComponent } from './UserStack';
import { useSystemBarRoom } from './useSystemBarRoom';
import { ViewTermsOfServiceStack } from './ViewTermsOfServiceStack';

/**
 * Some routes below set getId, which makes React Navigation treat another id as another screen.
 * Opening AcceptPartnerInvite with code A and then with code B mounts a new screen for B. Without
 * getId the mounted screen would stay and only receive new params.
 */
const Drawer = createDrawerNavigator<AppParamList>();

/** Each has headers of its own. */
const sections = {
  // The keys become route names through Object.entries, which loses their type. Because satisfies
  // checks them against ScreenName here, the cast at the place of rendering holds. HomeTabs is
  // kept out of this list: it needs a scene style of its own, and it must come first, because a
  // drawer without initialRouteName opens its first screen.
  UserStack: () => UserProfileStackComponent,
  PaymentsStack: () => PaymentsStackComponent,
  MyBalanceStack: () => MyBalanceStackComponent,
  SubscriptionsStack: () => SubscriptionsStackComponent,
  ChargingHistoryStack: () => ChargingHistoryStackComponent,
  ViewTermsOfServiceStack: () => ViewTermsOfServiceStack,
  RfIdStack: () => RfIdStackComponent,
} satisfies { [Name in ScreenName]?: () => ComponentType };

/** The map with its tabs, and over it the menu with all that it opens. */
export const HomeDrawerNavigationComponent = () => {
  const { t } = useTranslation();
  // Spread before header and sceneStyle are set, so those two win over options of the same name.
  const drawerOptions = useDrawerOptions();
  // Applied to each scene of the drawer except the tabs, which clear it. If they did not, the room
  // would be left twice there.
  const systemBarRoom = useSystemBarRoom();
  // The trigger is skipped because nothing is deleted from here. The fixed cache key lets RTK
  // Query share one mutation state between components, so a deletion started elsewhere with this
  // key shows here, even after the screen that began it has closed. Without the key, isLoading
  // would describe this hook's own unused mutation and stay false.
  const [, { isLoading: isDeletingPaymentMethod }] = useDeletePaymentMethodMutation({
    fixedCacheKey: PaymentsCacheKeys.DELETE_PAYMENT_METHOD,
  });

  return (
    <>
      <Drawer.Navigator
        screenLayout={screenLayout}
        // The menu lies beside the drawer's screens, and navigates like them.
        drawerContent={({ navigation }) => (
          <NavigationContext.Provider value={navigation as never}>
            <MainMenu />
          </NavigationContext.Provider>
        )}
        screenOptions={{
          ...drawerOptions,
          // Reaches only the screens outside the group, such as Settings and Favorites, since the
          // group turns headers off.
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
          {Object.entries(sections).map(([name, getComponent]) => (
            <Drawer.Screen key={name} name={name as ScreenName} getComponent={getComponent} />
          ))}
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
          // Another document is another screen: it would keep the last one's title. None is open at first.
          getId={({ params }) => params?.term.title ?? ''}
          options={{ title: t('terms:title') }}
        />
        <Drawer.Screen
          name={ScreenName.RedeemVoucher}
          getComponent={() => RedeemVoucherScreen}
          // A further voucher or invitation counts as well, also while the last one is on show.
          getId={({ params }) => params?.voucher ?? ''}
          options={{ title: t('redeem:title') }}
        />
        <Drawer.Screen
          name={ScreenName.AcceptPartnerInvite}
          getComponent={() => AcceptPartnerInviteScreen}
          getId={({ params }) => params?.code ?? ''}
          options={{ title: t('invite:title') }}
        />
        <Drawer.Screen
          name={ScreenName.VerifyEmail}
          getComponent={() => VerifyEmailScreen}
          getId={({ params }) => params?.emailLink ?? ''}
          options={{ title: t('verify:verify-title', { component: t('verify:email') }) }}
        />
      </Drawer.Navigator>
      {isDeletingPaymentMethod && <LoadingOverlay />}
    </>
  );
};
