import { RequestError } from '@/platform/backend-client';
import { device } from '@/platform/device';

import { isUpgradeRequired } from './isUpgradeRequired';
import { useUpgradeCheckQuery } from './UpgradeEndpoints';

type StoreLinks = { [Platform in typeof device.platform]?: string };

/** Whether the backend still serves this version of the app. */
export function useUpgrade() {
  const { error, isError, isFetching, refetch } = useUpgradeCheckQuery();
  const body = error instanceof RequestError ? error.response?.data : undefined;
  const storeLinks = body?.storeLinks as StoreLinks | undefined;

  return {
    isUpgradeRequired: isUpgradeRequired(error),
    isUpgradeCheckError: isError && !isUpgradeRequired(error),
    isCheckingForUpgrade: isFetching,
    /** Asks again. Never fails. */
    checkForUpgrade: async () => void (await refetch()),
    storeLink: storeLinks?.[device.platform],
  };
}
