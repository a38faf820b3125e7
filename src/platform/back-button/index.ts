/*
 * Lends the phone's hardware back button to a taker until the returned function is called, and
 * leaves the history steps empty here.
 */
import { BackHandler } from 'react-native';

import type { BackSteps, TakeBackButton } from './types';

export const takeBackButton: TakeBackButton = (onPress) => {
  // A taker that returns nothing has taken the press; an explicit `false` lets React Native ask
  // the handler registered before it.
  const listener = BackHandler.addEventListener('hardwareBackPress', () => onPress() !== false);
  return () => listener.remove();
};

export const backSteps: BackSteps = { follow: () => () => {}, add() {} };
