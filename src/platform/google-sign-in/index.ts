import { GoogleSignin } from '@react-native-google-signin/google-signin';

import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  configure: (clientId) => GoogleSignin.configure({ webClientId: clientId, iosClientId: clientId }),
  signOut: async () => void (await GoogleSignin.signOut()),
};
