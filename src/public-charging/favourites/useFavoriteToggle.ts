import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';

import {
  useAddFavoriteMutation,
  useDeleteFavoriteMutation,
  useGetFavoritesQuery,
} from '@/backend/favourites/FavoritesEndpoints';
import { isSameId } from '@/backend/isSameId';
import { decidedBy, forDecision } from '@/core/api/decidedBy';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppSelector, type RootState } from '@/core/store';
import { useToast } from '@/design_system/components';
import type { Identifier } from '@/platform/backend-client';
import { haptics } from '@/platform/haptics';

/** Marks locations as favourites of the signed-in driver, and takes the mark away. */
export function useFavoriteToggle() {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const { getState } = useStore<RootState>();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const ids = useGetFavoritesQuery(undefined, {
    ...useIfSignedIn(),
    selectFromResult: forDecision,
  });
  const decision = decidedBy({ ids });
  const [add] = useAddFavoriteMutation();
  const [remove] = useDeleteFavoriteMutation();

  return {
    isDisabled: !isAuthenticated,
    /** A press marks what isn't marked. */
    decision,
    isFavorite: (id: Identifier) =>
      !!decision.currentData?.ids.some((favorite) => isSameId(favorite, id)),

    /** The mark changes at once, and back when the backend doesn't take it. */
    async toggleFavorite(id: Identifier, isFavorite: boolean) {
      if (!isFavorite) haptics.impact('medium');
      const { error } = await (isFavorite ? remove(id) : add(id));
      // Who was signed out by it is told that, and no more.
      if (!error || !selectIsAuthenticated(getState())) return;
      showErrorToast(isFavorite ? t('favorites:failed-to-remove') : t('favorites:failed-to-add'));
    },
  };
}
