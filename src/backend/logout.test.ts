/** @jest-environment node */
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { startStore } from '@/core/start/startStore';

import { EmbeddedWebAppEndpoints } from './embedded-web-app';
import { FavoritesEndpoints } from './favourites';
import { InvoiceEndpoints } from './invoice/InvoiceEndpoints';
import { LocationEndpoints } from './locations';
import { PartnersEndpoints } from './partners';
import { PaymentsEndpoints } from './payments';
import { ProfileEndpoints } from './profile';
import { ReservationEndpoints } from './reservation';
import { RfIdEndpoints } from './rfid';
import { ScanQREndpoints } from './scan-qr';
import { SessionEndpoints } from './session';
import { SubscriptionsEndpoints } from './subscriptions';
import { TermsEndpoints } from './terms';
import { HistoryEndpoints, TopUpEndpoints, VouchersEndpoints } from './wallet';

const sessions = SessionEndpoints.endpoints;
const reservations = ReservationEndpoints.endpoints;
const subscriptions = SubscriptionsEndpoints.endpoints;

test('nothing that the backend told a driver is left for the next one', async () => {
  const { store, signIn, stop } = await startStore();
  const { dispatch, getState } = store;
  await signIn('full');
  await Promise.all<unknown>([
    dispatch(EmbeddedWebAppEndpoints.endpoints.getEmbeddedApps.initiate()),
    dispatch(FavoritesEndpoints.endpoints.getFavorites.initiate()),
    dispatch(FavoritesEndpoints.endpoints.getFavoritesLocations.initiate({ locations: {} })),
    dispatch(HistoryEndpoints.endpoints.getBalanceHistory.initiate()),
    dispatch(InvoiceEndpoints.endpoints.getInvoiceDetails.initiate()),
    dispatch(LocationEndpoints.endpoints.getLocationByEvseIdentifier.initiate('5001')),
    dispatch(PartnersEndpoints.endpoints.getPartners.initiate()),
    dispatch(PaymentsEndpoints.endpoints.getPaymentMethods.initiate()),
    dispatch(PaymentsEndpoints.endpoints.getPaymentMethodIntent.initiate()),
    dispatch(ProfileEndpoints.endpoints.getProfile.initiate()),
    dispatch(ProfileEndpoints.endpoints.getExportUrl.initiate()),
    dispatch(reservations.getActiveReservation.initiate()),
    dispatch(reservations.getReservationRestriction.initiate()),
    dispatch(reservations.getReservationQueueByEvseId.initiate('24')),
    dispatch(RfIdEndpoints.endpoints.getRfIdTags.initiate('rfid')),
    dispatch(RfIdEndpoints.endpoints.getRfIdTagBeingSetUp.initiate()),
    dispatch(ScanQREndpoints.endpoints.getPersonalChargePointExists.initiate('5001')),
    dispatch(sessions.getActiveSession.initiate()),
    dispatch(sessions.getSession.initiate(76)),
    dispatch(sessions.getProfileSessionHistory.initiate({})),
    dispatch(sessions.getProfileSessionStats.initiate({})),
    dispatch(sessions.checkCanSessionStart.initiate({ evseId: '11' })),
    dispatch(sessions.getAutochargeAuthorizationId.initiate()),
    dispatch(subscriptions.getSubscriptionSettings.initiate()),
    dispatch(subscriptions.getSubscriptionPlans.initiate()),
    dispatch(subscriptions.getCanUseChargingAllowance.initiate('11')),
    dispatch(subscriptions.getSubscriptionSessionHistory.initiate()),
    dispatch(subscriptions.getBillingHistory.initiate()),
    dispatch(TermsEndpoints.endpoints.getTerms.initiate()),
    dispatch(TopUpEndpoints.endpoints.getTopUpPackages.initiate()),
    dispatch(TopUpEndpoints.endpoints.getTopUpStatus.initiate()),
    dispatch(VouchersEndpoints.endpoints.getProfileVouchers.initiate()),
  ]);

  AuthenticationService.resetAppState(dispatch);
  const left = Object.values(getState().api.queries).map((entry) => entry!.endpointName);
  // The operator's own, for which the profile waited.
  expect(left).toEqual(['getSettings']);
  await stop();
});
