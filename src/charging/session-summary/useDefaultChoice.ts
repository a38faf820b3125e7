import { useEffect, useRef } from 'react';

import { setPaymentSessionMethod } from '@/backend/payments';
import { useAppDispatch } from '@/core/store';
import { useDefaultPaymentMethod } from '@/payments/payment-methods/usePaymentMethods';

/** With the balance used up, the default method pays next, unless the driver then chooses another. */
export function useDefaultChoice(isBalanceExceeded: boolean) {
  const dispatch = useAppDispatch();
  const defaultId = useDefaultPaymentMethod()?.id;
  const isSet = useRef(false);

  useEffect(() => {
    if (!isBalanceExceeded || !defaultId || isSet.current) return;
    isSet.current = true;
    dispatch(setPaymentSessionMethod({ paymentId: defaultId }));
  }, [isBalanceExceeded, defaultId, dispatch]);
}
