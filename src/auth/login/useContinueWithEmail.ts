/*
 * Asks the backend whether an email has a profile and navigates on with that email. wishFor runs
 * the question and supplies the signal that tells whether the answer is still wanted; the state of
 * the mutation gives the screen its error and isLoading.
 */
import { useTranslation } from 'react-i18next';

import { getResponseStatus, isDeclined, isTooOften } from '@/core/api';
import { backendConfiguration } from '@/core/configuration';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useWish } from '@/core/navigation/useWish';
import { ScreenName } from '@/core/ScreenName';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';

import { useProfileExistsMutation } from '../sign-in/AuthEndpoints';

/** Leads a driver whom the backend knows to his password or login link, and anyone else to sign-up. */
export function useContinueWithEmail() {
  const { t } = useTranslation();
  const { navigate } = useAuthNavigation();
  const { wishFor } = useWish<string>();
  const [askProfileExists, { error: failure, isError, isLoading }] = useProfileExistsMutation();

  const continueWithEmail = (email: string) =>
    wishFor(email, async (signal) => {
      const { id: clientId, secret: clientSecret } = backendConfiguration.oauth;
      // Not unwrapped, so a failure comes back as a value: a declined question goes on with exists
      // undefined and ends at SignUp.
      const { data: exists, error } = await askProfileExists({ email, clientId, clientSecret });
      // A known driver must not be asked to make another account.
      if (signal.aborted || (error && !isDeclined(error))) return;
      navigate(exists ? ScreenName.WelcomeBack : ScreenName.SignUp, { email });
    });

  // A failure without a status means that no answer came, so the text speaks of the connection
  // instead of a general error.
  const hasAnswer = getResponseStatus(failure) !== undefined;
  const text = t(hasAnswer ? 'message:error.error' : 'connection-error:description');
  const message = isTooOften(failure) ? getFailureMessage(failure, text) : text;
  const error = isError ? { message } : null;
  return { continueWithEmail, isError, error, isLoading };
}
