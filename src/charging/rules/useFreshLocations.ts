import { useEffect, useEffectEvent } from 'react';

import { refreshLocations, selectOutdatedLocations } from '@/backend/map';
import { useInSight, useOnSight } from '@/core/navigation/useInSight';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';

/** Reads anew what has changed of the locations that a screen shows. What is held stays there meanwhile. */
export function useFreshLocations(shown: readonly Identifier[]) {
  const dispatch = useAppDispatch();
  const outdated = useAppSelector(selectOutdatedLocations);
  const isInSight = useInSight();
  const ids = shown.join();
  const refresh = () => {
    const old = outdated.filter((id) => ids.split(',').includes(id));
    if (old.length && isInSight()) dispatch(refreshLocations(old));
  };
  useOnSight(refresh);
  const refreshNow = useEffectEvent(refresh);
  useEffect(() => refreshNow(), [outdated, ids]);
}
