import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { mobileSDK } from '@/core/backend-client';
import type { RootState } from '@/core/store';
import type {
  ChargingSessionSchema,
  Identifier,
  SessionStartSchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { evseMatcher } from '../map/getEvse';
import { selectLocations } from '../map/mapSlice';
import { blameMethod } from '../payments/blameMethod';
import { askForCharge, readActive, selectShown, showActiveSession } from './activeCharge';
import { hasSessionEnded } from './sessionStatus';

type Session = ChargingSessionSchema | null | undefined;

/** At a charge point that goes by its `id`: only the backend wants that as a number. */
export type SessionStart = Omit<SessionStartSchema, 'evseId'> & { evseId: Identifier };

/** The start of a charge, and how it is found where its answer gets lost. */
export function startCharge(wanted: SessionStart, cache: BaseQueryApi) {
  const getState = cache.getState as () => RootState;
  const shownId = selectShown(getState())?.id;
  return {
    once: `start at ${wanted.evseId}`,
    write: async (): Promise<Session> => {
      const payload = { ...wanted, evseId: Number(wanted.evseId) };
      const answer = mobileSDK.sessions().createSessionStart(payload);
      const { session } = await blameMethod(answer, wanted.paymentMethodId, cache);
      if (!session) return readStarted(cache);
      // On the same cable it ends the one before: that is a boost.
      const isBoost = session.evseId === selectShown(getState())?.evseId;
      // Nobody waits until it is known whether the one before goes on elsewhere.
      void cache.dispatch(
        showActiveSession({ session }, isBoost || hasSessionEnded(session.status)),
      );
      return session;
    },
    read: () => readStarted(cache),
    find: (session: Session) =>
      !isSameId(session?.id, shownId) &&
      !hasSessionEnded(session?.status) &&
      isAt(wanted.evseId, session, getState()) &&
      isAsWanted(wanted, session) &&
      session,
  };
}

async function readStarted(cache: BaseQueryApi): Promise<Session> {
  try {
    return (await readActive(cache)).session;
  } catch (failure) {
    // It may run all the same: the cache knows then that it has to be asked for until somebody answers.
    void cache.dispatch(askForCharge());
    throw failure;
  }
}

/** Whether a session may be one at that charge point: it names what drivers read on it. */
function isAt(evseId: Identifier, session: Session, state: RootState) {
  const evse = Object.values(selectLocations(state) ?? {})
    .flatMap(({ zones }) => zones.flatMap(({ evses }) => evses))
    .find(({ id }) => isSameId(id, evseId));
  return !evse || evseMatcher(evse, session?.evseId);
}

/** He may have begun another there in another way, as by card. */
function isAsWanted({ smartCharging, paymentMethodId }: SessionStart, session: Session) {
  const paidBy = session?.paymentMethodId;
  const isPaidAsWanted = !paidBy || !paymentMethodId || isSameId(paidBy, paymentMethodId);
  return isPaidAsWanted && (session?.smartCharging?.mode ?? undefined) === smartCharging?.mode;
}
