import { SubscriptionsApiTag, SubscriptionsEndpoints } from '@/backend/subscriptions';
import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';

/** Leads to the summary of a charge that has just ended, or that a guest still has to pay. */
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
      const params = { ...target, params: { sessionId } };
      navigate(ScreenName.HomeTabs, { screen: ScreenName.PublicChargingStack, params });
      return;
    }
    // The charge's screen opens the summary whenever it is shown: no way back may lead there.
    navigateToMap();
    const params = { sessionId, shouldNavigateToMap: true };
    navigate(ScreenName.ChargingHistoryStack, { ...target, params });
  };
}
