import { addCommands, logCall } from '../browser-device';
import { listeners } from '../listeners';
import type { Links } from './types';

const { tell, subscribe } = listeners<string>();

addCommands({ openLink: tell });

export const links: Links = {
  // A page opened with `?link=ADDRESS` plays an app that this link started.
  initial: async () => new URLSearchParams(globalThis.location?.search).get('link'),
  subscribe,
  async open(url) {
    if (!URL.canParse(url)) throw new Error(`Nothing opens "${url}"`);
    logCall('links.open', url);
    if (/^https?:/.test(url)) globalThis.open?.(url, '_blank', 'noopener');
  },
  openSettings: async () => logCall('links.openSettings'),
};
