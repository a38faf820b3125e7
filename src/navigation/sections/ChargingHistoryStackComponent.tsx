/*
 * Builds the charging history: the list first, then the summary of a session and the payment
 * screens reached from there. ChargingHistoryHeader stands above them and chooses the way back
 * from the params of each route. The shared entries are partly reused as they are and partly
 * adapted.
 */
import { ChargingHistoryScreen } from '@/charging/charging-history/ChargingHistoryScreen';
import { SessionSummaryScreen } from '@/charging/session-summary/SessionSummaryScreen';
import { ScreenName } from '@/core/ScreenName';
import { PaymentSessionCardsScreen } from '@/payments/payment-choice/PaymentSessionCardsScreen';

import { ChargingHistoryHeader } from './ChargingHistoryHeader';
import { ScreenStack, type StackScreen } from './ScreenStack';
import {
  addPaymentMethod,
  paymentMethods,
  paymentSessionMethods,
  presentedAs,
  topUpBalance,
} from './sharedScreens';

/**
 * In the adapted entries the override follows the spread, or the shared value would win.
 * PaymentSessionMethods becomes a fixed card that ignores presentationMode, while AddPaymentMethod
 * stays a modal unless its params ask for a card.
 */
const screens: StackScreen[] = [
  {
    name: ScreenName.ChargingHistory,
    getComponent: () => ChargingHistoryScreen,
    title: 'menu:items.history',
  },
  {
    name: ScreenName.SessionSummary,
    getComponent: () => SessionSummaryScreen,
    title: 'session:summary:title',
  },
  topUpBalance,
  paymentMethods,
  { ...paymentSessionMethods, presentation: 'card' },
  {
    name: ScreenName.PaymentSessionCards,
    getComponent: () => PaymentSessionCardsScreen,
    title: 'payment_session_methods:title',
  },
  { ...addPaymentMethod, presentation: presentedAs('modal') },
];

export const ChargingHistoryStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <ChargingHistoryHeader {...props} />} />
);
