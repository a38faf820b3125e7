import { useTranslation } from 'react-i18next';

import { isBeingStopped, keyOfEnd, useEndSessionMutation } from '@/backend/session';
import type { ChargingSessionSchema } from '@/platform/backend-client';

import { useActiveSession } from './useActiveSession';
import { useTellIfChargeLeft } from './useTellIfChargeLeft';

const selectEnd = (session?: ChargingSessionSchema) => ({
  id: session?.id,
  isStopping: isBeingStopped(session?.status),
});

/** Stops the driver's charge. All that use it share one request. */
export function useEndSession() {
  const { t } = useTranslation();
  const { id, isStopping } = useActiveSession(selectEnd);
  const tellIfLeft = useTellIfChargeLeft(id);
  const [end, { isLoading, isError, isSuccess, reset }] = useEndSessionMutation({
    fixedCacheKey: keyOfEnd(id),
  });
  return {
    async handleEndSession() {
      if (!id) return;
      const { error } = await end(id);
      if (tellIfLeft(error, t('session:running.failure'))) reset();
    },
    isLoadingEndSession: isLoading,
    hasEndSessionError: isError,
    /** A charger can go on all the same: then it has to be asked again. */
    hasSessionEndedSuccessfully: isSuccess && isStopping,
    resetEndSessionState: reset,
  };
}
