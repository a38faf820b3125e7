import { mobileSDK } from '@/core/backend-client';
import {
  PaymentProcessorTypeEnum,
  type PaymentMethodIntentResponseSchema,
  type PaymentsSettingsSchema,
  type PaymentTransactionSchema,
} from '@/platform/backend-client';

import { StripeService } from './StripeService';

type PaymentProcessor = NonNullable<PaymentsSettingsSchema['paymentProcessor']>;
type ProcessorType = PaymentProcessor['type'] | null | undefined;
type ScaMeta = PaymentTransactionSchema['scaMeta'];

const isStripe = (type: ProcessorType) => type === PaymentProcessorTypeEnum.Stripe;

/** Hides from the screens which payment processor the operator has. */
export const PaymentProcessorService = {
  /** Makes the processor's device kit ready, where the app has it and a key for it. */
  async initPaymentProcessor({ type, publishableKey }: PaymentProcessor) {
    if (isStripe(type) && publishableKey) await StripeService.initStripePayment(publishableKey);
  },

  /** A processor with a web page has registered the card there before. */
  async addNewPayment(type: ProcessorType, intent: PaymentMethodIntentResponseSchema) {
    if (isStripe(type)) await StripeService.setupStripeIntent(intent);
    return mobileSDK.payment().createProfilePaymentMethods(intent);
  },

  /** Whether the app can put the question of the user's bank to him. */
  canAuthenticate: isStripe,

  /** Gives the kit's answer, which may be a refusal; nothing where there is no kit to ask. */
  async completePayment(type: ProcessorType, scaMeta: ScaMeta) {
    if (!isStripe(type) || !scaMeta) return undefined;
    return StripeService.completeStripePayment(scaMeta);
  },

  /** Fails unless the user has authenticated the payment, where that is asked of him. */
  async handleSCATransaction(type: ProcessorType, scaMeta: ScaMeta) {
    const answer = await PaymentProcessorService.completePayment(type, scaMeta);
    if (answer?.error) throw new Error();
  },
};
