import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { SubscriptionsApiTag, SubscriptionsEndpoints } from '@/backend/subscriptions';
import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  SessionStatusEnum,
  type ChargingSessionSchema,
  type Identifier,
} from '@/platform/backend-client';
import { useAppNavigation } from '@/shared';

import { useCheckForCompletedSession } from './useCheckForCompletedSession';

const { Active, Stopping, Unknown } = SessionStatusEnum;
const SHOWN = new Set<unknown>([Active, Stopping, Unknown]);

/** Leads from a charge that is over to its summary, also when nothing has told of its end. */
export function useLeaveOnceOver(
  session: Partial<Pick<ChargingSessionSchema, 'id' | 'status'>>,
  onLeave: () => void,
) {
  const { id, status } = session;
  const isFocused = useIsFocused();
  const openSummary = useOpenSummary();
  const leave = (sessionId: Identifier) => {
    onLeave();
    openSummary(sessionId);
  };
  useCheckForCompletedSession(isFocused, session, leave);

  const leaveNow = useEffectEvent(leave);
  const isOver = !!id && !SHOWN.has(status);
  useEffect(() => {
    if (isFocused && isOver) leaveNow(id);
  }, [isFocused, isOver, id]);
}

function useOpenSummary() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { navigateToMap } = useNavigate();
  const isAdHoc = useAppSelector(selectIsAdHoc);

  return (sessionId: Identifier) => {
    dispatch(
      SubscriptionsEndpoints.util.invalidateTags([SubscriptionsApiTag.SubscriptionSettings]),
    );
    const target = { initial: false, screen: ScreenName.SessionSummary } as const;
    if (isAdHoc) {
      navigate(ScreenName.PublicChargingStack, { ...target, params: { sessionId } });
      return;
    }
    // The charge's screen opens the summary whenever it is shown: no way back may lead there.
    navigateToMap();
    const params = { sessionId, shouldNavigateToMap: true };
    navigate(ScreenName.ChargingHistoryStack, { ...target, params });
  };
}
