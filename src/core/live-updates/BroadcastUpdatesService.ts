import { PrivateChannels, type ProfileSchema } from '@/platform/backend-client';

import { socket } from '../backend-client';
import { PrivateChannelsService } from './PrivateChannelsService';

export const BroadcastUpdatesService = {
  subscribeToPrivateChannels(userId: ProfileSchema['id']) {
    const channel = socket.subscribeToPrivateChannel(PrivateChannels.User, userId);
    for (const [event, listener] of Object.entries(PrivateChannelsService)) {
      channel[event as keyof typeof channel](listener as never);
    }
  },
};
