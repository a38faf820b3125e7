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
import { askForCharge, readActive, selectShown, takeNews } from './activeCharge';
import { selectCarsOnCable } from './charges';
import { hasSessionEnded } from './sessionStatus';

type Session = ChargingSessionSchema | null | undefined;

/** At a charge point that goes by its `id`: only the backend wants that as a number. */
export type SessionStart = Omit<SessionStartSchema, 'evseId'> & { evseId: Identifier };

/** The start of a charge, and how it is found where its answer gets lost. */
export function startCharge(wanted: SessionStart, cache: BaseQueryApi) {
  const getState = cache.getState as () => RootState;
  const earlier = [selectShown(getState()), ...Object.values(selectCarsOnCable(getState()))];
  const find = (told: Session[]) =>
    told.find(
      (session) =>
        session &&
        !hasSessionEnded(session.status) &&
        !earlier.some((one) => isSameId(one?.id, session.id)) &&
        isAt(wanted.evseId, session, getState()) &&
        isAsWanted(wanted, session),
    );
  return {
    once: `start at ${wanted.evseId}`,
    write: async (): Promise<Session> => {
      const payload = { ...wanted, evseId: Number(wanted.evseId) };
      const answer = mobileSDK.sessions().createSessionStart(payload);
      const { session } = await blameMethod(answer, wanted.paymentMethodId, cache);
      if (!session) return find(await readCharges(cache));
      // The one before on the same cable has ended with it, and gives way at once.
      const isOnSameCable = session.evseId === selectShown(getState())?.evseId;
      // Nobody waits until it is known whether the one before goes on elsewhere.
      void cache.dispatch(takeNews({ session }, isOnSameCable || hasSessionEnded(session.status)));
      return session;
    },
    read: () => readCharges(cache),
    find,
  };
}

async function readCharges(cache: BaseQueryApi): Promise<Session[]> {
  try {
    const { session, named } = await readActive(cache);
    return [session, named];
  } catch (failure) {
    // It may run all the same: the cache knows then that it has to be asked for until somebody answers.
    void cache.dispatch(askForCharge());
    throw failure;
  }
}

/** Whether a session may be one at that charge point: it names what drivers read on it. */
function isAt(evseId: Identifier, session: ChargingSessionSchema, state: RootState) {
  const evse = Object.values(selectLocations(state) ?? {})
    .flatMap(({ zones }) => zones.flatMap(({ evses }) => evses))
    .find(({ id }) => isSameId(id, evseId));
  return !evse || evseMatcher(evse, session.evseId);
}

/** He may have begun another there in another way, as by card. */
function isAsWanted(
  { smartCharging, paymentMethodId }: SessionStart,
  session: ChargingSessionSchema,
) {
  const paidBy = session.paymentMethodId;
  const isPaidAsWanted = !paidBy || !paymentMethodId || isSameId(paidBy, paymentMethodId);
  return isPaidAsWanted && (session.smartCharging?.mode ?? undefined) === smartCharging?.mode;
}
