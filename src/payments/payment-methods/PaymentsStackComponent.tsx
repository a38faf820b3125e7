/*
 * Joins the list of payment methods and the screen for adding one into a stack under the payments
 * header.
 */
import { ScreenStack } from '@/navigation/sections/ScreenStack';
import { addPaymentMethod, paymentMethods } from '@/navigation/sections/sharedScreens';

import { PaymentsHeader } from './PaymentsHeader';

const screens = [paymentMethods, addPaymentMethod];

export const PaymentsStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <PaymentsHeader {...props} />} />
);
