import { onlyCurrentData } from '@/core/api';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useSettings } from '@/core/settings/useSettings';

import { checkIfProfileCompleted, isVerified } from '../user-setup/userSetupRules';
import { ProfileEndpoints } from './ProfileEndpoints';

const { getProfile } = ProfileEndpoints.endpoints;

/** What the operator still wants of the signed-in user. Nothing, as long as there is no profile. */
export function useProfileStatuses() {
  const { countryList } = useSettings();
  const ifSignedIn = useIfSignedIn();
  const { currentData: profile } = getProfile.useQueryState(undefined, {
    ...ifSignedIn,
    selectFromResult: onlyCurrentData,
  });
  const hasEmailVerified = isVerified(profile, 'email');
  const hasPhoneVerified = isVerified(profile, 'phone');
  // Only what is missing can come by a link in his mails: the rest needs nobody to look at it again and again.
  const isComplete = !!profile && hasEmailVerified && hasPhoneVerified;
  getProfile.useQuerySubscription(undefined, { skip: ifSignedIn.skip || isComplete });

  return {
    profile,
    hasProfileCompleted: checkIfProfileCompleted(profile, countryList),
    hasEmailVerified,
    hasPhoneVerified,
  };
}
