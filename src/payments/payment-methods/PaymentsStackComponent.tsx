import { ScreenName } from '@/core/ScreenName';
import { SectionHeader } from '@/navigation/headers/SectionHeader';
import { ScreenStack, type StackScreen } from '@/navigation/sections/ScreenStack';
import { addPaymentMethod } from '@/navigation/sections/sharedScreens';

import { PaymentMethodsScreen } from './PaymentMethodsScreen';

const screens: StackScreen[] = [
  {
    name: ScreenName.PaymentMethods,
    getComponent: () => PaymentMethodsScreen,
    title: 'payment_methods:title',
  },
  addPaymentMethod,
];

export const PaymentsStackComponent = () => (
  <ScreenStack
    screens={screens}
    header={(props) => <SectionHeader {...props} home={ScreenName.PaymentMethods} />}
  />
);
