import {
  hasActiveRunningSession,
  isStartRefused,
  showActiveSession,
  useLazyCheckCanSessionStartQuery,
  type SessionStartError,
} from '@/backend/session';
import { useAppDispatch } from '@/core/store';
import {
  SessionStatusEnum,
  SmartChargingModeEnum,
  type ChargingSessionSchema,
  type Identifier,
  type SessionStartSchema,
} from '@/platform/backend-client';

import { useActiveSession } from './useActiveSession';
import { useBoostSession } from './useBoostSession';
import { useEndSession } from './useEndSession';
import { useStart } from './useStart';
import { useStartSessionErrors } from './useStartSessionErrors';

type SmartCharging = NonNullable<SessionStartSchema['smartCharging']>;
export type OffPeakOptions = Pick<SmartCharging, 'top_up_kwh' | 'charge_by_time'>;

const { OptimisedDynamicPricing, OptimisedOffPeakDynamicPricing } = SmartChargingModeEnum;

function toSmartCharging(
  mode?: SmartChargingModeEnum,
  options?: OffPeakOptions,
): SmartCharging | undefined {
  if (mode === OptimisedDynamicPricing) return { enabled: true, mode };
  if (mode === OptimisedOffPeakDynamicPricing) return { enabled: true, mode, ...options };
  return undefined;
}

const selectAll = (activeSession?: ChargingSessionSchema) => ({ activeSession });

/**
 * The driver's charge, and the ways to check whether it may begin, to start, boost and stop it. All
 * users share one start and one stop; the check and the boost are each one's own.
 */
export function useChargingSession() {
  const dispatch = useAppDispatch();
  const { activeSession } = useActiveSession(selectAll);
  const [checkCanStart, checking] = useLazyCheckCanSessionStartQuery();
  const { start, starting } = useStart();
  const ending = useEndSession();
  const { boostError, ...boosting } = useBoostSession(activeSession);

  // A check without an answer tells nothing against a start, which has an answer of its own.
  const refusal = isStartRefused(checking.error) ? checking.error : undefined;
  const failure = (refusal ?? starting.error ?? boostError) as SessionStartError | undefined;
  const status = activeSession?.status;

  return {
    activeSession,
    hasRunningSession: hasActiveRunningSession(status),
    hasSessionStatusFailed: status === SessionStatusEnum.Failed,
    hasSessionStatusExpired: status === SessionStatusEnum.Expired,
    hasSessionStatusUnknown: status === SessionStatusEnum.Unknown,
    updateActiveSessionCache: (session: ChargingSessionSchema) =>
      dispatch(showActiveSession({ session })),

    handleCheckCanStartSession: checkCanStart,
    isFetchingCanSessionStart: checking.isFetching,
    hasCheckSessionStartFailed: !!refusal,
    sessionError: useStartSessionErrors(failure),

    /** Without a payment method the balance pays. */
    handleStartSession(
      evseId: Identifier,
      paymentMethodId?: number,
      mode?: SmartChargingModeEnum,
      options?: OffPeakOptions,
    ) {
      const smartCharging = toSmartCharging(mode, options);
      void start({
        evseId: Number(evseId),
        paymentMethodId,
        ...(smartCharging && { smartCharging }),
      });
    },
    isLoadingStartSession: starting.isLoading,
    resetStartSession: starting.reset,

    ...boosting,
    ...ending,
  };
}
