import { bindActionCreators } from '@reduxjs/toolkit';
import { useEffect } from 'react';

import { api } from '@/core/api';
import { useAppState } from '@/core/app-state/useAppState';
import { socket } from '@/core/backend-client';
import { useAppDispatch, type AppDispatch, type RootState } from '@/core/store';
import { PrivateChannels, PublicChannels, type ProfileSchema } from '@/platform/backend-client';

import { fetchLocations, outdatePins, selectLocations, toIdsPayload } from '../map';
import { ReservationApiTag } from '../reservation';
import { RfIdApiTag } from '../rfid/RfIdEndpoints';
import { PrivateChannelsService } from './PrivateChannelsService';
import { PublicChannelsService } from './PublicChannelsService';

type ProfileId = ProfileSchema['id'];

/** Keeps the live connection while somebody looks at the app. */
export function useBroadcastUpdates(profileId?: ProfileId) {
  const dispatch = useAppDispatch();
  const { currentAppState } = useAppState();

  useEffect(() => {
    if (currentAppState === 'active') return listenToBackend(dispatch, profileId);
  }, [currentAppState, dispatch, profileId]);
}

/** Gives the function that ends it. */
export function listenToBackend(dispatch: AppDispatch, profileId?: ProfileId) {
  socket.onReturn = () => dispatch(catchUp());
  socket.connect();
  if (profileId) {
    const user = socket.subscribeToPrivateChannel(PrivateChannels.User, profileId);
    listen(user, bindActionCreators(PrivateChannelsService, dispatch));
  }
  const locations = socket.subscribeToChannel(PublicChannels.Locations);
  listen(locations, bindActionCreators(PublicChannelsService, dispatch));
  return () => socket.disconnect();
}

type Channel = Record<string, (listener: never) => void>;

function listen(channel: Channel, listeners: object) {
  for (const [event, listener] of Object.entries(listeners)) channel[event]!(listener as never);
}

/**
 * Reads again what events may have changed while the connection was lost: a charger that has become
 * free is kept for who queues for it, but not for long, and one may have read a new card.
 */
const catchUp = () => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(api.util.invalidateTags([ReservationApiTag.ActiveReservation, RfIdApiTag.RfIdTags]));
  dispatch(outdatePins());
  const ids = Object.keys(selectLocations(getState()) ?? {});
  if (ids.length) void dispatch(fetchLocations({ locations: toIdsPayload(ids) }));
};
