import { LoginTypeEnum } from '@/platform/backend-client';

import { integrationConfiguration } from '../configuration';
import { acquireProviderToken } from './acquireProviderToken';

export const GoogleAuthenticationService = () => ({
  async login(signal?: AbortSignal) {
    const accessToken = await (await openKit()).signIn();
    return accessToken ? acquireProviderToken(accessToken, LoginTypeEnum.Google, signal) : null;
  },
  logout: async () => (await openKit()).signOut(),
});

async function openKit() {
  // Only those who sign in with Google need it.
  const { googleSignIn } = await import('@/platform/google-sign-in');
  const { clientId = '', iosUrlScheme = '' } = integrationConfiguration.google ?? {};
  // Google's id for iPhones is the scheme that leads back into the app, read from its other end.
  googleSignIn.configure({ clientId, iosClientId: iosUrlScheme.split('.').reverse().join('.') });
  return googleSignIn;
}
