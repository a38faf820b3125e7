import { useEffect, useEffectEvent } from 'react';

import { useProfileStatuses } from '@/backend/profile';
import { hasSessionEnded } from '@/backend/session';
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

/** Asks whether the driver may charge here, and again with everything that can change the answer. */
export function useStartCheck({
  evseId,
  paymentMethodId,
  isAvailable,
  isFocused,
  isStarting,
  session,
}: StartCheckOptions) {
  const { activeSession, handleCheckCanStartSession, resetStartSession } = session;
  const { profile, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  const balance = profile?.balances?.[0]?.amount;
  const isCharging = !!activeSession && !hasSessionEnded(activeSession.status);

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
}
