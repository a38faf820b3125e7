/*
 * Gives the wallet its stack, which starts with the balance and puts the section header over its
 * top-up, invoice and payment method screens.
 */
import { AutoTopUpScreen } from '@/payments/wallet/AutoTopUpScreen';
import { MyBalanceScreen } from '@/payments/wallet/MyBalanceScreen';

import { SectionHeader } from '../headers/SectionHeader';
import { ScreenStack, type StackScreens } from './ScreenStack';
import { AddPaymentMethod, TopUpBalance, UserInvoice } from './sharedScreens';

/**
 * The shared entries are taken unchanged, so a change in sharedScreens reaches this stack
 * directly.
 */
const screens: StackScreens = {
  MyBalance: { getComponent: () => MyBalanceScreen, title: 'wallet:title' },
  TopUpBalance,
  AutoTopUp: { getComponent: () => AutoTopUpScreen, title: 'top-up-package:title_auto' },
  UserInvoice,
  AddPaymentMethod,
};

export const MyBalanceStackComponent = () => (
  <ScreenStack screens={screens} header={(props) => <SectionHeader {...props} />} />
);
