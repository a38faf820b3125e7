import { useTranslation } from 'react-i18next';

import { SessionCacheKeys, useStartSessionMutation } from '@/backend/session';
import { ScreenName } from '@/core/ScreenName';
import type { SessionStartSchema } from '@/platform/backend-client';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

/** Starts a charge. All that do share one request, and the charge point's screen shows what becomes of it. */
export function useStart() {
  const { t } = useTranslation();
  const tellIfLeft = useTellIfLeft(ScreenName.StartChargingSession);
  const [request, starting] = useStartSessionMutation({
    fixedCacheKey: SessionCacheKeys.StartSession,
  });

  const start = async (wanted: SessionStartSchema) => {
    const { error } = await request(wanted);
    if (tellIfLeft(error, t('session:start.failure'))) starting.reset();
  };
  return { start, starting };
}
