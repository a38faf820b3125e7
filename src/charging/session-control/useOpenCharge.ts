import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';

/** From its charge point to the charge there. */
export function useOpenCharge() {
  const { navigate } = useAppNavigation();
  return () =>
    navigate(ScreenName.ActiveSessionStack, { initial: false, screen: ScreenName.ActiveSession });
}
