import { hasActiveRunningSession } from '@/backend/session';
import type { ChargingSessionSchema, Identifier } from '@/platform/backend-client';

import { useActiveSession } from './useActiveSession';
import { useStart } from './useStart';

/** Draws its user anew only when a charge begins, changes its status or ends, not as it runs. */
const selectPlace = (session?: ChargingSessionSchema) => ({
  evseId: session?.evseId,
  status: session?.status,
});

/** The driver's charge as far as a charge point's screen goes: whether there is one, and the start of one. */
export function useChargingSession(evseHere: Identifier) {
  const { evseId, status } = useActiveSession(selectPlace);
  return {
    activeSession: { evseId, status },
    hasRunningSession: hasActiveRunningSession(status),
    ...useStart(evseHere),
  };
}
