/*
 * Puts the map's drawer at the bottom of a stack and lets payment, price, summary and terms
 * screens open above it. One header serves the routes that do not hide it, and picks its icon by
 * route name.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { TermsOfServiceScreen } from '@/auth/terms/TermsOfServiceScreen';
import { AdHocChargingStepsScreen } from '@/charging/guest-charging/AdHocChargingStepsScreen';
import { PricesPrognosisScreen } from '@/charging/prices-prognosis/PricesPrognosisScreen';
import { SessionSummaryScreen } from '@/charging/session-summary/SessionSummaryScreen';
import { ScreenName } from '@/core/ScreenName';
import { xmark } from '@/design_system/icons';

import { EmbeddedWebAppErrorScreen } from '../embedded-web-app/EmbeddedWebAppErrorScreen';
import { EmbeddedWebAppScreen } from '../embedded-web-app/EmbeddedWebAppScreen';
import { HeaderTitleBack } from '../headers/HeaderTitleBack';
import { PublicChargingDrawerNavigationComponent } from './PublicChargingDrawer';
import { ScreenStack, type StackScreens } from './ScreenStack';
import {
  AddPaymentMethod,
  PaymentMethods,
  PaymentSessionMethods,
  ProfileVerify,
  TopUpBalance,
  UserInvoice,
} from './sharedScreens';

/**
 * TopUpBalance and UserInvoice are made modals here, while the balance and history stacks take
 * them as shared. The embedded web app routes exist in the map's drawer too: navigating from
 * inside the drawer finds those first, and from a screen of this stack these.
 */
const screens: StackScreens = {
  PublicChargingDrawer: {
    // The drawer draws headers of its own, so showing the stack's as well would give two.
    getComponent: () => PublicChargingDrawerNavigationComponent,
    headerShown: false,
  },
  AddPaymentMethod,
  TopUpBalance: { ...TopUpBalance, presentation: 'modal' },
  PaymentMethods,
  PaymentSessionMethods,
  ProfileVerify,
  UserInvoice: { ...UserInvoice, presentation: 'modal' },
  PricesPrognosis: {
    getComponent: () => PricesPrognosisScreen,
    title: 'session:start.pricing.prognosis-title',
    presentation: 'modal',
  },
  EmbeddedWebApp: { getComponent: () => EmbeddedWebAppScreen, headerShown: false },
  EmbeddedWebAppError: { getComponent: () => EmbeddedWebAppErrorScreen, headerShown: false },
  SessionSummary: { getComponent: () => SessionSummaryScreen, title: 'session:summary.title' },
  AdHocChargingSteps: {
    getComponent: () => AdHocChargingStepsScreen,
    title: 'session:start.ad-hoc-charging-steps-title',
    presentation: 'modal',
  },
  TermsOfService: {
    // A modal that is not in closedByCross, so its header keeps the default icon.
    getComponent: () => TermsOfServiceScreen,
    title: 'terms:title',
    presentation: 'modal',
  },
};

/** The map with what it and the start of a charge open over it. */
export const PublicChargingStackNavigationComponent = () => (
  <ScreenStack screens={screens} header={(props) => <StackHeader {...props} />} />
);

/**
 * Chosen by name, not by presentation: a new modal gets a cross only when it is added here. The
 * set holds plain strings because route.name is typed as a string.
 */
const closedByCross = new Set<string>([
  ScreenName.AddPaymentMethod,
  ScreenName.PaymentSessionMethods,
  ScreenName.PricesPrognosis,
  ScreenName.TopUpBalance,
  ScreenName.ProfileVerify,
  ScreenName.UserInvoice,
  ScreenName.AdHocChargingSteps,
]);

/**
 * Back removes one screen, whichever icon is shown. PricesPrognosis gets the cross, while
 * SessionSummary passes undefined and leaves the icon to HeaderTitleBack.
 */
const StackHeader = ({ navigation, options, route }: NativeStackHeaderProps) => (
  <HeaderTitleBack
    options={options}
    route={route}
    icon={closedByCross.has(route.name) ? xmark : undefined}
    onBackPress={navigation.goBack}
  />
);
