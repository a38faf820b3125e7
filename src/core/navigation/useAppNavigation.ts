import { useNavigation, type NavigationProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { AppParamList } from './AppScreenProps';

/** The navigator of the screen that it is called in. */
export const useAppNavigation = () => useNavigation<NavigationProp<AppParamList>>();

/** The stack that a screen of the sign-in is in. */
export const useAuthNavigation = () => useNavigation<NativeStackNavigationProp<AppParamList>>();
