import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useSettings } from '@/core/settings/useSettings';

import { checkIfProfileCompleted, isVerified } from '../user-setup/userSetupRules';
import { useGetProfileQuery } from './ProfileEndpoints';

/** What the operator still wants of the signed-in user. Nothing, as long as there is no profile. */
export function useProfileStatuses() {
  const { countryList } = useSettings();
  const { currentData: profile } = useGetProfileQuery(undefined, useIfSignedIn());

  return {
    profile,
    hasProfileCompleted: checkIfProfileCompleted(profile, countryList),
    hasEmailVerified: isVerified(profile, 'email'),
    hasPhoneVerified: isVerified(profile, 'phone'),
  };
}
