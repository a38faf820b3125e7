import { useEffect, useEffectEvent } from 'react';

import { selectHasUser } from '@/core/authentication/authenticationSlice';
import { socket } from '@/core/backend-client';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';

import { ReservationEndpoints, whenKept } from '../reservation';
import {
  hasSessionEnded,
  selectGuestCharge,
  selectIsChargeLost,
  SessionEndpoints,
} from '../session';
import { askForCharge, askForReservation } from './catchUp';

/** In milliseconds. */
const ASK_AGAIN = 5000;

const selectCharge = SessionEndpoints.endpoints.getActiveSession.select();
const selectReservation = ReservationEndpoints.endpoints.getActiveReservation.select();

/** The charge couldn't be read, or a guest has heard nothing of the one that he has asked for. */
function isUnknown(state: RootState) {
  const guestCharge = selectGuestCharge(state);
  return selectIsChargeLost(state) || (!!guestCharge && guestCharge.sessionId === undefined);
}

function isCharging(state: RootState) {
  const { session } = selectCharge(state).data ?? {};
  return selectHasUser(state) && !!session && !hasSessionEnded(session.status);
}

function isReserving(state: RootState) {
  const { data } = selectReservation(state);
  return selectHasUser(state) && !!whenKept({ id: data?.evseId }, data);
}

/**
 * Events tell how a charge and a reservation go on. Where none get through, as in some hotels' networks, they are
 * asked for every now and then. Gives the function that asks for a charge that is under way.
 */
export function useChargeWithoutEvents(isActive: boolean) {
  const dispatch = useAppDispatch();
  const isLost = useAppSelector(isUnknown);
  const hasCharge = useAppSelector(isCharging);
  const hasReservation = useAppSelector(isReserving);

  const askForOpenCharge = () => {
    if (isLost || hasCharge) dispatch(askForCharge());
  };
  const ask = useEffectEvent(() => {
    if (socket.isStanding && !isLost) return;
    askForOpenCharge();
    if (hasReservation) dispatch(askForReservation());
  });
  const isDue = isActive && (isLost || hasCharge || hasReservation);
  useEffect(() => {
    if (!isDue) return;
    const timer = setInterval(() => ask(), ASK_AGAIN);
    return () => clearInterval(timer);
  }, [isDue]);

  return askForOpenCharge;
}
