import { useEffect, useRef } from 'react';

import {
  MapPlacesCacheKeys,
  useGetGooglePlaceDetailsMutation,
  useLazyGetGooglePlacesQuery,
} from '@/backend/place-search/MapPlacesEndpoints';
import { integrationConfiguration } from '@/core/configuration';
import { useWish } from '@/core/navigation/useWish';
import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { useAppSelector } from '@/core/store';
import { devicePosition } from '@/platform/location';
import { useDebouncedCallback } from '@/shared/useDebouncedCallback';

const TYPING_PAUSE_MS = 500;
const RADIUS_M = 50_000;

/** Completes place names, those around the driver first. The map flies to the place that he chooses. */
export function usePlaceSearch() {
  const googleApiKey = integrationConfiguration.google?.placesApiKey;
  const language = useAppSelector(selectUserLanguage);
  const position = useRef('');
  useEffect(
    () =>
      devicePosition.watch(({ latitude, longitude }) => {
        position.current = `${latitude},${longitude}`;
      }),
    [],
  );

  const [ask, { data }] = useLazyGetGooglePlacesQuery();
  const { wishFor } = useWish<string>();
  const [choose, { reset }] = useGetGooglePlaceDetailsMutation({
    fixedCacheKey: MapPlacesCacheKeys.GetDetails,
  });
  const search = useDebouncedCallback((searchText: string) => {
    if (!googleApiKey) return;
    const location = position.current;
    void ask({ searchText, googleApiKey, radius: RADIUS_M, language, location });
  }, TYPING_PAUSE_MS);

  return {
    isEnabled: !!googleApiKey,
    suggestions: data?.predictions ?? [],
    search,
    choosePlace(placeId: string) {
      if (!googleApiKey) return;
      void wishFor(placeId, (signal) => {
        signal.addEventListener('abort', reset);
        return choose({ placeId, googleApiKey });
      });
    },
  };
}
