/*
 * Greets a returning user, whose address comes from the route, and offers the ways to log in that
 * the operator's login type allows. The type is turned into two flags, which choose the title, the
 * password form and the login link button. The form hands its password to signIn, which adds the
 * address and starts the login; the loading state and error of that login flow back into the form.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { Alert, Button, Separator, SpacingComponent, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import {
  AuthenticationType,
  LoginGrantTypeEnum,
  type LoginAndSignupSettingSchema,
} from '@/platform/backend-client';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { useRecoveryMail } from '../forgotten-password/useRecoveryMail';
import { ChangeEmailButton } from '../login/ChangeEmailButton';
import { useScreenLogin } from '../login/useLogin';
import { useLoginType } from '../login/useLoginType';
import { OnboardingScreenContainer } from '../onboarding/OnboardingScreenContainer';
import { LoginLinkButton } from './LoginLinkButton';
import { WelcomeBackForm } from './WelcomeBackForm';

export const WelcomeBackScreen = ({ route }: AppScreenProps<'WelcomeBack'>) => {
  const { email } = route.params;
  const { t } = useTranslation();
  const styles = useStyles();
  const { loginType } = useLoginType();
  const { login, error, isLoading } = useScreenLogin();
  // The flags are independent: with both set, a separator and a hint stand between the two ways,
  // and the link button becomes the secondary one.
  const hasPassword = canUsePassword(loginType);
  const hasLoginLink = canUseLoginLink(loginType);

  // The form knows only the password, so the address from the route joins it here. The promise is
  // dropped on purpose, since the result reaches the form through error and isLoading.
  const signIn = ({ password }: { password: string }) =>
    void login({ grantType: LoginGrantTypeEnum.Password, data: { email, password } });

  return (
    <OnboardingScreenContainer>
      <ScreenContainerScrollView style={styles.page}>
        <Typography type="h1" accessibilityRole="header">
          {t(getTitleTranslation(hasPassword, hasLoginLink))}
        </Typography>
        {hasPassword && (
          <>
            <WelcomeBackForm onSubmit={signIn} isLoading={isLoading} error={error} />
            <ForgottenPasswordButton email={email} />
          </>
        )}
        {hasPassword && hasLoginLink && (
          <>
            <Separator />
            <Typography style={styles.choice}>{t('login:continue-with-link')}</Typography>
          </>
        )}
        {hasLoginLink && <LoginLinkButton email={email} isOnlyWay={!hasPassword} />}
      </ScreenContainerScrollView>
      <ChangeEmailButton />
      <SpacingComponent />
    </OnboardingScreenContainer>
  );
};

/**
 * Holds its own request state, apart from the login's, so a recovery mail on its way doesn't lock
 * the password form.
 */
const ForgottenPasswordButton = ({ email }: { email: string }) => {
  const { t } = useTranslation();
  const { sendRecoveryMail, isLoading, failure } = useRecoveryMail();
  return (
    <>
      <Button type="text" isLoading={isLoading} onPress={() => sendRecoveryMail(email)}>
        {t('login:button-forgotten')}
      </Button>
      {failure && <Alert type="danger" title={failure} />}
    </>
  );
};

type LoginType = LoginAndSignupSettingSchema['loginType'] | undefined;

/**
 * None stands for a plain password login here, not for no login at all. An undefined type matches
 * nothing. The helper may stand below the screen because it is first called on rendering, when the
 * module has been evaluated.
 */
const canUsePassword = (loginType: LoginType) =>
  loginType === AuthenticationType.None || loginType === AuthenticationType.LoginLinkAndPassword;

const canUseLoginLink = (loginType: LoginType) =>
  loginType === AuthenticationType.LoginLink ||
  loginType === AuthenticationType.LoginLinkAndPassword;

/**
 * LoginLinkAndPassword gives true and true, hence the title for both ways; LoginLink gives false
 * and true and stops at the first line.
 */
function getTitleTranslation(hasPassword: boolean, hasLoginLink: boolean) {
  if (!hasPassword) return 'login:welcome-back-with-login-link-title';
  return hasLoginLink
    ? 'login:welcome-back-with-password-or-link-title'
    : 'login:welcome-back-with-password-title';
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { justifyContent: 'center', gap: theme.spacingS },
    choice: { textAlign: 'center' },
  }),
);
