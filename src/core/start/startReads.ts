import { ContentEndpoints } from '@/backend/content/ContentEndpoints';
import { EmbeddedWebAppEndpoints } from '@/backend/embedded-web-app/EmbeddedWebAppEndpoints';
import { PaymentsEndpoints } from '@/backend/payments/PaymentsEndpoints';
import { ProfileEndpoints } from '@/backend/profile/ProfileEndpoints';
import { selectGuestCharge } from '@/backend/session/guestCharge';
import { SessionEndpoints } from '@/backend/session/SessionEndpoints';
import { TermsEndpoints } from '@/backend/terms/TermsEndpoints';

import {
  selectHasUser,
  selectIsAdHoc,
  selectIsAuthenticated,
} from '../authentication/authenticationSlice';
import { DevEndpoints } from '../dev-endpoints/DevEndpoints';
import { DevEndpointsService } from '../dev-endpoints/DevEndpointsService';
import { DevEndpointsStorage } from '../dev-endpoints/DevEndpointsStorage';
import { OperatorSetupEndpoints } from '../operator-setup/OperatorSetupEndpoints';
import { selectOperatorCountry } from '../operator-setup/operatorSetupSlice';
import { selectIsOperatorCountrySelected as hasCountry } from '../operator-setup/useOperatorSetup';
import { SettingsEndpoints } from '../settings/SettingsEndpoints';
import type { AppDispatch, RootState } from '../store';
import { isUpgradeRequired, UpgradeEndpoints } from '../upgrade/UpgradeEndpoints';
import { read } from './read';

const settings = SettingsEndpoints.endpoints;
const payments = PaymentsEndpoints.endpoints;
const sessions = SessionEndpoints.endpoints;

const ofCountry = (state: RootState) => selectOperatorCountry(state) ?? undefined;
const canDiscover = () =>
  DevEndpointsService.hasDiscovery() && !DevEndpointsStorage.getDevDeploys().length;

function selectEndedGuestId(state: RootState) {
  const { data } = sessions.getActiveSession.select()(state);
  return data && !data.session ? selectGuestCharge(state)?.sessionId : undefined;
}

/** What the first screens need, in the order of asking and of a retry. */
export const startReads = {
  operatorSetup: read(OperatorSetupEndpoints.endpoints.operatorSetup),
  terms: read(TermsEndpoints.endpoints.getTerms, { isDue: hasCountry }),
  localization: read(settings.getLocalization),
  settings: read(settings.getSettings, { argumentOf: ofCountry }),
  // After reads that name the country to the backend: it answers with that country's.
  login: read(settings.getLoginAndSignupSettings, { isDue: hasCountry }),
  profile: read(ProfileEndpoints.endpoints.getProfile, { isDue: selectHasUser }),
  paymentMethods: read(payments.getPaymentMethods, {
    isDue: (state) => hasCountry(state) && selectIsAuthenticated(state),
  }),
  paymentSettings: read(payments.getPaymentSettings, { isDue: hasCountry, argumentOf: ofCountry }),
  upgrade: read(UpgradeEndpoints.endpoints.upgradeCheck),
  deploys: read(DevEndpoints.endpoints.getDeploys, { isDue: canDiscover, isNeeded: false }),
  content: read(ContentEndpoints.endpoints.getContent),
  activeSession: read(sessions.getActiveSession, {
    isDue: (state) => hasCountry(state) && selectHasUser(state),
    isNeeded: false,
    isRetried: false,
  }),
  // Whether he still charges, or owes what he has charged, decides whether he still is a guest.
  guestSession: read(sessions.getActiveSession, { isDue: selectIsAdHoc, isNeeded: false }),
  guestPayment: read(sessions.getSession, {
    isDue: (state) => selectEndedGuestId(state) !== undefined,
    argumentOf: (state) => selectEndedGuestId(state)!,
    isNeeded: false,
  }),
  embeddedApps: read(EmbeddedWebAppEndpoints.endpoints.getEmbeddedApps, {
    isAwaited: false,
    isNeeded: false,
    isRetried: false,
  }),
};

const selectDueReads = (state: RootState) =>
  Object.values(startReads)
    .filter(({ isDue }) => isDue(state))
    .map((read) => ({ ...read, result: read.select(state) }));

/** How far the start has come. */
export function selectStartProgress(state: RootState) {
  const reads = selectDueReads(state);
  // To an app that is too old, the backend may refuse the rest as well.
  const isOutdated = isUpgradeRequired(startReads.upgrade.select(state).error);
  return {
    isBootstrapping: reads.some(
      ({ isAwaited, result }) => isAwaited && (result.isLoading || result.isUninitialized),
    ),
    hasError: !isOutdated && reads.some(({ isNeeded, result }) => isNeeded && result.isError),
  };
}

/** Asks again for what has failed. */
export const revalidateStart = () => (dispatch: AppDispatch, getState: () => RootState) =>
  selectDueReads(getState())
    .filter(({ isRetried, result }) => isRetried && result.isError)
    .forEach(({ askAgain }) => dispatch(askAgain()));
