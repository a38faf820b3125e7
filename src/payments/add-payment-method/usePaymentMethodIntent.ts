import { useEffect, useState } from 'react';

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

  useEffect(() => {
    void read().then(({ data, error }) => setAnswer(error ? { failure: error } : { intent: data }));
  }, [read]);

  const readAnother = async () => {
    const intent = await read().unwrap();
    setAnswer({ intent });
    return intent;
  };
  return { ...answer, isReading: !answer, readAnother };
}
