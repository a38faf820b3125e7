/*
 * Runs decidePayment over tables of methods, billing settings and choices. The decide helper
 * numbers the methods by position, asks for the decision and turns the ids back into names, so
 * that the tables read as words. The first table sends seven things to pay through each setting in
 * one fixed order. The later ones look at whose word comes first, at methods tied to an EVSE, at
 * expiry, and at whether anything has to pay.
 */
import type { PaymentChoice } from '@/backend/payments';
import type { PaymentMethodSchema } from '@/platform/backend-client';

import { decidePayment, type Billing, type Payable } from './decidePayment';

type Methods = Record<string, Partial<PaymentMethodSchema>>;

const cards: Methods = {
  visa: { type: 'visa', default: true },
  mastercard: { type: 'mastercard' },
};
const company: Methods = { company: { type: 'corporate' } };
const plan: Methods = { plan: { type: 'subscription' } };
/** The driver has a card as well, for what he pays himself. */
const employee: Methods = { visa: { type: 'visa' }, company: { type: 'corporate', default: true } };
/**
 * The order gives the ids: visa 0, mastercard 1, company 2, plan 3. Cases below use these numbers,
 * so a method put in between would shift them.
 */
const all = { ...cards, ...company, ...plan };

const usual: Billing = {
  paymentProcessor: { type: 'Payhub' },
  strategy: 'bill_after_session',
  isBalanceEnabled: true,
  isSubscriptionsEnabled: true,
};
/**
 * With the balance off, a single card pays for the driver's own charge without being the default.
 * With the balance on, the same card gives way to 'balance'. Two such cards without a default give
 * 'nothing', since neither is the only one.
 */
const withoutBalance = { ...usual, isBalanceEnabled: false };
/**
 * It takes both settings to refuse cards for charging. With doNotAllowPaymentMethod false and the
 * same strategy, visa pays again.
 */
const balanceOnly = { ...usual, strategy: 'minimum_balance', doNotAllowPaymentMethod: true };

/** Methods are numbered as they stand, and told by their names. */
function decide(payable: Payable, methods: Methods, choice: PaymentChoice, billing: Billing) {
  const names = Object.keys(methods);
  const list = Object.values(methods).map((method, id) => ({ id, ...method }));
  const { paying, offered, ...rest } = decidePayment(payable, list as never, choice, billing);
  const nameOf = ({ id }: PaymentMethodSchema) => names[id]!;
  // What pays may be a method, the balance or undefined. The last becomes 'nothing', so that a
  // joined answer keeps one word for each thing.
  return {
    ...rest,
    paying: typeof paying === 'object' ? nameOf(paying) : (paying ?? 'nothing'),
    offered: [...offered.map(nameOf), ...(rest.isBalanceOffered ? ['balance'] : [])].join(' '),
  };
}

/**
 * The words of a paying column follow this order. 'plan visa plan visa plan visa mastercard' means
 * that the plan pays for the own charge, the own unpaid charge and the tag, visa for both at
 * another operator's and for the plan itself, and mastercard, the last card in the list, for the
 * guest.
 */
const things: Payable[] = [
  { type: 'charge' },
  { type: 'charge', isCrossOperator: true },
  { type: 'unpaid charge' },
  { type: 'unpaid charge', isCrossOperator: true },
  { type: 'tag' },
  { type: 'plan' },
  { type: 'guest charge' },
];

// What pays for each of them, and for the first what else could.
test.each<[string, Billing, Methods, string, string]>([
  [
    'all that there is',
    usual,
    all,
    'plan visa plan visa plan visa mastercard',
    'visa mastercard company plan balance',
  ],
  [
    'no plan',
    usual,
    { ...cards, ...company },
    'visa visa visa visa visa visa mastercard',
    'visa mastercard company balance',
  ],
  [
    'plans switched off',
    { ...usual, isSubscriptionsEnabled: false },
    all,
    'visa visa visa visa visa visa mastercard',
    'visa mastercard company balance',
  ],
  [
    'the balance switched off',
    withoutBalance,
    { mastercard: cards.mastercard! },
    'mastercard nothing nothing nothing nothing nothing mastercard',
    'mastercard',
  ],
  [
    'the balance switched off, and several cards',
    withoutBalance,
    { visa: { type: 'visa' }, mastercard: cards.mastercard! },
    'nothing nothing nothing nothing nothing nothing mastercard',
    'visa mastercard',
  ],
  [
    'no default method',
    usual,
    { mastercard: cards.mastercard! },
    'balance balance nothing nothing nothing nothing mastercard',
    'mastercard balance',
  ],
  ['no method', usual, {}, 'balance balance nothing nothing nothing nothing nothing', 'balance'],
  [
    'the balance only',
    balanceOnly,
    cards,
    'balance visa nothing nothing balance visa mastercard',
    'balance',
  ],
  [
    'the balance only, and a company',
    balanceOnly,
    employee,
    'company company company company company company visa',
    'company balance',
  ],
  [
    'a minimum of balance, and cards',
    { ...balanceOnly, doNotAllowPaymentMethod: false },
    cards,
    'visa visa visa visa visa visa mastercard',
    'visa mastercard balance',
  ],
  [
    'no processor',
    { ...usual, paymentProcessor: null, isBalanceEnabled: false },
    employee,
    'company company company company company company nothing',
    'company',
  ],
])('with %s', (_, billing, methods, paying, offered) => {
  // The choice is empty, so methods and billing decide alone. With 'the balance only' the two
  // cards are refused for the own charge and the tag, where the balance steps in. For unpaid
  // charges they are refused as well, but the balance can't pay there, which gives 'nothing'. A
  // charge at another operator's, a plan and a guest's charge still take cards.
  const answers = things.map((thing) => decide(thing, methods, {}, billing));
  expect(answers.map((answer) => answer.paying).join(' ')).toBe(paying);
  expect(answers[0]!.offered).toBe(offered);
});

