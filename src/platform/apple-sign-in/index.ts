import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';

import type { AppleSignIn } from './types';

const requestedScopes = [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL];

export const appleSignIn: AppleSignIn = {
  async signIn() {
    try {
      const { user, authorizationCode } = await signInAsync({ requestedScopes });
      const state = await getCredentialStateAsync(user);
      return state === AppleAuthenticationCredentialState.AUTHORIZED ? authorizationCode : null;
    } catch (error) {
      if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return null;
      throw error;
    }
  },
};
