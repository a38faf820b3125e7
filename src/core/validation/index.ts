// eslint-disable-next-line no-restricted-imports -- This is where it gets the app's messages.
import * as yup from 'yup';

import { translateKey } from '@/translations';

import { findPhoneFault } from './findPhoneFault';

declare module 'yup' {
  interface StringSchema {
    /** A phone number in international form. */
    phone(): this;
  }
}

const required = () => translateKey('message:error.required');

// Functions, so that each validation speaks the language in force.
yup.setLocale({
  mixed: { required },
  boolean: { isValue: required },
  string: { email: () => translateKey('message:error.email') },
});

yup.addMethod(yup.string, 'phone', function phone() {
  return this.test('phone', async (value, { createError }) => {
    const message = await findPhoneFault(value);
    return message === undefined || createError({ path: 'phone', message });
  });
});

/** The validation library of all forms, with the app's own messages. */
export { yup };
