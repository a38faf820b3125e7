import { SessionCacheKeys, useEndSessionMutation } from '@/backend/session';
import type { Identifier } from '@/platform/backend-client';

/** Stops a charge. All that use it share one request. */
export function useEndSession(sessionId?: Identifier) {
  const [end, { isLoading, isError, isSuccess, reset }] = useEndSessionMutation({
    fixedCacheKey: SessionCacheKeys.EndSession,
  });
  return {
    handleEndSession() {
      if (sessionId) void end(sessionId);
    },
    isLoadingEndSession: isLoading,
    hasEndSessionError: isError,
    hasSessionEndedSuccessfully: isSuccess,
    resetEndSessionState: reset,
  };
}
