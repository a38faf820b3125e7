import type {
  PaymentMethodIntentResponseSchema,
  PaymentTransactionSchema,
} from '@/platform/backend-client';
import { device } from '@/platform/device';

// Most operators have another processor: they don't load the kit.
const loadKit = async () => (await import('@/platform/payments')).payments;

export const StripeService = {
  async initStripePayment(publishableKey: string) {
    const kit = await loadKit();
    await kit.start({
      publishableKey,
      merchantId: 'merchant.identifier',
      urlScheme: `${device.bundleId}.stripe`,
    });
  },

  /** Registers the card in the kit's own field: the app never sees its number. */
  async setupStripeIntent({ client_secret }: PaymentMethodIntentResponseSchema) {
    if (!client_secret) throw new Error('Missing client secret');
    const kit = await loadKit();
    const { error } = await kit.confirmSetup(client_secret);
    if (error) throw new Error(error.message);
  },

  /** Lets the user prove to the bank that it is his card. */
  async completeStripePayment(scaMeta: NonNullable<PaymentTransactionSchema['scaMeta']>) {
    const { stripeClientSecret, paymentMethodToken } = scaMeta;
    if (!stripeClientSecret || !paymentMethodToken) {
      throw new Error('Stripe service requires client secret and payment method token');
    }
    const kit = await loadKit();
    return kit.confirmPayment(stripeClientSecret, paymentMethodToken);
  },
};
