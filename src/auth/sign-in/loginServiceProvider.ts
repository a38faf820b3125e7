/*
 * Turns a login request into a token, by the first way that matches. Password, login link and PIN
 * are told by the grant type together with the data that they need; the rest is decided by the
 * identity provider in the type. A way that isn't known throws, which keeps it apart from an empty
 * result.
 */
import { acquireProviderToken } from '@/core/authentication/acquireProviderToken';
import { GoogleAuthenticationService } from '@/core/authentication/GoogleAuthenticationService';
import { mobileSDK } from '@/core/backend-client';
import {
  LoginGrantTypeEnum,
  LoginTypeEnum,
  SsoTypeEnum,
  type OAuth2Token,
  type SsoDetailsSchema,
} from '@/platform/backend-client';

import { Auth0Service } from './Auth0Service';

export interface LoginRequest {
  grantType: LoginGrantTypeEnum;
  /** The identity provider, or the app's own accounts. */
  type?: LoginTypeEnum | typeof LoginGrantTypeEnum.Password;
  data?: { email: string; password: string };
  loginLinkCode?: string;
}

/** Gets the user's token in the way that he has chosen. None when he goes no further with it. */
export async function loginServiceProvider(
  { grantType, type, data, loginLinkCode }: LoginRequest,
  ssoDetails?: SsoDetailsSchema | null,
  signal?: AbortSignal,
): Promise<OAuth2Token | null | undefined> {
  // A grant type without its data isn't refused here but falls through to the switch: a PIN grant
  // with neither code nor type ends in the throw.
  if (grantType === LoginGrantTypeEnum.Password && data) {
    return mobileSDK.acquireToken(data.email, data.password, signal);
  }
  if (grantType === LoginGrantTypeEnum.LoginLink && loginLinkCode) {
    return mobileSDK.acquireLoginLinkToken(loginLinkCode, signal);
  }
  // The PIN, too, travels in loginLinkCode.
  if (grantType === LoginGrantTypeEnum.Pin && loginLinkCode) {
    return mobileSDK.acquireOtpCodeToken(loginLinkCode, signal);
  }
  switch (type) {
    case LoginTypeEnum.Google:
      return GoogleAuthenticationService().login(signal);
    case LoginTypeEnum.Apple:
      return AppleAuthenticationService().login(signal);
    case LoginTypeEnum.Auth0:
    case LoginTypeEnum.Vask:
      // Without details the factory gives null, so no login starts and the result is undefined.
      return SsoServiceFactory.get(ssoDetails)?.login(signal);
    default:
      throw new Error('Not implemented');
  }
}

const AppleAuthenticationService = () => ({
  async login(signal?: AbortSignal) {
    // The Apple module is loaded only once this way is chosen.
    const { appleSignIn } = await import('@/platform/apple-sign-in');
    const code = await appleSignIn.signIn();
    // Without a code there is nothing to exchange for a token.
    return code ? acquireProviderToken(code, LoginTypeEnum.Apple, signal) : null;
  },
});

const SsoServiceFactory = {
  get(details?: SsoDetailsSchema | null) {
    if (!details) return null;
    if (details.type === SsoTypeEnum.Auth0) return Auth0Service(details);
    throw new Error('Not implemented');
  },
};
