/*
 * Holds route entries that more than one section puts into its own array, along with the helper
 * that lets params decide how a screen is presented. A section uses an entry as it is or spreads
 * it and overrides a field. The entries are checked with satisfies, which keeps the exact route
 * name in the type of each constant.
 */
import { ScreenName } from '@/core/ScreenName';
import { AddPaymentMethodScreen } from '@/payments/add-payment-method/AddPaymentMethodScreen';
import { InvoiceScreen } from '@/payments/invoice/InvoiceScreen';
import { PaymentSessionMethodsScreen } from '@/payments/payment-choice/PaymentSessionMethodsScreen';
import { PaymentMethodsScreen } from '@/payments/payment-methods/PaymentMethodsScreen';
import { TopUpBalanceScreen } from '@/payments/wallet/TopUpBalanceScreen';

import type { Presentation, StackScreen } from './ScreenStack';

/** As the screen that opens it wants. */
export const presentedAs =
  (otherwise: Presentation) =>
  (params?: { presentationMode?: Presentation }): Presentation =>
    params?.presentationMode ?? otherwise;

/** Screens that several sections open over their own. */

export const addPaymentMethod = {
  name: ScreenName.AddPaymentMethod,
  getComponent: () => AddPaymentMethodScreen,
  title: 'addPaymentMethod:title',
  presentation: 'modal',
} satisfies StackScreen;

/**
 * No presentation is set, so ScreenStack passes undefined on and the navigator uses its default.
 */
export const paymentMethods = {
  name: ScreenName.PaymentMethods,
  getComponent: () => PaymentMethodsScreen,
  title: 'payment_methods:title',
} satisfies StackScreen;

/**
 * Opened without params, this is a card; opened with presentationMode 'modal', it is a modal.
 * ScreenStack calls the function with the params of the route.
 */
export const paymentSessionMethods = {
  name: ScreenName.PaymentSessionMethods,
  getComponent: () => PaymentSessionMethodsScreen,
  title: 'payment_session_methods:title',
  presentation: presentedAs('card'),
} satisfies StackScreen;

export const topUpBalance = {
  name: ScreenName.TopUpBalance,
  getComponent: () => TopUpBalanceScreen,
  title: 'top-up-package:title',
} satisfies StackScreen;

export const userInvoice = {
  name: ScreenName.UserInvoice,
  getComponent: () => InvoiceScreen,
  title: 'invoices:edit-details-title',
} satisfies StackScreen;
