import { InvoiceEndpoints } from '@/backend/invoice/InvoiceEndpoints';
import { selectMapBoundaries } from '@/backend/map';
import { useHasRunningSession } from '@/backend/session';
import { SubscriptionsEndpoints } from '@/backend/subscriptions';
import { TopUpEndpoints } from '@/backend/wallet';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';

const { getAutoChargeSettings, getCurrency, getPriceFieldsFormatter } = SettingsEndpoints.endpoints;
const { getSubscriptionPlans, getSubscriptionSettings } = SubscriptionsEndpoints.endpoints;
const { getInvoiceDetails } = InvoiceEndpoints.endpoints;
const { getTopUpStatus } = TopUpEndpoints.endpoints;

/** Reads ahead what the account's screens show. They deal with failures themselves. */
export function useFetchRequiredInitialData() {
  const { features } = useSettings();
  // What only the menu shows comes after the first pins. Who is charging begins without them.
  const hasPins = useAppSelector((state) => selectMapBoundaries(state) !== null);
  const isDue = useHasRunningSession() || hasPins;
  const ifSignedIn = useIfSignedIn(isDue);
  const ifWithSubscriptions = useIfSignedIn(isDue, features?.subscriptions?.isEnabled);
  const ifWithAutoCharge = useIfSignedIn(isDue, features?.autoCharge?.isEnabled);

  getCurrency.useQuerySubscription();
  getTopUpStatus.useQuerySubscription(undefined, ifSignedIn);
  getInvoiceDetails.useQuerySubscription(undefined, ifSignedIn);
  getSubscriptionSettings.useQuerySubscription(undefined, ifWithSubscriptions);
  getSubscriptionPlans.useQuerySubscription(undefined, ifWithSubscriptions);
  getPriceFieldsFormatter.useQuerySubscription();
  getAutoChargeSettings.useQuerySubscription(undefined, ifWithAutoCharge);
}
