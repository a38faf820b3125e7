import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useGetDeploysQuery, useGetEndpointsQuery } from '@/core/dev-endpoints/DevEndpoints';
import { DevEndpointsService } from '@/core/dev-endpoints/DevEndpointsService';
import { selectDeployName, selectEndpointName } from '@/core/dev-endpoints/devEndpointsSlice';
import { DevEndpointsStorage } from '@/core/dev-endpoints/DevEndpointsStorage';
import { Storage, StorageKeyEnum } from '@/core/storage';
import { useAppSelector } from '@/core/store';
import { useToast } from '@/design_system/components';
import { restart } from '@/platform/restart';

import { useLogout } from '../logout/useLogout';

/** Stores the choice. The app talks to it after its restart. */
export function useSaveDevEndpoints() {
  const { showErrorToast } = useToast();
  const { handleLogout } = useLogout();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const deployName = useAppSelector(selectDeployName);
  const endpointName = useAppSelector(selectEndpointName);
  const deploys = useDeploysData();
  const endpoints = useEndpointsData();

  const onSaveDevEndpointsPress = async () => {
    if (!deployName && deploys.length) return showErrorToast('Server selection required.');
    // Another deployment's tenant may still be chosen. The switcher doesn't show it any more.
    const tenants = Object.values(endpoints);
    if (tenants.length && !tenants.includes(endpointName)) {
      return showErrorToast('Endpoint selection required.');
    }
    // The login of one deployment is unknown to another.
    if (isAuthenticated) await handleLogout();
    DevEndpointsStorage.setDevServer(deployName);
    DevEndpointsStorage.setDevEndpoint(endpointName);
    DevEndpointsStorage.setDevDeploys(deploys);
    DevEndpointsStorage.setDevEndpoints(endpoints);
    await restart.restart();
  };
  return { onSaveDevEndpointsPress };
}

/** The team's deployments: the stored list, until "Clear", or else what discovery answers. */
export function useDeploysData(): string[] {
  const stored = DevEndpointsStorage.getDevDeploys();
  const { data = [] } = useGetDeploysQuery(undefined, {
    skip: stored.length > 0 || !DevEndpointsService.hasDiscovery(),
  });
  return stored.length ? stored : data;
}

/** The tenants of the chosen deployment: their addresses by their names. */
export function useEndpointsData(): Record<string, string> {
  const deploy = useAppSelector(selectDeployName);
  const { currentData = {} } = useGetEndpointsQuery(deploy, { skip: !deploy });
  return deploy ? currentData : DevEndpointsStorage.getDevEndpoints();
}

const { OPERATOR_COUNTRY, PUSH_NOTIFICATIONS_PERMISSION_STATUS } = StorageKeyEnum;

/** Takes the app back to the build's own deployment, and signs the tester out. */
export async function clearDevEndpoints() {
  Storage.clearAllExcept([OPERATOR_COUNTRY, PUSH_NOTIFICATIONS_PERMISSION_STATUS]);
  // The language is gone as well: the app starts in English.
  restart.setRightToLeft(false);
  await restart.restart();
}
