import { useEffect, useState } from 'react';

import { useLazyGetPaymentMethodIntentQuery } from '@/backend/payments';
import type { PaymentMethodIntentResponseSchema } from '@/platform/backend-client';

interface Answer {
  intent?: PaymentMethodIntentResponseSchema;
  failure?: unknown;
}

const toAnswer = ({ data, error }: { data?: Answer['intent']; error?: unknown }): Answer =>
  error ? { failure: error } : { intent: data };

/**
 * What one payment method is added with. Each screen reads its own when it opens: with that of an
 * earlier card, the earlier card would be added again.
 */
export function usePaymentMethodIntent() {
  const [read] = useLazyGetPaymentMethodIntentQuery();
  const [answer, setAnswer] = useState<Answer>();

  useEffect(() => void read().then((result) => setAnswer(toAnswer(result))), [read]);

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
      async refetch() {
        setAnswer(undefined);
        setAnswer(toAnswer(await read()));
      },
    },
  };
}
