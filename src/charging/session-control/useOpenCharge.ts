import { useStore } from 'react-redux';

import { isSameId } from '@/backend/isSameId';
import { selectOthers, selectStartedId, setStartedId } from '@/backend/session';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, type RootState } from '@/core/store';

/** From its charge point to the charge there. Of two that run he wants to see this one, whichever he has begun last. */
export function useOpenCharge() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const { navigate } = useAppNavigation();
  return () => {
    const startedId = selectStartedId(getState());
    const started = selectOthers(getState()).find(({ id }) => isSameId(id, startedId));
    if (started?.startedAt) dispatch(setStartedId(undefined));
    navigate(ScreenName.ActiveSessionStack, { initial: false, screen: ScreenName.ActiveSession });
  };
}
