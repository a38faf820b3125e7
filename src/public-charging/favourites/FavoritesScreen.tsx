import { useEffect, useState } from 'react';

import { ScreenName } from '@/core/ScreenName';
import type { Identifier } from '@/platform/backend-client';
import { devicePosition, type Position } from '@/platform/location';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';
import { useStableCallback } from '@/shared/useStableCallback';

import { useNewestPosition } from '../location/useNewestPosition';
import { useLatePosition } from '../map/useLatePosition';
import { FavoritesList } from './FavoritesList';
import { useFavorites } from './useFavorites';
import { useShowOnMap } from './useShowOnMap';

export const FavoritesScreen = () => {
  const { favorites, isFetching, isError, refetch } = useFavorites();
  const { awaited, showOnMap } = useShowOnMap();
  const [userPosition, setUserPosition] = useState<Position>();
  useEffect(() => {
    // Without a position the cards show no distance.
    devicePosition.read().then(setUserPosition, () => {});
  }, []);
  useLatePosition(!userPosition, setUserPosition);
  const newestPosition = useNewestPosition(userPosition);
  const show = useStableCallback((id: Identifier) => void showOnMap(id));

  return (
    <ScreenContainerView
      showLoading={isFetching}
      skeletonLoaderType={ScreenName.Favorites}
      errorComponent={{ show: isError, onErrorRetry: refetch }}
      refresh={refetch}
      style={{ paddingBottom: 0 }}
    >
      <FavoritesList
        locations={favorites ?? []}
        userPosition={newestPosition}
        awaited={awaited}
        onPress={show}
      />
    </ScreenContainerView>
  );
};
