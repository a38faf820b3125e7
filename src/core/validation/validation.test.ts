/*
 * Checks the messages of the app's validation with a whole form of valid values, in which a case
 * replaces at most one field, so that a reported fault can only come from that field.
 */
import i18next from 'i18next';

import { changeLanguage } from '@/translations';

import { yup } from '.';

const schema = yup.object({
  name: yup.string().required(),
  email: yup.string().email(),
  phone: yup.string().phone(),
  terms: yup.boolean().isTrue(),
});
const good = { name: 'Robin', email: 'robin@demo.test', phone: '+31612345678', terms: true };

const findFault = (values: object) =>
  schema.validate({ ...good, ...values }).then(
    () => undefined,
    ({ path, message }: yup.ValidationError) => `${path}: ${message}`,
  );

// 0612345678 names no country, so there is no example to show and the format stays "...?";
// +3161234567 is a digit short, but its +31 is enough to pick an example.
test.each([
  [{}, undefined],
  [{ phone: '' }, undefined],
  [{ name: '' }, 'name: The field is required'],
  [{ terms: false }, 'terms: The field is required'],
  [{ email: 'robin' }, 'email: Please enter a valid e-mail address'],
  [{ phone: '0612345678' }, 'phone: Required phone number format is ...?'],
  [{ phone: '+3161234567' }, 'phone: Required phone number format is +31 6 12345678'],
])('%j: %s', async (values, fault) => {
  expect(await findFault(values)).toBe(fault);
});

test('a form speaks the language in force, also when it was made before', async () => {
  i18next.addResource('de', 'message', 'error.required', 'Bitte ausfüllen');
  await changeLanguage('de');
  expect(await findFault({ name: '' })).toBe('name: Bitte ausfüllen');
});
