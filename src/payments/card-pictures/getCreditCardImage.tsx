/*
 * Finds the picture for a payment method's type, the balance included, in a table of ready
 * elements. Types without an entry get the plain card.
 */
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

/**
 * Wider than the table's keys: null and undefined are let in and end at the plain card.
 */
type Type = PaymentMethodSchema['type'] | typeof BALANCE | null;

/**
 * The Record type demands an entry for each enum member. Corporate's undefined is an answer too:
 * Object.hasOwn finds the key, so it gets no picture instead of the plain card.
 */
const pictures: Record<PaymentMethodTypeEnum | typeof BALANCE, ReactElement<SvgProps> | undefined> =
  {
    [PaymentMethodTypeEnum.Visa]: <VisaPicture />,
    [PaymentMethodTypeEnum.Mastercard]: <MastercardPicture />,
    [PaymentMethodTypeEnum.Maestro]: <MaestroPicture />,
    [PaymentMethodTypeEnum.Paypal]: <PayPalPicture />,
    [PaymentMethodTypeEnum.Subscription]: <IconDrawing icon={ballotCheck} />,
    [PaymentMethodTypeEnum.Corporate]: undefined,
    [PaymentMethodTypeEnum.Unknown]: <GenericCardPicture />,
    [BALANCE]: <IconDrawing icon={coins} />,
  };

/** The picture beside what pays. A card of a brand that this version doesn't know has a plain one. */
export const getCreditCardImage = (type?: Type) =>
  Object.hasOwn(pictures, type ?? '') ? (
    pictures[type as keyof typeof pictures]
  ) : (
    <GenericCardPicture />
  );
