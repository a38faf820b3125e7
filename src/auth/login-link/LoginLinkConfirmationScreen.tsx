/*
 * Asks for the code from the login mail and signs in as soon as it is complete. The countdown of
 * the last link governs the page: while it runs the code can be typed, and once it has stopped a
 * new mail can be requested. Signing in and sending a mail are separate requests, each with its
 * own error and loading state. A failed login hands the code back for another try.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type TextInput } from 'react-native';

import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { Alert, Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { LoginGrantTypeEnum } from '@/platform/backend-client';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { ChangeEmailButton } from '../login/ChangeEmailButton';
import { useScreenLogin } from '../login/useLogin';
import { useLoginType } from '../login/useLoginType';
import { OnboardingScreenContainer } from '../onboarding/OnboardingScreenContainer';
import { useCreateLoginLinkMutation } from '../sign-in/AuthEndpoints';
import { LoginCodeBox } from './LoginCodeBox';
import { useLinkCountdown } from './useLinkCountdown';

export const LoginLinkConfirmationScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isFocused } = useAuthNavigation();
  const { email } = useLoginType();
  const { login, error, isLoading, reset } = useScreenLogin('login:enterOtpCode.error');
  const [createLoginLink, { error: refusal, isLoading: isSending }] = useCreateLoginLinkMutation();
  const [code, setCode] = useState('');
  const input = useRef<TextInput>(null);
  // The callback runs shortly after each start of the count, which includes a return to the app
  // while the link still has time left.
  const countdown = useLinkCountdown(() => {
    // The mail's link may have opened another screen above this one.
    if (isFocused()) input.current?.focus();
  });

  // Called by the input with the complete code. The argument is used rather than the `code` state,
  // which may not have been rendered with the last digit yet.
  const signIn = async (typedCode: string) => {
    const request = { grantType: LoginGrantTypeEnum.Pin, loginLinkCode: typedCode };
    // Only a failure gives the input back; after any other outcome the code stays as typed.
    if ((await login(request)) !== 'failed') return;
    // The last digit, typed anew, tries again.
    setCode(typedCode.slice(0, -1));
    // `123456` has become `12345` by now, so the cursor waits for the sixth digit.
    input.current?.focus();
  };

  // Clears what belongs to the old link before asking for a new one: the login error, the typed
  // code and the count. The next count starts by itself when the creation time or lifetime of the
  // link changes.
  const resend = () => {
    if (!email) return;
    reset();
    setCode('');
    countdown.stopCountdown();
    void createLoginLink(email);
  };

  const failure = getFailureMessage(refusal, t('message:error.error'));
  // An expired link outranks a wrong code, because no further digit can help then.
  const alert = countdown.hasRunOut ? t('login:enterOtpCode.remindToResend') : error?.message;
  return (
    <OnboardingScreenContainer>
      <ScreenContainerScrollView style={styles.page}>
        {failure && <Alert type="danger" title={failure} />}
        <Typography type="h2" accessibilityRole="header" style={styles.text}>
          {t('verify:instructions-link')}
        </Typography>
        <Typography style={styles.text}>
          {t('verify:link-expires', { expiryTime: countdown.remainingTime })}
        </Typography>
        <LoginCodeBox
          code={code}
          onChange={setCode}
          onComplete={signIn}
          disabled={!countdown.isRunning}
          isLoading={isLoading}
          inputRef={input}
        />
        {alert && <Alert type="danger" title={alert} />}
        <Button isLoading={isSending} disabled={countdown.isRunning || !email} onPress={resend}>
          {t('verify:resend-login-link')}
        </Button>
        <ChangeEmailButton />
      </ScreenContainerScrollView>
    </OnboardingScreenContainer>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { justifyContent: 'center', gap: theme.spacingS },
    text: { textAlign: 'center' },
  }),
);
