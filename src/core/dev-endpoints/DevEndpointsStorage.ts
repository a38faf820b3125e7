import { parseJson, Storage, StorageKeyEnum } from '../storage';

const { DEV_DEPLOYS, DEV_ENDPOINT, DEV_ENDPOINTS, DEV_SERVER } = StorageKeyEnum;

/** What a tester chose in the developer switcher. It is in force from the next start on. */
export const DevEndpointsStorage = {
  ...Storage,
  getDevServer: () => Storage.getText(DEV_SERVER) ?? '',
  setDevServer: (address: string) => Storage.set(DEV_SERVER, address),
  getDevEndpoint: () => Storage.getText(DEV_ENDPOINT) ?? '',
  setDevEndpoint: (address: string) => Storage.set(DEV_ENDPOINT, address),
  getDevEndpoints: () => Storage.getRecord<Record<string, string>>(DEV_ENDPOINTS) ?? {},
  setDevEndpoints: (endpoints: Record<string, string>) => Storage.set(DEV_ENDPOINTS, endpoints),
  // The list is stored as the text of its JSON text: installed apps hold it that way.
  getDevDeploys() {
    const addresses = parseJson(Storage.getText(DEV_DEPLOYS));
    return Array.isArray(addresses) ? (addresses as string[]) : [];
  },
  setDevDeploys: (addresses: string[]) => Storage.set(DEV_DEPLOYS, JSON.stringify(addresses)),
};
