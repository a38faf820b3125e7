/*
 * Draws a location's name and description as one large row with a pin, which can be pressed if the
 * caller passes a handler.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Icon, Item } from '@/design_system/components';
import { locationPinLight } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import type { LocationSchema } from '@/platform/backend-client';

interface LocationTitleProps {
  location: Pick<LocationSchema, 'name' | 'description'>;
  onPress?: () => void;
  /**
   * Stands after the default bottom margin in the style array, so a margin given here replaces it.
   */
  style?: StyleProp<ViewStyle>;
}

/** Names a location at the head of whatever is about it. */
export const LocationTitle = ({ location, onPress, style }: LocationTitleProps) => {
  const { theme } = useTheme();
  return (
    <Item
      size="L"
      reverseTitle
      title={location.name}
      description={location.description}
      leftElement={<Icon size="M" icon={locationPinLight} />}
      onPress={onPress}
      style={[{ marginBottom: theme.spacingS }, style]}
    />
  );
};
