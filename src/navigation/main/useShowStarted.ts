import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useStore } from 'react-redux';

import { isSameId } from '@/backend/isSameId';
import {
  isWaiting,
  readOther,
  selectOthers,
  selectStartedId,
  setStartedId,
} from '@/backend/session';
import { useActiveSession } from '@/charging/session-control/useActiveSession';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';
import type { ChargingSessionSchema } from '@/platform/backend-client';

const selectState = (session?: ChargingSessionSchema) => ({
  id: session?.id,
  hasCome: !isWaiting(session?.status),
});

/** Once the car of his last start has come, that charge is the one to see: he may have driven on from the other. */
export function useShowStarted() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useContext(NavigationContainerRefContext);
  const { id: shownId, hasCome } = useActiveSession(selectState);
  const startedId = useAppSelector(selectStartedId);
  const isShown = hasCome && !!startedId && isSameId(startedId, shownId);
  const runningId = useAppSelector(
    (state) =>
      selectOthers(state, shownId).find(({ id, startedAt }) => startedAt && isSameId(id, startedId))
        ?.id,
  );

  useEffect(() => {
    if (isShown) dispatch(setStartedId(undefined));
  }, [dispatch, isShown]);

  useEffect(() => {
    if (!runningId) return undefined;
    // No other charge takes the place of the one that he looks at, or has opened meanwhile.
    const isElsewhere = () =>
      navigation?.getCurrentRoute()?.name !== ScreenName.ActiveSession &&
      isSameId(selectStartedId(getState()), runningId);
    const show = () => {
      if (isElsewhere()) void dispatch(readOther(runningId, isElsewhere)).catch(() => {});
    };
    show();
    return navigation?.addListener('state', show);
  }, [dispatch, getState, navigation, runningId]);
}
