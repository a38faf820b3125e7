import { api, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { PersonalChargePointExistsResultSchema } from '@/platform/backend-client';

export const ScanQRApiTag = { PersonalChargePointExist: 'PersonalChargePointExist' } as const;

export const ScanQREndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(ScanQRApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getPersonalChargePointExists: build.query<PersonalChargePointExistsResultSchema, string>({
        queryFn: (evseIdentifier) =>
          toCacheResult(() =>
            mobileSDK.personal().getPersonalChargePointByEvseIdentifierExists(evseIdentifier),
          ),
        providesTags: [ScanQRApiTag.PersonalChargePointExist],
      }),
    }),
  });

export const { useLazyGetPersonalChargePointExistsQuery } = ScanQREndpoints;
