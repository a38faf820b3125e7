import { logCall } from '../browser-device';
import type { MapsLauncher } from './types';

export const mapsLauncher: MapsLauncher = {
  directions: async (position) => logCall('maps.directions', position),
};
