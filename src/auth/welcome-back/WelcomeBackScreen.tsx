import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { Separator, SpacingComponent, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { LoginGrantTypeEnum } from '@/platform/backend-client';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { ChangeEmailButton } from '../login/ChangeEmailButton';
import { useLoginType } from '../login/useLoginType';
import { useScreenLogin } from '../login/useScreenLogin';
import { OnboardingScreenContainer } from '../onboarding/OnboardingScreenContainer';
import { ForgottenPasswordButton } from './ForgottenPasswordButton';
import { LoginLinkButton } from './LoginLinkButton';
import { canUseLoginLink, canUsePassword, getTitleTranslation } from './loginMethods';
import { WelcomeBackForm } from './WelcomeBackForm';

export const WelcomeBackScreen = ({ route }: AppScreenProps<'WelcomeBack'>) => {
  const { email } = route.params;
  const { t } = useTranslation();
  const styles = useStyles();
  const { loginType } = useLoginType();
  const { login, error, isLoading } = useScreenLogin();
  const hasPassword = canUsePassword(loginType);
  const hasLoginLink = canUseLoginLink(loginType);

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

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { justifyContent: 'center', gap: theme.spacingS },
    choice: { textAlign: 'center' },
  }),
);
