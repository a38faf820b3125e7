import { useCallback, useEffect, useState } from 'react';

import { useLazyGetPaymentMethodIntentQuery } from '@/backend/payments';
import type { PaymentMethodIntentResponseSchema } from '@/platform/backend-client';

interface Answer {
  intent?: PaymentMethodIntentResponseSchema;
  failure?: unknown;
}

/**
 * What one payment method is added with. Each screen reads its own when it opens: with that of an
 * earlier card, the earlier card would be added again.
 */
export function usePaymentMethodIntent() {
  const [read] = useLazyGetPaymentMethodIntentQuery();
  const [answer, setAnswer] = useState<Answer>();

  const readFirst = useCallback(async () => {
    const { data, error } = await read();
    setAnswer(error ? { failure: error } : { intent: data });
  }, [read]);
  useEffect(() => void readFirst(), [readFirst]);

  const readAnother = async () => {
    const intent = await read().unwrap();
    setAnswer({ intent });
    return intent;
  };
  return {
    ...answer,
    readAnother,
    reading: {
      currentData: answer?.intent,
      isError: !!answer?.failure,
      isUninitialized: false,
      refetch() {
        setAnswer(undefined);
        void readFirst();
      },
    },
  };
}
