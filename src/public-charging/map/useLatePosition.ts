import { useOnReturn } from '@/core/app-state/useAppState';
import { devicePosition, type Position } from '@/platform/location';

/**
 * Looks again for a missing position when the driver comes back, maybe from the phone's settings. It
 * never asks him: on some phones the question itself leaves the app, and would come back for ever.
 */
export function useLatePosition(isMissing: boolean, onPosition: (position: Position) => void) {
  const lookAgain = async () => {
    if (!isMissing || !(await devicePosition.hasPermission())) return;
    onPosition(await devicePosition.read());
  };
  // Without a position all stays as it is.
  useOnReturn(() => lookAgain().catch(() => {}));
}
