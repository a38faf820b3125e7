/*
 * Has sessions billed after they end, with a receipt for 'each'.
 */
import type { PaymentsSettingsSchema } from '@/platform/backend-client';

export const paymentSettings: PaymentsSettingsSchema = {
  paymentProcessor: { type: 'Payhub' },
  strategy: 'bill_after_session',
  doNotAllowPaymentMethod: false,
  receiptIssuePeriod: 'each',
};
