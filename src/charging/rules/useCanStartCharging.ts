import { useSessionPaymentMethod } from '@/payments/payment-choice/useSessionPaymentMethod';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import { PriceTypeEnum, type EVSESchema } from '@/platform/backend-client';

import { isEVSEAvailable } from './evseRules';
import { useDriverState } from './useDriverState';
import { useTariffInfo } from './useTariffInfo';

/** Whether the driver could charge here now, as far as the app knows without asking the backend. */
export function useCanStartCharging(evse: EVSESchema) {
  const { activeReservation } = useDriverState();
  const { hasPaymentMethod } = usePaymentMethods();
  const { isBalance } = useSessionPaymentMethod({
    corporateId: evse.corporateBillingAsDefaultPaymentMethod,
  });
  const { priceType } = useTariffInfo(evse.tariffId);

  const canPay = hasPaymentMethod || isBalance || priceType === PriceTypeEnum.Free;
  return (
    canPay &&
    priceType !== PriceTypeEnum.ChargingNotAllowed &&
    isEVSEAvailable(evse, activeReservation?.id)
  );
}
