import { useTranslation } from 'react-i18next';

import { useInvoiceDetails } from '@/auth/invoice/useInvoiceDetails';
import { useGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import { useGetPaymentMethodsQuery, useGetPaymentSettingsQuery } from '@/backend/payments';
import { useGetProfileQuery, useProfileStatuses } from '@/backend/profile';
import { useGetTopUpPackagesQuery, useGetTopUpStatusQuery } from '@/backend/wallet';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { showAlert } from '@/platform/alert';

/** What can be bought, and what the driver still needs for it. */
export function useTopUpOffer() {
  const ifSignedIn = useIfSignedIn();
  const { operatorCountry } = useOperatorSetup();
  const packages = useGetTopUpPackagesQuery(undefined, ifSignedIn);
  const status = useGetTopUpStatusQuery(undefined, ifSignedIn);
  const { hasMissingInvoiceDetails } = useInvoiceDetails();
  const checkIsVerified = useVerificationCheck();
  const reads = [
    packages,
    status,
    useGetProfileQuery(undefined, ifSignedIn),
    useGetPaymentMethodsQuery(undefined, ifSignedIn),
    useGetPaymentSettingsQuery(operatorCountry ?? undefined),
    useGetInvoiceDetailsQuery(undefined, ifSignedIn),
  ];
  const failed = reads.filter(({ isError }) => isError);
  // A link can lead a guest here, for whom most of it isn't read.
  const asked = reads.filter(({ isUninitialized }) => !isUninitialized);
  const isLoading = !failed.length && asked.some(({ currentData }) => !currentData);
  const { topUpEnabled, autoTopUpEnabled } = status.currentData ?? {};

  return {
    status: status.currentData,
    /** The cheapest first. */
    packages:
      topUpEnabled || autoTopUpEnabled
        ? [...(packages.currentData ?? [])].sort((one, other) => one.price - other.price)
        : [],
    hasMissingInvoiceDetails,
    checkIsVerified,
    isReady: !isLoading && !failed.length,
    /** Prices change, and the driver may have another phone. Gives what there is now if all could be read. */
    async readAnew() {
      const [offered, now] = await Promise.all([packages.refetch(), status.refetch()]);
      if (offered.isError || now.isError) return undefined;
      return { packages: offered.data, status: now.data };
    },
    isLoading,
    errorComponent: {
      show: failed.length > 0,
      onErrorRetry: () => failed.forEach(({ refetch }) => void refetch()),
    },
  };
}

/** Tells the driver what he has to confirm before he can buy, if anything. */
function useVerificationCheck() {
  const { t } = useTranslation();
  const { hasEmailVerified, hasPhoneVerified } = useProfileStatuses();

  return () => {
    if (hasEmailVerified && hasPhoneVerified) return true;
    if (hasEmailVerified) showAlert('', t('top-up-package:alerts.phone_must_be_verified'));
    else if (hasPhoneVerified) showAlert('', t('top-up-package:alerts.email_must_be_verified'));
    else showAlert('', t('top-up-package:alerts.email_phone_must_be_verified'));
    return false;
  };
}
