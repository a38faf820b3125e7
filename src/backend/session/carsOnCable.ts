import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import { Storage, StorageKeyEnum } from '@/core/storage';
import type { RootState } from '@/core/store';
import {
  EVSEStatusEnum,
  SessionStatusEnum,
  type ChargingSessionSchema,
  type EVSESchema,
  type Identifier,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { setLocations } from '../map/mapSlice';
import { hasSessionEnded, isWaiting } from './sessionStatus';

/** A charge of the driver's. Once it is over, the backend doesn't tell whose car is still there. */
export type CarOnCable = Pick<ChargingSessionSchema, 'id' | 'startedAt' | 'stoppedAt'> & {
  /** None in what an earlier version has stored. */
  status?: ChargingSessionSchema['status'];
  /** It was seen to have left. Its charge still tells that an earlier car of his has driven on. */
  isGone?: boolean;
  /** When the last of his charges began, and this one still ran: he has two cars. In milliseconds. */
  seenAt?: number;
};
/** By the `identifier` of the charge point: two cars can charge on one account. */
export type CarsOnCable = Record<string, CarOnCable>;

const KEY = StorageKeyEnum.CARS_ON_CABLE;

/** All that is new about his charges. */
export const hearOfCar = createAction<ChargingSessionSchema | null | undefined>('hearOfCar');
export const forgetCar = createAction<Identifier>('forgetCar');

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

/** The charges beside the one on show, as far as no end of them is known. */
export const selectOthers = ({ carsOnCable }: RootState, shownId?: Identifier) =>
  Object.values(carsOnCable).filter(
    ({ id, stoppedAt, isGone }) => !stoppedAt && !isGone && !isSameId(id, shownId),
  );

function findCars(cars: CarsOnCable, action: UnknownAction) {
  if (hearOfCar.match(action)) return putCar(action.payload, cars);
  if (forgetCar.match(action)) return keep(cars, ({ id }) => !isSameId(id, action.payload));
  if (!setLocations.match(action) || !Object.keys(cars).length) return cars;
  const evses = Object.values(action.payload.locations ?? {}).flatMap(({ zones }) =>
    zones.flatMap((zone) => zone.evses),
  );
  const isSeenWithout = (place: string, car: CarOnCable) => {
    const evse = evses.find(({ identifier }) => identifier === place);
    return !!car.startedAt && !!evse && hasLeft(car, evse);
  };
  const seen = Object.entries(cars).map(([place, car]) =>
    isSeenWithout(place, car) ? [place, { ...car, isGone: true }] : [place, car],
  );
  return copyWithStructuralSharing(cars, Object.fromEntries(seen)) as CarsOnCable;
}

function putCar(session: ChargingSessionSchema | null | undefined, cars: CarsOnCable) {
  if (!session || session.status === SessionStatusEnum.Unknown) return cars;
  const { id, evseId, status } = session;
  const last = cars[evseId];
  const known = isSameId(id, last?.id) ? last : undefined;
  const isAwaited = isWaiting(status);
  // An earlier one tells nothing of who is there, unless it goes on after a boost that came to nothing.
  const isEarlier = Number(id) < Number(last?.id);
  if (isEarlier && (hasSessionEnded(status) || !last?.stoppedAt)) return cars;
  // News can be late.
  if (known?.stoppedAt ? !hasSessionEnded(status) : known?.startedAt && isAwaited) return cars;
  const startedAt = isAwaited ? undefined : (session.startedAt ?? known?.startedAt);
  const car: CarOnCable = { id, status, startedAt, stoppedAt: known?.stoppedAt };
  if (hasSessionEnded(status)) car.stoppedAt ??= session.stoppedAt ?? new Date().toISOString();
  const all = { ...cars, [evseId]: car };
  // Whose charge runs is there, whatever was seen.
  if (car.stoppedAt) car.isGone = known?.isGone;
  else if (startedAt) car.seenAt = lastStart(all);
  const there = keep(all, (one) => !isPast(one, LONGEST_MEMORY));
  return copyWithStructuralSharing(cars, there) as CarsOnCable;
}

function keep(cars: CarsOnCable, isThere: (car: CarOnCable) => boolean) {
  const there = Object.entries(cars).filter(([, car]) => isThere(car));
  return there.length === Object.keys(cars).length ? cars : Object.fromEntries(there);
}

const DAY = 24 * 3_600_000;
const LONGEST_MEMORY = 30 * DAY;
/** Where the charge point names no start, only time tells. */
const LONGEST_STAY = DAY;
/** In milliseconds. The charge and its charge point needn't agree about the second. */
const SAME_START = 60_000;
const FREE = new Set<unknown>([EVSEStatusEnum.Available, EVSEStatusEnum.Reserved]);
const IN_USE = new Set<unknown>([
  EVSEStatusEnum.Charging,
  EVSEStatusEnum.Finishing,
  EVSEStatusEnum.Occupied,
  EVSEStatusEnum.Preparing,
  EVSEStatusEnum.SuspendedEV,
  EVSEStatusEnum.SuspendedEVSE,
]);

const timeOf = (date: string | null | undefined) => Date.parse(date ?? '');
const lastStart = (cars: CarsOnCable) =>
  Math.max(...Object.values(cars).map(({ startedAt }) => timeOf(startedAt) || 0));
const lastSeen = ({ startedAt, stoppedAt, seenAt }: CarOnCable) =>
  stoppedAt ? timeOf(stoppedAt) : (seenAt ?? timeOf(startedAt));
const isPast = (car: CarOnCable, age: number) => Date.now() - lastSeen(car) > age;

/** Nobody is there, or somebody who came later. */
const hasLeft = ({ startedAt }: CarOnCable, evse: Pick<EVSESchema, 'status' | 'startedAt'>) =>
  FREE.has(evse.status) || timeOf(evse.startedAt) - timeOf(startedAt) > SAME_START;

/** Who charges somewhere else after the end has driven on. A second car has begun before. */
const hasDrivenOn = (car: CarOnCable, cars: CarsOnCable) =>
  isPast(car, LONGEST_STAY) || lastStart(cars) > lastSeen(car);

/** The driver's car on that cable, though its charge is over or isn't the one on show. */
export function findOwnCar(
  evse: Pick<EVSESchema, 'identifier' | 'status' | 'startedAt'>,
  cars: CarsOnCable = {},
) {
  const car = cars[evse.identifier];
  if (!car?.startedAt || !IN_USE.has(evse.status) || hasLeft(car, evse)) return undefined;
  // The charge point names his charge, and may only be late to tell that it is over.
  if (evse.startedAt) return car;
  // What is over doesn't charge any more.
  const isOther = car.stoppedAt && evse.status !== EVSEStatusEnum.Finishing;
  return isOther || car.isGone || hasDrivenOn(car, cars) ? undefined : car;
}
