import { isSameId } from '@/backend/isSameId';
import { useProfileStatuses } from '@/backend/profile';
import { usePayment } from '@/payments/payment-choice/usePayment';
import { PriceTypeEnum, type EVSESchema } from '@/platform/backend-client';

import { useTariffInfo } from './useTariffInfo';

export type ChargePayment = ReturnType<typeof useChargePayment>;

/** What pays for the driver's next charge if he starts it here. */
export function useChargePayment(evse: EVSESchema) {
  const { profile } = useProfileStatuses();
  const { priceType } = useTariffInfo(evse.tariffId);
  const place = {
    evseId: evse.id,
    corporateId: evse.corporateBillingAsDefaultPaymentMethod,
    isCrossOperator: !!profile && !isSameId(profile.operatorId, evse.operatorId),
  };
  const isFree = priceType === PriceTypeEnum.Free;
  return { ...usePayment({ type: 'charge', isFree, ...place }), place };
}
