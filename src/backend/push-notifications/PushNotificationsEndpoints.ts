/*
 * Adds to the shared api the mutation that registers this device with the backend, and exports its
 * hook.
 */
import { api, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { RegisterDeviceSchema } from '@/platform/backend-client';

export const PushNotificationsEndpoints = api.injectEndpoints({
  endpoints: (build) => ({
    /** Tells the operator how to reach this device. */
    updateDevice: build.mutation<null, RegisterDeviceSchema>({
      queryFn: (registration) =>
        toCacheResult(async () => {
          await mobileSDK.devices().createDeviceWithDeviceId(registration.device, registration);
          // RTK Query wants defined data for a success, so null stands for "nothing to tell".
          return null;
        }),
    }),
  }),
});

export const { useUpdateDeviceMutation } = PushNotificationsEndpoints;
