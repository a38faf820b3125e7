import { playSignIn } from '../browser-device';
import type { SingleSignOn } from './types';

export const singleSignOn: SingleSignOn = {
  signIn: () => playSignIn('singleSignOn.signIn', { accessToken: 'single-sign-on-token' }),
};
