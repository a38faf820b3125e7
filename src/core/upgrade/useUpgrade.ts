import { RequestError } from '@/platform/backend-client';
import { device } from '@/platform/device';

import { getResponseStatus } from '../api';
import { useUpgradeCheckQuery } from './UpgradeEndpoints';

type StoreLinks = { [Platform in typeof device.platform]?: string };

const UPGRADE_REQUIRED = 426;

/** Whether the backend still serves this version of the app. */
export function useUpgrade() {
  const { error, isError, isFetching, refetch } = useUpgradeCheckQuery();
  const isUpgradeRequired = getResponseStatus(error) === UPGRADE_REQUIRED;
  const body = error instanceof RequestError ? error.response?.data : undefined;
  const storeLinks = body?.storeLinks as StoreLinks | undefined;

  return {
    isUpgradeRequired,
    isUpgradeCheckError: isError && !isUpgradeRequired,
    isCheckingForUpgrade: isFetching,
    /** Asks again. Never fails. */
    checkForUpgrade: async () => void (await refetch()),
    storeLink: storeLinks?.[device.platform],
  };
}
