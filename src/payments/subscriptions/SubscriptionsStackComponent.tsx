/*
 * Declares the screens of the subscriptions section and hands them to one ScreenStack with a
 * common header. Titles are translation keys rather than finished words, and screens that
 * interrupt the flow, such as the choice of a payment method, are presented as modals.
 */
import { ScreenName } from '@/core/ScreenName';
import { SectionHeader } from '@/navigation/headers/SectionHeader';
import { ScreenStack, type StackScreen } from '@/navigation/sections/ScreenStack';
import { addPaymentMethod } from '@/navigation/sections/sharedScreens';

import { ChargingFeesScreen } from './ChargingFeesScreen';
import { CurrentSubscriptionScreen } from './CurrentSubscriptionScreen';
import { SelectPaymentForSubscriptionScreen } from './SelectPaymentForSubscriptionScreen';
import { SubscriptionsBillingHistoryScreen } from './SubscriptionsBillingHistoryScreen';
import { SubscriptionsScreen } from './SubscriptionsScreen';

/**
 * Built once outside the component, so every render passes on the same array.
 */
const screens: StackScreen[] = [
  {
    name: ScreenName.Subscriptions,
    // The component is read only when getComponent is called, not when this array is built.
    getComponent: () => SubscriptionsScreen,
    title: 'subscriptionPlans:title-subscriptions',
  },
  {
    name: ScreenName.CurrentSubscription,
    getComponent: () => CurrentSubscriptionScreen,
    title: 'subscriptionPlans:your_subscription_plan',
  },
  {
    name: ScreenName.SelectPaymentForSubscription,
    getComponent: () => SelectPaymentForSubscriptionScreen,
    title: 'payment_methods:title',
    presentation: 'modal',
  },
  {
    name: ScreenName.ChargingFees,
    getComponent: () => ChargingFeesScreen,
    title: 'subscriptionPlans:charging_fees',
    presentation: 'modal',
  },
  addPaymentMethod,
  {
    name: ScreenName.SubscriptionsBillingHistory,
    getComponent: () => SubscriptionsBillingHistoryScreen,
    title: 'subscriptionPlans:history.title',
    presentation: 'modal',
  },
];

/**
 * The stack supplies the header's props, and they go through unchanged.
 */
export const SubscriptionsStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <SectionHeader {...props} />} />
);
