import { api, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { EmbeddedWebAppSchema } from '@/platform/backend-client';

export const EmbeddedWebAppEndpointsTag = { GetEmbeddedWebApps: 'GetEmbeddedWebApps' } as const;

export const EmbeddedWebAppEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(EmbeddedWebAppEndpointsTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getEmbeddedApps: build.query<EmbeddedWebAppSchema[], void>({
        queryFn: () => toCacheResult(() => mobileSDK.embeddedWebApps().getEmbeddedUrls()),
        providesTags: [EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps],
      }),
    }),
  });

export const { useGetEmbeddedAppsQuery } = EmbeddedWebAppEndpoints;
