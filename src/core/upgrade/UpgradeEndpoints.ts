/*
 * Adds to the shared api a query that tells the backend which build of the app runs on which
 * device. Its parameters are gathered within each request, because the device id has to be
 * awaited; the outcome passes through toCacheResult, and isUpgradeRequired reads the status of an
 * error.
 */
import { device } from '@/platform/device';

import { api, CommonTag, getResponseStatus, toCacheResult } from '../api';
import { mobileSDK } from '../backend-client';

const upgradeCheckParameters = async () => ({
  version: device.appVersion,
  device: device.modelCode,
  deviceId: await device.uniqueId(),
  build: device.buildNumber,
  manufacturer: device.manufacturer,
  model: device.modelName,
  platform: device.platform,
});

export const UpgradeEndpoints = api.injectEndpoints({
  endpoints: (build) => ({
    upgradeCheck: build.query<unknown, void>({
      queryFn: () =>
        toCacheResult(async () =>
          mobileSDK.upgrade().createUpgradeCheck(await upgradeCheckParameters()),
        ),
      providesTags: [CommonTag.Public],
    }),
  }),
});

export const { useUpgradeCheckQuery } = UpgradeEndpoints;

/** The backend no longer serves this version of the app. */
export const isUpgradeRequired = (error: unknown) => getResponseStatus(error) === 426;
