/*
 * Reads the user's favourite locations and changes them, showing a change in the cached list
 * before the backend has answered. Each mutation has two halves: mark builds the write, and
 * showFavorite or hideFavorite edits the list and returns the function that undoes just that edit.
 * Details of the locations go to the map's store, and the query keeps only their ids.
 */
import {
  api,
  insist,
  inTurn,
  optimistic,
  readAnew,
  toCacheResult,
  withOutcome,
  type CacheOperation,
} from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { fetchLocations } from '../map/mapActions';

export const FavoritesApiTag = {
  Favorites: 'Favorites',
  FavoritesLocations: 'FavoritesLocations',
} as const;

const favorites = { name: 'getFavorites', tag: FavoritesApiTag.Favorites };

export const FavoritesEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(FavoritesApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      /** Ids of locations. */
      getFavorites: build.query<Identifier[], void>({
        queryFn: () =>
          toCacheResult(async () => (await mobileSDK.profile().getProfileFavorite()).favoritesIds),
        providesTags: [FavoritesApiTag.Favorites],
      }),

      /** Ids of those that there are: the locations themselves join all others that the app holds. */
      getFavoritesLocations: build.query<Identifier[], { locations: Record<string, ''> }>({
        queryFn: (body, { dispatch }) =>
          toCacheResult(async () => {
            // unwrap throws when the thunk was rejected, so the failure reaches toCacheResult
            // instead of passing for a list.
            const { locations } = await (dispatch as AppDispatch)(fetchLocations(body)).unwrap();
            return locations.map(({ id }) => id);
          }),
        providesTags: [FavoritesApiTag.FavoritesLocations],
      }),

      addFavorite: build.mutation<true, Identifier>({
        queryFn: mark(true, (id) => mobileSDK.profile().createProfileFavoriteWithLocationId(id)),
        onQueryStarted: optimistic(favorites, showFavorite),
      }),

      deleteFavorite: build.mutation<true, Identifier>({
        queryFn: mark(false, (id) => mobileSDK.profile().deleteProfileFavorite(id)),
        onQueryStarted: optimistic(favorites, hideFavorite),
      }),
    }),
  });

export const {
  useAddFavoriteMutation,
  useDeleteFavoriteMutation,
  useGetFavoritesLocationsQuery,
  useGetFavoritesQuery,
} = FavoritesEndpoints;

/**
 * Taken from the finished api, further down than mark's calls above. That works because the
 * callbacks use these names only once a write or an edit runs.
 */
const { getFavorites } = FavoritesEndpoints.endpoints;
const { updateQueryData } = FavoritesEndpoints.util;

/**
 * Builds the write for both directions; isWanted says whether the id should be in the list
 * afterwards. It is called while the endpoints are being defined, so it has to remain a hoisted
 * function declaration, as do showFavorite and hideFavorite.
 */
function mark(
  isWanted: boolean,
  write: (id: Identifier) => Promise<unknown>,
): CacheOperation<Identifier, true> {
  const operation = withOutcome((id: Identifier, cache) => ({
    write: () => insist(() => write(id), cache),
    read: () => readAnew(getFavorites, undefined, cache.dispatch),
    // Tells whether a list that was read already has the wanted state. For id 6 and the list 4,
    // 21, 22 an addition gets false and a removal true.
    find: (ids: Identifier[]) => ids.some((other) => isSameId(other, id)) === isWanted,
  }));
  // Adding and removing the same location share a key, so a quick change of mind is written in the
  // order of the taps.
  return inTurn(operation, (id) => `favourite ${id}`);
}

function showFavorite(id: Identifier, dispatch: AppDispatch) {
  dispatch(updateQueryData('getFavorites', undefined, (ids) => [...ids, id]));
  return () =>
    void dispatch(
      updateQueryData('getFavorites', undefined, (ids) => {
        // Looks the place up again, as the list may have changed since. Taking the last match
        // spares an older entry: 4 added to 4, 21 gives 4, 21, 4, and the undo removes the final
        // one.
        const place = ids.findLastIndex((other) => isSameId(other, id));
        if (place >= 0) ids.splice(place, 1);
      }),
    );
}

function hideFavorite(id: Identifier, dispatch: AppDispatch) {
  let place = -1;
  dispatch(
    updateQueryData('getFavorites', undefined, (ids) => {
      // Remembers the place for the undo. It stays -1 if the id isn't in the list or no list is
      // cached, and then the undo changes nothing.
      place = ids.findIndex((other) => isSameId(other, id));
      return ids.filter((favorite) => !isSameId(favorite, id));
    }),
  );
  return () =>
    void dispatch(
      updateQueryData('getFavorites', undefined, (ids) => {
        // Skips an id that is back already, for instance after a new read, so no duplicate arises.
        // If the list has become shorter than place, splice appends the id at the end.
        if (place >= 0 && !ids.some((other) => isSameId(other, id))) ids.splice(place, 0, id);
      }),
    );
}
