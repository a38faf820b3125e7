/*
 * Holds the rules and the two inputs for a new password, for use in a larger form. The caller puts
 * the rules into its own schema and passes the form that results, so the values, the faults and
 * the submit function stay with the caller. The second input is checked against the first, and
 * submits the form from the keyboard.
 */
import { useEffect, useEffectEvent } from 'react';
import type { Control } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { yup } from '@/core/validation';
import type { InputProps } from '@/design_system/components';
import { FormInput } from '@/shared/forms/FormInput';
import { useValues } from '@/shared/forms/useSchemaForm';
import { translateKey } from '@/translations';

import { usePasswordRules } from '../sign-up/usePasswordRules';

export interface NewPassword {
  password: string;
  confirmedPassword: string;
}

/** What a form's schema says of a new password, which is typed twice. */
export function useNewPasswordRules() {
  const { passwordRules } = usePasswordRules();
  return {
    password: passwordRules,
    confirmedPassword: passwordRules.oneOf([yup.ref('password')], () =>
      translateKey('password:password_not_match'),
    ),
  };
}

interface NewPasswordFieldsProps<Values extends NewPassword> extends InputProps {
  form: {
    control: Control<Values>;
    submit: () => unknown;
    checkFaults: (names: string[]) => void;
  };
}

export const NewPasswordFields = <Values extends NewPassword>({
  form: { control, submit, checkFaults },
  ...rest
}: NewPasswordFieldsProps<Values>) => {
  const { t } = useTranslation();
  const { password } = useValues(control, ['password']);
  // The effect event sees the latest checkFaults without making it a dependency; otherwise a new
  // function could run the check again without a change of the password.
  const checkRepeated = useEffectEvent(() => checkFaults(['confirmedPassword']));
  // The second input's verdict hangs on the first. If both hold "abcd" and the first becomes
  // "abcde", the untouched second no longer matches.
  useEffect(() => checkRepeated(), [password]);

  // These come after rest, so a caller can't make the passwords readable.
  const field = { ...rest, control, secureTextEntry: true, autoComplete: 'new-password' } as const;
  return (
    <>
      <FormInput {...field} name="password" label={t('password:label.password')} />
      <FormInput
        {...field}
        name="confirmedPassword"
        label={t('password:label.again')}
        returnKeyType="go"
        onSubmitEditing={() => void submit()}
      />
    </>
  );
};
