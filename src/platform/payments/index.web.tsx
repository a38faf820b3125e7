import { TextInput } from 'react-native';

import { logCall } from '../browser-device';
import type { PaymentResult, Payments } from './types';

/** The end of the secret decides: "..._cancel", "..._fail", anything else succeeds. */
function answer(name: string, ...args: string[]): PaymentResult {
  logCall(name, ...args);
  if (args[0]?.endsWith('_cancel')) return { status: 'cancelled' };
  if (args[0]?.endsWith('_fail')) return { status: 'failed', message: 'Card declined' };
  return { status: 'succeeded' };
}

export const payments: Payments = {
  start: async (options) => logCall('payments.start', options),
  confirmSetup: async (secret) => answer('payments.confirmSetup', secret),
  confirmPayment: async (secret, method) => answer('payments.confirmPayment', secret, method),
  CardField: ({ onComplete, ...props }) => (
    <TextInput
      {...props}
      testID="card-field"
      placeholder="4242 4242 4242 4242"
      onChangeText={(text) => onComplete(text.replace(/\D/g, '').length === 16)}
    />
  ),
};
