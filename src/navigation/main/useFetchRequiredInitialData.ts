import { InvoiceEndpoints } from '@/backend/invoice/InvoiceEndpoints';
import { SubscriptionsEndpoints } from '@/backend/subscriptions';
import { TopUpEndpoints } from '@/backend/wallet';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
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
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isGuest = { skip: !isAuthenticated };
  const isWithoutSubscriptions = { skip: !isAuthenticated || !features?.subscriptions?.isEnabled };
  const isWithoutAutoCharge = { skip: !isAuthenticated || !features?.autoCharge?.isEnabled };

  getCurrency.useQuerySubscription();
  getTopUpStatus.useQuerySubscription(undefined, isGuest);
  getInvoiceDetails.useQuerySubscription(undefined, isGuest);
  getSubscriptionSettings.useQuerySubscription(undefined, isWithoutSubscriptions);
  getSubscriptionPlans.useQuerySubscription(undefined, isWithoutSubscriptions);
  getPriceFieldsFormatter.useQuerySubscription();
  getAutoChargeSettings.useQuerySubscription(undefined, isWithoutAutoCharge);
}
