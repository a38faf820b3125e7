import Auth0, { WebAuthError, WebAuthErrorCodes } from 'react-native-auth0';

import type { SingleSignOn } from './types';

export const singleSignOn: SingleSignOn = {
  async signIn(client) {
    try {
      return await new Auth0(client).webAuth.authorize(
        { scope: 'openid profile email', additionalParameters: { prompt: 'login' } },
        { ephemeralSession: true },
      );
    } catch (error) {
      if (error instanceof WebAuthError && error.type === WebAuthErrorCodes.USER_CANCELLED) {
        return null;
      }
      throw error;
    }
  },
};
