import { PaymentsEndpoints } from '@/backend/payments/PaymentsEndpoints';
import { ProfileEndpoints } from '@/backend/profile/ProfileEndpoints';
import { afresh } from '@/core/api';
import type { AppDispatch } from '@/core/store';

const { getProfile } = ProfileEndpoints.endpoints;
const { getPaymentMethods } = PaymentsEndpoints.endpoints;

/** What decides whether a user has something to set up first. */
export const readAccount = () => async (dispatch: AppDispatch) => {
  const profile = await dispatch(getProfile.initiate(undefined, afresh)).unwrap();
  const paymentMethods = await dispatch(getPaymentMethods.initiate(undefined, afresh)).unwrap();
  return { profile, paymentMethods };
};
