import { useTranslation } from 'react-i18next';

import {
  SessionCacheKeys,
  useStartSessionMutation,
  type SessionStartError,
} from '@/backend/session';
import { ScreenName } from '@/core/ScreenName';
import type { SessionStartSchema } from '@/platform/backend-client';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

/** Starts a charge. All that do share one request, and the charge point's screen shows what becomes of it. */
export function useStart() {
  const { t } = useTranslation();
  const tellIfLeft = useTellIfLeft(ScreenName.StartChargingSession);
  const [request, { isLoading, error, reset }] = useStartSessionMutation({
    fixedCacheKey: SessionCacheKeys.StartSession,
  });

  return {
    async start(wanted: SessionStartSchema) {
      const { error: failure } = await request(wanted);
      if (tellIfLeft(failure, t('session:start.failure'))) reset();
    },
    isLoadingStart: isLoading,
    startFailure: error as SessionStartError | undefined,
    forgetStart: reset,
  };
}
