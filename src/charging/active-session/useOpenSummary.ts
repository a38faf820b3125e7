import { SubscriptionsApiTag, SubscriptionsEndpoints } from '@/backend/subscriptions';
import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';
import { useAppNavigation } from '@/shared';

/** Gives what leads from a charge that is over to its summary. */
export function useOpenSummary() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { navigateToMap } = useNavigate();
  const isAdHoc = useAppSelector(selectIsAdHoc);

  return (sessionId: Identifier) => {
    dispatch(
      SubscriptionsEndpoints.util.invalidateTags([SubscriptionsApiTag.SubscriptionSettings]),
    );
    const target = { initial: false, screen: ScreenName.SessionSummary } as const;
    if (isAdHoc) {
      navigate(ScreenName.PublicChargingStack, { ...target, params: { sessionId } });
      return;
    }
    // The charge's screen opens the summary whenever it is shown: no way back may lead there.
    navigateToMap();
    const params = { sessionId, shouldNavigateToMap: true };
    navigate(ScreenName.ChargingHistoryStack, { ...target, params });
  };
}
