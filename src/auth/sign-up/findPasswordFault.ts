/*
 * Collects each rule that a password breaks and joins them into a single translated message, or
 * gives undefined when none is broken. Only the length is checked without the operator asking for
 * it.
 */
import type { GlobalSettingsSchema } from '@/platform/backend-client';
import { translateKey } from '@/translations';

export type PasswordPolicy = NonNullable<GlobalSettingsSchema['auth']>['passwordPolicy'];

/** Where the operator asks for no other. */
export const MIN_PASSWORD_LENGTH = 6;

/** Says all that the operator's policy misses in a password. */
export function findPasswordFault(password: string, policy: PasswordPolicy) {
  // Only null or undefined gives way to the default; a length of 0 from the policy would stand.
  const passwordLength = policy?.passwordLength ?? MIN_PASSWORD_LENGTH;
  // Only the plain letters a to z count, in both cases, so an Ä is no capital here.
  const hasBothCases = /[a-z]/.test(password) && /[A-Z]/.test(password);
  const faults = [
    password.length < passwordLength &&
      translateKey('message:error.password-policy.password-length', { passwordLength }),
    policy?.useCapitalLetters &&
      !hasBothCases &&
      translateKey('message:error.password-policy.use-capital-letters'),
    policy?.useDigits &&
      !/[0-9]/.test(password) &&
      translateKey('message:error.password-policy.use-digits'),
    policy?.useSpecialCharacters &&
      !/[!@#$%^&*()_+\-=[\]{};':"\\|,.<>/?]/.test(password) &&
      translateKey('message:error.password-policy.use-special-characters'),
  ].filter((fault) => typeof fault === 'string');

  if (!faults.length) return undefined;
  return `${translateKey('message:error.password-policy.password-must-be')} ${list(faults)}`;
}

/**
 * One fault stays bare, without a full stop; three become "a, b and c." with one.
 */
function list(faults: string[]) {
  if (faults.length === 1) return faults[0];
  const and = translateKey('message:error.password-policy.and');
  return `${faults.slice(0, -1).join(', ')} ${and} ${faults.at(-1)}.`;
}
