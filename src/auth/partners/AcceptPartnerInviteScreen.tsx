/*
 * Sends the invitation code from the route to the backend, started through useOncePerVisit, and
 * shows what came of it. The state of the mutation decides what is drawn: a welcome for accepted
 * data, an alert when the backend declined, or a generic alert with a retry for other failures.
 * Without a session nothing is sent, and the driver sees a login prompt instead.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useAcceptPartnerInviteMutation } from '@/backend/partners/PartnersEndpoints';
import { isDeclined } from '@/core/api';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useNavigate } from '@/core/navigation/useNavigate';
import { useOncePerVisit } from '@/core/navigation/useOncePerVisit';
import { useAppSelector } from '@/core/store';
import { Alert, Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { AcceptedPartnerInviteSchema } from '@/platform/backend-client';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

import { SignInButton } from '../login/SignInButton';

/** Takes a driver into the organisation that has invited him. */
export const AcceptPartnerInviteScreen = ({ route }: AppScreenProps<'AcceptPartnerInvite'>) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigateToMap } = useNavigate();
  const tellIfLeft = useTellIfLeft();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const [acceptInvite, { data: accepted, error, isUninitialized, isLoading }] =
    useAcceptPartnerInviteMutation();

  // Serves the first attempt and the retry button alike. The mutation resolves with an error
  // instead of rejecting, so there is nothing to catch.
  const accept = async () => {
    if (!isSignedIn) return;
    const { error: failure } = await acceptInvite({ code: route.params.code });
    // Only a decline brings its own text; for other failures the second argument is undefined.
    tellIfLeft(failure, isDeclined(failure) ? t('invite:message_error') : undefined);
  };
  useOncePerVisit(() => void accept());

  // A call that hasn't begun counts as loading, or a signed-in driver would briefly see a page
  // without any result.
  return (
    <ScreenContainerScrollView
      showLoading={isSignedIn && (isUninitialized || isLoading)}
      style={styles.page}
    >
      {!isSignedIn && (
        <>
          <Alert title={t('invite:please-login')} />
          <SignInButton />
        </>
      )}
      {accepted && <Welcome {...accepted} />}
      {isDeclined(error) && (
        <Alert type="danger" title={t('invite:error')} message={t('invite:message_error')} />
      )}
      {!!error && !isDeclined(error) && (
        <>
          <Alert
            type="danger"
            title={t('common:generic-error.title')}
            message={t('common:generic-error.message')}
          />
          <Button onPress={accept}>{t('common:generic-error.retry-button')}</Button>
        </>
      )}
      <Button type={error || !isSignedIn ? 'secondary' : 'primary'} onPress={navigateToMap}>
        {t('session:summary.button')}
      </Button>
    </ScreenContainerScrollView>
  );
};

/** What he gains by it. */
const Welcome = ({ partnerName, allowCorporate, allowPrivate }: AcceptedPartnerInviteSchema) => {
  const { t } = useTranslation();
  // A right that isn't granted leaves false in the list, which React draws as nothing. With both
  // rights all five fragments follow one another; with allowPrivate alone it is message, now_you
  // and private; with neither it is just the first.
  return (
    <>
      <Typography type="h1" accessibilityRole="header">
        {t('invite:thank-you')}
      </Typography>
      <Typography>
        {[
          t('invite:message', { partnerName }),
          (allowCorporate || allowPrivate) && t('invite:message_now_you'),
          allowCorporate && t('invite:message_corporate', { partnerName }),
          allowCorporate && allowPrivate && t('invite:message_and'),
          allowPrivate && t('invite:message_private', { partnerName }),
        ]}
      </Typography>
    </>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ page: { gap: theme.spacingS } }));
