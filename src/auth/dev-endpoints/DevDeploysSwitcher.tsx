/*
 * Lets a tester pick one of the backend's deployments. The addresses come from useDeploysData,
 * lose their duplicates and pass a filter before they become options. A choice is dispatched to
 * the store and comes back from there as the selected option; nothing is written to storage here.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { DevEndpointsService } from '@/core/dev-endpoints';
import { selectDeployName, setDeployName } from '@/core/dev-endpoints/devEndpointsSlice';
import { useAppDispatch, useAppSelector } from '@/core/store';

import { DevEndpointsSelect } from './DevEndpointsSelect';
import { useDeploysData } from './useDeploysData';

const { filterDeploys, getServerName, getUniqueDeploys } = DevEndpointsService;

export const DevDeploysSwitcher = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useAppDispatch();
  const deployName = useAppSelector(selectDeployName);
  const deploys = getUniqueDeploys(useDeploysData()).filter(filterDeploys);
  // The check stands below all hooks, so their order stays the same when the list arrives after
  // the first render.
  if (!deploys.length) return null;

  return (
    <DevEndpointsSelect
      label="Server"
      placeholder="select"
      enabledOptions={deploys.map((address) => ({ label: getServerName(address), value: address }))}
      selectedOption={deployName}
      onChange={(address) => dispatch(setDeployName(address))}
      style={style}
    />
  );
};
