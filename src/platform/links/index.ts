import { Linking } from 'react-native';

import { restart } from '../restart';
import type { Links } from './types';

export const links: Links = {
  // After a restart of its own the app is still told the link that once started it.
  initial: async () => (restart.found === null ? Linking.getInitialURL() : null),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: async (url) => void (await Linking.openURL(url)),
  openSettings: () => Linking.openSettings(),
};
