import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  useDeleteRegisterRfIdMutation,
  useRegisterRfIdMutation,
} from '@/backend/rfid/RfIdEndpoints';
import { isRefused } from '@/core/api';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useWish } from '@/core/navigation/useWish';
import { useToast } from '@/design_system/components';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { useCountdown } from '@/shared/useCountdown';

import { useHeldCard } from './useHeldCard';

/**
 * Asks a charger to read a card, once while it is on the screen, and again when the driver wants it.
 * `onRead` gets the card's id, or null for a card that belongs to somebody.
 */
export function useCardReading(evse_identifier: string, onRead: (id: number | null) => void) {
  const { goBack } = useAppNavigation();
  const { showErrorToast } = useToast();
  const { wishFor } = useWish<'leave'>();
  const [register] = useRegisterRfIdMutation();
  const [cancelRegistration] = useDeleteRegisterRfIdMutation();
  const [phase, setPhase] = useState<'asking' | 'reading' | 'over'>('asking');
  const [failure, setFailure] = useState<string>();
  const isLeft = useRef(false);
  // As long as the charger waits, a stranger's card would come onto this account.
  const mayWait = useRef(false);

  const { forgetCard, lookForNone } = useHeldCard((id) => {
    mayWait.current = false;
    onRead(id);
  });

  const fail = (error: unknown) => {
    const message = getFailureMessage(error) ?? '';
    setFailure(message);
    setPhase('over');
    showErrorToast(message);
  };

  /** Goes on only if no card has come yet, and the driver is still there. */
  const ifNone = async (goOn: () => unknown) => {
    const { isNone, error } = await lookForNone();
    if (isLeft.current) return;
    if (error) fail(error);
    else if (isNone) await goOn();
  };

  const countdown = useCountdown({
    onCountdownFinished() {
      mayWait.current = false;
      void ifNone(() => setPhase('over'));
    },
  });

  const ask = () =>
    ifNone(async () => {
      mayWait.current = true;
      const { data, error } = await register({ evse_identifier });
      if (error) mayWait.current = !isRefused(error);
      if (isLeft.current) return;
      if (!data) return fail(error);
      countdown.startCountdown(data.timeout);
      setPhase('reading');
    });

  const arrive = useEffectEvent(() => {
    isLeft.current = false;
    forgetCard();
    void ask();
  });
  const depart = useEffectEvent(() => {
    isLeft.current = true;
    if (mayWait.current) void cancelRegistration();
  });
  useEffect(() => {
    arrive();
    return () => depart();
  }, []);

  return {
    phase,
    failure,
    secondsLeft: countdown.unformattedTime,

    askAgain() {
      setPhase('asking');
      setFailure(undefined);
      void ask();
    },

    leave: () =>
      wishFor('leave', async (signal) => {
        if (phase !== 'reading') return goBack();
        countdown.stopCountdown();
        setPhase('asking');
        const { error } = await cancelRegistration();
        if (!error) mayWait.current = false;
        if (signal.aborted) return;
        if (error) fail(error);
        else goBack();
      }),
  };
}
