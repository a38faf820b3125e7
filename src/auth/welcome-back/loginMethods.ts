/*
 * Maps the operator's login type to the allowed login ways, and those to a title key. The two
 * predicates overlap for LoginLinkAndPassword, None allows just the password, and an undefined
 * type allows neither.
 */
import { AuthenticationType, type LoginAndSignupSettingSchema } from '@/platform/backend-client';

type LoginType = LoginAndSignupSettingSchema['loginType'] | undefined;

export const canUsePassword = (loginType: LoginType) =>
  loginType === AuthenticationType.None || loginType === AuthenticationType.LoginLinkAndPassword;

export const canUseLoginLink = (loginType: LoginType) =>
  loginType === AuthenticationType.LoginLink ||
  loginType === AuthenticationType.LoginLinkAndPassword;

export function getTitleTranslation(hasPassword: boolean, hasLoginLink: boolean) {
  if (!hasPassword) return 'login:welcome-back-with-login-link-title';
  return hasLoginLink
    ? 'login:welcome-back-with-password-or-link-title'
    : 'login:welcome-back-with-password-title';
}
