import { useTranslation } from 'react-i18next';

import { isSameId } from '@/backend/isSameId';
import { keyOfStart, useStartSessionMutation, type SessionStartError } from '@/backend/session';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';
import type { Identifier, SessionStartSchema } from '@/platform/backend-client';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

/** Starts a charge. All that do at a charge point share one request, and its screen shows what becomes of it. */
export function useStart(evseId: Identifier) {
  const { t } = useTranslation();
  const tellIfLeft = useTellIfLeft(
    ({ name, params }) =>
      name === ScreenName.StartChargingSession &&
      isSameId((params as AppParamList['StartChargingSession']).evseId, evseId),
  );
  const [request, { isLoading, error, reset }] = useStartSessionMutation({
    fixedCacheKey: keyOfStart(evseId),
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
