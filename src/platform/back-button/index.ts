import { BackHandler } from 'react-native';

import type { TakeBackButton } from './types';

export const takeBackButton: TakeBackButton = (onPress) => {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress();
    return true;
  });
  return () => listener.remove();
};
