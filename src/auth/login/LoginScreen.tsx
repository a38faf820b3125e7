/*
 * Offers the ways into the app on one page: by email, through a third party, or without signing
 * in. The email form and the third-party buttons run separate requests, each with its own loading
 * state, so one doesn't make the other look busy. Errors differ as well: the form shows its own,
 * while a failed third-party login appears as a toast. The operator setup decides whether the
 * language switcher or the way back to the countries is shown.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { hasGoogleLoginEnabled } from '@/core/configuration';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useSettings } from '@/core/settings/useSettings';
import { Separator, Typography, useToast } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { LoginGrantTypeEnum, type LoginTypeEnum } from '@/platform/backend-client';
import { device } from '@/platform/device';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { DevEndpointContainer } from '../dev-endpoints/DevEndpointContainer';
import { LanguageSwitcher } from '../language-switcher/LanguageSwitcher';
import { OnboardingScreenContainer } from '../onboarding/OnboardingScreenContainer';
import { BackToCountryButton } from './BackToCountryButton';
import { LoginForm } from './LoginForm';
import { SkipButton } from './SkipButton';
import { ThirdPartyButtons } from './ThirdPartyButtons';
import { UnAuthAlert } from './UnAuthAlert';
import { useContinueWithEmail } from './useContinueWithEmail';
import { useScreenLogin } from './useLogin';

export const LoginScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isOperatorSetupEnabled } = useOperatorSetup();
  // Without these settings both flags are undefined, and neither button is offered.
  const { isGoogleEnabled, isAppleEnabled } = useSettings().auth?.thirdParty ?? {};
  const { continueWithEmail, isLoading, error } = useContinueWithEmail();
  const { login, isLoading: isSigningIn } = useScreenLogin();
  // Remembers which button was pressed, so that the loader appears on that one. The value stays
  // after the login has ended, which is why it is passed on only while `isSigningIn` holds.
  const [provider, setProvider] = useState<LoginTypeEnum>();
  const { showErrorToast } = useToast();

  const signInWith = async (type: LoginTypeEnum) => {
    // A second press during a login is ignored; it would otherwise move the loader to a provider
    // whose login isn't the one running.
    if (isSigningIn) return;
    // Has to come before the wait, or the loader would have no button to appear on.
    setProvider(type);
    const outcome = await login({ grantType: LoginGrantTypeEnum.ThirdParty, type });
    // Other outcomes stay silent, as only `failed` calls for a message.
    if (outcome === 'failed') showErrorToast(t('login:login-link-error'));
  };

  // Apple needs both an iOS device and the operator's setting, Google both the app's configuration
  // and the operator's setting. One of the two conditions alone shows no button.
  return (
    <OnboardingScreenContainer>
      <ScreenContainerScrollView style={styles.page}>
        <View style={styles.top}>
          {!isOperatorSetupEnabled && <LanguageSwitcher style={styles.language} />}
          <DevEndpointContainer />
          <UnAuthAlert />
        </View>
        <View style={styles.part}>
          <Typography type="h1" accessibilityRole="header">
            {t('login:email-screen-title')}
          </Typography>
          <LoginForm
            onSubmit={({ email }) => void continueWithEmail(email)}
            isLoading={isLoading}
            error={error}
          />
          <ThirdPartyButtons
            hasApple={device.platform === 'ios' && !!isAppleEnabled}
            hasGoogle={hasGoogleLoginEnabled && !!isGoogleEnabled}
            loading={isSigningIn ? provider : undefined}
            onPress={signInWith}
          />
          {isOperatorSetupEnabled && (
            <>
              <Separator />
              <BackToCountryButton />
            </>
          )}
        </View>
        <SkipButton />
      </ScreenContainerScrollView>
    </OnboardingScreenContainer>
  );
};

/**
 * The free height goes between the blocks, and the gap keeps them apart where the content fills
 * the screen and none is left.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { justifyContent: 'space-between', gap: theme.spacingM },
    part: { gap: theme.spacingS },
    // The open list of languages lies over what follows.
    top: { gap: theme.spacingS, zIndex: 1 },
    language: { width: 150, alignSelf: 'flex-end', zIndex: 1 },
  }),
);
