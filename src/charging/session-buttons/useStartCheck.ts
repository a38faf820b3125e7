import { useEffect, useEffectEvent } from 'react';

import { useProfileStatuses } from '@/backend/profile';
import { hasSessionEnded, useLazyGetActiveSessionQuery } from '@/backend/session';
import type { useChargingSession } from '@/charging/session-control';

interface StartCheckOptions {
  evseId: string;
  paymentMethodId?: number;
  /** To this driver. */
  isAvailable: boolean;
  isFocused: boolean;
  /** A start is on its way: there is nothing left to ask. */
  isStarting: boolean;
  session: ReturnType<typeof useChargingSession>;
}

const ASK_AGAIN_MS = 5000;

/** Asks whether the driver may charge here, and again with everything that can change the answer. */
export function useStartCheck({
  evseId,
  paymentMethodId,
  isAvailable,
  isFocused,
  isStarting,
  session,
}: StartCheckOptions) {
  const { activeSession, hasNoAnswer, handleCheckCanStartSession, resetStartSession } = session;
  const { profile, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  const balance = profile?.balances?.[0]?.amount;
  const isCharging = !!activeSession && !hasSessionEnded(activeSession.status);
  const [readActiveSession] = useLazyGetActiveSessionQuery();

  const check = useEffectEvent(() => {
    if (!isStarting) void handleCheckCanStartSession({ evseId, paymentMethodId });
  });
  useEffect(() => {
    if (isFocused) check();
  }, [
    isFocused,
    evseId,
    isAvailable,
    paymentMethodId,
    balance,
    hasEmailVerified,
    hasPhoneVerified,
    isCharging,
  ]);

  // What a refused start has asked for may have come: the check tells.
  const forgetRefusedStart = useEffectEvent(() => {
    if (!isStarting) resetStartSession();
  });
  useEffect(() => forgetRefusedStart(), [balance, hasEmailVerified, hasPhoneVerified]);

  // A start without an answer may have been one all the same: the session tells.
  const askAgain = useEffectEvent(async () => {
    const { isSuccess } = await readActiveSession();
    if (!isSuccess) return;
    forgetRefusedStart();
    check();
  });
  useEffect(() => {
    if (!isFocused || !hasNoAnswer) return;
    const timer = setInterval(() => void askAgain(), ASK_AGAIN_MS);
    return () => clearInterval(timer);
  }, [isFocused, hasNoAnswer]);
}
