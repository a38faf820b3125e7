import { LocationTitle } from '@/charging/location/LocationTitle';
import { ItemsGroup } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import type { LocationSchema } from '@/platform/backend-client';
import type { Position } from '@/platform/location';

import { LocationConnectors } from './LocationConnectors';
import { LocationDistance } from './LocationDistance';

interface LocationProps {
  location: LocationSchema;
  userPosition?: Position | null;
  /** Of the title. */
  onPress?: () => void;
  /** The driver waits for what the press brings. */
  isLoading?: boolean;
  onConnectorPress?: (evseId: number) => void;
}

/** A charge-point location summed up: where it is, what plugs it has, how to get there. */
export const Location = ({
  location,
  userPosition,
  onPress,
  isLoading,
  onConnectorPress,
}: LocationProps) => {
  const { theme } = useTheme();
  return (
    <>
      <LocationTitle {...{ location, onPress, isLoading }} />
      <ItemsGroup sharpTopLeftBorder sharpTopRightBorder style={{ marginBottom: theme.spacingS }}>
        <LocationConnectors location={location} onPress={onConnectorPress} />
        <LocationDistance location={location} userPosition={userPosition} />
      </ItemsGroup>
    </>
  );
};
