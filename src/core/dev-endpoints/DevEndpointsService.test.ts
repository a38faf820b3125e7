/*
 * Checks how a stored choice of deployment and tenant changes the addresses that the app talks to,
 * and how deployments are named and picked out for testers. The service looks at storage and
 * configuration with each call, so a test writes both first and then asks.
 */
import { backendConfiguration } from '../configuration';
import { DevEndpointsService } from './DevEndpointsService';
import { DevEndpointsStorage } from './DevEndpointsStorage';

/**
 * Taken off the service object, so none of these functions may rely on being called as its method.
 */
const { getApiHost, getBroadcastSettings, getServerName, filterDeploys } = DevEndpointsService;
/**
 * Its presence turns discovery on. The echo subdomain comes back below as the first part of the
 * broadcast host.
 */
const discover = { endpoint: '', listInstancesPath: '', echoSubdomain: 'echo' };
const { broadcast } = backendConfiguration;
const host = `http://${backendConfiguration.host.private}`;

beforeEach(() => DevEndpointsStorage.clearAllKeys());
// The configuration object is shared by all tests here, so what one row has set must not reach the
// next.
afterEach(() => delete backendConfiguration.discover);

const DEPLOY = 'https://one.test.dev.charge.example';
const TENANT = 'https://Acme.one.test.dev.charge.example/api/v1';

// From the tenant's address the API host keeps scheme and host and loses /api/v1. The channel is
// the first part of that host in lower case: Acme gives acme.
test.each([
  ['a build without discovery ignores it', undefined, DEPLOY, TENANT, host, broadcast],
  [
    'it takes deployment and tenant',
    discover,
    DEPLOY,
    TENANT,
    'https://Acme.one.test.dev.charge.example',
    { endpoint: 'https://echo.one.test.dev.charge.example', channel: 'acme' },
  ],
  ['nothing chosen changes nothing', discover, '', '', host, broadcast],
  ['a tenant without address changes nothing', discover, '', 'acme', host, broadcast],
])('a stored choice: %s', (_, configured, deploy, tenant, apiHost, settings) => {
  backendConfiguration.discover = configured;
  DevEndpointsStorage.setDevServer(deploy);
  DevEndpointsStorage.setDevEndpoint(tenant);
  expect(getApiHost()).toBe(apiHost);
  expect(getBroadcastSettings()).toEqual(settings);
});

// The name is what stands before .dev.charge.example, in lower case: One.test gives one.test. A
// host outside that domain is shown whole, and an address without a scheme gives an empty name.
test.each([
  ['https://One.test.dev.charge.example', 'one.test', true],
  ['https://two.dev.charge.example', 'two', false],
  ['http://backend-anna.local.charge.example', 'Local: anna', false],
  ['https://charge.example.org', 'charge.example.org', false],
  ['', '', false],
  ['one.test.dev.charge.example', '', false],
])('the deployment "%s" is called "%s"; for testers: %s', (address, name, isForTesters) => {
  expect(getServerName(address)).toBe(name);
  expect(filterDeploys(address)).toBe(isForTesters);
});

test('the list of deployments comes back as it was stored', () => {
  // Before anything is stored the list is empty, not null.
  expect(DevEndpointsStorage.getDevDeploys()).toEqual([]);
  DevEndpointsStorage.setDevDeploys([DEPLOY]);
  expect(DevEndpointsStorage.getDevDeploys()).toEqual([DEPLOY]);
});
