import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useProfileStatuses } from '@/backend/profile';
import {
  hasSessionEnded,
  isStartRefused,
  useLazyCheckCanSessionStartQuery,
  type SessionStartError,
} from '@/backend/session';
import type { useChargingSession } from '@/charging/session-control';

interface StartCheckOptions {
  evseId: string;
  paymentMethodId?: number;
  /** Until then there is nothing to ask about. */
  isPaymentKnown: boolean;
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
  paymentMethodId,
  isPaymentKnown,
  isAvailable,
  isFocused,
  isStarting,
  session,
}: StartCheckOptions) {
  const { status, evseId: chargesAt } = session.activeSession;
  const [ask, { error, isFetching, isUninitialized, reset }] = useLazyCheckCanSessionStartQuery();
  const { profile, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  const balance = profile?.balances?.[0]?.amount;
  const isCharging = !!status && !hasSessionEnded(status);
  const isToBeAsked = isFocused && isPaymentKnown && !isStarting;
  // A check without an answer tells nothing against a start, which has an answer of its own.
  const refusal = isStartRefused(error) ? (error as SessionStartError) : undefined;
  const { startFailure } = session;
  const isForSameReason = isStartRefused(startFailure) && refusal?.status === startFailure?.status;

  // Before anybody sees the last answer under what has changed.
  useLayoutEffect(() => {
    if (!isToBeAsked) return undefined;
    void ask({ evseId, paymentMethodId });
    // It was the answer to another question, also if it is still on its way.
    return reset;
  }, [
    ask,
    reset,
    isToBeAsked,
    evseId,
    isAvailable,
    paymentMethodId,
    balance,
    hasEmailVerified,
    hasPhoneVerified,
    isCharging,
    chargesAt,
  ]);

  // What a refused start has asked for may have come: the check tells.
  const forgetRefusedStart = useEffectEvent(() => {
    if (!isStarting) session.forgetStart();
  });
  useEffect(
    () => forgetRefusedStart(),
    [paymentMethodId, balance, hasEmailVerified, hasPhoneVerified],
  );
  useEffect(() => (isForSameReason ? () => forgetRefusedStart() : undefined), [isForSameReason]);

  return {
    /** Also before he has arrived: until then nobody asks. */
    isChecking: (isFetching || isUninitialized) && !refusal,
    refusal,
  };
}
