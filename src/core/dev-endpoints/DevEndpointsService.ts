import { backendConfiguration } from '../configuration';
import { DevEndpointsStorage } from './DevEndpointsStorage';

/** Where the team's deployments for development and test stand. */
const APP_DOMAIN = '.dev.charge.example';
const APP_DOMAIN_TEST = '.test.dev.charge.example';

/** Servers on a developer's own machine. */
const ALT_APP_DOMAIN = '.local.charge.example';
const APP_PREFIX = 'backend-';

const hostOf = (address: string) => address.split('://').slice(1).join('://').toLowerCase();

/** Lets the team's test builds talk to another deployment of the backend. */
export const DevEndpointsService = {
  hasDiscovery: () => Boolean(backendConfiguration.discover?.echoSubdomain),

  getApiHost() {
    const { schema, host } = backendConfiguration;
    const [chosen] = DevEndpointsStorage.getDevEndpoint().match(/https?:\/\/[^/]*/) ?? [];
    return DevEndpointsService.hasDiscovery() && chosen ? chosen : `${schema}://${host.private}`;
  },

  getBroadcastSettings() {
    const { broadcast, discover } = backendConfiguration;
    if (!discover?.echoSubdomain) return { ...broadcast };

    const server = DevEndpointsStorage.getDevServer();
    const [tenant] = hostOf(DevEndpointsStorage.getDevEndpoint()).split('.');
    return {
      ...broadcast,
      ...(server && { endpoint: server.replaceAll('//', `//${discover.echoSubdomain}.`) }),
      ...(tenant && { channel: tenant }),
    };
  },

  /** How the switcher names a deployment. */
  getServerName(address: string) {
    const host = hostOf(address);
    if (host.endsWith(APP_DOMAIN)) return host.slice(0, -APP_DOMAIN.length);
    if (host.endsWith(ALT_APP_DOMAIN) && host.startsWith(APP_PREFIX)) {
      return `Local: ${host.slice(APP_PREFIX.length, -ALT_APP_DOMAIN.length)}`;
    }
    return host;
  },

  filterDeploys: (address: string) => hostOf(address).endsWith(APP_DOMAIN_TEST),

  getUniqueDeploys: (addresses: string[]) => [...new Set(addresses)],
};
