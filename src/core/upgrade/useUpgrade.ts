import { RequestError } from '@/platform/backend-client';
import { device } from '@/platform/device';

import { afresh } from '../api';
import { useAppDispatch, type AppDispatch } from '../store';
import { isUpgradeRequired, UpgradeEndpoints, useUpgradeCheckQuery } from './UpgradeEndpoints';

const { upgradeCheck } = UpgradeEndpoints.endpoints;

type StoreLinks = { [Platform in typeof device.platform]?: string };

/** Asks again, also when a sign-in or logout has closed its screen by now. Never fails. */
export const checkForUpgrade = () => async (dispatch: AppDispatch) =>
  void (await dispatch(upgradeCheck.initiate(undefined, afresh)));

/** Whether the backend still serves this version of the app. */
export function useUpgrade() {
  const dispatch = useAppDispatch();
  const { error, isError, isFetching } = useUpgradeCheckQuery();
  const body = error instanceof RequestError ? error.response?.data : undefined;
  const storeLinks = body?.storeLinks as StoreLinks | undefined;

  return {
    isUpgradeRequired: isUpgradeRequired(error),
    isUpgradeCheckError: isError && !isUpgradeRequired(error),
    isCheckingForUpgrade: isFetching,
    checkForUpgrade: () => dispatch(checkForUpgrade()),
    storeLink: storeLinks?.[device.platform],
  };
}
