import { api } from '../api';
import { backendConfiguration } from '../configuration';

export const DevEndpointsApiTag = { Deploys: 'Deploys', Endpoints: 'Endpoints' } as const;

/** What the team's test builds can talk to. These addresses stand outside the operator's backend. */
export const DevEndpoints = api
  .enhanceEndpoints({ addTagTypes: Object.values(DevEndpointsApiTag) })
  .injectEndpoints({
    endpoints: (build) => ({
      getDeploys: build.query<string[], void>({
        query: () => backendConfiguration.discover?.endpoint ?? '',
        providesTags: [DevEndpointsApiTag.Deploys],
      }),

      /** A deployment's tenants: their addresses by their names. */
      getEndpoints: build.query<Record<string, string>, string>({
        query: (deploy) => ({
          url: `${deploy}${backendConfiguration.discover?.listInstancesPath}`,
          headers: { Accept: 'application/json' },
        }),
        providesTags: [DevEndpointsApiTag.Endpoints],
      }),
    }),
  });

export const { useGetDeploysQuery, useGetEndpointsQuery } = DevEndpoints;
