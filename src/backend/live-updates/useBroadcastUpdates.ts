import { bindActionCreators } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useRef } from 'react';

import { selectIsOffline } from '@/core/app-state/offlineSlice';
import { useAppState } from '@/core/app-state/useAppState';
import { socket } from '@/core/backend-client';
import { useAppDispatch, useAppSelector, type AppDispatch } from '@/core/store';
import { PrivateChannels, PublicChannels, type ProfileSchema } from '@/platform/backend-client';

import { outdateLocations } from '../map';
import { catchUp } from './catchUp';
import { PrivateChannelsService } from './PrivateChannelsService';
import { PublicChannelsService } from './PublicChannelsService';
import { useChargeWithoutEvents } from './useChargeWithoutEvents';

type ProfileId = ProfileSchema['id'];

/** In milliseconds. A connection that takes longer isn't waited for: some networks let none through. */
const PATIENCE = 1000;

/** Keeps the live connection while somebody looks at the app, and learns what has happened without it. */
export function useBroadcastUpdates(profileId?: ProfileId) {
  const dispatch = useAppDispatch();
  const { currentAppState, returns } = useAppState();
  const isActive = currentAppState === 'active';
  const isOffline = useAppSelector(selectIsOffline);
  const hasMissed = useRef(false);
  const askForOpenCharge = useChargeWithoutEvents(isActive);

  const handleStand = useEffectEvent((isReturn: boolean) => {
    if (isReturn || hasMissed.current) dispatch(catchUp());
    else {
      // They may have changed since they were read with the start.
      askForOpenCharge();
      dispatch(outdateLocations());
    }
    hasMissed.current = false;
  });

  useEffect(() => {
    hasMissed.current = returns > 0;
  }, [returns]);

  useEffect(() => {
    if (!isActive) return;
    const timer = setTimeout(() => {
      if (hasMissed.current) dispatch(catchUp());
      hasMissed.current = true;
    }, PATIENCE);
    const stop = listenToBackend(dispatch, profileId, (isReturn) => {
      clearTimeout(timer);
      handleStand(isReturn);
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [isActive, returns, dispatch, profileId]);

  const handleConnection = useEffectEvent(() => {
    // The live connection may be back before the phone has seen that it is online.
    if (isActive && !isOffline && hasMissed.current) dispatch(catchUp());
    if (isActive) hasMissed.current = isOffline;
  });
  useEffect(() => handleConnection(), [isOffline]);
}

/** Gives the function that ends it. `onStand` is told whether events came before, and then no longer. */
export function listenToBackend(
  dispatch: AppDispatch,
  profileId?: ProfileId,
  onStand: (isReturn: boolean) => void = (isReturn) => isReturn && dispatch(catchUp()),
) {
  let hasStood = false;
  socket.onStand = () => {
    onStand(hasStood);
    hasStood = true;
  };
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
