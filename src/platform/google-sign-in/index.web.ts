import { logCall, playSignIn } from '../browser-device';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  configure: (client) => logCall('google.configure', client),
  signIn: () => playSignIn('google.signIn', 'google-token'),
  signOut: async () => void (await playSignIn('google.signOut', undefined)),
};
