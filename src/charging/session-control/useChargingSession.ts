import type { Identifier } from '@/platform/backend-client';

import { useChargePlace } from './useActiveSession';
import { useStart } from './useStart';

/** The driver's charge as far as a charge point's screen goes: whether there is one, and the start of one. */
export const useChargingSession = (evseHere: Identifier) => ({
  ...useChargePlace(),
  ...useStart(evseHere),
});
