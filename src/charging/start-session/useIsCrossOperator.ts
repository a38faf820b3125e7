import { useProfileStatuses } from '@/backend/profile';
import type { EVSESchema } from '@/platform/backend-client';

/** Whether the charge point belongs to another operator than the driver's account. */
export function useIsCrossOperator({ operatorId }: EVSESchema) {
  const { profile } = useProfileStatuses();
  return !!profile && String(profile.operatorId ?? '') !== String(operatorId ?? '');
}
