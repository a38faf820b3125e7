/*
 * Lets the driver choose his country before he signs in. The chosen code goes to
 * `selectOperatorCountry`, and the bootstrap state in the store tells when the settings are there;
 * then the screen works out the first login route and navigates to it. The list has the lower part
 * of the screen, with the language switcher at the top and a scroll hint.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { selectBootstrapState } from '@/core/operator-setup/bootstrapSlice';
import { useOperatorSetupActions } from '@/core/operator-setup/operatorSetupActions';
import { useAppSelector } from '@/core/store';
import { SpacingComponent, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { Spacing } from '@/design_system/types';
import { ScrollHint, useScrollHint } from '@/shared/screen-container/ScrollHint';

import { LanguageSwitcher } from '../language-switcher/LanguageSwitcher';
import { getInitialRouteName } from '../login/getInitialRouteName';
import { useLoginType } from '../login/useLoginType';
import { OnboardingScreenContainer } from '../onboarding/OnboardingScreenContainer';
import { SelectOperatorCountryForm } from './SelectOperatorCountryForm';

/** The part of the window that the list has. */
const LIST_SHARE = 0.6;

export const SelectOperatorCountryScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isBootstrapping, isBootstrapped } = useAppSelector(selectBootstrapState);
  const { selectOperatorCountry } = useOperatorSetupActions();
  const { height: windowHeight } = useWindowDimensions();
  // The same share sets the list's height in the styles, so both uses have to go by one constant:
  // 0.6 of a window 800 high is 480.
  const { hint, onScroll, onContentSizeChange } = useScrollHint(LIST_SHARE * windowHeight);
  // This is false while a bootstrap runs. If a further choice starts another one, it turns true
  // anew and the driver is moved on again.
  useSignInWhenReady(!isBootstrapping && isBootstrapped);

  return (
    <OnboardingScreenContainer>
      <LanguageSwitcher style={styles.language} />
      <View style={styles.choice}>
        <Typography type="h1" bold accessibilityRole="header">
          {t('message:select-operator-country.title')}
        </Typography>
        <SpacingComponent size={Spacing.S} />
        <SelectOperatorCountryForm
          onSubmit={selectOperatorCountry}
          isLoading={isBootstrapping}
          onScroll={onScroll}
          onContentSizeChange={onContentSizeChange}
        />
      </View>
      <ScrollHint {...hint} />
    </OnboardingScreenContainer>
  );
};

/** Moves on once the chosen country's settings say how its drivers sign in. */
function useSignInWhenReady(isReady: boolean) {
  const { navigate } = useAuthNavigation();
  const { loginType, createdAtLoginLink, lifetimeInMinutes } = useLoginType();

  // An effect event sees the login type of the latest render without being a dependency. Were the
  // type in the effect's list, a change of it would navigate once more.
  const signIn = useEffectEvent(() => {
    const route = getInitialRouteName(loginType, createdAtLoginLink, lifetimeInMinutes);
    // `pop` goes back to the route if it is already in the stack, instead of putting a second one
    // on top.
    navigate(route, undefined, { pop: true });
  });
  useEffect(() => {
    if (isReady) signIn();
  }, [isReady]);
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    language: {
      position: 'absolute',
      top: theme.spacingS,
      end: theme.spacingS,
      width: 150,
      zIndex: 1,
    },
    choice: {
      height: `${LIST_SHARE * 100}%`,
      marginTop: 'auto',
      paddingHorizontal: theme.spacingS,
    },
  }),
);
