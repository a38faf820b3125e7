import { acquireProviderToken } from '@/core/authentication/acquireProviderToken';
import { Logger } from '@/core/Logger';
import { LoginTypeEnum, type SsoDetailsSchema } from '@/platform/backend-client';

/** What a login fails with when the user closes the provider's page. */
export const AUTH0_USER_CANCELLED_ERROR = 'a0.session.user_cancelled';

export function Auth0Service({ loginUrl, clientId }: SsoDetailsSchema) {
  if (!clientId) throw new Error('No sso details to init auth0 client. Missing clientId');
  return {
    /** Gives no token when the user has left by the time that the provider answers. */
    async login(signal?: AbortSignal) {
      try {
        const { singleSignOn } = await import('@/platform/single-sign-on');
        const credentials = await singleSignOn.signIn({ domain: loginUrl, clientId });
        if (!credentials) throw AUTH0_USER_CANCELLED_ERROR;
        if (signal?.aborted) return null;
        return await acquireProviderToken(JSON.stringify(credentials), LoginTypeEnum.Auth0, signal);
      } catch (error) {
        // As a whole, a kit's error can hold tokens and personal data.
        const { message = String(error), status, response } = Object(error);
        if (error !== AUTH0_USER_CANCELLED_ERROR) {
          Logger.error('Single sign-on failed', message, response?.status ?? status);
        }
        throw error;
      }
    },
  };
}
