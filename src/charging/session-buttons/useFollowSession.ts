import { useEffect, useEffectEvent } from 'react';

import { hasSessionEnded, selectIsChargeLost, useLazyGetSessionQuery } from '@/backend/session';
import { askToReadAgain, type useChargingSession } from '@/charging/session-control';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';
import { haptics } from '@/platform/haptics';
import { useNetworkConnection } from '@/shared/screen-container/useNetworkConnection';

interface FollowSessionOptions {
  isFocused: boolean;
  /** The driver's charge runs at the charge point of this screen. */
  isRunningHere: boolean;
  session: ReturnType<typeof useChargingSession>;
}

/** Leads to the charge once it runs, and says when it can't be read. */
export function useFollowSession({ isFocused, isRunningHere, session }: FollowSessionOptions) {
  const { goBack, navigate } = useAppNavigation();
  const openSession = useEffectEvent(() => {
    haptics.impact('heavy');
    goBack();
    navigate(ScreenName.ActiveSessionStack, { initial: false, screen: ScreenName.ActiveSession });
  });
  useEffect(() => {
    if (isFocused && isRunningHere) openSession();
  }, [isFocused, isRunningHere]);

  const { isOnline } = useNetworkConnection();
  const readAgain = useReadAgain(session.updateActiveSessionCache);
  const isLost = useAppSelector(selectIsChargeLost);
  const findLost = useEffectEvent(() => {
    const { activeSession } = session;
    if (!isOnline || !isFocused || !activeSession || hasSessionEnded(activeSession.status)) return;
    void readAgain(activeSession.id);
  });
  useEffect(() => {
    if (isLost) findLost();
  }, [isLost]);
}

function useReadAgain(show: ReturnType<typeof useChargingSession>['updateActiveSessionCache']) {
  const dispatch = useAppDispatch();
  const [readSession] = useLazyGetSessionQuery();
  return async function readAgain(id: Identifier) {
    const { data, isError } = await readSession(id);
    if (isError) dispatch(askToReadAgain(() => void readAgain(id)));
    else if (data) show(data);
  };
}
