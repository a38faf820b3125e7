/*
 * Starts the single sign-on when the screen gets focus, and offers a button for later tries. A
 * sign-out message in the global errors holds back the automatic start, so the button is there
 * from the beginning. Otherwise the overlay shows and the button is left out until the first try
 * is over.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useAppSelector } from '@/core/store';
import { selectErrorsState } from '@/core/store/globalErrors';
import { Alert, Button } from '@/design_system/components';
import { rtlSignInIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { LoginGrantTypeEnum, LoginTypeEnum } from '@/platform/backend-client';
import { LoadingOverlay } from '@/shared/LoadingOverlay';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { BackToCountryButton } from '../login/BackToCountryButton';
import { SkipButton } from '../login/SkipButton';
import { UnAuthAlert } from '../login/UnAuthAlert';
import { useScreenLogin } from '../login/useLogin';
import { OnboardingScreenContainer } from '../onboarding/OnboardingScreenContainer';

const REQUEST = { grantType: LoginGrantTypeEnum.ThirdParty, type: LoginTypeEnum.Auth0 };

/** Opens the operator's own sign-in page at once, unless the driver has to read first why he was signed out. */
export const SsoLoginScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isOperatorSetupEnabled } = useOperatorSetup();
  const { login, hasError, isFocused, isLoading } = useScreenLogin();
  const isRefused = useAppSelector((state) => !!selectErrorsState(state).userUnAuth?.message);
  // Only the first render's value counts: with a sign-out message the first try passes as done,
  // else the screen starts out waiting.
  const [hasTried, setHasTried] = useState(isRefused);
  // On the first render no login need be running yet, so isLoading alone could let the button
  // flash up before the effect starts one.
  const isWaiting = isLoading || !hasTried;

  // The effect event reads the current isRefused and login without making them dependencies;
  // otherwise a changed message or function would run the effect, and perhaps a login, again. With
  // a message it yields true and starts no login.
  const signIn = useEffectEvent(async () => isRefused || login(REQUEST));
  useEffect(() => {
    if (isFocused) void signIn().then(() => setHasTried(true));
  }, [isFocused]);

  return (
    <OnboardingScreenContainer>
      {isWaiting && <LoadingOverlay />}
      <ScreenContainerView style={styles.page}>
        <View style={styles.login}>
          <UnAuthAlert />
          {hasError && <Alert type="danger" title={t('login:login-link-error')} />}
          {!isWaiting && (
            <Button leftIcon={rtlSignInIcon} onPress={() => login(REQUEST)}>
              {t('login:button-login')}
            </Button>
          )}
        </View>
        <View style={styles.ways}>
          {isOperatorSetupEnabled && <BackToCountryButton />}
          <SkipButton />
        </View>
      </ScreenContainerView>
    </OnboardingScreenContainer>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    // The ways out lie over the loading overlay.
    page: { zIndex: 1 },
    login: { flex: 1, justifyContent: 'center', gap: theme.spacingS },
    ways: { gap: theme.spacingS },
  }),
);
