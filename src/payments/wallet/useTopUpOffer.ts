import { useTranslation } from 'react-i18next';

import { useInvoiceDetails } from '@/auth/invoice/useInvoiceDetails';
import { useGetInvoiceDetailsQuery } from '@/backend/invoice/InvoiceEndpoints';
import {
  findChosen,
  useGetPaymentMethodsQuery,
  useGetPaymentSettingsQuery,
} from '@/backend/payments';
import { useGetProfileQuery, useProfileStatuses } from '@/backend/profile';
import { useGetTopUpPackagesQuery, useGetTopUpStatusQuery } from '@/backend/wallet';
import { asOfNow, decidedBy } from '@/core/api/decidedBy';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { showAlert } from '@/platform/alert';
import type {
  PaymentMethodSchema,
  ProfileSchema,
  TopUpPackageSchema,
  TopUpStatusResponseSchema,
} from '@/platform/backend-client';

/** What the backend has said. */
interface Answers {
  packages: TopUpPackageSchema[];
  status: TopUpStatusResponseSchema;
  profile: ProfileSchema;
  methods: PaymentMethodSchema[];
}

type ChosenId = NonNullable<AppParamList['TopUpBalance']>['paymentId'];

export type TopUpOffer = ReturnType<typeof toOffer>;

/** What can be bought, what pays for it, and what the driver still needs. */
export function useTopUpOffer(chosenId?: ChosenId) {
  const ifSignedIn = useIfSignedIn();
  const { operatorCountry } = useOperatorSetup();
  const packages = useGetTopUpPackagesQuery(undefined, ifSignedIn);
  const status = useGetTopUpStatusQuery(undefined, ifSignedIn);
  const profile = useGetProfileQuery(undefined, ifSignedIn);
  const methods = useGetPaymentMethodsQuery(undefined, ifSignedIn);
  const settings = useGetPaymentSettingsQuery(operatorCountry ?? undefined);
  const invoice = useGetInvoiceDetailsQuery(undefined, ifSignedIn);
  const { currentData: answers, ...decision } = decidedBy({
    packages: asOfNow(packages),
    status: asOfNow(status),
    profile: asOfNow(profile),
    methods: asOfNow(methods),
    ...{ settings, invoice },
  });
  const { hasMissingInvoiceDetails } = useInvoiceDetails();
  const checkIsVerified = useVerificationCheck();

  return {
    ...decision,
    ...toOffer(answers, chosenId),
    hasMissingInvoiceDetails,
    checkIsVerified,
    /** Prices change, and the driver may have another phone. Gives what there is now if all could be read. */
    async readAnew() {
      const [offered, now, driver, paying] = await Promise.all([
        packages.refetch(),
        status.refetch(),
        profile.refetch(),
        methods.refetch(),
      ]);
      if ([offered, now, driver, paying].some(({ isError }) => isError)) return undefined;
      const told = { packages: offered.data, status: now.data, profile: driver.data };
      return toOffer({ ...told, methods: paying.data }, chosenId);
    },
  };
}

function toOffer(
  { packages = [], status, profile, methods = [] }: Partial<Answers> = {},
  chosenId?: ChosenId,
) {
  const isSold = status?.topUpEnabled || status?.autoTopUpEnabled;
  return {
    status,
    balance: findBalance(profile),
    /** The cheapest first. */
    packages: isSold ? [...packages].sort((one, other) => one.price - other.price) : [],
    payment: findChosen(methods, chosenId) ?? methods.find((method) => method.default),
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
