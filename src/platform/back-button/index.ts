import { BackHandler } from 'react-native';

import type { TakeBackButton } from './types';

export const takeBackButton: TakeBackButton = (onPress) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => onPress() !== false);
  return () => listener.remove();
};
