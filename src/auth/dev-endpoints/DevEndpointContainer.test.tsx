/** @jest-environment node */
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { backendConfiguration } from '@/core/configuration';
import { setDeployName, setEndpointName } from '@/core/dev-endpoints/devEndpointsSlice';
import { DevEndpointsStorage } from '@/core/dev-endpoints/DevEndpointsStorage';
import { startStore } from '@/core/start/startStore';
import { AuthStorage } from '@/core/storage';
import { ToastContainer } from '@/design_system/components';
import { restart } from '@/platform/restart';

import { DevEndpointContainer } from './DevEndpointContainer';

/**
 * The address has to match the chosen one exactly, because Save looks it up among the tenants'
 * values.
 */
const TENANT = 'https://acme.one.test.dev.charge.example';
/**
 * Counts the restarts: none while Save refuses, one when it accepts.
 */
const restarted = jest.spyOn(restart, 'restart');

// Save is pressed three times: with no server, with a tenant that the server doesn't have, and
// with a pair that fits.
test('testers choose a deployment and a tenant, which the next start talks to', async () => {
  DevEndpointsStorage.clearAllKeys();
  const app = await startStore();
  // The demo backend's state answers as discovery does. The end makes the address one for testers.
  const discovery = `${app.url}/__control/state?path=`;
  // The ending stands in a parameter of its own, so `path` still reads "tenants".
  const deploy = `${discovery}tenants&at=.test.dev.charge.example`;
  app.control.changeState({ path: 'deploys', value: [deploy] });
  app.control.changeState({ path: 'tenants', value: { Acme: TENANT } });
  // Has to be set before the render, as the container shows nothing without discovery.
  backendConfiguration.discover = {
    endpoint: `${discovery}deploys`,
    listInstancesPath: '',
    echoSubdomain: 'echo',
  };
  // Signed in, so that Save has a login to end; the empty token at the end proves that it did.
  await app.signIn('full');
  render(
    <Provider store={app.store}>
      <DevEndpointContainer />
      <ToastContainer />
    </Provider>,
  );
  // Waits for the text, since the buttons appear only after the deployments have been fetched. A
  // text that never comes fails the test, so pressing a toast also checks its message.
  const press = async (text: string) => fireEvent.press(await screen.findByText(text));

  await press('Save');
  await press('Server selection required.');
  // He had chosen a tenant of another deployment.
  act(() => app.store.dispatch(setEndpointName('https://acme.two.test.dev.charge.example')));
  act(() => app.store.dispatch(setDeployName(deploy)));
  // Save checks the tenant only against a list that has arrived. Pressed earlier, it would find no
  // tenants, skip the check and restart with the wrong one.
  await waitFor(() => expect(JSON.stringify(app.store.getState().api.queries)).toContain(TENANT));
  await press('Save');
  await press('Endpoint selection required.');
  expect(restarted).not.toHaveBeenCalled();

  act(() => app.store.dispatch(setEndpointName(TENANT)));
  await press('Save');
  // The restart is the last step of saving, after the logout and the writes, so storage can be
  // read once it has been called.
  await waitFor(() => expect(restarted).toHaveBeenCalledTimes(1));
  expect([DevEndpointsStorage.getDevServer(), DevEndpointsStorage.getDevEndpoint()]).toEqual([
    deploy,
    TENANT,
  ]);
  // The list is stored with the choice, and useDeploysData prefers it to a new fetch.
  expect(DevEndpointsStorage.getDevDeploys()).toEqual([deploy]);
  expect(AuthStorage.getAuthToken()).toBeNull();

  // Unmounts first, so that nothing rendered still uses the store while the app stops.
  cleanup();
  await app.stop();
});
