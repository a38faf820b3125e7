/*
 * Adds two queries to the shared api: one lists the operator's embedded pages, the other reads the
 * HTML that belongs to a trigger. The list tells which pages exist and when they apply; the
 * content is exported as a lazy query, so it is read only when a caller asks for it.
 */
import { api, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type {
  EmbeddedWebAppParamsQuerySchema,
  EmbeddedWebAppSchema,
  EmbeddedWebAppTrigger,
} from '@/platform/backend-client';
import { device } from '@/platform/device';

export const EmbeddedWebAppEndpointsTag = {
  GetEmbeddedWebApps: 'GetEmbeddedWebApps',
  GetAppContent: 'GetAppContent',
} as const;

/**
 * Serves as the cache key of the content, so the same trigger with other params, such as another
 * charger, has an entry of its own.
 */
interface TriggeredContent {
  trigger: EmbeddedWebAppTrigger;
  params?: EmbeddedWebAppParamsQuerySchema;
}

export const EmbeddedWebAppEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(EmbeddedWebAppEndpointsTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getEmbeddedApps: build.query<EmbeddedWebAppSchema[], void>({
        queryFn: () => toCacheResult(() => mobileSDK.embeddedWebApps().getEmbeddedUrls()),
        providesTags: [EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps],
      }),

      /** The page that opens at that moment, as HTML. */
      getEmbeddedAppContent: build.query<string, TriggeredContent>({
        queryFn: ({ trigger, params }) =>
          toCacheResult(() =>
            mobileSDK.embeddedWebApps().getEmbeddedUrlTrigger(device.appVersion, trigger, params),
          ),
        providesTags: [EmbeddedWebAppEndpointsTag.GetAppContent],
      }),
    }),
  });

export const { useGetEmbeddedAppsQuery, useLazyGetEmbeddedAppContentQuery } =
  EmbeddedWebAppEndpoints;
