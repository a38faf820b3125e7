import { SDK, type OAuth2Token } from '@/platform/backend-client';
import { pageOrigin } from '@/platform/page-origin';

import { backendConfiguration } from '../configuration';
import { DevEndpointsService } from '../dev-endpoints/DevEndpointsService';
import { AuthStorage } from '../storage';

const { id, secret } = backendConfiguration.oauth;
const broadcast = DevEndpointsService.getBroadcastSettings();

/** Sign-ins store theirs, once it is sure that they are wanted. */
function keepRenewedToken(token: OAuth2Token, isRefreshed: boolean) {
  if (isRefreshed && AuthStorage.getAuthToken()) AuthStorage.setAuthToken(token);
}

/** The app's one backend client. In a browser it talks to the server that the page came from. */
export const mobileSDK = new SDK(
  pageOrigin ?? DevEndpointsService.getApiHost(),
  { clientId: id, clientSecret: secret },
  undefined,
  keepRenewedToken,
);

/** Its live updates. */
export const socket = mobileSDK.setUpBroadcastUpdates({
  ...broadcast,
  endpoint: pageOrigin ?? broadcast.endpoint,
});
