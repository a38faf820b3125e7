import { StyleSheet, TextInput } from 'react-native';

import { cardOutcome, logCall } from '../browser-device';
import type { CardFieldLook, PaymentResult, Payments } from './types';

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
    // The demo operator's bank hears there what the driver has answered.
    if (secret.startsWith('http')) await fetch(`${secret}/${cardOutcome()}`);
    return results[cardOutcome()];
  },
  CardField: ({ look, style, onComplete, ...props }) => (
    <TextInput
      {...props}
      inputMode="numeric"
      placeholder="4242 4242 4242 4242"
      placeholderTextColor={look.placeholderColor}
      style={[styles.field, toTextStyle(look), style]}
      onChangeText={(text) => onComplete(text.replace(/\D/g, '').length === 16)}
    />
  ),
};

const toTextStyle = ({
  textColor,
  placeholderColor: _placeholderColor,
  textErrorColor: _textErrorColor,
  ...look
}: CardFieldLook) => ({ ...look, color: textColor });

const styles = StyleSheet.create({ field: { paddingHorizontal: 12, outlineWidth: 0 } });
