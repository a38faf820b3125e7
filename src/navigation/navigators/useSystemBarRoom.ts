import { Platform, type ViewStyle } from 'react-native';

import { useSafeAreaInsets } from '@/platform/safe-area';

/**
 * Keeps a screen clear of the phone's own bar below it, which lies over the app. iPhones move what
 * scrolls out of its way themselves.
 */
export function useSystemBarRoom(): ViewStyle {
  const { bottom } = useSafeAreaInsets();
  return { paddingBottom: Platform.OS === 'android' ? bottom : 0 };
}
