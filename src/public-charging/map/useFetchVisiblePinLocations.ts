import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import {
  fetchCustomPinImagesFromClusters,
  fetchLocations,
  selectLocations,
  selectOutdatedLocations,
  type MapFeature,
} from '@/backend/map';
import { useInSight, useOnSight } from '@/core/navigation/useInSight';
import { useAppDispatch, useAppSelector } from '@/core/store';

import { getPayloadFromClusters } from './pinRules';

/** Keeps the details and pictures of the pins in sight at hand, so that a press shows them at once. */
export function useFetchVisiblePinLocations(clusters: MapFeature[]) {
  const dispatch = useAppDispatch();
  const locations = useAppSelector(selectLocations);
  const outdated = useAppSelector(selectOutdatedLocations);
  /** On their way, or left out of an answer: asked for again only by a press on the pin. */
  const asked = useRef(new Set<number>());
  const askedPictures = useRef(new Set<number>());

  const fetchLocationsForVisiblePins = useCallback(
    async (locationsByIds: Record<string, ''>) => {
      const ids = Object.keys(locationsByIds).map(Number);
      if (!ids.length) return undefined;
      ids.forEach((id) => asked.current.add(id));
      try {
        const answer = await dispatch(fetchLocations({ locations: locationsByIds })).unwrap();
        answer?.locations?.forEach(({ id }) => asked.current.delete(Number(id)));
        return answer;
      } catch {
        ids.forEach((id) => asked.current.delete(id));
        return undefined;
      }
    },
    [dispatch],
  );

  const fetchPictures = useCallback(
    async (ids: number[]) => {
      const missing = ids.filter((id) => !askedPictures.current.has(id));
      if (!missing.length) return;
      missing.forEach((id) => askedPictures.current.add(id));
      const answer = await dispatch(fetchCustomPinImagesFromClusters(missing));
      if ('error' in answer) missing.forEach((id) => askedPictures.current.delete(id));
    },
    [dispatch],
  );

  const isInSight = useInSight();
  const fetchNeeded = () => {
    if (!isInSight()) return;
    const old = new Set(outdated);
    const held = Object.keys(locations ?? {}).filter((id) => !old.has(id));
    const needed = getPayloadFromClusters(clusters, [...held.map(Number), ...asked.current]);
    if (!needed) return;
    void fetchLocationsForVisiblePins(needed.locationsByIds);
    void fetchPictures(needed.pinImagesArr);
  };
  useOnSight(fetchNeeded);
  const fetchNow = useEffectEvent(fetchNeeded);
  useEffect(() => fetchNow(), [clusters, locations, outdated]);

  return { locations, fetchLocationsForVisiblePins };
}
