/*
 * Checks which method is picked from short lists, first at the own operator's charger, then at
 * another operator's. The first table sets the default against a subscription, a corporate method,
 * the driver's choice and the balance. The second passes no choice, and only the default or the
 * balance can win.
 */
import type { PaymentChoice } from '@/backend/payments';
import type { PaymentMethodSchema } from '@/platform/backend-client';

import { getCrossOperatorSessionMethod, getSessionMethod } from './getSessionMethod';

const method = (id: number, type: string, isDefault = false) =>
  ({ id, type, name: `method ${id}`, default: isDefault }) as PaymentMethodSchema;
const cards = [method(1, 'visa', true), method(2, 'mastercard'), method(3, 'corporate')];
const withPlan = [...cards, method(4, 'subscription')];

/**
 * The balance has no paymentId, so it is compared as a whole object. A number in the table stands
 * for the paymentId alone.
 */
const balance = { paymentType: 'balance', paymentMethodTitle: '10.00 EUR' };
const isBalance = { isBalance: true };
const none = { isBalance: false };

// Here on enables the balance, skip keeps it from paying, and corporate is the id that the EVSE
// asks for. An empty list makes the balance wanted even where card 2 was chosen.
test.each<
  [
    string,
    PaymentMethodSchema[] | undefined,
    PaymentChoice,
    { on?: boolean; skip?: boolean; corporate?: number },
    object | number | undefined,
  ]
>([
  ['nothing chosen: the default', cards, none, { on: true }, 1],
  ['a subscription comes before the default', withPlan, none, { on: true }, 4],
  ['the EVSE asks for the corporate method', withPlan, none, { on: true, corporate: 3 }, 3],
  ['the driver knows better', withPlan, { paymentId: 2 }, { on: true, corporate: 3 }, 2],
  ['the chosen card is gone', cards, { paymentId: 9 }, { on: true }, 1],
  ['the balance is chosen', withPlan, isBalance, { on: true }, balance],
  ['the balance is chosen where it may not pay', cards, isBalance, { on: true, skip: true }, 1],
  ['the balance is chosen and switched off', cards, isBalance, {}, 1],
  ['no method: the balance, whatever was chosen', [], { paymentId: 2 }, { on: true }, balance],
  ['no method and no balance', undefined, none, {}, undefined],
])('%s', (_, methods, choice, { on, skip, corporate }, expected) => {
  const resolved = getSessionMethod(methods, choice, '10.00 EUR', on, skip, corporate);
  // An expected undefined is no object either, so it takes the second branch and checks that there
  // is no paymentId.
  if (typeof expected === 'object') expect(resolved).toEqual(expected);
  else expect(resolved.paymentId).toBe(expected);
});

const visa = { paymentId: 1, paymentType: 'visa', paymentMethodTitle: 'method 1' };
const withoutDefault = [method(4, 'subscription')];
// The first list holds subscription 4 as well, yet visa 1 is expected: a subscription that isn't
// the default doesn't count here. Alone in the list, it gives way to the balance, or to an empty
// result.
test.each([
  ['the default pays', withPlan, true, false, visa],
  ['without a default, the balance', withoutDefault, true, false, balance],
  ['or nothing where it may not', withoutDefault, true, true, {}],
  ['or is switched off', withoutDefault, false, false, {}],
] as const)("at another operator's charger: %s", (_, methods, isOn, skip, expected) => {
  const resolved = getCrossOperatorSessionMethod([...methods], '10.00 EUR', isOn, skip);
  expect(resolved).toEqual(expected);
});
