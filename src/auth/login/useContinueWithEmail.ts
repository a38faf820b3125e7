import { useTranslation } from 'react-i18next';

import { backendConfiguration } from '@/core/configuration';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useWish } from '@/core/navigation/useWish';
import { ScreenName } from '@/core/ScreenName';

import { useProfileExistsMutation } from '../sign-in/AuthEndpoints';

/** Leads a driver whom the backend knows to his password or login link, and anyone else to sign-up. */
export function useContinueWithEmail() {
  const { t } = useTranslation();
  const { navigate } = useAuthNavigation();
  const { wishFor } = useWish<string>();
  const [askProfileExists, { isError, isLoading }] = useProfileExistsMutation();

  const continueWithEmail = (email: string) =>
    wishFor(email, async (signal) => {
      const { id: clientId, secret: clientSecret } = backendConfiguration.oauth;
      const { data: exists } = await askProfileExists({ email, clientId, clientSecret });
      if (!signal.aborted) navigate(exists ? ScreenName.WelcomeBack : ScreenName.SignUp, { email });
    });

  const error = isError ? { message: t('message:error.error') } : null;
  return { continueWithEmail, isError, error, isLoading };
}
