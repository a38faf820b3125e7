import { ContentEndpoints } from '@/backend/content/ContentEndpoints';
import { EmbeddedWebAppEndpoints } from '@/backend/embedded-web-app/EmbeddedWebAppEndpoints';
import { PaymentsEndpoints } from '@/backend/payments/PaymentsEndpoints';
import { ProfileEndpoints } from '@/backend/profile/ProfileEndpoints';
import { SessionEndpoints } from '@/backend/session/SessionEndpoints';
import { TermsEndpoints } from '@/backend/terms/TermsEndpoints';

import { selectIsAdHoc, selectIsAuthenticated } from '../authentication/authenticationSlice';
import { DevEndpointsService, DevEndpointsStorage } from '../dev-endpoints';
import { DevEndpoints } from '../dev-endpoints/DevEndpoints';
import { selectIsOperatorCountrySelected as hasCountry } from '../operator-setup/countrySelectors';
import { OperatorSetupEndpoints } from '../operator-setup/OperatorSetupEndpoints';
import { selectOperatorCountry } from '../operator-setup/operatorSetupSlice';
import { SettingsEndpoints } from '../settings/SettingsEndpoints';
import type { RootState } from '../store';
import { UpgradeEndpoints } from '../upgrade/UpgradeEndpoints';
import { read } from './read';

const settings = SettingsEndpoints.endpoints;
const payments = PaymentsEndpoints.endpoints;

const ofCountry = (state: RootState) => selectOperatorCountry(state) ?? undefined;
const hasUser = (state: RootState) => selectIsAuthenticated(state) || selectIsAdHoc(state);
const canDiscover = () =>
  DevEndpointsService.hasDiscovery() && !DevEndpointsStorage.getDevDeploys().length;

/** What the first screens need, in the order of asking and of a retry. */
export const startReads = {
  operatorSetup: read(OperatorSetupEndpoints.endpoints.operatorSetup),
  terms: read(TermsEndpoints.endpoints.getTerms, { isDue: hasCountry }),
  localization: read(settings.getLocalization),
  settings: read(settings.getSettings, { argumentOf: ofCountry }),
  // After reads that name the country to the backend: it answers with that country's.
  login: read(settings.getLoginAndSignupSettings, { isDue: hasCountry }),
  profile: read(ProfileEndpoints.endpoints.getProfile, { isDue: hasUser }),
  paymentMethods: read(payments.getPaymentMethods, {
    isDue: (state) => hasCountry(state) && selectIsAuthenticated(state),
  }),
  paymentSettings: read(payments.getPaymentSettings, { isDue: hasCountry, argumentOf: ofCountry }),
  upgrade: read(UpgradeEndpoints.endpoints.upgradeCheck),
  deploys: read(DevEndpoints.endpoints.getDeploys, { isDue: canDiscover, isNeeded: false }),
  content: read(ContentEndpoints.endpoints.getContent),
  activeSession: read(SessionEndpoints.endpoints.getActiveSession, {
    isDue: (state) => hasCountry(state) && hasUser(state),
    isNeeded: false,
    isRetried: false,
  }),
  embeddedApps: read(EmbeddedWebAppEndpoints.endpoints.getEmbeddedApps, {
    isAwaited: false,
    isNeeded: false,
    isRetried: false,
  }),
};
