import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { GenericError } from '@/shared/GenericError';

interface ScreenContainerViewRestrictedProps {
  children?: ReactNode;
  /** Puts the error view in the place of the children. */
  showErrorComponent?: boolean;
  onErrorRetry?: () => void;
  onErrorNavigateHandler?: () => void;
  showBackButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The frame of the start, before there is a navigator to go back in. */
const ScreenContainerViewRestricted = ({
  children,
  showErrorComponent = false,
  onErrorRetry,
  onErrorNavigateHandler,
  showBackButton = false,
  style,
}: ScreenContainerViewRestrictedProps) =>
  showErrorComponent ? (
    <GenericError
      onRetry={onErrorRetry}
      onErrorNavigateHandler={onErrorNavigateHandler}
      showBackButton={showBackButton}
    />
  ) : (
    <View style={style}>{children}</View>
  );

export default ScreenContainerViewRestricted;
