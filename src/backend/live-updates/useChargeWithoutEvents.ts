import { useEffect, useEffectEvent } from 'react';

import { readMissed } from '@/core/api';
import { selectHasUser } from '@/core/authentication/authenticationSlice';
import { socket } from '@/core/backend-client';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';
import { PaymentStatusEnum } from '@/platform/backend-client';

import { outdateMap } from '../map';
import { ReservationEndpoints, whenKept } from '../reservation';
import {
  askForCharge,
  hasSessionEnded,
  selectGuestCharge,
  selectIsChargeLost,
  SessionApiTag,
  SessionEndpoints,
} from '../session';
import { askForReservation } from './catchUp';

/** In milliseconds. */
const ASK_AGAIN = 5000;

const { getActiveSession, getSession } = SessionEndpoints.endpoints;
const selectCharge = getActiveSession.select();
const selectReservation = ReservationEndpoints.endpoints.getActiveReservation.select();

/** A charge couldn't be read, or a guest has heard nothing of the one that he has asked for. */
function isUnknown(state: RootState) {
  const guestCharge = selectGuestCharge(state);
  const isUnheard = !!guestCharge && guestCharge.sessionId === undefined;
  return selectIsChargeLost(state) || isUnheard;
}

function isCharging(state: RootState) {
  const { session } = selectCharge(state).data ?? {};
  return selectHasUser(state) && !!session && !hasSessionEnded(session.status);
}

/** The bank is at work on what the last charge has cost, and its summary was opened. */
function isPaying(state: RootState) {
  const { session } = selectCharge(state).data ?? {};
  const summary = session && getSession.select(session.id)(state).data;
  return selectHasUser(state) && summary?.paymentStatus === PaymentStatusEnum.Pending;
}

function isReserving(state: RootState) {
  const { data } = selectReservation(state);
  return selectHasUser(state) && !!whenKept({ id: data?.evseId }, data);
}

/**
 * Events tell how a charge, its payment and a reservation go on. Where none get through, as in some hotels' networks,
 * they are asked for every now and then. Gives the function that asks for a charge that is under way.
 */
export function useChargeWithoutEvents(isActive: boolean) {
  const dispatch = useAppDispatch();
  const isLost = useAppSelector(isUnknown);
  const hasCharge = useAppSelector(isCharging);
  const hasPayment = useAppSelector(isPaying);
  const hasReservation = useAppSelector(isReserving);

  const askForOpenCharge = () => {
    if (isLost || hasCharge) dispatch(askForCharge());
  };
  const ask = useEffectEvent(() => {
    if (socket.isStanding && !isLost) return;
    askForOpenCharge();
    if (hasPayment) dispatch(readMissed([SessionApiTag.GetSession]));
    if (!hasReservation) return;
    dispatch(askForReservation());
    // Its charge point tells when his turn has come.
    dispatch(outdateMap());
  });
  const askWhoIsThere = useEffectEvent(() => {
    if (!socket.isStanding) dispatch(outdateMap());
  });
  // At the end the charge point is free again, or another driver's.
  useEffect(() => (hasCharge ? () => askWhoIsThere() : undefined), [hasCharge]);
  useEffect(() => (hasReservation ? () => askWhoIsThere() : undefined), [hasReservation]);
  const isDue = isActive && (isLost || hasCharge || hasPayment || hasReservation);
  useEffect(() => {
    if (!isDue) return;
    const timer = setInterval(() => ask(), ASK_AGAIN);
    return () => clearInterval(timer);
  }, [isDue]);

  return askForOpenCharge;
}
