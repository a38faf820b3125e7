import { StyleSheet, View } from 'react-native';

import { DevEndpointsService } from '@/core/dev-endpoints';
import { Button } from '@/design_system/components';

import { clearDevEndpoints } from './clearDevEndpoints';
import { DevDeploysSwitcher } from './DevDeploysSwitcher';
import { DevEndpointsSwitcher } from './DevEndpointsSwitcher';
import { useDeploysData } from './useDeploysData';
import { useSaveDevEndpoints } from './useSaveDevEndpoints';

/** Lets testers choose another deployment of the backend. Drivers' builds show nothing. */
export const DevEndpointContainer = () => {
  const hasDeploys = useDeploysData().length > 0;
  return DevEndpointsService.hasDiscovery() && hasDeploys ? <DevEndpointChoice /> : null;
};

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

const styles = StyleSheet.create({
  choice: { gap: 20 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
});
