import { useNavigation, type NavigationProp } from '@react-navigation/native';

import type { AppParamList } from './AppScreenProps';

/** The navigator of the screen that it is called in. */
export const useAppNavigation = () => useNavigation<NavigationProp<AppParamList>>();

export { useAppNavigation as useAuthNavigation };
