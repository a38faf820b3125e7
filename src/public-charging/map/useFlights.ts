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
import type { Position } from '@/platform/location';
import type { MapHandle } from '@/platform/map';
import { useScreenFocusEffect } from '@/shared';

import { makeRoomForDrawer, zoomOnCoordinates } from './regions';

const zooms = { user: 5, place: 15, favorite: 17 };

interface FlightsOptions {
  map: RefObject<MapHandle | null>;
  /** The driver's position, or what stands in for it. */
  start?: Position;
  showLocation: (id: Identifier) => void;
  onPlaceShown: () => void;
}

/** Leads the map to the driver, to a place that he searched for, and to a favourite that he chose. */
export function useFlights({ map, start, showLocation, onPlaceShown }: FlightsOptions) {
  const dispatch = useAppDispatch();
  const favorite = useAppSelector(selectCurrentFavoritePinLocation);
  const { latitude = 0, longitude = 0 } = start ?? {};
  /** Whoever has looked elsewhere isn't led back to where he stands. */
  const hasLeft = useRef(false);

  const findRegion = (coordinates: number[], zoom: number) => {
    const userRegion = { latitude, longitude, latitudeDelta: 1, longitudeDelta: 1 };
    return zoomOnCoordinates(coordinates, userRegion, zoom);
  };
  const flyTo = (region: MapRegion) => {
    hasLeft.current = true;
    map.current?.animateToRegion(region);
  };

  const followUser = useEffectEvent(() => {
    if (hasLeft.current) return;
    map.current?.animateToRegion(findRegion([longitude, latitude], zooms.user));
  });
  useEffect(() => {
    if (latitude && longitude) followUser();
  }, [latitude, longitude]);

  const [, { data: place, isLoading, reset }] = useGetGooglePlaceDetailsMutation({
    fixedCacheKey: MapPlacesCacheKeys.GetDetails,
  });
  const followPlace = useEffectEvent(() => {
    const { lat, lng } = place?.result?.geometry?.location ?? {};
    if (lat !== undefined && lng !== undefined) {
      flyTo(findRegion([lng, lat], zooms.place));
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
      flyTo(makeRoomForDrawer(findRegion(favorite.pin.geometry.coordinates, zooms.favorite)));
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
