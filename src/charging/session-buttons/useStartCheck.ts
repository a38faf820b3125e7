import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useProfileStatuses } from '@/backend/profile';
import {
  hasSessionEnded,
  isStartRefused,
  SessionEndpoints,
  useLazyCheckCanSessionStartQuery,
  type SessionStartError,
} from '@/backend/session';
import type { useChargingSession } from '@/charging/session-control';
import { useAppDispatch } from '@/core/store';

const { getRunningQueryThunk } = SessionEndpoints.util;

/** Somebody else charges there. */
const IN_USE = 406;

interface StartCheckOptions {
  evseId: string;
  /** Nobody can tell what pays as long as the methods are being read. */
  isPaymentKnown?: boolean;
  paymentMethodId?: number;
  /** To this driver. */
  isAvailable: boolean;
  isFocused: boolean;
  /** He has started a charge there: as long as that goes on there is nothing to ask. */
  isStarting: boolean;
  session: ReturnType<typeof useChargingSession>;
}

/** Asks whether the driver may charge here, and again with everything that can change the answer. */
export function useStartCheck({
  evseId,
  isPaymentKnown = true,
  paymentMethodId,
  isAvailable,
  isFocused,
  isStarting,
  session,
}: StartCheckOptions) {
  const { status, evseId: chargesAt } = session.activeSession;
  const dispatch = useAppDispatch();
  const [ask, { error, isFetching, isUninitialized }] = useLazyCheckCanSessionStartQuery();
  const { profile, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  const balance = profile?.balances?.[0]?.amount;
  const isCharging = !!status && !hasSessionEnded(status);
  // A check without an answer tells nothing against a start, which has an answer of its own.
  const answer = isStartRefused(error) ? (error as SessionStartError) : undefined;
  // It may have been freed since.
  const isOutdated = isFetching && isAvailable && answer?.status === IN_USE;
  const refusal = isOutdated || !isPaymentKnown ? undefined : answer;
  const { startFailure } = session;
  const isForSameReason = isStartRefused(startFailure) && refusal?.status === startFailure?.status;

  /** Gives the question that is still on its way: the cache drops any other meanwhile. */
  const check = useEffectEvent(() => {
    if (isStarting) return undefined;
    const wanted = { evseId, paymentMethodId };
    const earlier = dispatch(getRunningQueryThunk('checkCanSessionStart', wanted));
    void ask(wanted);
    return earlier;
  });
  // Before anybody sees the last answer under what has changed.
  useLayoutEffect(() => {
    if (!isFocused || !isPaymentKnown) return undefined;
    let isOver = false;
    // Its answer may know nothing of the change.
    void check()?.then(() => {
      if (!isOver) check();
    });
    return () => {
      isOver = true;
    };
  }, [
    isFocused,
    evseId,
    isAvailable,
    isPaymentKnown,
    paymentMethodId,
    balance,
    hasEmailVerified,
    hasPhoneVerified,
    isCharging,
    chargesAt,
    isStarting,
  ]);

  // What a refused start has asked for may have come: the check tells.
  const forgetRefusedStart = useEffectEvent(() => {
    if (!isStarting) session.forgetStart();
  });
  useEffect(() => forgetRefusedStart(), [balance, hasEmailVerified, hasPhoneVerified]);
  useEffect(() => (isForSameReason ? () => forgetRefusedStart() : undefined), [isForSameReason]);

  return {
    /** Also before he has arrived: until then nobody asks. */
    isChecking: (isFetching || isUninitialized) && !refusal,
    refusal,
  };
}
