import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useSettings } from '@/core/settings/useSettings';
import { Button } from '@/design_system/components';
import { qrcode } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import type { LocationSchema } from '@/platform/backend-client';
import type { Position } from '@/platform/location';
import { Location } from '@/public-charging/location/Location';
import { useNewestPosition } from '@/public-charging/location/useNewestPosition';

import { BounceArrow } from './BounceArrow';
import { FavoriteButton } from './FavoriteButton';

interface BottomDrawerHeaderProps {
  location: LocationSchema;
  userPosition: Position | null;
  onConnectorPress: (evseId: number) => void;
  showArrow: boolean;
}

/** What the drawer shows of a location when its pin is pressed. */
export const BottomDrawerHeader = ({
  location,
  userPosition,
  onConnectorPress,
  showArrow,
}: BottomDrawerHeaderProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const newestPosition = useNewestPosition(userPosition);
  const hasScanner = !useSettings().features?.qrScanner?.isQRScannerDisabled;
  const favoriteButton = <FavoriteButton locationId={location.id} hasText={!hasScanner} />;
  return (
    <>
      <Location {...{ location, onConnectorPress }} userPosition={newestPosition} />
      {hasScanner ? (
        <View style={styles.row}>
          <Button leftIcon={qrcode} onPress={() => navigate(ScreenName.ScanQR)} style={styles.scan}>
            {t('location:scanqr')}
          </Button>
          {favoriteButton}
        </View>
      ) : (
        favoriteButton
      )}
      <BounceArrow showArrow={showArrow} />
    </>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: theme.spacingS },
    scan: { flex: 1 },
  }),
);
