import { GoogleAuthenticationService } from '@/core/authentication/GoogleAuthenticationService';
import { mobileSDK } from '@/core/backend-client';
import {
  LoginGrantTypeEnum,
  LoginTypeEnum,
  type OAuth2Token,
  type SsoDetailsSchema,
} from '@/platform/backend-client';

import { AppleAuthenticationService } from './AppleAuthenticationService';
import { SsoServiceFactory } from './SsoServiceFactory';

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
  if (grantType === LoginGrantTypeEnum.Password && data) {
    return mobileSDK.acquireToken(data.email, data.password, signal);
  }
  if (grantType === LoginGrantTypeEnum.LoginLink && loginLinkCode) {
    return mobileSDK.acquireLoginLinkToken(loginLinkCode, signal);
  }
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
      return SsoServiceFactory.get(ssoDetails)?.login(signal);
    default:
      throw new Error('Not implemented');
  }
}
