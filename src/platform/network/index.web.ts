import { addCommands } from '../browser-device';
import { listeners } from '../listeners';
import type { Network, NetworkState } from './types';

const { tell, subscribe } = listeners<NetworkState>();
let state: NetworkState = { connected: true, reachable: true };

// The browser's own word doesn't count: a demo backend on this machine answers without a network.
addCommands({
  online(isOnline) {
    state = { connected: isOnline, reachable: isOnline };
    tell(state);
  },
});

export const network: Network = {
  subscribe(listener) {
    listener(state);
    return subscribe(listener);
  },
};
