import { useEffect, useEffectEvent } from 'react';

import {
  hasSessionEnded,
  selectIsChargeLost,
  useLazyGetSessionQuery,
  type CarOnCable,
} from '@/backend/session';
import { askToReadAgain, useActiveSession, useOpenCharge } from '@/charging/session-control';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { ChargingSessionSchema, Identifier } from '@/platform/backend-client';
import { haptics } from '@/platform/haptics';
import { useNetworkConnection } from '@/shared/screen-container/useNetworkConnection';

import { useMissedEnd } from './useMissedEnd';

interface FollowSessionOptions {
  /** His last charge at the charge point of this screen. */
  car?: CarOnCable;
  isFocused: boolean;
  /** The driver's charge runs at the charge point of this screen. */
  isRunningHere: boolean;
}

const selectState = (session?: ChargingSessionSchema) => ({
  id: session?.id,
  status: session?.status,
});

/** Leads to the charge once it runs, or to how it went, and says when it can't be read. */
export function useFollowSession({ car, isFocused, isRunningHere }: FollowSessionOptions) {
  const { goBack } = useAppNavigation();
  const openCharge = useOpenCharge();
  const openSession = useEffectEvent(() => {
    haptics.impact('heavy');
    goBack();
    openCharge();
  });
  useEffect(() => {
    if (isFocused && isRunningHere) openSession();
  }, [isFocused, isRunningHere]);

  const { id, status } = useActiveSession(selectState);
  useMissedEnd(isFocused, car);

  const { isOnline } = useNetworkConnection();
  const readAgain = useReadAgain();
  const isLost = useAppSelector(selectIsChargeLost);
  const findLost = useEffectEvent(() => {
    if (!isOnline || !isFocused || !id || hasSessionEnded(status)) return;
    void readAgain(id);
  });
  useEffect(() => {
    if (isLost) findLost();
  }, [isLost]);
}

function useReadAgain() {
  const dispatch = useAppDispatch();
  const [readSession] = useLazyGetSessionQuery();
  return async function readAgain(id: Identifier) {
    const { isError } = await readSession(id);
    if (isError) dispatch(askToReadAgain(() => void readAgain(id)));
  };
}
