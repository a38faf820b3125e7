/*
 * Dresses a select box as a payment method: title and picture are worked out from the method, and
 * all other props are handed through.
 */
import type { ComponentProps } from 'react';

import { formatPaymentMethodTitle } from '@/backend/payments';
import { SelectBox } from '@/design_system/components';
import type { PaymentMethodSchema } from '@/platform/backend-client';
import { holdCardNumber } from '@/shared/numbers/numbers';

import { getCreditCardImage } from '../card-pictures/getCreditCardImage';

/**
 * Both omitted props follow from `method`, so a caller can't set a title or picture that
 * contradicts it.
 */
interface PaymentMethodBoxProps extends Omit<
  ComponentProps<typeof SelectBox>,
  'title' | 'externalSVG'
> {
  method: PaymentMethodSchema;
}

/** A payment method to choose out of several. */
export const PaymentMethodBox = ({ method, ...rest }: PaymentMethodBoxProps) => (
  <SelectBox
    {...rest}
    title={holdCardNumber(formatPaymentMethodTitle(method))}
    externalSVG={getCreditCardImage(method.type)}
  />
);
