/*
 * Gathers what other modules import from this folder: screens, hooks, endpoints and the reducer.
 * The reducer and the base `endpoints` come from core and are only passed on. With `export *`
 * whatever AuthEndpoints exports becomes public at once, except a name that is also exported
 * explicitly here, which wins.
 */
import { authenticationReducer } from '@/core/authentication/authenticationSlice';

/**
 * The key names the reducer's part of the state once this is combined into a store, so selectors
 * depend on it.
 */
export const reducers = { authentication: authenticationReducer };
export { endpoints } from '@/core/api';

export { ForgottenPasswordScreen } from './forgotten-password/ForgottenPasswordScreen';
export { LanguageSwitcher } from './language-switcher/LanguageSwitcher';
export { LoginLinkConfirmationScreen } from './login-link/LoginLinkConfirmationScreen';
export { PendingLoginScreen } from './login-link/PendingLoginScreen';
export { getInitialRouteName } from './login/getInitialRouteName';
export { LoginScreen } from './login/LoginScreen';
export { UnAuthAlert } from './login/UnAuthAlert';
export { useLogin } from './login/useLogin';
export { useLoginType } from './login/useLoginType';
export { useLogout } from './logout/useLogout';
export { OnboardingScreenContainer } from './onboarding/OnboardingScreenContainer';
export * from './sign-in/AuthEndpoints';
export { MIN_PASSWORD_LENGTH } from './sign-up/findPasswordFault';
export { SignUpScreen } from './sign-up/SignUpScreen';
export { usePasswordRules } from './sign-up/usePasswordRules';
export { SsoLoginScreen } from './sso-login/SsoLoginScreen';
export { WelcomeBackScreen } from './welcome-back/WelcomeBackScreen';
