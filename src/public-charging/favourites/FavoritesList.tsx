import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Alert } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { Identifier, LocationSchema } from '@/platform/backend-client';
import type { Position } from '@/platform/location';
import { Location } from '@/public-charging/location/Location';
import { CardList } from '@/shared/CardList';

export const FavoritesContainerTestID = { NoFavoritesAlert: 'NoFavoritesAlert' } as const;

interface FavoritesListProps {
  locations: LocationSchema[];
  userPosition?: Position;
  /** The location that the driver waits for. */
  awaited?: Identifier;
  onPress: (locationId: Identifier) => void;
}

export const FavoritesList = ({
  locations,
  userPosition,
  awaited,
  onPress,
}: FavoritesListProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <>
      {!locations.length && (
        <Alert
          type="info"
          title={t('favorites:no-data')}
          testID={FavoritesContainerTestID.NoFavoritesAlert}
          style={styles.alert}
        />
      )}
      <CardList
        data={locations}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={
          <Alert dismissable type="info" title={t('favorites:info')} style={styles.alert} />
        }
        renderItem={({ item }) => (
          <FavoriteCard
            location={item}
            isLoading={item.id === awaited}
            {...{ userPosition, onPress }}
          />
        )}
      />
    </>
  );
};

interface FavoriteCardProps extends Pick<FavoritesListProps, 'userPosition' | 'onPress'> {
  location: LocationSchema;
  isLoading: boolean;
}

const FavoriteCard = memo(function FavoriteCard({ onPress, ...props }: FavoriteCardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Location {...props} onPress={() => onPress(props.location.id)} />
    </View>
  );
});

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    alert: { marginBottom: theme.spacingS },
    card: { marginBottom: theme.spacingS },
  }),
);
