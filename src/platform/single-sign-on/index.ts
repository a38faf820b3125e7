import Auth0, { WebAuthError, WebAuthErrorCodes } from 'react-native-auth0';

import type { SingleSignOn } from './types';

export const singleSignOn: SingleSignOn = {
  async signIn(client) {
    try {
      // The backend is to use the tokens, which the kit would otherwise bind to this phone's own key.
      return await new Auth0({ ...client, useDPoP: false }).webAuth.authorize(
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
