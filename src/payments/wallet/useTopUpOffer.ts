import { useTranslation } from 'react-i18next';

import { useInvoiceDetails } from '@/auth/invoice/useInvoiceDetails';
import { useGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import { useGetPaymentMethodsQuery, useGetPaymentSettingsQuery } from '@/backend/payments';
import { useGetProfileQuery, useProfileStatuses } from '@/backend/profile';
import { useGetTopUpPackagesQuery, useGetTopUpStatusQuery } from '@/backend/wallet';
import { asOfNow, decidedBy } from '@/core/api/decidedBy';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { showAlert } from '@/platform/alert';
import type { ProfileSchema } from '@/platform/backend-client';

/** What can be bought, and what the driver still needs for it. */
export function useTopUpOffer() {
  const ifSignedIn = useIfSignedIn();
  const { operatorCountry } = useOperatorSetup();
  const packages = useGetTopUpPackagesQuery(undefined, ifSignedIn);
  const status = useGetTopUpStatusQuery(undefined, ifSignedIn);
  const profile = useGetProfileQuery(undefined, ifSignedIn);
  const methods = useGetPaymentMethodsQuery(undefined, ifSignedIn);
  const settings = useGetPaymentSettingsQuery(operatorCountry ?? undefined);
  const invoice = useGetInvoiceDetailsQuery(undefined, ifSignedIn);
  const { currentData: offer, ...decision } = decidedBy({
    packages: asOfNow(packages),
    status: asOfNow(status),
    profile: asOfNow(profile),
    ...{ methods, settings, invoice },
  });
  const { hasMissingInvoiceDetails } = useInvoiceDetails();
  const checkIsVerified = useVerificationCheck();
  const isSold = !!offer && (offer.status.topUpEnabled || offer.status.autoTopUpEnabled);

  return {
    ...decision,
    status: offer?.status,
    balance: findBalance(offer?.profile),
    /** The cheapest first. */
    packages: isSold ? [...offer.packages].sort((one, other) => one.price - other.price) : [],
    hasMissingInvoiceDetails,
    checkIsVerified,
    /** Prices change, and the driver may have another phone. Gives what there is now if all could be read. */
    async readAnew() {
      const [offered, now, driver] = await Promise.all([
        packages.refetch(),
        status.refetch(),
        profile.refetch(),
      ]);
      if (offered.isError || now.isError || driver.isError) return undefined;
      return { packages: offered.data, status: now.data, balance: findBalance(driver.data) };
    },
  };
}

/** Whoever never had any money there has an empty list. */
const findBalance = ({ balances }: Partial<ProfileSchema> = {}) =>
  balances ? (balances[0] ?? { amount: 0 }) : undefined;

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
