/*
 * Ties the socket to the app state: it connects and subscribes while the app is active, and
 * disconnects when the app leaves that state, the profile changes or the component unmounts.
 */
import { useEffect } from 'react';

import type { ProfileSchema } from '@/platform/backend-client';

import { useAppState } from '../app-state/useAppState';
import { socket } from '../backend-client';
import { BroadcastUpdatesService } from './BroadcastUpdatesService';

/** Keeps the live connection while somebody looks at the app. */
export function useBroadcastUpdates(profileId?: ProfileSchema['id']) {
  const { currentAppState } = useAppState();

  useEffect(() => {
    if (currentAppState !== 'active') return;
    socket.connect();
    // Without a profile, the public channels are the only ones subscribed to.
    if (profileId) BroadcastUpdatesService.subscribeToPrivateChannels(profileId);
    BroadcastUpdatesService.subscribeToPublicChannels();
    return () => socket.disconnect();
  }, [currentAppState, profileId]);
}
