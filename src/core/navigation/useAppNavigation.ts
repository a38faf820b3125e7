import { useNavigation, type NavigationProp } from '@react-navigation/native';

import type { ScreenName } from '../ScreenName';

/** The navigator of the screen that it is called in. */
export const useAppNavigation = () =>
  useNavigation<NavigationProp<Record<ScreenName, object | undefined>>>();

export { useAppNavigation as useAuthNavigation };
