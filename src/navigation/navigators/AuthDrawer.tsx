/*
 * Sets up the navigation for drivers who aren't signed in, as two nested stacks. The outer one has
 * a single route and follows the sign-in links; the inner one holds the screens for signing in,
 * signing up, passwords and terms. The inner stack starts where the operator setup and the kind of
 * login lead, and that same screen is the way back for one opened with nothing beneath it. Screens
 * that bring their own header are grouped apart from those that take the stack's.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';

import { ForgottenPasswordScreen } from '@/auth/forgotten-password/ForgottenPasswordScreen';
import { LoginLinkConfirmationScreen } from '@/auth/login-link/LoginLinkConfirmationScreen';
import { PendingLoginScreen } from '@/auth/login-link/PendingLoginLinkScreen';
import { getInitialRouteName } from '@/auth/login/getInitialRouteName';
import { LoginScreen } from '@/auth/login/LoginScreen';
import { useLoginType } from '@/auth/login/useLoginType';
import { ResetPasswordScreen } from '@/auth/reset-password/ResetPasswordScreen';
import { SelectOperatorCountryScreen } from '@/auth/select-operator-country/SelectOperatorCountryScreen';
import { SignUpScreen } from '@/auth/sign-up/SignUpScreen';
import { SsoLoginScreen } from '@/auth/sso-login/SsoLoginScreen';
import { AdHocTermsScreen } from '@/auth/terms/AdHocTermsScreen';
import { PrivacyPolicyScreen } from '@/auth/terms/PrivacyPolicyScreen';
import { TermsOfServiceScreen } from '@/auth/terms/TermsOfServiceScreen';
import { WelcomeBackScreen } from '@/auth/welcome-back/WelcomeBackScreen';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { ScreenName } from '@/core/ScreenName';

import { HeaderTitleBack } from '../headers/HeaderTitleBack';
import { HeaderWithBackButton } from '../headers/HeaderWithBackButton';
import { useSignInLinks } from '../links/useSignInLinks';
import { screenLayout } from './screenLayout';
import { useSystemBarRoom } from './useSystemBarRoom';

/**
 * Both navigators below are made from this one object. Each Navigator element still keeps its own
 * state, so the routes of the two don't mix.
 */
const Stack = createNativeStackNavigator<AppParamList>();

/** What a driver sees who is not signed in. Links know the outer route. */
export const AuthenticationNavigationComponent = () => {
  // Called in the outer component, so links are followed regardless of which inner screen is open.
  useSignInLinks();
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name={ScreenName.AuthDrawer}
        getComponent={() => AuthenticationNavigationComponentStack}
      />
    </Stack.Navigator>
  );
};

/**
 * The inner stack, given to the outer one through getComponent. It is defined at module level, so
 * its identity stays the same between renders; a component created during a render would be
 * mounted anew and lose the open screens.
 */
const AuthenticationNavigationComponentStack = () => {
  const { t } = useTranslation();
  // Goes only to the second group, whose screens stand below a stack header. Those of the first
  // group have no such header and don't get this style from here.
  const systemBarRoom = useSystemBarRoom();
  const { shouldSetupOperator } = useOperatorSetup();
  // The three values are used only to choose the first screen, and they don't matter as long as an
  // operator has yet to be chosen.
  const { loginType, createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  // Choosing the operator comes before any login. The navigator reads this name only when it
  // mounts, so a later change doesn't move the driver by itself. The header does use the latest
  // value: with nothing beneath, its back button replaces the current screen with this one, so
  // that the opened screen isn't left in the history.
  const initialRouteName = shouldSetupOperator
    ? ScreenName.SelectOperatorCountry
    : getInitialRouteName(loginType, createdAtLoginLink, lifetimeInMinutes);

  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      initialRouteName={initialRouteName}
      screenOptions={{
        // A link opens its screen with none beneath.
        header: ({ back, navigation, ...props }) => (
          <HeaderWithBackButton
            {...props}
            navigation={navigation}
            onBackPress={() => (back ? navigation.goBack() : navigation.replace(initialRouteName))}
          />
        ),
      }}
    >
      <Stack.Group screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name={ScreenName.SelectOperatorCountry}
          getComponent={() => SelectOperatorCountryScreen}
        />
        <Stack.Screen name={ScreenName.Login} getComponent={() => LoginScreen} />
        <Stack.Screen name={ScreenName.WelcomeBack} getComponent={() => WelcomeBackScreen} />
        <Stack.Screen
          name={ScreenName.LoginLinkConfirmation}
          getComponent={() => LoginLinkConfirmationScreen}
        />
        <Stack.Screen name={ScreenName.PendingLoginLink} getComponent={() => PendingLoginScreen} />
        <Stack.Screen name={ScreenName.SsoLogin} getComponent={() => SsoLoginScreen} />
        <Stack.Screen name={ScreenName.SignUp} getComponent={() => SignUpScreen} />
      </Stack.Group>
      <Stack.Group screenOptions={{ contentStyle: systemBarRoom }}>
        <Stack.Screen
          name={ScreenName.ResetPassword}
          getComponent={() => ResetPasswordScreen}
          options={{ title: t('reset_password:title') }}
        />
        <Stack.Screen
          name={ScreenName.ForgottenPassword}
          getComponent={() => ForgottenPasswordScreen}
          options={{ title: t('forgotten:title') }}
        />
        <Stack.Screen
          name={ScreenName.TermsOfService}
          getComponent={() => TermsOfServiceScreen}
          options={{ title: t('accept-terms-of-use:title') }}
        />
        <Stack.Screen
          name={ScreenName.PrivacyPolicy}
          getComponent={() => PrivacyPolicyScreen}
          options={{ title: 'Privacy Policy' }}
        />
        <Stack.Screen
          name={ScreenName.AdHocTerms}
          getComponent={() => AdHocTermsScreen}
          options={{ title: 'Terms of Service', header: (props) => <HeaderTitleBack {...props} /> }}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
};
