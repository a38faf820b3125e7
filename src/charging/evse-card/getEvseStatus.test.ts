import type { EvseIdentifier, EVSESchema } from '@/platform/backend-client';

import { getEvseStatus } from './getEvseStatus';

const running = (status: string) => ({
  hasRunningSession: true,
  activeSession: { evseId: '5001' as EvseIdentifier, status },
});
const own = running('active');
const now = new Date().toISOString();
const car = { id: 7, evseId: '5001', status: 'active' };
const besides = { hasRunningSession: false, carsOnCable: { 5001: { ...car, startedAt: now } } };
const ended = {
  hasRunningSession: false,
  carsOnCable: { 5001: { ...car, status: 'finished', startedAt: now } },
};
// The charge still waits for his car.
const awaited = { hasRunningSession: false, carsOnCable: { 5001: car } };
const none = { hasRunningSession: false };
const reservation = { ...none, activeReservation: { id: 7, evseId: '11' } };
const elsewhere = { ...none, activeReservation: { id: 7, evseId: '12' } };
const over = { ...none, activeReservation: { id: 7, evseId: '11', status: 'expired' } };
const free = { isAvailable: true };
const held = { isAvailable: false, reservationId: 7 };

test.each([
  ['available', free, none, 'available', 'available'],
  ['available', {}, none, 'unavailable', 'unknown'],
  ['available', held, none, 'in-use', 'inUse'],
  ['available', held, reservation, 'reserved', 'available'],
  ['available', held, elsewhere, 'available', 'available'],
  ['available', { ...free, isTemporarilyUnavailable: true }, none, 'unavailable', 'unknown'],
  ['reserved', held, reservation, 'reserved', 'available'],
  ['reserved', held, none, 'in-use', 'inUse'],
  ['reserved', { reservationId: 8 }, over, 'in-use', 'inUse'],
  ['preparing', {}, own, 'preparing', 'available'],
  ['charging', {}, own, 'charging', 'available'],
  ['suspendedEV', {}, own, 'suspended-ev', 'inUse'],
  ['suspendedEVSE', {}, own, 'suspended-evse', 'inUse'],
  ['finishing', {}, own, 'finishing', 'available'],
  ['finishing', {}, ended, 'finishing', 'available'],
  ['finishing', {}, awaited, 'in-use', 'inUse'],
  ['charging', {}, ended, 'in-use', 'inUse'],
  ['charging', { startedAt: now }, ended, 'finishing', 'available'],
  ['charging', {}, besides, 'charging', 'available'],
  ['charging', {}, none, 'in-use', 'inUse'],
  ['charging', {}, running('unknown'), 'in-use', 'inUse'],
  ['charging', { identifier: '5002' }, own, 'in-use', 'inUse'],
  ['occupied', free, none, 'in-use', 'inUse'],
  ['faulted', free, none, 'unavailable', 'unknown'],
  ['unavailable', free, none, 'unavailable', 'unknown'],
  ['out of order', free, none, 'out-of-order', 'unknown'],
  [null, free, none, 'out-of-order', 'unknown'],
  ['a status of a later backend', free, none, 'unknown', 'unknown'],
])('%s %j for %j: %s', (status, details, driver, label, statusStyle) => {
  const evse = { id: '11', identifier: '5001', status, ...details } as EVSESchema;
  expect(getEvseStatus(evse, driver)).toEqual({ label: `location:${label}-label`, statusStyle });
});
