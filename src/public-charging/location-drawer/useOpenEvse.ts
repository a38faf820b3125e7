/*
 * Decides where a press on a charging point leads, trying three ways in order: the driver's
 * running charge, the embedded web app, then the start screen. It also hands out the id that the
 * web app is being awaited for, and the driver's state.
 */
import { useEmbeddedWebApp } from '@/backend/embedded-web-app';
import { isOwnSession, useDriverState } from '@/charging/rules';
import { useOpenCharge } from '@/charging/session-control';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import {
  EmbeddedWebAppTrigger,
  EVSEStatusEnum,
  type EVSESchema,
  type Identifier,
} from '@/platform/backend-client';
import { useStableCallback } from '@/shared/useStableCallback';

/** Leads from a charging point to its charge, to the operator's own page or to the start of a charge. */
export function useOpenEvse(locationId: Identifier) {
  const { navigate } = useAppNavigation();
  const openCharge = useOpenCharge();
  const driver = useDriverState();
  const { shouldTrigger, trigger, awaited } = useEmbeddedWebApp();

  const openEvse = useStableCallback((evse: EVSESchema) => {
    // Must come first, or a driver who is charging here would be sent to start again. An own
    // session in another status goes on below.
    if (isOwnSession(evse, driver) && evse.status === EVSEStatusEnum.Charging) {
      openCharge();
      return;
    }
    const charger = { evseId: evse.id, locationId };
    if (!shouldTrigger(EmbeddedWebAppTrigger.OnEvseSelected)) {
      navigate(ScreenName.StartChargingSession, charger);
      return;
    }
    void trigger(EmbeddedWebAppTrigger.OnEvseSelected, charger);
  });
  // Undefined while nothing is awaited.
  return { openEvse, openingId: awaited?.evseId, driver };
}
