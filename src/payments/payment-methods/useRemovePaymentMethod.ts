/*
 * Takes a removal through its steps: `ask` remembers the method and opens the question, `confirm`
 * closes it and sends the request, and a failure is kept with the method's ID for the list to
 * show. `chosen` and `isAsking` are separate, so closing the question doesn't forget its method.
 */
import { useState } from 'react';

import { isRemovable, PaymentsCacheKeys, useDeletePaymentMethodMutation } from '@/backend/payments';
import type { PaymentMethodSchema } from '@/platform/backend-client';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

import type { MethodWithError } from './PaymentMethodsList';

/** A payment method is removed after the driver has confirmed it. */
export function useRemovePaymentMethod(paymentMethods?: PaymentMethodSchema[]) {
  // The fixed key shares this mutation's result with every other hook that uses the same key, and
  // `reset` clears it for them, too.
  const [removePaymentMethod, { reset }] = useDeletePaymentMethodMutation({
    fixedCacheKey: PaymentsCacheKeys.DELETE_PAYMENT_METHOD,
  });
  const tellIfLeft = useTellIfLeft();
  const [chosen, setChosen] = useState<PaymentMethodSchema>();
  const [isAsking, setIsAsking] = useState(false);
  const [methodWithError, setMethodWithError] = useState<MethodWithError>();
  const dismissError = () => setMethodWithError(undefined);
  // Elsewhere it may have been removed since, or made the default one. The question mustn't come back later.
  const isMeant = !!chosen && isRemovable(chosen.id, paymentMethods ?? []);
  // React allows setting a component's own state while rendering if a condition ends it: once
  // `isAsking` is false, this can't run again.
  if (isAsking && !isMeant) setIsAsking(false);

  // Clears the last attempt before it looks for the method, so even an unknown ID wipes the old
  // error, but opens no question.
  const ask = (id: PaymentMethodSchema['id']) => {
    reset();
    dismissError();
    const method = paymentMethods?.find((candidate) => candidate.id === id);
    if (!method) return;
    setChosen(method);
    setIsAsking(true);
  };

  // Closes the question before the request is sent, so a failure appears in the list and not in
  // the modal.
  const confirm = async () => {
    if (!chosen) return;
    setIsAsking(false);
    try {
      await removePaymentMethod(chosen.id).unwrap();
    } catch (failure) {
      // A failure that `tellIfLeft` answers with true leaves no error in the list.
      if (tellIfLeft(failure)) return;
      setMethodWithError({ methodId: chosen.id, errorMessage: getFailureMessage(failure) });
    }
  };

  return {
    chosen,
    isAsking,
    methodWithError,
    ask,
    confirm,
    cancel: () => setIsAsking(false),
    dismissError,
  };
}
