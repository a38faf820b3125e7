/*
 * Builds the wallet section, which begins with MyBalance, the first entry of the array. Top-up,
 * invoice and payment screens follow, most of them taken from sharedScreens. SectionHeader is
 * drawn above them without a home of its own.
 */
import { ScreenName } from '@/core/ScreenName';
import { AutoTopUpScreen } from '@/payments/wallet/AutoTopUpScreen';
import { MyBalanceScreen } from '@/payments/wallet/MyBalanceScreen';

import { SectionHeader } from '../headers/SectionHeader';
import { ScreenStack, type StackScreen } from './ScreenStack';
import { addPaymentMethod, topUpBalance, userInvoice } from './sharedScreens';

const screens: StackScreen[] = [
  { name: ScreenName.MyBalance, getComponent: () => MyBalanceScreen, title: 'wallet:title' },
  topUpBalance,
  {
    name: ScreenName.AutoTopUp,
    getComponent: () => AutoTopUpScreen,
    title: 'top-up-package:title_auto',
  },
  userInvoice,
  addPaymentMethod,
];

export const MyBalanceStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <SectionHeader {...props} />} />
);
