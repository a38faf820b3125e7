import { ScreenName } from '@/core/ScreenName';
import { useAppNavigation } from '@/shared';

/** Leads back to the list of cards, from wherever a card was added. */
export function useOpenCards() {
  const { navigate } = useAppNavigation();
  return () => navigate(ScreenName.RfId, undefined, { pop: true });
}
