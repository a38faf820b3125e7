import { hasActiveRunningSession } from '@/backend/session';
import { useActiveSession, useEndSession } from '@/charging/session-control';
import { chargingAnimation, ChargingAnimationType } from '@/core/theme/themeConfiguration';
import { Battery } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import type { ChargingSessionSchema } from '@/platform/backend-client';

import { ChargingCar } from './ChargingCar';

const selectCharge = (session?: ChargingSessionSchema) => ({
  chargePercentage: session?.carBatteryPercent,
  hasRunningSession: hasActiveRunningSession(session?.status),
});

/** The picture of the charge that the operator has chosen. */
export const ChargingAnimation = () => {
  const { theme } = useTheme();
  const { chargePercentage, hasRunningSession } = useActiveSession(selectCharge);
  const { hasSessionEndedSuccessfully } = useEndSession();
  if (chargingAnimation === ChargingAnimationType.Battery) {
    return <Battery chargePercentage={chargePercentage} style={{ marginBottom: theme.spacingM }} />;
  }
  return <ChargingCar {...{ chargePercentage, hasRunningSession, hasSessionEndedSuccessfully }} />;
};
