/*
 * Checks which fields a driver's details form asks for, what is saved from it, and what a change
 * of country does to the other fields. The cases share one list of countries and one set of field
 * rules. A profile gives the start values, these decide the described fields, and the schema built
 * from them casts the values for toDetails.
 */
import type { ProfileSchema } from '@/platform/backend-client';
import { createSchema } from '@/shared/forms/createSchema';
import '@/translations';

import { describeDetails, getStartValues, toDetails } from './describeDetails';
import { loadPhoneNumbers } from './phoneNumbers';

// Casting a phone number calls into the library, which is undefined until this promise resolves.
beforeAll(loadPhoneNumbers);

/**
 * NL has no `states` at all, which findStates turns into an empty list, so the state field drops
 * out there.
 */
const countries = [
  { key: 'NL', label: 'Netherlands' },
  { key: 'US', label: 'United States', states: [{ key: 'CA', label: 'California' }] },
];
/**
 * The expected lists follow the order of these keys. The charging limit is no attribute and
 * vehicleNo is disabled, so neither may turn up.
 */
const fields: ProfileSchema['fields'] = {
  limitChargingWhenProfileIncomplete: 'all_charging',
  firstName: 'required',
  email: 'verified',
  phone: 'enabled',
  vehicleNo: 'disabled',
  state: 'required',
  country: 'enabled',
};
const profile = (values: Partial<ProfileSchema> = {}) =>
  ({ id: 1, fields, ...values }) as ProfileSchema;

/**
 * A star marks a required field. `country` is the operator's and counts only where the profile has
 * none.
 */
const ask = (driver: ProfileSchema, list = countries, country = '') =>
  describeDetails(driver, list, getStartValues(driver, country))
    .map(({ label, isRequired }) => `${label}${isRequired ? '*' : ''}`)
    .join(', ');

// Country is merely "enabled" in the rules and yet has a star: state is required, and that makes
// country required too.
test.each<[string, string, string]>([
  ['in a country with states', 'US', 'First Name*, E-Mail*, Phone, State*, Country*'],
  ['in one without', 'NL', 'First Name*, E-Mail*, Phone, Country*'],
  // He must choose it before he can choose a state.
  ['in no country', '', 'First Name*, E-Mail*, Phone, Country*'],
])('a driver %s is asked for what the operator wants, in his order', (_, country, asked) => {
  expect(ask(profile({ country }))).toBe(asked);
});

// An empty list of options removes a field, here country and state. Phone has no list at all, so
// it stays.
test('without a list of countries there is nothing to choose from', () => {
  expect(ask(profile({ country: 'US' }), [])).toBe('First Name*, E-Mail*, Phone');
});

// Each row holds what is stored, what is typed over it and what must be saved. In the last one the
// values start with "US:CA", but NL has no states, so toDetails writes an empty state whatever is
// still held.
test.each<[string, Partial<ProfileSchema>, object, object]>([
  [
    'a number gets the code that stands beside it',
    { country: 'NL' },
    { phone: 'DE:0151 12345678' },
    { phone: '+4915112345678', country: 'NL', state: '' },
  ],
  [
    'a state is stored alone',
    { country: 'US' },
    { state: 'US:CA' },
    { country: 'US', state: 'CA' },
  ],
  [
    'a state is left behind with its country',
    { country: 'US', state: 'CA' },
    { country: 'NL' },
    { country: 'NL', state: '' },
  ],
])('of what the driver gives, %s', (_, stored, typed, details) => {
  const driver = profile(stored);
  const values = { ...getStartValues(driver, 'NL'), ...typed };
  const read = createSchema(describeDetails(driver, countries, values)).cast(values);
  const saved = toDetails(driver, countries, read);
  expect(saved).toMatchObject(details);
  // The keys are compared in order too: neither the id nor a disabled attribute may be among what
  // is saved.
  expect(Object.keys(saved)).toEqual(['firstName', 'email', 'phone', 'state', 'country']);
});

// Choosing another country always empties the state. The number is emptied only if the chosen
// country is neither the stored one nor that of the number: US against NL and NL resets it, US
// against a US number doesn't.
test.each([
  ['US', 'NL', { state: 'US:', phone: 'US:' }],
  // His number has that country's code already.
  ['US', 'US', { state: 'US:' }],
  // He is back where he lives.
  ['NL', 'US', { state: 'NL:' }],
])(
  'a driver of NL who chooses %s, with a number of %s, changes %j',
  (country, phoneCountry, changes) => {
    const driver = profile({ country: 'NL' });
    const values = { ...getStartValues(driver, 'NL'), phone: `${phoneCountry}:612345678` };
    const field = describeDetails(driver, countries, values).find(({ name }) => name === 'country');
    expect(field?.follow?.(country)).toEqual(changes);
  },
);
