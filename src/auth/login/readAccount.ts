/*
 * Two thunks read the data of a user from the backend, one request after the other. As unwrap
 * throws, the first failure rejects the thunk and the request after it isn't sent. readAccount
 * hands its answers back, while readSettingsOfUser returns nothing and only fills the cache of the
 * endpoints.
 */
import { InvoiceEndpoints } from '@/backend/invoice/InvoiceEndpoints';
import { PaymentsEndpoints } from '@/backend/payments/PaymentsEndpoints';
import { ProfileEndpoints } from '@/backend/profile/ProfileEndpoints';
import { afresh } from '@/core/api';
import { OperatorStorage } from '@/core/operator-setup/OperatorStorage';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import type { AppDispatch } from '@/core/store';

const { getInvoiceDetails } = InvoiceEndpoints.endpoints;
const { getProfile } = ProfileEndpoints.endpoints;
const { getPaymentMethods } = PaymentsEndpoints.endpoints;
const { getSettings } = SettingsEndpoints.endpoints;

/** What decides whether a user has something to set up first. */
export const readAccount = () => async (dispatch: AppDispatch) => {
  const profile = await dispatch(getProfile.initiate(undefined, afresh)).unwrap();
  const paymentMethods = await dispatch(getPaymentMethods.initiate(undefined, afresh)).unwrap();
  return { profile, paymentMethods };
};

/** What the app needs soon after it has opened. */
export const readSettingsOfUser = () => async (dispatch: AppDispatch) => {
  // A country that isn't stored comes as null, and the query argument has to be undefined then.
  const country = OperatorStorage.getOperatorCountry() ?? undefined;
  await dispatch(getSettings.initiate(country, afresh)).unwrap();
  await dispatch(getInvoiceDetails.initiate(undefined, afresh)).unwrap();
};
