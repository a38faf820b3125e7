import { logCall } from '../browser-device';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  configure: (clientId) => logCall('google.configure', clientId),
  signOut: async () => logCall('google.signOut'),
};
