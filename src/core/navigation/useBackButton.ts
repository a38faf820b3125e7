import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { takeBackButton } from '@/platform/back-button';

/** What the phone's back button does while the screen is on show, and while the screen wants it. */
export function useBackButton(goBack: () => unknown, isWanted = true) {
  const isTaken = useIsFocused() && isWanted;
  const press = useEffectEvent(() => void goBack());
  useEffect(() => (isTaken ? takeBackButton(() => press()) : undefined), [isTaken]);
}
