import { api, readAnew, readMissed } from '@/core/api';
import { selectHasUser } from '@/core/authentication/authenticationSlice';
import type { AppDispatch, RootState } from '@/core/store';

import { FavoritesApiTag } from '../favourites/FavoritesEndpoints';
import { InvoiceApiTag } from '../invoice/InvoiceEndpoints';
import { LocationApiTag } from '../locations/LocationEndpoints';
import { outdateMap } from '../map';
import { PaymentApiTag } from '../payments';
import { ProfileApiTag } from '../profile';
import { ReservationApiTag, ReservationEndpoints } from '../reservation';
import { RfIdApiTag } from '../rfid/RfIdEndpoints';
import { askForCharge, SessionApiTag } from '../session';
import { SubscriptionsApiTag } from '../subscriptions';
import { TariffsApiTag } from '../tariff';
import { selectIsConsentDue, TermsEndpoints } from '../terms';
import { TopUpApiTag, VoucherApiTag } from '../wallet';

const { getRunningQueryThunk } = ReservationEndpoints.util;
const { getTerms } = TermsEndpoints.endpoints;

/**
 * What is the driver's own and can change without this phone: by his card, his other phone, his bank, his
 * operator. What isn't here, the operator tells everybody: it is read with the next start.
 */
const own = {
  /** What he charges, pays and pays with, and whatever only an event tells. Also after a glance at another app. */
  now: [
    PaymentApiTag.GetBalanceHistory,
    PaymentApiTag.GetPayments,
    ProfileApiTag.Profile,
    RfIdApiTag.RfIdTags,
    SessionApiTag.GetSession,
    SubscriptionsApiTag.CanUseChargingAllowance,
    SubscriptionsApiTag.SubscriptionPlans,
    SubscriptionsApiTag.SubscriptionSettings,
    TopUpApiTag.GetTopUpPackages,
    TopUpApiTag.GetTopUpScaTransaction,
    TopUpApiTag.GetTopUpStatus,
  ],
  /** What changes by the day. */
  lists: [
    FavoritesApiTag.Favorites,
    InvoiceApiTag.GetInvoiceDetails,
    LocationApiTag.LocationByEvseIdentifier,
    ReservationApiTag.ReservationQueueByEvseId,
    ReservationApiTag.ReservationRestriction,
    SessionApiTag.GetProfileSessionHistory,
    SessionApiTag.GetProfileSessionStats,
    // Of a refusal that is at once: what he owed may be paid.
    SessionApiTag.CheckCanSessionStart,
    SubscriptionsApiTag.GetSubscriptionHistory,
    SubscriptionsApiTag.GetSubscriptionSessionHistory,
    TariffsApiTag.TariffPricePeriods,
    TariffsApiTag.TariffTouPricePeriods,
    VoucherApiTag.ProfileVouchers,
  ],
};

/** In milliseconds. */
const AGE_OF_LISTS = 3 * 60_000;

/** Learns what has happened while no events came: at once what is on the screen, the rest when it is shown. */
export const catchUp = () => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(outdateMap());
  if (!selectHasUser(getState())) return;
  // Wherever the driver is, the app shows that he charges, or that a charge point is kept for him.
  const askForBoth = () => {
    dispatch(askForCharge());
    dispatch(askForReservation());
  };
  askForBoth();
  // What he has pressed before may be answered only now, with how things stood then.
  const pressed = dispatch(api.util.getRunningMutationsThunk());
  if (pressed.length) void Promise.allSettled(pressed).then(askForBoth);
  dispatch(readMissed(own.now));
  dispatch(readMissed(own.lists, { age: AGE_OF_LISTS }));
  // New terms wait for the next start, but what he has accepted elsewhere isn't asked for again.
  if (selectIsConsentDue(getState())) void readAnew(getTerms, undefined, dispatch).catch(() => {});
  // He may have chosen another language.
  dispatch(readMissed([ProfileApiTag.Profile], { age: AGE_OF_LISTS, isUrgent: true }));
};

export const askForReservation = () => (dispatch: AppDispatch) => {
  const ask = () => dispatch(readMissed([ReservationApiTag.ActiveReservation], { isUrgent: true }));
  ask();
  // Until it has its first answer the cache doesn't know what that is of. It may still fail, or be old.
  void dispatch(getRunningQueryThunk('getActiveReservation', undefined))?.then(ask);
};
