import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import {
  hasActiveRunningSession,
  hasSessionEnded,
  readOther,
  selectOthers,
} from '@/backend/session';
import { useAppDispatch, type RootState } from '@/core/store';
import type { ChargingSessionSchema } from '@/platform/backend-client';

/** While the last start still waits for its car, who comes to see his charge means that of another car. */
export function useRunningOther({
  id,
  status,
}: Partial<Pick<ChargingSessionSchema, 'id' | 'status'>>) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const isFocused = useIsFocused();
  const findOther = useEffectEvent(() =>
    id && !hasActiveRunningSession(status) && !hasSessionEnded(status)
      ? selectOthers(getState(), id).find(({ startedAt }) => startedAt)
      : undefined,
  );
  useEffect(() => {
    const other = isFocused ? findOther() : undefined;
    if (!other) return undefined;
    let hasLeft = false;
    void dispatch(readOther(other.id, () => !hasLeft)).catch(() => {});
    return () => {
      hasLeft = true;
    };
  }, [dispatch, isFocused]);
}
