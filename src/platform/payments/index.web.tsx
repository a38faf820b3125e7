import { TextInput } from 'react-native';

import { cardOutcome, logCall } from '../browser-device';
import type { PaymentResult, Payments } from './types';

const results: Record<ReturnType<typeof cardOutcome>, PaymentResult> = {
  succeed: {},
  decline: { error: { code: 'Failed', message: 'Card declined' } },
  cancel: { error: { code: 'Canceled', message: 'Cancelled' } },
};

export const payments: Payments = {
  start: async (options) => logCall('payments.start', options),
  async confirmSetup(secret) {
    logCall('payments.confirmSetup', secret);
    return results[cardOutcome()];
  },
  async confirmPayment(secret, method) {
    logCall('payments.confirmPayment', secret, method);
    return results[cardOutcome()];
  },
  CardField: ({ onComplete, ...props }) => (
    <TextInput
      {...props}
      testID="card-field"
      placeholder="4242 4242 4242 4242"
      onChangeText={(text) => onComplete(text.replace(/\D/g, '').length === 16)}
    />
  ),
};
