import { addCommands, logCall, permissionOf } from '../browser-device';
import { listeners } from '../listeners';
import type { Push, PushState } from './types';

export type * from './types';

const states = listeners<PushState>();
const openings = listeners<object>();
let id = 'browser';

const currentState = (): PushState => ({
  id,
  isEnabled: permissionOf('notifications') === 'granted',
});

addCommands({
  openNotification: openings.tell,
  renamePushDevice(name) {
    id = name;
    states.tell(currentState());
  },
});

export const push: Push = {
  start: (appId) => logCall('push.start', appId),
  subscribe(listener) {
    states.subscribe(listener);
    listener(currentState());
  },
  onOpened: (listener) => void openings.subscribe(listener),
  addTrigger: (key, value) => logCall('push.addTrigger', key, value),
  async requestPermission() {
    logCall('push.requestPermission');
    states.tell(currentState());
    return permissionOf('notifications');
  },
};
