import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { waitingLinks } from '@/core/navigation/waitingLinks';
import { selectBootstrapState } from '@/core/operator-setup/bootstrapSlice';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useAppSelector } from '@/core/store';

import { linkingConfiguration } from './linkingConfiguration';
import { useFollowing } from './watchLinks';

/** For the sign-in. What it doesn't know waits until it is over. */
export function useSignInLinks() {
  const navigation = useAppNavigation();
  const { shouldSetupOperator } = useOperatorSetup();
  const { isBootstrapping } = useAppSelector(selectBootstrapState);

  const follow = () => {
    const { authentication: link } = waitingLinks.get();
    const action = link && linkingConfiguration.getAction(link, 'authentication');
    if (!action) return;
    waitingLinks.change({ authentication: undefined });
    navigation.dispatch(action);
  };
  // A driver says first in which country he is: without it the app has nothing to show him.
  useFollowing(follow, !shouldSetupOperator && !isBootstrapping);
}
