import { InvoiceEndpoints } from '@/backend/invoice/InvoiceEndpoints';
import { SubscriptionsEndpoints } from '@/backend/subscriptions';
import { TopUpEndpoints } from '@/backend/wallet';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { useSettings } from '@/core/settings/useSettings';

const { getAutoChargeSettings, getCurrency, getPriceFieldsFormatter } = SettingsEndpoints.endpoints;
const { getSubscriptionPlans, getSubscriptionSettings } = SubscriptionsEndpoints.endpoints;
const { getInvoiceDetails } = InvoiceEndpoints.endpoints;
const { getTopUpStatus } = TopUpEndpoints.endpoints;

/** Reads ahead what the account's screens show. They deal with failures themselves. */
export function useFetchRequiredInitialData() {
  const { features } = useSettings();
  const ifSignedIn = useIfSignedIn();
  const ifWithSubscriptions = useIfSignedIn(features?.subscriptions?.isEnabled);
  const ifWithAutoCharge = useIfSignedIn(features?.autoCharge?.isEnabled);

  getCurrency.useQuerySubscription();
  getTopUpStatus.useQuerySubscription(undefined, ifSignedIn);
  getInvoiceDetails.useQuerySubscription(undefined, ifSignedIn);
  getSubscriptionSettings.useQuerySubscription(undefined, ifWithSubscriptions);
  getSubscriptionPlans.useQuerySubscription(undefined, ifWithSubscriptions);
  getPriceFieldsFormatter.useQuerySubscription();
  getAutoChargeSettings.useQuerySubscription(undefined, ifWithAutoCharge);
}
