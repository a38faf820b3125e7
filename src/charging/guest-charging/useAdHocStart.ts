import { isStartRefused } from '@/backend/session';
import { useStart } from '@/charging/session-control';
import type { Identifier, PaymentMethodSchema } from '@/platform/backend-client';

/** Starts a guest's charge. The card that he has given last pays for it. */
export function useAdHocStart() {
  const { start, starting } = useStart();
  return {
    startAsAdHoc: (evseId: Identifier, cards: PaymentMethodSchema[]) =>
      void start({ evseId: Number(evseId), paymentMethodId: cards.at(-1)?.id }),
    wasStartRefused: isStartRefused(starting.error),
  };
}
