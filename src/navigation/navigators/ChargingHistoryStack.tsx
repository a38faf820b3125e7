/*
 * Wires the charging history and the payment screens around it into one stack that starts with the
 * list. The header depends on how a route was opened: one with shouldNavigateToMap in its params
 * gets a back button to the map, the others get the section header.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { ChargingHistoryScreen } from '@/charging/charging-history/ChargingHistoryScreen';
import { SessionSummaryScreen } from '@/charging/session-summary/SessionSummaryScreen';
import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';
import { PaymentSessionCardsScreen } from '@/payments/payment-choice/PaymentSessionCardsScreen';

import { HeaderWithBackButton } from '../headers/HeaderWithBackButton';
import { SectionHeader } from '../headers/SectionHeader';
import { presentedAs, ScreenStack, type StackScreens } from './ScreenStack';
import {
  AddPaymentMethod,
  PaymentMethods,
  PaymentSessionMethods,
  ProfileVerify,
  TopUpBalance,
  UserInvoice,
} from './sharedScreens';

/**
 * An override stands after the spread, so it wins over the shared value. AddPaymentMethod opened
 * with presentationMode 'card' is a card, and without params a modal.
 */
const screens: StackScreens = {
  ChargingHistory: { getComponent: () => ChargingHistoryScreen, title: 'menu:items.history' },
  SessionSummary: { getComponent: () => SessionSummaryScreen, title: 'session:summary.title' },
  TopUpBalance,
  UserInvoice,
  PaymentMethods,
  PaymentSessionMethods: { ...PaymentSessionMethods, presentation: 'card' },
  PaymentSessionCards: {
    getComponent: () => PaymentSessionCardsScreen,
    title: 'payment_session_methods:title',
  },
  AddPaymentMethod: { ...AddPaymentMethod, presentation: presentedAs('modal') },
  ProfileVerify,
};

export const ChargingHistoryStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <ChargingHistoryHeader {...props} />} />
);

/** What the end of a charge has opened leads to the map, and the next visit begins with the list. */
const ChargingHistoryHeader = (props: NativeStackHeaderProps) => {
  // Called before the early return, since hooks must run in the same order on each render.
  const { navigateToMap } = useNavigate();
  const { navigation, route } = props;
  // A route opened without params has undefined here, and the empty object then leads to the
  // ordinary header.
  const { shouldNavigateToMap } = (route.params ?? {}) as { shouldNavigateToMap?: boolean };
  if (!shouldNavigateToMap) return <SectionHeader {...props} />;

  const leave = () => {
    navigateToMap();
    // Replaces the whole stack, so [ChargingHistory, SessionSummary] becomes [ChargingHistory] and
    // the flagged route is gone.
    navigation.reset({ index: 0, routes: [{ name: ScreenName.ChargingHistory }] });
  };
  return <HeaderWithBackButton {...props} onBackPress={leave} />;
};
