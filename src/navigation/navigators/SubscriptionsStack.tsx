/*
 * Builds the stack of screens around a subscription plan. The screens record maps a route name to
 * its component, the key of its title text and, where wanted, a presentation; the stack component
 * hands that record to ScreenStack together with SectionHeader as the header. getComponent is a
 * function, so a component is looked up when that function is called and not while the record is
 * built. The two entries from sharedScreens use shorthand, which makes the constant's name the
 * route name.
 */
import { ChargingFeesScreen } from '@/payments/subscriptions/ChargingFeesScreen';
import { CurrentSubscriptionScreen } from '@/payments/subscriptions/CurrentSubscriptionScreen';
import { SelectPaymentForSubscriptionScreen } from '@/payments/subscriptions/SelectPaymentForSubscriptionScreen';
import { SubscriptionsBillingHistoryScreen } from '@/payments/subscriptions/SubscriptionsBillingHistoryScreen';
import { SubscriptionsScreen } from '@/payments/subscriptions/SubscriptionsScreen';

import { SectionHeader } from '../headers/SectionHeader';
import { ScreenStack, type StackScreens } from './ScreenStack';
import { AddPaymentMethod, ProfileVerify } from './sharedScreens';

const screens: StackScreens = {
  Subscriptions: {
    getComponent: () => SubscriptionsScreen,
    title: 'subscriptionPlans:title-subscriptions',
  },
  CurrentSubscription: {
    getComponent: () => CurrentSubscriptionScreen,
    title: 'subscriptionPlans:your_subscription_plan',
  },
  SelectPaymentForSubscription: {
    getComponent: () => SelectPaymentForSubscriptionScreen,
    title: 'payment_methods:title',
    presentation: 'modal',
  },
  ChargingFees: {
    getComponent: () => ChargingFeesScreen,
    title: 'subscriptionPlans:charging_fees',
    presentation: 'modal',
  },
  AddPaymentMethod,
  ProfileVerify,
  SubscriptionsBillingHistory: {
    getComponent: () => SubscriptionsBillingHistoryScreen,
    title: 'subscriptionPlans:history.title',
    presentation: 'modal',
  },
};

export const SubscriptionsStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <SectionHeader {...props} />} />
);
