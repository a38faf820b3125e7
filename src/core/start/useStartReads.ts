import { useGetContentQuery } from '@/backend/content/ContentEndpoints';
import { useGetEmbeddedAppsQuery } from '@/backend/embedded-web-app/EmbeddedWebAppEndpoints';
import { useGetPaymentMethodsQuery } from '@/backend/payments/PaymentsEndpoints';
import { useGetProfileQuery } from '@/backend/profile/ProfileEndpoints';
import { useGetActiveSessionQuery } from '@/backend/session/SessionEndpoints';
import { useGetTermsQuery } from '@/backend/terms/TermsEndpoints';

import { selectIsAdHoc, selectIsAuthenticated } from '../authentication/authenticationSlice';
import { DevEndpointsService, DevEndpointsStorage } from '../dev-endpoints';
import { useGetDeploysQuery } from '../dev-endpoints/DevEndpoints';
import { useOperatorSetupQuery } from '../operator-setup/OperatorSetupEndpoints';
import { useOperatorSetup } from '../operator-setup/useOperatorSetup';
import {
  useGetLocalizationQuery,
  useGetLoginAndSignupSettingsQuery,
  useGetPaymentSettingsQuery,
  useGetSettingsQuery,
} from '../settings/SettingsEndpoints';
import { useAppSelector } from '../store';
import { useUpgrade } from '../upgrade/useUpgrade';

/** What the first screens need, in the order of a retry. `judgeStartReads` says how each counts. */
export function useStartReads() {
  const { operatorCountry, isOperatorCountryNotSelected } = useOperatorSetup();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAdHoc = useAppSelector(selectIsAdHoc);
  const upgrade = useUpgrade();

  const country = operatorCountry ?? undefined;
  const isWithoutCountry = { skip: isOperatorCountryNotSelected };
  const isWithoutUser = !isAuthenticated && !isAdHoc;

  return {
    operatorSetup: useOperatorSetupQuery(),
    terms: useGetTermsQuery(undefined, isWithoutCountry),
    localization: useGetLocalizationQuery(),
    settings: useGetSettingsQuery(country),
    // Asked for after reads that name the country to the backend: it answers with that country's.
    login: useGetLoginAndSignupSettingsQuery(undefined, isWithoutCountry),
    profile: useGetProfileQuery(undefined, { skip: isWithoutUser }),
    paymentMethods: useGetPaymentMethodsQuery(undefined, {
      skip: isOperatorCountryNotSelected || !isAuthenticated,
    }),
    paymentSettings: useGetPaymentSettingsQuery(country, isWithoutCountry),
    upgrade: {
      isUpgradeRequired: upgrade.isUpgradeRequired,
      isFetching: upgrade.isCheckingForUpgrade,
      isError: upgrade.isUpgradeCheckError,
      refetch: upgrade.checkForUpgrade,
    },
    deploys: useGetDeploysQuery(undefined, {
      skip: !DevEndpointsService.hasDiscovery() || DevEndpointsStorage.getDevDeploys().length > 0,
    }),
    content: useGetContentQuery(),
    activeSession: useGetActiveSessionQuery(undefined, {
      skip: isOperatorCountryNotSelected || isWithoutUser,
    }),
    embeddedApps: useGetEmbeddedAppsQuery(),
  };
}
