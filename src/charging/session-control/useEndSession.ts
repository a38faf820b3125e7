import { isBeingStopped, SessionCacheKeys, useEndSessionMutation } from '@/backend/session';
import type { ChargingSessionSchema } from '@/platform/backend-client';

import { useActiveSession } from './useActiveSession';

const selectEnd = (session?: ChargingSessionSchema) => ({
  id: session?.id,
  isStopping: isBeingStopped(session?.status),
});

/** Stops the driver's charge. All that use it share one request. */
export function useEndSession() {
  const { id, isStopping } = useActiveSession(selectEnd);
  const [end, { isLoading, isError, isSuccess, reset }] = useEndSessionMutation({
    fixedCacheKey: SessionCacheKeys.EndSession,
  });
  return {
    handleEndSession() {
      if (id) void end(id);
    },
    isLoadingEndSession: isLoading,
    hasEndSessionError: isError,
    /** A charger can go on all the same: then it has to be asked again. */
    hasSessionEndedSuccessfully: isSuccess && isStopping,
    resetEndSessionState: reset,
  };
}
