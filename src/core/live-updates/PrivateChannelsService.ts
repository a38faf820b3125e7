import { PaymentApiTag } from '@/backend/payments';
import { ProfileApiTag, ProfileEndpoints } from '@/backend/profile';
import { ReservationEndpoints } from '@/backend/reservation';
import { RfIdEndpoints } from '@/backend/rfid';
import {
  SessionApiTag,
  SessionEndpoints,
  setActiveSessionEvseErrorCode,
  showActiveSession,
} from '@/backend/session';
import { SubscriptionsEndpoints } from '@/backend/subscriptions';
import type { ProfileSchema } from '@/platform/backend-client';

import { api, isBeingRead, replaceAnswer } from '../api';
import type { socket } from '../backend-client';
import { AuthStorage } from '../storage';
import { store } from '../store/store';

type Channel = ReturnType<typeof socket.subscribeToPrivateChannel>;
type Handlers = { [Event in keyof Channel]: Parameters<Channel[Event]>[0] };

const { dispatch, getState } = store;
const sessions = SessionEndpoints.endpoints;
const reservations = ReservationEndpoints.endpoints;
const { getRfIdTagBeingSetUp } = RfIdEndpoints.endpoints;
const { getSubscriptionSettings } = SubscriptionsEndpoints.endpoints;

/** What the events about the user change in the app. */
export const PrivateChannelsService: Handlers = {
  listenToSessionChanged({ session }) {
    dispatch(showActiveSession({ session }));
  },

  listenToSessionEnded({ session }) {
    // A guest's login ends with the session. This run still needs it for the summary.
    if (AuthStorage.getIsAdHoc()) {
      AuthStorage.deleteAuthToken();
      AuthStorage.setIsAdHoc(false);
    }
    if (sessions.getActiveSession.select()(getState()).data) {
      dispatch(showActiveSession({ session }));
    }
    dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
  },

  listenToBalanceChanged({ balance, currency }) {
    changeProfile((profile) => {
      profile.balances = [{ amount: balance, currencyId: currency.id }];
    });
    dispatch(api.util.invalidateTags([PaymentApiTag.GetBalanceHistory]));
  },

  listenToSessionStatusErrorCode({ error_code }) {
    dispatch(setActiveSessionEvseErrorCode(error_code));
  },

  listenToVerificationProfileComplete({ type }) {
    changeProfile((profile) => {
      profile[`${type}_verified_at`] = `${Date.now()}`;
    });
    dispatch(api.util.invalidateTags([SessionApiTag.CheckCanSessionStart]));
  },

  listenToReservationChanged({ reservation }) {
    dispatch(replaceAnswer(reservations.getActiveReservation, undefined, { ...reservation }));
  },

  listenToReservationRestrictionLifted() {
    dispatch(replaceAnswer(reservations.getReservationRestriction, undefined, ''));
  },

  listenToRegisteredRfId({ rfidCard }) {
    dispatch(replaceAnswer(getRfIdTagBeingSetUp, undefined, rfidCard ?? { id: null }));
  },

  listenToSubscriptionUpdated({ updatedUserSubscription }) {
    dispatch(replaceAnswer(getSubscriptionSettings, undefined, updatedUserSubscription));
  },

  listenToAllSessionReceiptsAreIssued({ sessionId, receiptUrl }) {
    dispatch(replaceAnswer(sessions.getSessionReceiptBySessionId, String(sessionId), receiptUrl));
  },

  listenToAutochargeAuthorizationDetected(authorization) {
    dispatch(replaceAnswer(sessions.getAutochargeAuthorizationId, undefined, authorization));
  },
};

function changeProfile(change: (profile: ProfileSchema) => void) {
  dispatch(ProfileEndpoints.util.updateQueryData('getProfile', undefined, change));
  // A charge's end has the profile read, and is paid only then: that answer would be the older one.
  if (isBeingRead('getProfile', getState())) {
    dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
  }
}
