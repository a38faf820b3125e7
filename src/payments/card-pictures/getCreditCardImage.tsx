import type { ReactElement } from 'react';

import { BALANCE } from '@/backend/payments';
import { IconDrawing } from '@/design_system/components/Icon';
import { ballotCheck, coins } from '@/design_system/icons';
import { PaymentMethodTypeEnum, type PaymentMethodSchema } from '@/platform/backend-client';
import type { SvgProps } from '@/platform/drawing';

import {
  GenericCardPicture,
  MaestroPicture,
  MastercardPicture,
  PayPalPicture,
  VisaPicture,
} from './cardPictures';

type Type = PaymentMethodSchema['type'] | typeof BALANCE | null;

const pictures: Partial<Record<string, ReactElement<SvgProps>>> = {
  [PaymentMethodTypeEnum.Visa]: <VisaPicture />,
  [PaymentMethodTypeEnum.Mastercard]: <MastercardPicture />,
  [PaymentMethodTypeEnum.Maestro]: <MaestroPicture />,
  [PaymentMethodTypeEnum.Paypal]: <PayPalPicture />,
  [PaymentMethodTypeEnum.Subscription]: <IconDrawing icon={ballotCheck} />,
  [BALANCE]: <IconDrawing icon={coins} />,
};

/** The picture beside what pays. A corporate method has none; a card of any other brand, a plain one. */
export function getCreditCardImage(type?: Type) {
  if (type === PaymentMethodTypeEnum.Corporate) return undefined;
  return pictures[type ?? ''] ?? <GenericCardPicture />;
}
