import {
  useGetFavoritesLocationsQuery,
  useGetFavoritesQuery,
} from '@/backend/favourites/FavoritesEndpoints';
import { selectLocations, toIdsPayload } from '@/backend/map';
import { useFreshLocations } from '@/charging/rules';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppSelector } from '@/core/store';

import { useFavoriteToggle } from './useFavoriteToggle';

/** The driver's favourite locations. Whatever reads them again leaves those in sight that are known. */
export function useFavorites() {
  const ids = useGetFavoritesQuery(undefined, useIfSignedIn());
  const payload = toIdsPayload(ids.currentData ?? []);
  const hasNone = !Object.keys(payload).length;
  const locations = useGetFavoritesLocationsQuery({ locations: payload }, useIfSignedIn(!hasNone));
  const { isDisabled, toggleFavorite } = useFavoriteToggle();

  const held = useAppSelector(selectLocations);
  const favorites = hasNone
    ? []
    : locations.data?.flatMap((id) => (id in payload && held?.[id]) || []);
  useFreshLocations(Object.keys(payload));
  const isKnown = hasNone ? !!ids.currentData : !!favorites?.length;
  return {
    favorites,
    isFetching: !isKnown && (ids.isFetching || locations.isFetching),
    isError: !isKnown && (ids.isError || locations.isError),
    refetch: () =>
      [ids, locations].forEach((query) => query.isUninitialized || void query.refetch()),
    toggleFavorite,
    isDisabled,
  };
}
