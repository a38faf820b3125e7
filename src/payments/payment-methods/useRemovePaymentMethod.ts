import { useState } from 'react';

import { PaymentsCacheKeys, useDeletePaymentMethodMutation } from '@/backend/payments';
import type { PaymentMethodSchema } from '@/platform/backend-client';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

import type { MethodWithError } from './PaymentMethodsList';

/** A payment method is removed after the driver has confirmed it. */
export function useRemovePaymentMethod(paymentMethods?: PaymentMethodSchema[]) {
  const [removePaymentMethod, { reset }] = useDeletePaymentMethodMutation({
    fixedCacheKey: PaymentsCacheKeys.DELETE_PAYMENT_METHOD,
  });
  const tellIfLeft = useTellIfLeft();
  const [chosen, setChosen] = useState<PaymentMethodSchema>();
  const [isAsking, setIsAsking] = useState(false);
  const [methodWithError, setMethodWithError] = useState<MethodWithError>();
  const dismissError = () => setMethodWithError(undefined);

  const ask = (id: PaymentMethodSchema['id']) => {
    reset();
    dismissError();
    const method = paymentMethods?.find((candidate) => candidate.id === id);
    if (!method) return;
    setChosen(method);
    setIsAsking(true);
  };

  const confirm = async () => {
    if (!chosen) return;
    setIsAsking(false);
    try {
      await removePaymentMethod(chosen.id).unwrap();
    } catch (failure) {
      if (tellIfLeft(failure)) return;
      setMethodWithError({ methodId: chosen.id, errorMessage: getFailureMessage(failure) });
    }
  };

  return {
    chosen,
    // It may have been removed elsewhere since.
    isAsking: isAsking && !!paymentMethods?.some(({ id }) => id === chosen?.id),
    methodWithError,
    ask,
    confirm,
    cancel: () => setIsAsking(false),
    dismissError,
  };
}
