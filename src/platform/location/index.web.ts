import { addCommands, permissionOf } from '../browser-device';
import { listeners } from '../listeners';
import type { DevicePosition, Position } from './types';

export type * from './types';

/** In the middle of the demo operator's city: whoever tries it sits elsewhere. */
const DEMO_CITY = { latitude: 52.3702, longitude: 4.8994 };

/** A page opened with `?position=52.3,4.9` plays a phone at that place, `?position=none` one that is lost. */
function readStart(): Position | null {
  const text = new URLSearchParams(globalThis.location?.search).get('position');
  if (!text) return DEMO_CITY;
  const [latitude = NaN, longitude = NaN] = text.split(',').map(Number);
  return Number.isFinite(latitude + longitude) ? { latitude, longitude } : null;
}

const { tell, subscribe } = listeners<Position>();
let position = readStart();

addCommands({
  position(latitude, longitude = 0) {
    position = latitude === null ? null : { latitude, longitude };
    if (position) tell(position);
  },
});

const isAllowed = () => permissionOf('location') !== 'denied';
const find = () => (isAllowed() ? position : null);

export const devicePosition: DevicePosition = {
  async read() {
    const found = find();
    if (!found) throw new Error('The position is not known.');
    return found;
  },
  hasPermission: async () => isAllowed(),
  watch(listener) {
    const found = find();
    if (found) listener(found);
    return subscribe(listener);
  },
};
