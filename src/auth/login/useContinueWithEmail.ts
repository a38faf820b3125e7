import { useTranslation } from 'react-i18next';

import { backendConfiguration } from '@/core/configuration';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';

import { useProfileExistsMutation } from '../sign-in/AuthEndpoints';

/** Leads a driver whom the backend knows to his password or login link, and anyone else to sign-up. */
export function useContinueWithEmail() {
  const { t } = useTranslation();
  const { isFocused, navigate } = useAuthNavigation();
  const [askProfileExists, { isError, isLoading }] = useProfileExistsMutation();

  const continueWithEmail = async (email: string) => {
    const { id: clientId, secret: clientSecret } = backendConfiguration.oauth;
    const { data: exists } = await askProfileExists({ email, clientId, clientSecret });
    // He may have gone elsewhere in the meantime.
    if (!isFocused()) return;
    navigate(exists ? ScreenName.WelcomeBack : ScreenName.SignUp, { email });
  };

  const error = isError ? { message: t('message:error.error') } : null;
  return { continueWithEmail, isError, error, isLoading };
}
