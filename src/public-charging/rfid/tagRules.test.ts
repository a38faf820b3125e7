/*
 * Checks the payment label and the saving rules as tables, without rendering anything.
 */
import type { PaymentMethodSchema } from '@/platform/backend-client';
import { translateKey } from '@/translations';

import { generateSchema } from './generateSchema';
import { getRfIdPaymentLabel } from './getRfIdPaymentLabel';

/**
 * The cast lets in types that the enum lacks, as the row with an unheard-of brand needs.
 */
const method = (type: string) => ({ id: 1, name: '**** 4242', type }) as PaymentMethodSchema;

test.each([
  ['default', undefined, 'Last Used'],
  [null, undefined, 'Last Used'],
  [9, undefined, 'Unknown'],
  [1, method('paypal'), 'PayPal: ****\u00a04242'],
  [1, method('a brand of next year'), 'Card: ****\u00a04242'],
] as const)('a card paid by %s, of the methods %j, says "%s"', (id, found, label) => {
  expect(getRfIdPaymentLabel(id, found, translateKey as never)).toBe(label);
});

// The name ' ' fails because it is trimmed before it is checked.
test.each([
  ['rfid', { name: 'Hat', status: 'active' }, true],
  ['rfid', { name: 'Hat', status: 'suspended', vehicle_type: null }, true],
  ['rfid', { name: 'Hat' }, true],
  ['rfid', { name: ' ', status: 'active' }, false],
  ['rfid', { name: 'Hat', status: 'disabled' }, false],
  ['mac_address', { name: 'Van', status: 'active' }, false],
  ['mac_address', { name: 'Van', status: 'active', vehicle_type: null }, false],
  ['mac_address', { name: 'Van', status: 'active', vehicle_type: 'private_car' }, true],
] as const)('%s with %j can be saved: %s', (type, values, canBeSaved) => {
  expect(generateSchema(type).isValidSync(values)).toBe(canBeSaved);
});
