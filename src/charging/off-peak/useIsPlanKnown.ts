import { useState } from 'react';

import { selectStartUnderWay } from '@/backend/session';
import { isOccupiedByDriver } from '@/charging/rules/evseRules';
import { useActiveSession } from '@/charging/session-control';
import { useAppSelector } from '@/core/store';
import type { ChargingSessionSchema, EVSESchema } from '@/platform/backend-client';

const selectPlace = (session?: ChargingSessionSchema) => ({
  evseId: session?.evseId,
  status: session?.status,
});

/** Not of a charge that was begun in an earlier visit: the planner would show another plan as his. */
export function useIsPlanKnown(evse: EVSESchema) {
  const isStarted = isOccupiedByDriver(evse, useActiveSession(selectPlace));
  const startUnderWay = useAppSelector(selectStartUnderWay);
  const [isOfVisit, setIsOfVisit] = useState(false);
  if (startUnderWay && !isOfVisit) setIsOfVisit(true);
  return isOfVisit || !isStarted;
}
