import { createAction, type UnknownAction } from '@reduxjs/toolkit';

import { Storage, StorageKeyEnum } from '@/core/storage';
import type { RootState } from '@/core/store';
import {
  EVSEStatusEnum,
  SessionStatusEnum,
  type ChargingSessionSchema,
  type EVSESchema,
} from '@/platform/backend-client';

import { setLocations } from '../map/mapSlice';
import { hasSessionEnded } from './sessionStatus';

/** The driver's last charge. Once it is over, the backend doesn't tell whose car is still there. */
export type CarOnCable = Pick<ChargingSessionSchema, 'evseId' | 'locationId' | 'startedAt'>;

const KEY = StorageKeyEnum.CAR_ON_CABLE;

/** All that is new about his charge. */
export const hearOfCar = createAction<ChargingSessionSchema | null | undefined>('hearOfCar');

/** Stored at once: the app may be closed before the charge ends, and stay so until he comes back. */
export function carOnCableReducer(
  car: CarOnCable | null = Storage.getRecord<CarOnCable>(KEY),
  action: UnknownAction,
) {
  const next = findCar(car, action);
  if (next !== car) Storage.set(KEY, next ?? undefined);
  return next;
}

export const selectCarOnCable = ({ carOnCable }: RootState) => carOnCable;

function findCar(car: CarOnCable | null, action: UnknownAction) {
  if (hearOfCar.match(action)) return toCar(action.payload, car);
  if (!car || !setLocations.match(action)) return car;
  const evse = action.payload.locations?.[car.locationId]?.zones
    .flatMap(({ evses }) => evses)
    .find(({ identifier }) => identifier === car.evseId);
  return evse && hasLeft(car, evse) ? null : car;
}

function toCar(session: ChargingSessionSchema | null | undefined, known: CarOnCable | null) {
  const isOver = !session || hasSessionEnded(session.status);
  if (isOver || session.status === SessionStatusEnum.Unknown) return known;
  const { evseId, locationId, startedAt } = session;
  const isKnown = known && known.evseId === evseId && known.startedAt === startedAt;
  return isKnown ? known : { evseId, locationId, startedAt };
}

const FREE = new Set<unknown>([EVSEStatusEnum.Available, EVSEStatusEnum.Reserved]);
/** In milliseconds. The charge and its charge point needn't agree about the second. */
const SAME_START = 60_000;

/** Nobody is there, or somebody who came later. */
const hasLeft = ({ startedAt }: CarOnCable, evse: EVSESchema) =>
  FREE.has(evse.status) ||
  Date.parse(evse.startedAt ?? '') - Date.parse(startedAt ?? '') > SAME_START;
