import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { DevEndpointsStorage } from '@/core/dev-endpoints';
import { selectDeployName, selectEndpointName } from '@/core/dev-endpoints/devEndpointsSlice';
import { useAppSelector } from '@/core/store';
import { useToast } from '@/design_system/components';
import { restart } from '@/platform/restart';

import { useLogout } from '../logout/useLogout';
import { useDeploysData } from './useDeploysData';
import { useEndpointsData } from './useEndpointsData';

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
