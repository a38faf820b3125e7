import { ProfileApiTag, ProfileEndpoints } from '@/backend/profile/ProfileEndpoints';
import { SessionApiTag, SessionEndpoints } from '@/backend/session/SessionEndpoints';
import { setActiveSessionEvseErrorCode } from '@/backend/session/sessionSlice';

import { api } from '../api';
import type { socket } from '../backend-client';
import { AuthStorage } from '../storage';
import { store } from '../store/store';

type Channel = ReturnType<typeof socket.subscribeToPrivateChannel>;
type Handlers = { [Event in keyof Channel]?: Parameters<Channel[Event]>[0] };

const { dispatch } = store;

/** What the events about the user change in the app. */
export const PrivateChannelsService: Handlers = {
  listenToSessionChanged({ session }) {
    const entry = { endpointName: 'getActiveSession', arg: undefined, value: { session } } as const;
    dispatch(SessionEndpoints.util.upsertQueryEntries([entry]));
  },

  listenToSessionEnded({ session }) {
    // A guest's login ends with the session. This run still needs it for the summary.
    if (AuthStorage.getIsAdHoc()) {
      AuthStorage.deleteAuthToken();
      AuthStorage.setIsAdHoc(false);
    }
    dispatch(
      SessionEndpoints.util.updateQueryData('getActiveSession', undefined, () => ({ session })),
    );
    dispatch(api.util.invalidateTags([ProfileApiTag.Profile]));
  },

  listenToBalanceChanged({ balance, currency }) {
    dispatch(
      ProfileEndpoints.util.updateQueryData('getProfile', undefined, (profile) => {
        profile.balances = [{ amount: balance, currencyId: currency.id }];
      }),
    );
    dispatch(api.util.invalidateTags(['GetBalanceHistory']));
  },

  listenToSessionStatusErrorCode({ error_code }) {
    dispatch(setActiveSessionEvseErrorCode(error_code));
  },

  listenToVerificationProfileComplete({ type }) {
    dispatch(
      ProfileEndpoints.util.updateQueryData('getProfile', undefined, (profile) => {
        profile[`${type}_verified_at`] = `${Date.now()}`;
      }),
    );
    dispatch(api.util.invalidateTags([SessionApiTag.CheckCanSessionStart]));
  },
};
