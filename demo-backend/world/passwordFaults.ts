/*
 * Checks a password against each rule of the operator's policy and gives the sentences for those
 * it breaks, so an empty list means that it passes.
 */
import type { GlobalSettingsSchema } from '@/platform/backend-client';

type PasswordPolicy = NonNullable<GlobalSettingsSchema['auth']>['passwordPolicy'];

const SHORTEST = 6;

/** What the operator's policy misses in a password, in words for the driver. */
export const passwordFaults = (password: string, policy: PasswordPolicy): string[] => {
  // Without a policy, or a length in it, the shortest length still holds.
  const length = policy?.passwordLength ?? SHORTEST;
  const has = (...patterns: RegExp[]) => patterns.every((pattern) => pattern.test(password));
  // A rule that the policy doesn't ask for counts as kept. With only digits asked for, 'abc'
  // misses two: the length and the digit.
  const rules: [isKept: boolean, fault: string][] = [
    [password.length >= length, `The password needs at least ${length} characters.`],
    [
      !policy?.useCapitalLetters || has(/[a-z]/, /[A-Z]/),
      'The password needs upper and lower case letters.',
    ],
    [!policy?.useDigits || has(/[0-9]/), 'The password needs a digit.'],
    [
      !policy?.useSpecialCharacters || has(/[!@#$%^&*()_+\-=[\]{};':"\\|,.<>/?]/),
      'The password needs a special character.',
    ],
  ];
  return rules.filter(([isKept]) => !isKept).map(([, fault]) => fault);
};
