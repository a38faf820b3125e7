import { isSameId } from '@/backend/isSameId';
import { isSelectedPaymentMethodCard } from '@/backend/payments';
import {
  PaymentMethodTypeEnum,
  type Identifier,
  type PaymentMethodSchema,
} from '@/platform/backend-client';

interface Situation {
  /** The charger belongs to another operator than the driver's account. */
  isCrossOperator?: boolean;
  /** The operator takes money from cards. */
  isPaymentMethodAllowed: boolean;
  isSubscriptionsEnabled?: boolean | null;
  evseId?: Identifier;
}

/** Whether a payment method is offered for what is to be paid. */
export function canBeChosen(
  { type, eligibleAssets, hasExpired }: PaymentMethodSchema,
  { isCrossOperator, isPaymentMethodAllowed, isSubscriptionsEnabled, evseId }: Situation,
) {
  const isCard = isSelectedPaymentMethodCard(type);
  if (isCrossOperator) return isCard;
  if (isCard && !isPaymentMethodAllowed) return false;
  if (eligibleAssets && evseId !== undefined) {
    return Object.values(eligibleAssets).some((id) => isSameId(id, evseId));
  }
  if (type === PaymentMethodTypeEnum.Subscription && !isSubscriptionsEnabled) return false;
  return !hasExpired;
}
