import { GoogleSignin, isSuccessResponse } from '@react-native-google-signin/google-signin';

import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  // Unless told otherwise, it asks for no more than the user's profile and e-mail address.
  configure: ({ clientId, iosClientId }) =>
    GoogleSignin.configure({ webClientId: clientId, iosClientId, offlineAccess: true }),
  async signIn() {
    await GoogleSignin.hasPlayServices();
    if (!isSuccessResponse(await GoogleSignin.signIn())) return null;
    return (await GoogleSignin.getTokens()).accessToken;
  },
  signOut: async () => void (await GoogleSignin.signOut()),
};
