/*
 * Adds a query for the operator's content to the shared api and exports its hook. Its tags let an
 * invalidation of public, translated or country-dependent data refresh the content as well.
 */
import { api, CommonTag, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { RootState } from '@/core/store';
import type { ContentResponseSchema } from '@/platform/backend-client';

export const ContentApiTag = { Content: 'Content' } as const;

export const ContentEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(ContentApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getContent: build.query<ContentResponseSchema, void>({
        // The country is read from the store when the request runs. It isn't an argument and so
        // not part of the cache key: all countries share one entry.
        queryFn: (_, { getState }) => {
          const { operatorCountry } = (getState() as RootState).operatorSetup;
          return toCacheResult(() => mobileSDK.content().getContent(operatorCountry ?? ''));
        },
        providesTags: [
          ContentApiTag.Content,
          CommonTag.Public,
          CommonTag.Translated,
          CommonTag.NamesCountry,
        ],
      }),
    }),
  });

export const { useGetContentQuery } = ContentEndpoints;
