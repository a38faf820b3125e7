import { logCall } from '../browser-device';
import type { Haptics } from './types';

export const haptics: Haptics = {
  impact: (strength) => logCall('haptics.impact', strength),
};
