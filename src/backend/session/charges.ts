import { createAction, type UnknownAction } from '@reduxjs/toolkit';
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
import { hasSessionEnded, isLost, isWaiting } from './sessionStatus';

export type CarOnCable = Pick<ChargingSessionSchema, 'id' | 'status' | 'startedAt'> & {
  /** The charge point was free again. */
  hasLeft?: boolean;
};
/** By charge point. */
export type CarsOnCable = Record<EvseIdentifier, CarOnCable>;

/** What the backend can't be asked about his charges. */
export interface Charges {
  /** His last charge at each: once it is over, nobody else tells whose car is still there. Stored. */
  cars: CarsOnCable;
  /** What the charger reports about the one on show. */
  errorCode?: Coded<EvseErrorCodeEnum>;
  /** Stored. */
  guestCharge?: GuestCharge;
  /** With which the last guest could not charge. */
  refusedCardId?: number;
}

export const hearOfCharge = createAction<ChargingSessionSchema>('hearOfCharge');
export const forgetCharge = createAction<Identifier>('forgetCharge');
export const setActiveSessionEvseErrorCode = createAction<Charges['errorCode']>('setErrorCode');

const { CARS_ON_CABLE } = StorageKeyEnum;
const setField = createFieldReducer<Charges>(
  () => ({
    cars: Storage.getRecord<CarsOnCable>(CARS_ON_CABLE) ?? {},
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
  Storage.set(CARS_ON_CABLE, cars);
  return { ...charges, cars };
}

function changeCars(cars: CarsOnCable, action: UnknownAction): CarsOnCable {
  if (forgetCharge.match(action)) {
    const isKept = ([, { id }]: [string, CarOnCable]) => !isSameId(id, action.payload);
    return Object.fromEntries(Object.entries(cars).filter(isKept));
  }
  if (setLocations.match(action)) return seeWhoHasLeft(cars, action.payload.locations);
  if (!hearOfCharge.match(action)) return cars;
  const { id, evseId, status, startedAt } = action.payload;
  // He may be looking at the summary of any charge.
  const last = isSameId(cars[evseId]?.id, id) ? cars[evseId] : undefined;
  if ((hasSessionEnded(status) && !last) || isLost(status)) return cars;
  // Not every news tells it.
  const car: CarOnCable = { id, status, startedAt: startedAt ?? last?.startedAt };
  if (hasSessionEnded(status) && last?.hasLeft) car.hasLeft = true;
  return { ...cars, [evseId]: car };
}

/** The next car that is seen there is another driver's. */
function seeWhoHasLeft(cars: CarsOnCable, locations: Record<string, LocationSchema> = {}) {
  const evses = Object.values(locations).flatMap(({ zones }) =>
    zones.flatMap((zone) => zone.evses),
  );
  const left = evses.flatMap(({ identifier, isAvailable }) => {
    const car = isAvailable && cars[identifier];
    // A charge that still waits for its car may have been begun only now.
    return car && !isWaiting(car.status) ? [[identifier, { ...car, hasLeft: true }]] : [];
  });
  return { ...cars, ...Object.fromEntries(left) };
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

export const selectCarsOnCable = ({ charges }: RootState) => charges.cars;
export const selectActiveSessionEvseErrorCode = ({ charges }: RootState) => charges.errorCode;
export const selectRefusedCardId = ({ charges }: RootState) => charges.refusedCardId;
