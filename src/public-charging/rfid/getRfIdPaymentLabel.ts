import type { TFunction } from 'i18next';

import {
  PaymentMethodTypeEnum,
  type PaymentMethodSchema,
  type RfidCardSchema,
} from '@/platform/backend-client';
import { holdCardNumber } from '@/shared/numbers/numbers';

/** What pays for charges with a card: `method` is the driver's own with that id, if he still has it. */
export function getRfIdPaymentLabel(
  id: RfidCardSchema['payment_method'],
  method: PaymentMethodSchema | undefined,
  t: TFunction,
) {
  if (!method) {
    return id && id !== 'default' ? t('payment_methods:unknown') : t('payment_methods:last_used');
  }
  const number = holdCardNumber(method.name);
  return method.type === PaymentMethodTypeEnum.Paypal
    ? t('payment_methods:paypal_account', { number })
    : t('payment_methods:credit_card_number', { number });
}
