import type { StyleProp, ViewStyle } from 'react-native';

import { Icon, Item, Loader } from '@/design_system/components';
import { locationPinLight } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import type { LocationSchema } from '@/platform/backend-client';

interface LocationTitleProps {
  location: Pick<LocationSchema, 'name' | 'description'>;
  onPress?: () => void;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Names a location at the head of whatever is about it. */
export const LocationTitle = ({ location, onPress, isLoading, style }: LocationTitleProps) => {
  const { theme } = useTheme();
  return (
    <Item
      size="L"
      reverseTitle
      title={location.name}
      description={location.description}
      leftElement={<Icon size="M" icon={locationPinLight} />}
      rightElement={isLoading && <Loader />}
      onPress={onPress}
      style={[{ marginBottom: theme.spacingS }, style]}
    />
  );
};
