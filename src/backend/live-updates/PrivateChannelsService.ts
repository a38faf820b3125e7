import { api, replaceAnswer } from '@/core/api';
import type { socket } from '@/core/backend-client';

import { PaymentApiTag } from '../payments';
import { changeProfile, ProfileApiTag } from '../profile';
import { ReservationEndpoints, showReservation } from '../reservation';
import { RfIdApiTag, RfIdEndpoints } from '../rfid/RfIdEndpoints';
import {
  SessionApiTag,
  SessionEndpoints,
  setActiveSessionEvseErrorCode,
  takeNews,
  showEnd,
} from '../session';
import { showSubscription } from '../subscriptions';
import { TopUpApiTag } from '../wallet';
import type { ChangesOf } from './ChangesOf';

const sessions = SessionEndpoints.endpoints;
const reservations = ReservationEndpoints.endpoints;
const { getRfIdTagBeingSetUp } = RfIdEndpoints.endpoints;

/** What the events about the user change in the app. */
export const PrivateChannelsService: ChangesOf<typeof socket.subscribeToPrivateChannel> = {
  listenToSessionChanged:
    ({ session }) =>
    (dispatch) => {
      dispatch(takeNews({ session }));
      dispatch(showEnd(session));
    },

  listenToSessionEnded:
    ({ session }) =>
    (dispatch, getState) => {
      if (sessions.getActiveSession.select()(getState()).data) {
        dispatch(takeNews({ session }));
      }
      dispatch(showEnd(session));
      dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
    },

  listenToBalanceChanged:
    ({ balance, currency }) =>
    (dispatch) => {
      dispatch(changeProfile({ balances: [{ amount: balance, currencyId: currency.id }] }));
      // It may be a top-up that he has agreed to in his bank's own app.
      const changed = [PaymentApiTag.GetBalanceHistory, TopUpApiTag.GetTopUpScaTransaction];
      dispatch(api.util.invalidateTags(changed));
    },

  listenToSessionStatusErrorCode: ({ error_code }) => setActiveSessionEvseErrorCode(error_code),

  listenToVerificationProfileComplete:
    ({ type }) =>
    (dispatch) => {
      dispatch(changeProfile({ [`${type}_verified_at`]: `${Date.now()}` }));
      dispatch(api.util.invalidateTags([SessionApiTag.CheckCanSessionStart]));
    },

  listenToReservationChanged: ({ reservation }) => showReservation({ ...reservation }),

  listenToReservationRestrictionLifted: () =>
    replaceAnswer(reservations.getReservationRestriction, undefined, ''),

  listenToRegisteredRfId: ({ rfidCard }) =>
    replaceAnswer(getRfIdTagBeingSetUp, undefined, rfidCard ?? { id: null }),

  listenToSubscriptionUpdated: ({ updatedUserSubscription }) =>
    showSubscription(updatedUserSubscription ?? null),

  listenToAllSessionReceiptsAreIssued: ({ sessionId, receiptUrl }) =>
    replaceAnswer(sessions.getSessionReceiptBySessionId, String(sessionId), receiptUrl),

  listenToAutochargeAuthorizationDetected: (authorization) => (dispatch) => {
    dispatch(replaceAnswer(sessions.getAutochargeAuthorizationId, undefined, authorization));
    // The vehicle has just come onto the account.
    dispatch(api.util.invalidateTags([RfIdApiTag.RfIdTags]));
  },
};
