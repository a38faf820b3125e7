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

/** The driver's last charge. Once it is over, the backend doesn't tell whose car is still there. */
export type CarOnCable = Pick<ChargingSessionSchema, 'id' | 'evseId' | 'startedAt' | 'stoppedAt'>;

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

/** None while the charge still waits for his car. */
export const selectCarOnCable = ({ carOnCable }: RootState) =>
  carOnCable?.startedAt ? carOnCable : null;

/** The last charge, until its end is known. */
export const selectUnendedId = ({ carOnCable }: RootState) =>
  carOnCable?.stoppedAt ? undefined : carOnCable?.id;

function findCar(car: CarOnCable | null, action: UnknownAction) {
  if (hearOfCar.match(action)) return toCar(action.payload, car);
  if (!car?.startedAt || !setLocations.match(action)) return car;
  const evse = Object.values(action.payload.locations ?? {})
    .flatMap(({ zones }) => zones.flatMap(({ evses }) => evses))
    .find(({ identifier }) => identifier === car.evseId);
  return evse && hasLeft(car, evse) ? null : car;
}

function toCar(session: ChargingSessionSchema | null | undefined, known: CarOnCable | null) {
  if (!session || session.status === SessionStatusEnum.Unknown) return known;
  const { id, evseId, startedAt, stoppedAt, status } = session;
  if (hasSessionEnded(status)) {
    // An end brings no car, nor one back that has left.
    if (!isSameId(id, known?.id)) return known;
    // The charge has waited in vain.
    if (!startedAt) return null;
  }
  return copyWithStructuralSharing(known, { id, evseId, startedAt, stoppedAt }) as CarOnCable;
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