/**
 * The ids that decide gives to the entries of all. Choosing visa passes 0, so a falsy id has to
 * count as a choice: the RFID case expects visa, not the plan.
 */
const [visa, mastercard, companyId] = [0, 1, 2];

test.each<[string, Payable, PaymentChoice, string]>([
  [
    'his choice comes first',
    { type: 'charge', corporateId: companyId },
    { paymentId: mastercard },
    'mastercard',
  ],
  [
    'then the company that the charger names',
    { type: 'charge', corporateId: companyId },
    {},
    'company',
  ],
  ['a choice that is gone is none', { type: 'charge' }, { paymentId: 9 }, 'plan'],
  [
    'of those that are new to the list he has just added the last one',
    { type: 'charge' },
    { paymentId: { notAmong: [companyId, 3] } },
    'mastercard',
  ],
  ['the balance is chosen', { type: 'charge' }, { isBalance: true }, 'balance'],
  ['a charge that is over has used it up', { type: 'unpaid charge' }, { isBalance: true }, 'plan'],
  [
    "at another operator's only the default method is known",
    { type: 'charge', isCrossOperator: true },
    { paymentId: mastercard },
    'visa',
  ],
  [
    'but what is due there he pays as he likes',
    { type: 'unpaid charge', isCrossOperator: true },
    { paymentId: mastercard },
    'mastercard',
  ],
  ['what an RFID card names pays for it', { type: 'tag' }, { paymentId: visa }, 'visa'],
  ['"default" is no choice', { type: 'tag' }, { paymentId: 'default' }, 'plan'],
  [
    'a plan is paid by the card chosen for it',
    { type: 'plan' },
    { paymentId: mastercard },
    'mastercard',
  ],
])('%s', (_, payable, choice, expected) => {
  // A choice that can't be met falls through to the next in line. Id 9 matches nothing, and the
  // balance isn't offered for an unpaid charge, so both end at the plan, ahead of the default
  // visa.
  expect(decide(payable, all, choice, usual).paying).toBe(expected);
});

/**
 * At EVSE 7 'here' is offered although it has expired, because it is tied to that EVSE. Without an
 * EVSE the assets play no part: 'here' drops out as expired and 'elsewhere' comes in. For another
 * operator's EVSE only the type counts, so both cards are offered, the expired one too.
 */
const special: Methods = {
  expired: { type: 'visa', hasExpired: true, default: true },
  here: { type: 'corporate', eligibleAssets: ['7', '8'], hasExpired: true },
  elsewhere: { type: 'mastercard', eligibleAssets: { 0: '9' } },
};

test.each<[string, Payable, string, string]>([
  ['an EVSE', { type: 'charge', evseId: 7 }, 'expired', 'here balance'],
  ['no EVSE', { type: 'tag' }, 'expired', 'elsewhere'],
  [
    "another operator's EVSE",
    { type: 'charge', evseId: '7', isCrossOperator: true },
    'expired',
    'expired elsewhere',
  ],
])('%s: what has expired pays, but is not offered anew', (_, payable, paying, offered) => {
  expect(decide(payable, special, {}, usual)).toMatchObject({ paying, offered });
});

test('a method that pays elsewhere only does not pay here, though chosen before', () => {
  const payable: Payable = { type: 'charge', evseId: '7' };
  // Id 2 is 'elsewhere', tied to EVSE 9. It is filtered out before the choice is looked up, so the
  // choice finds nothing and the default pays.
  expect(decide(payable, special, { paymentId: 2 }, usual).paying).toBe('expired');
});

/**
 * Tied to EVSE 9 while the test charges at 5, so this default is out and no other method takes its
 * place as default.
 */
const works: Methods = { works: { type: 'corporate', default: true, eligibleAssets: ['9'] } };
const expired: Methods = { expired: { type: 'visa', hasExpired: true } };

test.each<[string, Methods, string]>([
  ['his only card', { ...works, ...expired, visa: { type: 'visa' } }, 'visa'],
  ['a card that has expired, so that he hears what is wrong', { ...works, ...expired }, 'expired'],
])('where the default method pays elsewhere only, %s pays', (_, methods, paying) => {
  const payable: Payable = { type: 'charge', evseId: '5' };
  // The balance has to be off here, as it would come before an only method. With visa in the list,
  // it alone is offered, so it pays. Without it nothing is offered, and the search falls back to
  // what is usable, which is just the expired card.
  expect(decide(payable, methods, {}, withoutBalance).paying).toBe(paying);
});

test.each<[Payable, Billing['strategy'], boolean]>([
  [{ type: 'charge' }, 'bill_after_session', true],
  [{ type: 'charge', isFree: true }, 'bill_after_session', false],
  [{ type: 'charge' }, 'no_requirement', false],
  [{ type: 'unpaid charge' }, 'no_requirement', true],
])('%j with the strategy %s: something has to pay: %s', (payable, strategy, isNeeded) => {
  // Without methods or a choice, isNeeded still has an answer, as it rests on the payable and the
  // strategy alone. 'no_requirement' frees the next charge, but not one that is over.
  expect(decide(payable, {}, {}, { ...usual, strategy }).isNeeded).toBe(isNeeded);
});
