/*
 * Sends the link from the route's parameters to the backend whenever the screen has the focus, and
 * shows how that goes. The request's state comes from the lazy query, the verified state from the
 * profile, and the page combines the two to choose between notice, success and failure.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useProfileStatuses } from '@/backend/profile';
import { useLazySendVerifyEmailLinkQuery } from '@/backend/profile/ProfileVerifyEndpoints';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { Alert, Loader, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

/** Follows the link of the verification mail. */
export const VerifyEmailScreen = ({ route: { params } }: AppScreenProps<'VerifyEmail'>) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { hasEmailVerified } = useProfileStatuses();
  const [sendVerifyEmailLink, { isFetching, isSuccess, isError }] =
    useLazySendVerifyEmailLinkQuery();
  const component = t('verify:email');

  // Who opens the same link once more tries again.
  const isFocused = useIsFocused();
  // Losing the focus and getting it back runs the effect again. It depends on the whole params
  // object, so new parameters with the same link in them count as a new attempt too.
  useEffect(() => {
    if (isFocused) void sendVerifyEmailLink(params.emailLink);
  }, [isFocused, params, sendVerifyEmailLink]);

  // Success needs both the finished request and a profile that says verified. Once the profile
  // says so, neither the loader nor a failure appears, so a repeated attempt that fails doesn't
  // alarm a user whose address is verified.
  return (
    <ScreenContainerView style={styles.page}>
      {isSuccess && hasEmailVerified && (
        <Alert type="success" title={t('verify:thank-you-title', { component })} />
      )}
      {isFetching && !hasEmailVerified && (
        <>
          <Typography type="h1" accessibilityRole="header" style={styles.title}>
            {t('verify:notice', { component })}
          </Typography>
          <Loader type="circleFade" size="L" />
        </>
      )}
      {isError && !hasEmailVerified && (
        <Alert type="danger" title={t('verify:verify-email-failed-message')} />
      )}
    </ScreenContainerView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { justifyContent: 'center', gap: theme.spacingS },
    title: { textAlign: 'center' },
  }),
);
