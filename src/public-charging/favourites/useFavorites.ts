import {
  useGetFavoritesLocationsQuery,
  useGetFavoritesQuery,
} from '@/backend/favourites/FavoritesEndpoints';
import { toIdsPayload } from '@/backend/map';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';

import { useFavoriteToggle } from './useFavoriteToggle';

/** The driver's favourite locations. Absent until they are read. */
export function useFavorites() {
  const ids = useGetFavoritesQuery(undefined, useIfSignedIn());
  const payload = toIdsPayload(ids.currentData ?? []);
  const hasNone = !Object.keys(payload).length;
  const locations = useGetFavoritesLocationsQuery({ locations: payload }, useIfSignedIn(!hasNone));
  const { isDisabled, toggleFavorite } = useFavoriteToggle();

  return {
    favorites: hasNone ? [] : locations.currentData,
    isFetching: ids.isFetching || locations.isFetching,
    isError: ids.isError || locations.isError,
    refetch() {
      if (ids.isError) void ids.refetch();
      if (locations.isError) void locations.refetch();
    },
    toggleFavorite,
    isDisabled,
  };
}
