/*
 * Picks the first sign-in screen from the login type and the time that the last login link has
 * left.
 */
import { ScreenName } from '@/core/ScreenName';
import { AuthenticationType, type LoginAndSignupSettingSchema } from '@/platform/backend-client';
import { getRemainingSeconds } from '@/shared/useCountdown';

/** Where signing in begins. */
export function getInitialRouteName(
  loginType?: LoginAndSignupSettingSchema['loginType'],
  createdAtLoginLink?: string,
  lifetimeInMinutes?: number,
) {
  // Strictly more than 0: a link in its last instant leads to Login, just as no link does.
  const hasLiveLink = getRemainingSeconds(createdAtLoginLink, lifetimeInMinutes) > 0;
  if (loginType === AuthenticationType.LoginLink && hasLiveLink) {
    return ScreenName.LoginLinkConfirmation;
  }
  return loginType === AuthenticationType.Sso ? ScreenName.SsoLogin : ScreenName.Login;
}
