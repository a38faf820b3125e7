/*
 * Lets someone whose e-mail address is already known choose a password for a new account. The
 * address comes with the route and isn't asked for again; the form yields the password, and both
 * go together to useRegister. Its loading state and error flow back into the form, so the screen
 * keeps no state of its own.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { Separator, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { device } from '@/platform/device';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { ChangeEmailButton } from '../login/ChangeEmailButton';
import { OnboardingScreenContainer } from '../onboarding/OnboardingScreenContainer';
import { SignUpForm } from './SignUpForm';
import { useRegister } from './useRegister';

export const SignUpScreen = ({ route }: AppScreenProps<'SignUp'>) => {
  const { email } = route.params;
  const { t } = useTranslation();
  const styles = useStyles();
  // One hook holds the request, so the error and the lock that the form shows belong to the same
  // attempt.
  const { register, error, isLoading } = useRegister();

  return (
    <OnboardingScreenContainer>
      <ScreenContainerScrollView style={styles.page}>
        <Typography type="h1" accessibilityRole="header">
          {t('register:set-password-title', { appName: device.appName })}
        </Typography>
        <SignUpForm
          onSubmit={({ password }) => void register({ email, password })}
          isLoading={isLoading}
          error={error}
        />
        <Separator />
        <ChangeEmailButton />
      </ScreenContainerScrollView>
    </OnboardingScreenContainer>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ page: { justifyContent: 'center', gap: theme.spacingS } }),
);
