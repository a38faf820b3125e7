import { yup } from '@/core/validation';
import { translateKey } from '@/translations';

import type { DescribedField } from './DescribedControl';

/** What can be saved of the fields that a form asks for, and as what. */
export const createSchema = (fields: DescribedField[]) =>
  yup.object(
    Object.fromEntries(
      fields.map(({ name, isRequired, rule }) => {
        let value = yup.string().defined().trim();
        if (name === 'email') value = value.email(() => translateKey('profile:errors.email'));
        if (rule) value = rule(value);
        return [name, isRequired ? value.required() : value];
      }),
    ),
  );
