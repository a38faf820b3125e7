import { PriceTypeEnum, type EVSESchema } from '@/platform/backend-client';

import { isEVSEAvailable } from './evseRules';
import { useChargePayment } from './useChargePayment';
import { useDriverState } from './useDriverState';
import { useTariffInfo } from './useTariffInfo';

/** Whether the driver could charge here now, as far as the app knows without asking the backend. */
export function useCanStartCharging(evse: EVSESchema) {
  const { canPay, isToBeChosen } = useChargePayment(evse);
  const { activeReservation } = useDriverState();
  const { priceType } = useTariffInfo(evse.tariffId);
  return (
    (canPay || isToBeChosen) &&
    priceType !== PriceTypeEnum.ChargingNotAllowed &&
    isEVSEAvailable(evse, activeReservation?.id)
  );
}
