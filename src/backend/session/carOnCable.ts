import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import { Storage, StorageKeyEnum } from '@/core/storage';
import type { RootState } from '@/core/store';
import {
  EVSEStatusEnum,
  SessionStatusEnum,
  type ChargingSessionSchema,
  type EVSESchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { setLocations } from '../map/mapSlice';
import { hasSessionEnded } from './sessionStatus';

/** A charge of the driver's. Once it is over, the backend doesn't tell whose car is still there. */
export type CarOnCable = Pick<ChargingSessionSchema, 'id' | 'evseId' | 'startedAt' | 'stoppedAt'>;
/** By the `identifier` of the charge point: two cars can charge on one account. */
type CarsOnCable = Record<string, CarOnCable>;

const KEY = StorageKeyEnum.CAR_ON_CABLE;

/** All that is new about his charge. */
export const hearOfCar = createAction<ChargingSessionSchema | null | undefined>('hearOfCar');

/** Stored at once: the app may be closed before the charge ends, and stay so until he comes back. */
export function carsOnCableReducer(
  cars: CarsOnCable = Storage.getRecord<CarsOnCable>(KEY) ?? {},
  action: UnknownAction,
) {
  const next = findCars(cars, action);
  if (next !== cars) Storage.set(KEY, next);
  return next;
}

export const selectCarsOnCable = ({ carsOnCable }: RootState) => carsOnCable;

/** A charge whose end isn't known. */
export const selectUnendedId = ({ carsOnCable }: RootState) =>
  Object.values(carsOnCable).find(({ stoppedAt }) => !stoppedAt)?.id;

function findCars(cars: CarsOnCable, action: UnknownAction) {
  if (hearOfCar.match(action)) return putCar(action.payload, cars);
  if (!setLocations.match(action) || !Object.keys(cars).length) return cars;
  const evses = Object.values(action.payload.locations ?? {}).flatMap(({ zones }) =>
    zones.flatMap((zone) => zone.evses),
  );
  return keep(cars, (car) => {
    const evse = evses.find(({ identifier }) => identifier === car.evseId);
    return !car.startedAt || !evse || !hasLeft(car, evse);
  });
}

function putCar(session: ChargingSessionSchema | null | undefined, cars: CarsOnCable) {
  if (!session || session.status === SessionStatusEnum.Unknown) return cars;
  const { id, evseId, startedAt, stoppedAt, status } = session;
  if (hasSessionEnded(status)) {
    // An end brings no car, nor one back that has left.
    if (!isSameId(id, cars[evseId]?.id)) return cars;
    // The charge has waited in vain.
    if (!startedAt) return keep(cars, (car) => car.evseId !== evseId);
  }
  const all = { ...cars, [evseId]: { id, evseId, startedAt, stoppedAt } };
  // Who charges again after the end has driven on. A second car has begun before.
  const hasDrivenOn = (car: CarOnCable) =>
    Object.values(all).some(
      (other) =>
        other !== car && Date.parse(other.startedAt ?? '') > Date.parse(car.stoppedAt ?? ''),
    );
  const there = keep(all, (car) => !hasDrivenOn(car));
  return copyWithStructuralSharing(cars, there) as CarsOnCable;
}

function keep(cars: CarsOnCable, isThere: (car: CarOnCable) => boolean): CarsOnCable {
  const there = Object.entries(cars).filter(([, car]) => isThere(car));
  return there.length === Object.keys(cars).length ? cars : Object.fromEntries(there);
}

const FREE = new Set<unknown>([EVSEStatusEnum.Available, EVSEStatusEnum.Reserved]);
/** In milliseconds. The charge and its charge point needn't agree about the second. */
const SAME_START = 60_000;
/** In milliseconds. A charge point may say nothing of a charge that is over: then only time tells. */
const LONGEST_STAY = 24 * 3_600_000;

/** Nobody is there, or somebody who came later. */
function hasLeft({ startedAt, stoppedAt }: CarOnCable, evse: EVSESchema) {
  if (FREE.has(evse.status)) return true;
  if (evse.startedAt) return Date.parse(evse.startedAt) - Date.parse(startedAt ?? '') > SAME_START;
  return Date.now() - Date.parse(stoppedAt ?? '') > LONGEST_STAY;
}
