import { PaymentProcessorTypeEnum, type PaymentsSettingsSchema } from '@/platform/backend-client';
import { device } from '@/platform/device';

type PaymentProcessor = NonNullable<PaymentsSettingsSchema['paymentProcessor']>;

export const PaymentProcessorService = {
  /** Makes the processor's device kit ready. Without a key there is none to use. */
  async initPaymentProcessor({ type, publishableKey }: PaymentProcessor) {
    if (!publishableKey) return;
    if (type !== PaymentProcessorTypeEnum.Stripe) throw new Error('Not implemented');
    // Most operators have another processor: they don't load the kit.
    const { payments } = await import('@/platform/payments');
    await payments.start({
      publishableKey,
      merchantId: 'merchant.identifier',
      urlScheme: `${device.bundleId}.stripe`,
    });
  },
};
