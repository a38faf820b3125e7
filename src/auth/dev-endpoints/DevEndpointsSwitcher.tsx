/*
 * Lets a tester pick a tenant of the chosen deployment. The hook gives addresses by name, which
 * become the options; the chosen address goes into the store and comes back as the selection. With
 * another deployment in the store the list changes too.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { selectEndpointName, setEndpointName } from '@/core/dev-endpoints/devEndpointsSlice';
import { useAppDispatch, useAppSelector } from '@/core/store';

import { DevEndpointsSelect } from './DevEndpointsSelect';
import { useEndpointsData } from './useEndpointsData';

export const DevEndpointsSwitcher = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useAppDispatch();
  const endpointName = useAppSelector(selectEndpointName);
  const tenants = Object.entries(useEndpointsData());
  return (
    <DevEndpointsSelect
      label="Tenant"
      placeholder="select"
      enabledOptions={tenants.map(([label, value]) => ({ label, value }))}
      selectedOption={endpointName}
      onChange={(address) => dispatch(setEndpointName(address))}
      style={style}
    />
  );
};
