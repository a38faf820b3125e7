/*
 * Shows the energy left in the driver's allowance while a session draws on it. The selector boils
 * the session down to one number, so the component needs only that number to decide whether to
 * appear.
 */
import { useTranslation } from 'react-i18next';

import { useActiveSession } from '@/charging/session-control';
import { Alert } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import type { ChargingSessionSchema } from '@/platform/backend-client';
import { useNumberFormatters } from '@/shared/numbers/useNumberFormatters';

import { calculateRemainingAllowance } from './sessionRules';

/**
 * A missing session and one that doesn't use the allowance both give 0, which the component takes
 * as nothing to show.
 */
const selectRemaining = (session?: ChargingSessionSchema) => ({
  remaining: session?.isUsingChargingAllowance
    ? calculateRemainingAllowance(session.lastPeriod)
    : 0,
});

/** How much the driver still charges for free. */
export const AllowanceAlert = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatEnergy } = useNumberFormatters();
  const { remaining } = useActiveSession(selectRemaining);
  // An allowance that is used up, or overdrawn to a negative figure, hides the alert too.
  if (remaining <= 0) return null;
  return (
    <Alert
      // Screen readers would say each new figure of a running charge.
      role="none"
      aria-live="off"
      title={t('session:running.subscription')}
      message={t('session:running.free_allowance', { freeAllowanceKwh: formatEnergy(remaining) })}
      style={{ marginBottom: theme.spacingS }}
    />
  );
};
