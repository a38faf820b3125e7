/*
 * Saves edited profile details in three steps: pick the attributes that the operator's settings
 * allow, check them all, then write. Nothing is written before refuseFaults has seen the errors,
 * so a refused form must leave the profile as it was. A changed e-mail or phone loses its
 * verification and may get a new code.
 */
import type { ProfileAttribute } from '@/platform/backend-client';

import { findAccount } from '../world/accounts';
import { refuseFaults } from '../world/refuseFaults';
import { settingsOf } from '../world/settingsOf';
import type { Caller } from './Handlers';
import { userSettingsOf } from './userSettingsOf';
import { sendCodeIfDue } from './verificationCodes';

type Details = { [Attribute in ProfileAttribute]?: string | null };

/** Takes the attributes that the operator asks for, and no others. */
export const changeDetails = (caller: Caller, details: Details) => {
  const { world, account, accountKey } = caller;
  const fields = userSettingsOf(caller).fields ?? {};
  const given = (Object.keys(details) as ProfileAttribute[]).filter(
    (name) => Object.hasOwn(fields, name) && fields[name] !== 'disabled',
  );
  const { countryList } = settingsOf(world, caller.country).global;
  const country = details.country ?? account.profile.country;
  const home = countryList?.find(({ key }) => key === country);
  const errors: Record<string, string[]> = {};
  for (const name of given) {
    // Disabled fields are gone by now, so whatever isn't merely enabled must have a value. The
    // state is needed only if the chosen country lists states.
    const isNeeded = fields[name] !== 'enabled' && (name !== 'state' || !!home?.states?.length);
    if (isNeeded && !details[name]) errors[name] = ['The field is required.'];
  }
  const owner = details.email && findAccount(world, details.email);
  // Sending one's own address again is no conflict, as its owner is this account.
  if (owner && owner !== accountKey) errors.email = ['This e-mail has an account already.'];
  refuseFaults('The profile was not saved.', errors);

  // The loop below writes into the profile itself, so the comparison after it needs a copy.
  const before = { ...account.profile };
  for (const name of given) account.profile[name] = details[name];
  for (const type of ['email', 'phone'] as const) {
    if (account.profile[type] === before[type]) continue;
    account.profile[`${type}_verified_at`] = null;
    sendCodeIfDue(caller, type);
  }
};
