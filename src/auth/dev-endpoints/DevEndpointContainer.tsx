/*
 * Shows testers a server and a tenant dropdown with the buttons Save and Clear. A choice goes into
 * the store only, and the chosen server decides which tenants are fetched for the second dropdown.
 * Save checks both choices, writes them to storage and restarts; Clear empties most of the storage
 * and restarts. Until one of them is pressed, the stored choice stays as it was.
 */
import { StyleSheet, View } from 'react-native';

import { DevEndpointsService } from '@/core/dev-endpoints/DevEndpointsService';
import {
  selectDeployName,
  selectEndpointName,
  setDeployName,
  setEndpointName,
} from '@/core/dev-endpoints/devEndpointsSlice';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Button } from '@/design_system/components';
import { Dropdown } from '@/shared/Dropdown';

import {
  clearDevEndpoints,
  useDeploysData,
  useEndpointsData,
  useSaveDevEndpoints,
} from './useSaveDevEndpoints';

/**
 * These are called without the service in front of them, so they must not depend on `this`.
 */
const { filterDeploys, getServerName, getUniqueDeploys } = DevEndpointsService;

/** Lets testers choose another deployment of the backend. Drivers' builds show nothing. */
export const DevEndpointContainer = () => {
  // Called before the test for discovery, because a hook has to run on every render. It skips its
  // own query where there is no discovery.
  const hasDeploys = useDeploysData().length > 0;
  // A stored list alone isn't enough: without discovery nothing is shown.
  return DevEndpointsService.hasDiscovery() && hasDeploys ? <DevEndpointChoice /> : null;
};

/**
 * A component of its own, so that the hooks for saving and logging out run only where there is
 * something to choose.
 */
const DevEndpointChoice = () => {
  const { onSaveDevEndpointsPress } = useSaveDevEndpoints();
  return (
    <View style={styles.choice}>
      <DevDeploysSwitcher />
      <DevEndpointsSwitcher />
      <View style={styles.buttons}>
        <Button type="text" onPress={onSaveDevEndpointsPress}>
          Save
        </Button>
        <Button type="text" onPress={clearDevEndpoints}>
          Clear
        </Button>
      </View>
    </View>
  );
};

const DevDeploysSwitcher = () => {
  const dispatch = useAppDispatch();
  const deployName = useAppSelector(selectDeployName);
  const deploys = getUniqueDeploys(useDeploysData()).filter(filterDeploys);
  // Returns only after the hooks, whose number must not change when the deployments arrive.
  if (!deploys.length) return null;

  return (
    <DevEndpointsSelect
      label="Server"
      options={deploys.map((address) => ({ label: getServerName(address), value: address }))}
      selected={deployName}
      onChange={(address) => dispatch(setDeployName(address))}
    />
  );
};

/**
 * Tenants come as addresses by name: { Acme: address } gives one option that reads "Acme" and has
 * the address as its value. While the list of a newly chosen server is on its way the record is
 * empty, so the former server's tenants aren't offered.
 */
const DevEndpointsSwitcher = () => {
  const dispatch = useAppDispatch();
  const endpointName = useAppSelector(selectEndpointName);
  const tenants = Object.entries(useEndpointsData());
  return (
    <DevEndpointsSelect
      label="Tenant"
      options={tenants.map(([label, value]) => ({ label, value }))}
      selected={endpointName}
      onChange={(address) => dispatch(setEndpointName(address))}
    />
  );
};

interface DevEndpointsSelectProps {
  label: string;
  options: { label: string; value: string }[];
  /**
   * The address of the chosen option, not its label.
   */
  selected: string;
  onChange: (value: string) => void;
}

/**
 * Holds no choice itself: what it shows changes only when the store hands down another `selected`.
 */
const DevEndpointsSelect = ({ label, options, selected, onChange }: DevEndpointsSelectProps) => {
  return (
    <Dropdown
      label={label}
      placeholder="select"
      items={options}
      value={selected}
      onChangeValue={onChange}
      searchable
    />
  );
};

const styles = StyleSheet.create({
  choice: { gap: 20 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
});
