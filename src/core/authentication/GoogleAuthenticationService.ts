import { integrationConfiguration } from '../configuration';

export const GoogleAuthenticationService = () => ({
  async logout() {
    // Only those who have signed in with Google need its kit.
    const { googleSignIn } = await import('@/platform/google-sign-in');
    googleSignIn.configure(integrationConfiguration.google?.clientId ?? '');
    await googleSignIn.signOut();
  },
});
