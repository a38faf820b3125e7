/*
 * Lays out an entry page in three blocks: language, endpoint choice and alert on top, the logo in
 * the middle, and the ways on at the bottom. Whether the operator setup is enabled decides between
 * two controls: with it the user can go back to the choice of a country, without it he can switch
 * the language. Skipping only sets a flag in the store, and this component doesn't navigate for
 * it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import Logo from '@operator/Logo';

import { setIsAuthenticationSkipped } from '@/core/authentication/authenticationSlice';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useOperatorSetupActions } from '@/core/operator-setup/useOperatorSetupActions';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectErrorsState } from '@/core/store/globalErrors';
import { Button } from '@/design_system/components';
import { rtlChevronLeftIcon } from '@/design_system/components/chevron';
import { themedStyles } from '@/design_system/theme';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { DevEndpointContainer } from '../dev-endpoints/DevEndpointContainer';
import { LanguageSwitcher } from '../language-switcher/LanguageSwitcher';
import { OnboardingScreenContainer } from '../onboarding/OnboardingScreenContainer';
import { UnAuthAlert } from './UnAuthAlert';

export const LoginContainer = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAuthNavigation();
  // Set in the store's global errors; the alert is mounted only while it is truthy.
  const { userUnAuth } = useAppSelector(selectErrorsState);
  const { isOperatorSetupEnabled } = useOperatorSetup();
  const { reselectOperatorCountry } = useOperatorSetupActions();

  // Reopens the choice in the operator setup before the screen for it is shown.
  const chooseCountry = () => {
    reselectOperatorCountry();
    // With `pop` an existing country screen further down the stack is returned to, and one is
    // added only if there is none. The `undefined` fills the place of the route parameters.
    navigate(ScreenName.SelectOperatorCountry, undefined, { pop: true });
  };

  return (
    <OnboardingScreenContainer>
      <ScreenContainerScrollView style={styles.page}>
        <View style={styles.part}>
          {!isOperatorSetupEnabled && <LanguageSwitcher style={styles.language} />}
          <DevEndpointContainer />
          {userUnAuth && <UnAuthAlert />}
        </View>
        <Logo style={styles.logo} />
        <View style={styles.part}>
          {isOperatorSetupEnabled && (
            <Button type="text" size="M" leftIcon={rtlChevronLeftIcon} onPress={chooseCountry}>
              {t('login:button-back-to-country-selection')}
            </Button>
          )}
          <Button type="secondary" onPress={() => dispatch(setIsAuthenticationSkipped(true))}>
            {t('login:button-skip')}
          </Button>
        </View>
      </ScreenContainerScrollView>
    </OnboardingScreenContainer>
  );
};

/**
 * Later siblings are drawn over earlier ones, so without a `zIndex` the logo would cover a
 * language list that opens downwards from the first block.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { justifyContent: 'space-between' },
    part: { gap: theme.spacingS, zIndex: 1 },
    language: { width: 150, alignSelf: 'flex-end', zIndex: 1 },
    logo: { alignSelf: 'center' },
  }),
);
