import { useTranslation } from 'react-i18next';

import { readPosition } from '@/backend/map/readPosition';
import { Button, Icon, Item } from '@/design_system/components';
import { route, rtlChevronIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import type { LocationSchema } from '@/platform/backend-client';
import type { Position } from '@/platform/location';
import { useSettings } from '@/shared';

import { calculateDistance, formatDistance } from '../map/distance';
import { startNavigation } from './startNavigation';

interface LocationDistanceProps {
  location: LocationSchema;
  userPosition?: Position | null;
}

/** How far it is, and the way there. */
export const LocationDistance = ({ location, userPosition }: LocationDistanceProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const units = useSettings().defaultUnits ?? undefined;

  const describeDistance = (from: Position) => {
    const to = readPosition(location.location);
    const distance = calculateDistance(
      from.latitude,
      from.longitude,
      to.latitude,
      to.longitude,
      units,
    );
    return formatDistance(distance, units);
  };

  return (
    <Item
      sharpBorder
      title={userPosition ? describeDistance(userPosition) : ''}
      leftElement={<Icon size="M" icon={route} iconColor={theme.colorSuccess} />}
      rightElement={
        <Button
          type="text"
          size="M"
          rightIcon={rtlChevronIcon}
          onPress={() => startNavigation(location)}
        >
          {t('location:start_navigation')}
        </Button>
      }
    />
  );
};
