import { TextInput } from 'react-native';

import { addCommands, logCall } from '../browser-device';
import type { PaymentResult, Payments } from './types';

const results = {
  succeed: {},
  decline: { error: { code: 'Failed', message: 'Card declined' } },
  cancel: { error: { code: 'Canceled', message: 'Cancelled' } },
} satisfies Record<string, PaymentResult>;

let result: PaymentResult = results.succeed;

addCommands({
  card(outcome) {
    result = results[outcome];
  },
});

export const payments: Payments = {
  start: async (options) => logCall('payments.start', options),
  async confirmSetup(secret) {
    logCall('payments.confirmSetup', secret);
    return result;
  },
  async confirmPayment(secret, method) {
    logCall('payments.confirmPayment', secret, method);
    return result;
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
