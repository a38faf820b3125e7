/*
 * Keeps the browser's back steps in line with the navigation state: a change of state adds a step,
 * unless a browser step caused it.
 */
import { useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { backSteps } from '@/platform/back-button';

/** For a navigation container: the browser's back button does there what a phone's does. */
export function useBackSteps() {
  const ref = useNavigationContainerRef<AppParamList>();
  const reachedByIt = useRef<object>(undefined);

  useEffect(
    () =>
      backSteps.follow(() => {
        if (!ref.isReady() || !ref.canGoBack()) return false;
        ref.goBack();
        // Read after goBack, so that onStateChange knows this state by identity and adds no step
        // for it.
        reachedByIt.current = ref.getRootState();
        return true;
      }),
    [ref],
  );

  const onStateChange = (state?: object) => {
    if (state !== reachedByIt.current) backSteps.add();
  };
  return { ref, onStateChange };
}
