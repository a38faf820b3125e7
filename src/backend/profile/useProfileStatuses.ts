import { onlyCurrentData } from '@/core/api';
import { useOnReturn } from '@/core/app-state/useAppState';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useSettings } from '@/core/settings/useSettings';

import { checkIfProfileCompleted, isVerified } from '../user-setup/userSetupRules';
import { useGetProfileQuery } from './ProfileEndpoints';

/** What the operator still wants of the signed-in user. Nothing, as long as there is no profile. */
export function useProfileStatuses() {
  const { countryList } = useSettings();
  const { currentData: profile, refetch } = useGetProfileQuery(undefined, {
    ...useIfSignedIn(),
    selectFromResult: onlyCurrentData,
  });
  const hasEmailVerified = isVerified(profile, 'email');
  const hasPhoneVerified = isVerified(profile, 'phone');

  // Whoever left for his mails may have followed the link there.
  useOnReturn(() => {
    if (!hasEmailVerified || !hasPhoneVerified) void refetch();
  });

  return {
    profile,
    hasProfileCompleted: checkIfProfileCompleted(profile, countryList),
    hasEmailVerified,
    hasPhoneVerified,
  };
}
