import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';

import {
  removeSelectedFavoriteLocation,
  selectCurrentFavoritePinLocation,
  type MapRegion,
} from '@/backend/map';
import {
  MapPlacesCacheKeys,
  useGetGooglePlaceDetailsMutation,
} from '@/backend/place-search/MapPlacesEndpoints';
import { endWish } from '@/core/navigation/useWish';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';
import type { MapHandle } from '@/platform/map';
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

import { getRegionAt, makeRoomForDrawer, zooms } from './regions';

interface FlightsOptions {
  map: RefObject<MapHandle | null>;
  showLocation: (id: Identifier) => void;
  onPlaceShown: () => void;
}

/** Leads the map to what the driver wants to see: a place that he searched for, a favourite, a pin. */
export function useFlights({ map, showLocation, onPlaceShown }: FlightsOptions) {
  const dispatch = useAppDispatch();
  const favorite = useAppSelector(selectCurrentFavoritePinLocation);
  /** Whoever has looked elsewhere isn't led back to where he stands. */
  const hasLeft = useRef(false);

  const flyTo = (region: MapRegion) => {
    hasLeft.current = true;
    map.current?.animateToRegion(region);
  };

  const [, { data: place, isLoading, reset }] = useGetGooglePlaceDetailsMutation({
    fixedCacheKey: MapPlacesCacheKeys.GetDetails,
  });
  const followPlace = useEffectEvent(() => {
    const { lat, lng } = place?.result?.geometry?.location ?? {};
    if (lat !== undefined && lng !== undefined) {
      flyTo(getRegionAt([lng, lat], zooms.place));
      onPlaceShown();
      if (favorite) dispatch(removeSelectedFavoriteLocation());
    }
    reset();
  });
  useEffect(() => {
    if (place) followPlace();
  }, [place]);

  useScreenFocusEffect({
    onFocus() {
      if (!favorite) return;
      flyTo(makeRoomForDrawer(getRegionAt(favorite.pin.geometry.coordinates, zooms.favorite)));
      if (favorite.locationDetails) showLocation(favorite.locationDetails.id);
    },
  });

  return {
    hasLeft,
    /** For whatever the driver wants to see. */
    flyTo,
    /** The place that he searched for is on its way. */
    isSearching: isLoading,
    handleDrag() {
      hasLeft.current = true;
      endWish();
    },
  };
}
