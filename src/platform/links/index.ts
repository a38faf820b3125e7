import { Linking } from 'react-native';

import { restartMark } from '../restart/restartMark';
import type { Links } from './types';

export const links: Links = {
  initial: async () => (restartMark.take() ? null : Linking.getInitialURL()),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: async (url) => void (await Linking.openURL(url)),
  openSettings: () => Linking.openSettings(),
};
