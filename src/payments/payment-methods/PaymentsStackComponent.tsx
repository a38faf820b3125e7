import { ScreenName } from '@/core/ScreenName';
import { ScreenStack, type StackScreen } from '@/navigation/sections/ScreenStack';
import { addPaymentMethod } from '@/navigation/sections/sharedScreens';

import { PaymentMethodsScreen } from './PaymentMethodsScreen';
import { PaymentsHeader } from './PaymentsHeader';

const screens: StackScreen[] = [
  {
    name: ScreenName.PaymentMethods,
    getComponent: () => PaymentMethodsScreen,
    title: 'payment_methods:title',
  },
  addPaymentMethod,
];

export const PaymentsStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <PaymentsHeader {...props} />} />
);
