import type { ComponentProps } from 'react';

import { formatPaymentMethodTitle } from '@/backend/payments';
import { SelectBox } from '@/design_system/components';
import type { PaymentMethodSchema } from '@/platform/backend-client';

import { getCreditCardImage } from '../card-pictures/getCreditCardImage';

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
    // Where the brand and the number need two lines, the stars stay with their digits.
    title={formatPaymentMethodTitle(method).replace(/\* (?=\d)/, '*\u00a0')}
    externalSVG={getCreditCardImage(method.type)}
  />
);
