import { useState } from 'react';

import { useEmbeddedWebApp } from '@/backend/embedded-web-app';
import { isOwnSession, useDriverState } from '@/charging/rules';
import { ScreenName } from '@/core/ScreenName';
import {
  EmbeddedWebAppTrigger,
  EVSEStatusEnum,
  type EVSESchema,
  type Identifier,
} from '@/platform/backend-client';
import { useAppNavigation } from '@/shared';

import { useStableCallback } from '../map/useStableCallback';

/** Leads from a charging point to its charge, to the operator's own page or to the start of a charge. */
export function useOpenEvse(locationId: Identifier) {
  const { navigate } = useAppNavigation();
  const driver = useDriverState();
  const { shouldTrigger, trigger } = useEmbeddedWebApp();
  /** The EVSE whose page of the operator is on its way. */
  const [openingId, setOpeningId] = useState<string>();

  const openEvse = useStableCallback(async (evse: EVSESchema) => {
    if (isOwnSession(evse, driver) && evse.status === EVSEStatusEnum.Charging) {
      navigate(ScreenName.ActiveSessionStack, { initial: false, screen: ScreenName.ActiveSession });
      return;
    }
    if (!shouldTrigger(EmbeddedWebAppTrigger.OnEvseSelected)) {
      navigate(ScreenName.StartChargingSession, { locationId, evseId: evse.id });
      return;
    }
    setOpeningId(evse.id);
    await trigger(EmbeddedWebAppTrigger.OnEvseSelected, { evseId: evse.id, locationId });
    setOpeningId(undefined);
  });
  return { openEvse, openingId, driver };
}
