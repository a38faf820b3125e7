import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { ProfileVerifyScreen } from '@/auth/profile-verify/ProfileVerifyScreen';
import { TermsOfServiceScreen } from '@/auth/terms/TermsOfServiceScreen';
import { AdHocChargingStepsScreen } from '@/charging/guest-charging/AdHocChargingStepsScreen';
import { PricesPrognosisScreen } from '@/charging/prices-prognosis/PricesPrognosisScreen';
import { SessionSummaryScreen } from '@/charging/session-summary/SessionSummaryScreen';
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch } from '@/core/store';
import { xmark } from '@/design_system/icons';
import { EmbeddedWebAppErrorScreen } from '@/navigation/embedded-web-app/EmbeddedWebAppErrorScreen';
import { EmbeddedWebAppScreen } from '@/navigation/embedded-web-app/EmbeddedWebAppScreen';
import { HeaderTitleBack } from '@/navigation/headers/HeaderTitleBack';
import { ScreenStack, type StackScreen } from '@/navigation/sections/ScreenStack';
import {
  addPaymentMethod,
  paymentMethods,
  paymentSessionMethods,
  topUpBalance,
  userInvoice,
} from '@/navigation/sections/sharedScreens';

import { PublicChargingDrawerNavigationComponent } from './PublicChargingDrawerNavigationComponent';

const screens: StackScreen[] = [
  {
    name: ScreenName.PublicChargingDrawer,
    getComponent: () => PublicChargingDrawerNavigationComponent,
    headerShown: false,
  },
  addPaymentMethod,
  { ...topUpBalance, presentation: 'modal' },
  paymentMethods,
  paymentSessionMethods,
  {
    name: ScreenName.ProfileVerify,
    getComponent: () => ProfileVerifyScreen,
    title: 'verify:profile',
    presentation: 'modal',
  },
  { ...userInvoice, presentation: 'modal' },
  {
    name: ScreenName.PricesPrognosis,
    getComponent: () => PricesPrognosisScreen,
    title: 'session:start.pricing.prognosis-title',
    presentation: 'modal',
  },
  { name: ScreenName.EmbeddedWebApp, getComponent: () => EmbeddedWebAppScreen },
  {
    name: ScreenName.EmbeddedWebAppError,
    getComponent: () => EmbeddedWebAppErrorScreen,
    headerShown: false,
  },
  {
    name: ScreenName.SessionSummary,
    getComponent: () => SessionSummaryScreen,
    title: 'session:summary:title',
  },
  {
    name: ScreenName.AdHocChargingSteps,
    getComponent: () => AdHocChargingStepsScreen,
    title: 'session:start.ad-hoc-charging-steps-title',
    presentation: 'modal',
  },
  {
    name: ScreenName.TermsOfService,
    getComponent: () => TermsOfServiceScreen,
    title: 'terms:title',
    presentation: 'modal',
  },
];

/** The map with what it and the start of a charge open over it. */
export const PublicChargingStackNavigationComponent = () => (
  <ScreenStack screens={screens} header={(props) => <StackHeader {...props} />} />
);

const closedByCross = new Set<string>([
  ScreenName.AddPaymentMethod,
  ScreenName.PaymentSessionMethods,
  ScreenName.PricesPrognosis,
  ScreenName.TopUpBalance,
  ScreenName.ProfileVerify,
  ScreenName.UserInvoice,
  ScreenName.AdHocChargingSteps,
]);

const StackHeader = ({ navigation, options, route }: NativeStackHeaderProps) => {
  const dispatch = useAppDispatch();
  const goBack = () => {
    // Who leaves these steps doesn't charge as a guest.
    if (route.name === ScreenName.AdHocChargingSteps) {
      AuthenticationService.resetAdHocState(dispatch);
    }
    navigation.goBack();
  };
  return (
    <HeaderTitleBack
      options={options}
      route={route}
      icon={closedByCross.has(route.name) ? xmark : undefined}
      onBackPress={goBack}
    />
  );
};
