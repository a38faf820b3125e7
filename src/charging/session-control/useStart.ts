import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';

import { isSameId } from '@/backend/isSameId';
import { selectPaymentMethods } from '@/backend/payments';
import {
  keyOfStart,
  selectStartUnderWay,
  useStartSessionMutation,
  type SessionStart,
  type SessionStartError,
} from '@/backend/session';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';
import { useAppSelector, type RootState } from '@/core/store';
import { useToast } from '@/design_system/components';
import type { Identifier } from '@/platform/backend-client';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

import { useExplainRefusal } from './useStartSessionErrors';

/** Starts a charge. All that do at a charge point share one request, and its screen shows what becomes of it. */
export function useStart(evseId: Identifier) {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const { showErrorToast } = useToast();
  const explain = useExplainRefusal();
  const tellIfLeft = useTellIfLeft(
    ({ name, params }) =>
      name === ScreenName.StartChargingSession &&
      isSameId((params as AppParamList['StartChargingSession']).evseId, evseId),
  );
  const [request, { error, reset }] = useStartSessionMutation({
    fixedCacheKey: keyOfStart(evseId),
  });
  const startUnderWay = useStartUnderWay(evseId);

  return {
    async start(wanted: SessionStart) {
      // A press on another button can come before that shows the first one.
      if (selectStartUnderWay(getState())) return;
      const { error: failure } = await request(wanted);
      if (tellIfLeft(failure, explain(failure ?? {}).errorMessage)) return reset();
      if (!isMethodGone(failure, wanted, getState())) return;
      // The screen shows already what pays in its place: an alert that stays would be taken for that.
      showErrorToast(t('session:start.payment-method-cannot-be-used'));
      reset();
    },
    startUnderWay,
    startFailure: error as SessionStartError | undefined,
    forgetStart: reset,
  };
}

/** Where a charge has been asked for that has no answer yet: the next one waits for it. */
function useStartUnderWay(evseId: Identifier): 'here' | 'elsewhere' | undefined {
  const start = useAppSelector(selectStartUnderWay);
  if (!start) return undefined;
  return isSameId(start.evseId, evseId) ? 'here' : 'elsewhere';
}

function isMethodGone(failure: unknown, { paymentMethodId }: SessionStart, state: unknown) {
  const { status } = (failure ?? {}) as SessionStartError;
  const methods = selectPaymentMethods(state);
  return (
    status === 407 && !!paymentMethodId && !!methods?.every(({ id }) => id !== paymentMethodId)
  );
}
