import { PrivateChannels, PublicChannels, type ProfileSchema } from '@/platform/backend-client';

import { socket } from '../backend-client';
import { catchUp } from './catchUp';
import { PrivateChannelsService } from './PrivateChannelsService';
import { PublicChannelsService } from './PublicChannelsService';

socket.onReturn = catchUp;

export const BroadcastUpdatesService = {
  subscribeToPrivateChannels(userId: ProfileSchema['id']) {
    listen(socket.subscribeToPrivateChannel(PrivateChannels.User, userId), PrivateChannelsService);
  },

  subscribeToPublicChannels() {
    listen(socket.subscribeToChannel(PublicChannels.Locations), PublicChannelsService);
  },
};

type Channel = Record<string, (listener: never) => void>;

function listen(channel: Channel, listeners: object) {
  for (const [event, listener] of Object.entries(listeners)) channel[event]!(listener as never);
}
