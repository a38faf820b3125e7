import { DevEndpointsStorage } from '@/core/dev-endpoints';
import { useGetEndpointsQuery } from '@/core/dev-endpoints/DevEndpoints';
import { selectDeployName } from '@/core/dev-endpoints/devEndpointsSlice';
import { useAppSelector } from '@/core/store';

/** The tenants of the chosen deployment: their addresses by their names. */
export function useEndpointsData(): Record<string, string> {
  const deploy = useAppSelector(selectDeployName);
  const { currentData = {} } = useGetEndpointsQuery(deploy, { skip: !deploy });
  return deploy ? currentData : DevEndpointsStorage.getDevEndpoints();
}
