/*
 * Shows the distance from the driver to a location beside a button that opens directions. The
 * position comes from the caller and the unit from the settings, and that same unit goes into both
 * the calculation and the text. Directions need the location alone, so the button works before the
 * driver is found.
 */
import { useTranslation } from 'react-i18next';

import { readPosition } from '@/backend/map/ClustersService';
import { useSettings } from '@/core/settings/useSettings';
import { Button, Icon, Item } from '@/design_system/components';
import { route, rtlChevronIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import type { LocationSchema } from '@/platform/backend-client';
import type { Position } from '@/platform/location';
import { mapsLauncher } from '@/platform/maps-launcher';
import { calculateDistance, formatDistance } from '@/shared/numbers/distance';
import { translateKey } from '@/translations';

interface LocationDistanceProps {
  location: LocationSchema;
  userPosition?: Position | null;
}

/** How far it is, and the way there. */
export const LocationDistance = ({ location, userPosition }: LocationDistanceProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { defaultUnits: units } = useSettings();

  // Called just when there is a position; without one the row has no distance but keeps its place
  // and its button.
  const describeDistance = (from: Position) => {
    const to = readPosition(location.location);
    const distance = calculateDistance(
      from.latitude,
      from.longitude,
      to.latitude,
      to.longitude,
      units,
    );
    // The number carries no unit of its own, so it must be formatted with the units it was
    // calculated in.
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

/** Leads the driver there in the maps app that he chooses; he may choose none. */
export function startNavigation({ location }: Pick<LocationSchema, 'location'>) {
  // Translated at the press, outside React, so the words follow the language of that moment.
  const words = {
    title: translateKey('location:start_navigation'),
    cancel: translateKey('message:cancel'),
  };
  // Nobody awaits the promise, so a rejection would otherwise go unhandled; here it ends quietly
  // and the driver stays where he was.
  mapsLauncher.directions(readPosition(location), words).catch(() => {});
}
