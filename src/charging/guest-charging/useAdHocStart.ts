import { isStartRefused, SessionCacheKeys, useStartSessionMutation } from '@/backend/session';
import type { Identifier, PaymentMethodSchema } from '@/platform/backend-client';

/** Starts a guest's charge. The card that he has given last pays for it. */
export function useAdHocStart() {
  const [start, { error }] = useStartSessionMutation({
    fixedCacheKey: SessionCacheKeys.StartSession,
  });
  return {
    startAsAdHoc: (evseId: Identifier, cards: PaymentMethodSchema[]) =>
      void start({ evseId: Number(evseId), paymentMethodId: cards.at(-1)?.id }),
    wasStartRefused: isStartRefused(error),
  };
}
