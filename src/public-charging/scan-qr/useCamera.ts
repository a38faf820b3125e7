import { useEffect, useState } from 'react';

import { useOnReturn } from '@/core/app-state/useAppState';
import { errorReporter } from '@/platform/errors';
import { scanner } from '@/platform/scanner';
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

/** Asks for the camera where it is wanted. `isUsable` is undefined until the phone has answered. */
export function useCamera(isWanted: boolean) {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  const isGranted = !!isAllowed;
  const [hasFailed, setHasFailed] = useState(false);

  // Who has just refused isn't asked again.
  useEffect(() => {
    if (!isWanted || isGranted) return;
    scanner.requestPermission().then(setIsAllowed, () => setIsAllowed(false));
  }, [isWanted, isGranted]);

  // The user may come back from the phone's settings.
  useOnReturn(() => scanner.hasPermission().then(setIsAllowed, () => {}));

  // Another app may have held it.
  useScreenFocusEffect({ onFocus: () => setHasFailed(false) });

  return {
    isUsable: isWanted && !hasFailed && isAllowed,
    handleCameraFailure(exception: string) {
      errorReporter.breadcrumb('Camera Error', { exception });
      setHasFailed(true);
    },
  };
}
