import { showAlert } from '../alert';
import { playSignIn } from '../browser-device';
import type { SingleSignOn } from './types';

export const singleSignOn: SingleSignOn = {
  async signIn() {
    const credentials = await playSignIn('singleSignOn.signIn', {
      accessToken: 'single-sign-on-token',
    });
    return credentials && (await isUserSure()) ? credentials : null;
  },
};

/** The provider's page. It asks each time: otherwise, who signs out would be in again at once. */
const isUserSure = () =>
  new Promise<boolean>((resolve) => {
    if (typeof document === 'undefined') return resolve(true);
    showAlert('Single sign-on', "On a phone, the operator's own page asks here who you are.", [
      { text: 'Sign in', onPress: () => resolve(true) },
      { text: 'Close', style: 'cancel', onPress: () => resolve(false) },
    ]);
  });
