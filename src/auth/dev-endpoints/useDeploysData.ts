import { DevEndpointsService, DevEndpointsStorage } from '@/core/dev-endpoints';
import { useGetDeploysQuery } from '@/core/dev-endpoints/DevEndpoints';

/** The team's deployments: the stored list, until "Clear", or else what discovery answers. */
export function useDeploysData(): string[] {
  const stored = DevEndpointsStorage.getDevDeploys();
  const { data = [] } = useGetDeploysQuery(undefined, {
    skip: stored.length > 0 || !DevEndpointsService.hasDiscovery(),
  });
  return stored.length ? stored : data;
}
