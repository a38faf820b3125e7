/*
 * Requests a login link for an address and then opens the screen that confirms it. The last link's
 * receiver and age come from useLoginType and decide whether a new mail is needed at all. The
 * request runs inside a wish keyed by the address, whose signal tells whether the user still waits
 * for it.
 */
import { useTranslation } from 'react-i18next';

import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useWish } from '@/core/navigation/useWish';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button } from '@/design_system/components';
import { rtlAnglesRightIcon } from '@/design_system/icons';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { getRemainingSeconds } from '@/shared/useCountdown';

import { useLoginType } from '../login/useLoginType';
import { useCreateLoginLinkMutation } from '../sign-in/AuthEndpoints';

/** Has a login link sent, and leads to where its code is typed. */
export const LoginLinkButton = ({ email, isOnlyWay }: { email: string; isOnlyWay: boolean }) => {
  const { t } = useTranslation();
  const { navigate } = useAuthNavigation();
  const { wishFor } = useWish<string>();
  const { email: receiver, createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  const [createLoginLink, { error, isLoading }] = useCreateLoginLinkMutation();
  const failure = getFailureMessage(error);

  const sendLoginLink = () =>
    wishFor(email, async (signal) => {
      // A link that still has time left is reused, but only for the same address, compared without
      // regard to case.
      const isSent =
        receiver?.toLowerCase() === email.toLowerCase() &&
        getRemainingSeconds(createdAtLoginLink, lifetimeInMinutes) > 0;
      // Reuse yields an empty object, so refusal is undefined and the way on is the same as after
      // a successful request. An aborted wish no longer navigates, even if the mail went out.
      const { error: refusal } = isSent ? {} : await createLoginLink(email);
      if (!refusal && !signal.aborted) navigate(ScreenName.LoginLinkConfirmation);
    });
  return (
    <>
      {failure && <Alert type="danger" title={failure} />}
      <Button
        type={isOnlyWay ? 'primary' : 'secondary'}
        rightIcon={rtlAnglesRightIcon}
        isLoading={isLoading}
        onPress={sendLoginLink}
      >
        {t('login:send-login-link-button')}
      </Button>
    </>
  );
};
