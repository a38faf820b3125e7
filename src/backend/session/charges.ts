import { createAction, createSelector, type UnknownAction } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import { setIsAdHoc } from '@/core/authentication/authenticationSlice';
import { Storage, StorageKeyEnum } from '@/core/storage';
import type { RootState } from '@/core/store';
import { createFieldReducer } from '@/core/store/createFieldReducer';
import {
  EVSEStatusEnum,
  type ChargingSessionSchema,
  type Coded,
  type EvseErrorCodeEnum,
  type EvseIdentifier,
  type EVSESchema,
  type Identifier,
  type LocationSchema,
} from '@/platform/backend-client';

import { isSameId } from '../isSameId';
import { setLocations } from '../map/mapSlice';
import { readGuestCharge, setGuestCharge, setRefusedCardId, type GuestCharge } from './guestCharge';
import { hasSessionEnded, isUnknown, isWaiting } from './sessionStatus';

export type CarOnCable = Pick<ChargingSessionSchema, 'id' | 'status' | 'startedAt'> & {
  /** The charge point was free again. */
  hasLeft?: boolean;
};
/** His last charge at each charge point. */
export type CarsOnCable = Record<EvseIdentifier, CarOnCable>;
type Car = CarOnCable & { evseId: EvseIdentifier };

/** What the backend can't be asked about his charges. */
export interface Charges {
  /**
   * The last one at each charge point is stored: once it is over, nobody else tells whose car is still there. The ones
   * before it show which news are late.
   */
  cars: Car[];
  /** What the charger reports about the one on show. */
  errorCode?: Coded<EvseErrorCodeEnum>;
  /** Stored. */
  guestCharge?: GuestCharge;
  /** With which the last guest could not charge. */
  refusedCardId?: number;
}

export const rememberCharge = createAction<ChargingSessionSchema>('rememberCharge');
export const forgetCharge = createAction<Identifier>('forgetCharge');
export const setActiveSessionEvseErrorCode = createAction<Charges['errorCode']>('setErrorCode');

const { CARS_ON_CABLE } = StorageKeyEnum;
const setField = createFieldReducer<Charges>(
  () => ({
    cars: Object.values(Storage.getRecord<Record<EvseIdentifier, Car>>(CARS_ON_CABLE) ?? {}),
    guestCharge: readGuestCharge(),
  }),
  {
    errorCode: setActiveSessionEvseErrorCode,
    guestCharge: setGuestCharge,
    refusedCardId: setRefusedCardId,
  },
);

export function chargesReducer(last: Charges | undefined, action: UnknownAction): Charges {
  const charges = setField(last, action);
  // The guest's car may still be on the cable.
  if (setIsAdHoc.match(action) && !action.payload) return { cars: charges.cars };
  const cars = copyWithStructuralSharing(charges.cars, changeCars(charges.cars, action));
  if (cars === charges.cars) return charges;
  // At once: the app may be closed before the car comes, and stay so until he comes back.
  Storage.set(CARS_ON_CABLE, toCarsOnCable(cars));
  return { ...charges, cars };
}

function changeCars(cars: Car[], action: UnknownAction): Car[] {
  if (forgetCharge.match(action)) return cars.filter(({ id }) => !isSameId(id, action.payload));
  if (setLocations.match(action)) return seeWhoHasLeft(cars, action.payload.locations);
  if (!rememberCharge.match(action)) return cars;
  const { id, evseId, status, startedAt } = action.payload;
  const last = cars.find((car) => isSameId(car.id, id));
  // He may be looking at the summary of any charge.
  if ((hasSessionEnded(status) && !last) || isUnknown(status)) return cars;
  // Not every news tells when it began.
  const car: Car = { id, evseId, status, startedAt: startedAt ?? last?.startedAt };
  if (hasSessionEnded(status) && last?.hasLeft) car.hasLeft = true;
  return last ? cars.map((one) => (one === last ? car : one)) : [...cars, car];
}

/** The next car that is seen there is another driver's. */
function seeWhoHasLeft(cars: Car[], locations: Record<string, LocationSchema> = {}) {
  const evses = Object.values(locations).flatMap(({ zones }) =>
    zones.flatMap((zone) => zone.evses),
  );
  const free = new Set(
    evses.filter(({ isAvailable }) => isAvailable).map(({ identifier }) => identifier),
  );
  // A charge that still waits for its car may have been begun only now.
  return cars.map((car) =>
    free.has(car.evseId) && !isWaiting(car.status) ? { ...car, hasLeft: true } : car,
  );
}

const { Charging, Finishing, Occupied, Preparing, SuspendedEV, SuspendedEVSE } = EVSEStatusEnum;
const IN_USE = new Set<unknown>([
  Charging,
  Finishing,
  Occupied,
  Preparing,
  SuspendedEV,
  SuspendedEVSE,
]);
/** In milliseconds. The charge and its charge point needn't agree about the second. */
const SAME_START = 60_000;

/** The driver's car on that cable, though its charge is over or isn't the one on show. */
export function findOwnCar(
  { identifier, status, startedAt }: Pick<EVSESchema, 'identifier' | 'status' | 'startedAt'>,
  cars: CarsOnCable = {},
) {
  const car = cars[identifier];
  if (!car?.startedAt || car.hasLeft || !IN_USE.has(status)) return undefined;
  // What is over doesn't charge any more.
  if (!startedAt && hasSessionEnded(car.status) && status !== Finishing) return undefined;
  const isLater = Date.parse(startedAt ?? '') - Date.parse(car.startedAt) > SAME_START;
  return isLater ? undefined : car;
}

/** News come in any order. What still waits for its car is the latest, and what none has come to counts least. */
function timeOf({ status, startedAt }: Car) {
  if (startedAt) return Date.parse(startedAt);
  return hasSessionEnded(status) ? 0 : Number.MAX_SAFE_INTEGER;
}

function toCarsOnCable(cars: Car[]): CarsOnCable {
  const inOrder = [...cars].sort((one, other) => timeOf(one) - timeOf(other));
  return Object.fromEntries(inOrder.map((car) => [car.evseId, car]));
}

export const selectCarsOnCable = createSelector(
  ({ charges }: RootState) => charges.cars,
  toCarsOnCable,
);
export const selectActiveSessionEvseErrorCode = ({ charges }: RootState) => charges.errorCode;
export const selectRefusedCardId = ({ charges }: RootState) => charges.refusedCardId;
