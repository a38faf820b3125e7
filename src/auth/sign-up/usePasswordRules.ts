import { useSettings } from '@/core/settings/useSettings';
import { yup } from '@/core/validation';

import { findPasswordFault } from './findPasswordFault';

/** What a new password has to fulfil, for the schema of a form. */
export function usePasswordRules() {
  const policy = useSettings().auth?.passwordPolicy;
  const passwordRules = yup
    .string()
    .required()
    .test('password-strength', (password, { createError }) => {
      const message = password && findPasswordFault(password, policy);
      return !message || createError({ message });
    });
  return { passwordRules };
}
