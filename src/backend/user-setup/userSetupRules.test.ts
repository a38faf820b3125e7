/*
 * Runs the set-up rules against tables of profiles, without a store. The rules take partial data,
 * so each row gives only the fields its case depends on.
 */
import type { PaymentMethodSchema, ProfileSchema } from '@/platform/backend-client';

import {
  checkIfHasPaymentMethod,
  checkIfProfileCompleted,
  shouldSetUpPartner,
} from './userSetupRules';

/**
 * An empty list of states, no list, and a list with entries. The first two both count as a country
 * without states.
 */
const countries = [
  { key: 'HU', label: 'Hungary', states: [] },
  { key: 'NL', label: 'Netherlands' },
  { key: 'US', label: 'United States', states: [{ key: 'CA', label: 'California' }] },
];

// The last column is whether the profile is complete. Only 'required' and 'verified' make an empty
// field count, so 'enabled' and 'all_charging' pass. The last row has no country to excuse the
// empty state, so it fails.
test.each<[string, Partial<ProfileSchema> | undefined, boolean]>([
  ['no profile', undefined, true],
  ['no rules', { firstName: null }, true],
  ['a required name is missing', { fields: { firstName: 'required' } }, false],
  ['a phone to verify is empty', { fields: { phone: 'verified' }, phone: '' }, false],
  ['a wanted city is missing', { fields: { city: 'enabled' } }, true],
  [
    'a rule that is no field',
    { fields: { limitChargingWhenProfileIncomplete: 'all_charging' } },
    true,
  ],
  ['a state where there are none', { fields: { state: 'required' }, country: 'HU' }, true],
  ['a state where none are known', { fields: { state: 'required' }, country: 'NL' }, true],
  ['a state where there are some', { fields: { state: 'required' }, country: 'US' }, false],
  ['a state of no country', { fields: { state: 'required' } }, false],
])('profile complete: %s', (_, profile, isComplete) => {
  expect(checkIfProfileCompleted(profile as ProfileSchema, countries)).toBe(isComplete);
});

/**
 * The rules look only at the length of the list, so an id is enough.
 */
const card = { id: 1 } as PaymentMethodSchema;
const mailOnly = { no_payment_if_email_not_verified: true };
/**
 * The operator wants the e-mail verified and allows no payment method before that. `verified`
 * differs only by the date.
 */
const unverified = { fields: { email: 'verified' }, flags: mailOnly };
const verified = { ...unverified, email_verified_at: '2026-01-15' };

// After the name come profile, methods, balance enabled, strategy, profile complete and the
// result. True means there is nothing to ask for: a method exists, none is needed, or none can be
// added yet. A list not read yet is undefined, not empty, so it passes. 'minimum_balance' alone
// needs no card, but the enabled balance still asks for one.
test.each<[string, object, PaymentMethodSchema[] | undefined, boolean, string, boolean, boolean]>([
  ['a card on file', {}, [card], true, 'bill_after_session', true, true],
  ['none', {}, [], true, 'bill_after_session', true, false],
  ['not read yet', {}, undefined, true, 'bill_after_session', true, true],
  ['none needed', {}, [], false, 'no_requirement', true, true],
  ['the balance wants one all the same', {}, [], true, 'minimum_balance', true, false],
  ['not before the e-mail is verified', unverified, [], true, 'bill_after_session', true, true],
  ['the e-mail is verified', verified, [], true, 'bill_after_session', true, false],
  [
    'not before the profile is complete',
    { flags: { no_payment_if_profile_incomplete: true } },
    [],
    true,
    'bill_after_session',
    false,
    true,
  ],
])('payment method: %s', (_, profile, methods, isBalanceEnabled, strategy, isComplete, isFine) => {
  expect(
    checkIfHasPaymentMethod(profile, methods, isBalanceEnabled, strategy, 'usage', isComplete),
  ).toBe(isFine);
});

test('right after a registration nothing counts as verified', () => {
  const check = (type: 'usage' | 'register') =>
    checkIfHasPaymentMethod(verified, [], true, 'bill_after_session', type, true);
  // The same profile gives two results. 'usage' trusts the date, so a method can be added and is
  // missing; 'register' ignores it, so none can be added yet.
  expect([check('usage'), check('register')]).toEqual([false, true]);
});

// The third row has no partner list, which is not the same as an empty one, so nothing is asked.
test.each([
  [{ flags: { allow_user_to_add_partner: true }, partnerIds: [] }, true],
  [{ flags: { allow_user_to_add_partner: true }, partnerIds: [7] }, false],
  [{ flags: { allow_user_to_add_partner: true } }, false],
  [{ partnerIds: [] }, false],
])('%j: has a partner to add: %s', (profile, shouldAdd) => {
  expect(shouldSetUpPartner(profile)).toBe(shouldAdd);
});
