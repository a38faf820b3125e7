/*
 * Shows a danger alert when one of three limits has ended the charge, and nothing otherwise.
 */
import { useTranslation } from 'react-i18next';

import { Alert } from '@/design_system/components';
import { StopReasonEnum, type ChargingSessionSchema } from '@/platform/backend-client';

const { TimeLimit, AuthorizationAmountReached, EnergyExceeded } = StopReasonEnum;
const EXPLAINED = new Set<unknown>([TimeLimit, AuthorizationAmountReached, EnergyExceeded]);

/** Which limit has ended the charge, if one has. */
export const StopReasonLabel = ({ stopReason }: Pick<ChargingSessionSchema, 'stopReason'>) => {
  const { t } = useTranslation();
  // A reason outside the set, null included, ends here, before it could become part of a
  // translation key.
  if (!EXPLAINED.has(stopReason)) return null;
  return <Alert type="danger" title={t(`session:summary.${stopReason}`)} />;
};
