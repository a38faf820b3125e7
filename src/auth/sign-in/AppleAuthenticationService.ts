/*
 * Gets a code from Apple's sign-in and exchanges it for a token; without a code there is no
 * exchange and no token.
 */
import { acquireProviderToken } from '@/core/authentication/acquireProviderToken';
import { LoginTypeEnum } from '@/platform/backend-client';

export const AppleAuthenticationService = () => ({
  async login(signal?: AbortSignal) {
    const { appleSignIn } = await import('@/platform/apple-sign-in');
    const code = await appleSignIn.signIn();
    return code ? acquireProviderToken(code, LoginTypeEnum.Apple, signal) : null;
  },
});
