/** Screens that several stacks open over their own. */
import { InvoiceScreen } from '@/auth/invoice/UserInvoiceScreen';
import { ProfileVerifyScreen } from '@/auth/profile-verify/ProfileVerifyScreen';
import { AddPaymentMethodScreen } from '@/payments/add-payment-method/AddPaymentMethodScreen';
import { PaymentSessionMethodsScreen } from '@/payments/payment-choice/PaymentSessionMethodsScreen';
import { PaymentMethodsScreen } from '@/payments/payment-methods/PaymentMethodsScreen';
import { TopUpBalanceScreen } from '@/payments/wallet/TopUpBalanceScreen';

import { presentedAs, type StackScreen } from './ScreenStack';

/**
 * Stacks list these constants by shorthand, as in SubscriptionsStack, so the constant's name
 * becomes the route's key. The type argument ties the entry to that same route.
 */
export const AddPaymentMethod: StackScreen<'AddPaymentMethod'> = {
  getComponent: () => AddPaymentMethodScreen,
  title: 'addPaymentMethod:title',
  presentation: 'modal',
};

/**
 * Sets no presentation and so leaves it to ScreenStack.
 */
export const PaymentMethods: StackScreen<'PaymentMethods'> = {
  getComponent: () => PaymentMethodsScreen,
  title: 'payment_methods:title',
};

/**
 * Passes 'card' to presentedAs, where AddPaymentMethod fixes its presentation as 'modal'.
 */
export const PaymentSessionMethods: StackScreen<'PaymentSessionMethods'> = {
  getComponent: () => PaymentSessionMethodsScreen,
  title: 'payment_session_methods:title',
  presentation: presentedAs('card'),
};

/**
 * Listed by the subscriptions stack, where it opens as a modal like AddPaymentMethod.
 */
export const ProfileVerify: StackScreen<'ProfileVerify'> = {
  getComponent: () => ProfileVerifyScreen,
  title: 'verify:profile',
  presentation: 'modal',
};

export const TopUpBalance: StackScreen<'TopUpBalance'> = {
  getComponent: () => TopUpBalanceScreen,
  title: 'top-up-package:title',
};

/**
 * Has no presentation of its own. It is listed by the user's stack, and wayBack.test.tsx also
 * opens it within the charging history.
 */
export const UserInvoice: StackScreen<'UserInvoice'> = {
  getComponent: () => InvoiceScreen,
  title: 'invoices:edit-details-title',
};
