import { setStartedId } from '@/backend/session';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch } from '@/core/store';

/** From its charge point to the charge there. Of two he wants to see this one, whichever he has begun last. */
export function useOpenCharge() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  return () => {
    dispatch(setStartedId(undefined));
    navigate(ScreenName.ActiveSessionStack, { initial: false, screen: ScreenName.ActiveSession });
  };
}
