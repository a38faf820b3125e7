import { api, toCacheResult } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import type { ActiveSessionResultSchema } from '@/platform/backend-client';

export const SessionApiTag = {
  GetActiveSession: 'GetActiveSession',
  CheckCanSessionStart: 'CheckCanSessionStart',
  GetAutochargeAuthorizationId: 'GetAutochargeAuthorizationId',
} as const;

export const SessionEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(SessionApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getActiveSession: build.query<ActiveSessionResultSchema, void>({
        queryFn: () => toCacheResult(() => mobileSDK.sessions().getSessionActive()),
        providesTags: [SessionApiTag.GetActiveSession],
      }),
      /** Filled by a live event only. */
      getAutochargeAuthorizationId: build.query<{ idTag: { id: number | null } }, void>({
        queryFn: () => ({ data: { idTag: { id: null } } }),
        providesTags: [SessionApiTag.GetAutochargeAuthorizationId],
      }),
    }),
  });

export const { useGetActiveSessionQuery } = SessionEndpoints;
