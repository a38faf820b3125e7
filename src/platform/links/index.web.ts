import { addCommands, logCall } from '../browser-device';
import { listeners } from '../listeners';
import type { Links } from './types';

const { tell, subscribe } = listeners<string>();

addCommands({ openLink: tell });

export const links: Links = {
  // What is typed behind the app's address, or follows `?link=`, plays a link that started the app.
  async initial() {
    if (!globalThis.location) return null;
    const { href, origin, pathname, searchParams } = new URL(location.href);
    const played = searchParams.get('link');
    if (pathname === '/' && !played) return null;
    // A reload doesn't follow it again.
    searchParams.delete('link');
    history.replaceState(history.state, '', played ? `${origin}/?${searchParams}` : origin);
    return played ?? href;
  },
  subscribe,
  async open(url) {
    if (!URL.canParse(url)) throw new Error(`Nothing opens "${url}"`);
    logCall('links.open', url);
    if (/^https?:/.test(url)) globalThis.open?.(url, '_blank', 'noopener');
  },
  openSettings: async () => logCall('links.openSettings'),
};
