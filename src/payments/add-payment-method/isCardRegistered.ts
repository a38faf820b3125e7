import type { PaymentMethodIntentResponseSchema } from '@/platform/backend-client';

/**
 * Whether an address that the processor's page goes to says that the card is registered. Where the
 * phone tells how the page got there, the processor decides if that is early enough.
 */
export const isCardRegistered = (
  { successUrl, waitForSuccessUrl }: PaymentMethodIntentResponseSchema,
  address: string,
  navigationType?: string,
) =>
  !!successUrl &&
  address.startsWith(successUrl) &&
  navigationType !== 'formsubmit' &&
  (!!waitForSuccessUrl || !navigationType);
