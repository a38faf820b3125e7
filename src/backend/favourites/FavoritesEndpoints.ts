import { api, optimistic, retried, toCacheResult, type CacheOperation } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch } from '@/core/store';
import type { Identifier, LocationSchema } from '@/platform/backend-client';

export const FavoritesApiTag = {
  Favorites: 'Favorites',
  FavoritesLocations: 'FavoritesLocations',
} as const;

const favorites = { name: 'getFavorites', tag: FavoritesApiTag.Favorites };

type Write = CacheOperation<Identifier, true>;

/** The last write of each location that is on its way. */
const running = new Map<string, ReturnType<Write>>();

/**
 * Writes of one location wait for each other: the retry of an earlier press must not undo a later one.
 * Where the earlier one fails for good, the later has nothing to take back.
 */
function inTurn(write: Write): Write {
  const operation = retried(write);
  return (id, cache) => {
    const key = String(id);
    const earlier = running.get(key);
    const turn = (async () =>
      earlier && (await earlier).error ? { data: true as const } : operation(id, cache))();
    running.set(key, turn);
    return turn.finally(() => {
      if (running.get(key) === turn) running.delete(key);
    });
  };
}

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

      getFavoritesLocations: build.query<
        LocationSchema[] | null | undefined,
        { locations: Record<string, ''> }
      >({
        queryFn: (body) =>
          toCacheResult(async () => (await mobileSDK.locations().createLocations(body)).locations),
        providesTags: [FavoritesApiTag.FavoritesLocations],
      }),

      addFavorite: build.mutation<true, Identifier>({
        queryFn: inTurn((id) =>
          toCacheResult(async () => {
            await mobileSDK.profile().createProfileFavoriteWithLocationId(id);
            return true as const;
          }),
        ),
        onQueryStarted: optimistic(favorites, showFavorite),
      }),

      deleteFavorite: build.mutation<true, Identifier>({
        queryFn: inTurn((id) =>
          toCacheResult(async () => {
            await mobileSDK.profile().deleteProfileFavorite(id);
            return true as const;
          }),
        ),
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

const { updateQueryData } = FavoritesEndpoints.util;

/** A number here can be a text there. */
const isSame = (one: Identifier) => (other: Identifier) => String(one) === String(other);

function showFavorite(id: Identifier, dispatch: AppDispatch) {
  dispatch(updateQueryData('getFavorites', undefined, (ids) => [...ids, id]));
  return () =>
    void dispatch(
      updateQueryData('getFavorites', undefined, (ids) => {
        const place = ids.findLastIndex(isSame(id));
        if (place >= 0) ids.splice(place, 1);
      }),
    );
}

function hideFavorite(id: Identifier, dispatch: AppDispatch) {
  let place = -1;
  dispatch(
    updateQueryData('getFavorites', undefined, (ids) => {
      place = ids.findIndex(isSame(id));
      return ids.filter((favorite) => !isSame(id)(favorite));
    }),
  );
  return () =>
    void dispatch(
      updateQueryData('getFavorites', undefined, (ids) => {
        if (place >= 0 && !ids.some(isSame(id))) ids.splice(place, 0, id);
      }),
    );
}
