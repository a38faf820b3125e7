/*
 * Builds the tags of the demo from two helpers, one for RFID cards and one for cars known by their
 * MAC address. Entries that differ spread the helper's result first, so that their own keys win.
 */
import type { RfidCardSchema } from '@/platform/backend-client';

const card = (id: number, name: string, status: RfidCardSchema['status']): RfidCardSchema => ({
  id,
  name,
  type: 'rfid',
  status,
  payment_method: 'default',
  expire_at: '2030-06-30',
  vehicle_type: 'private_car',
});

/**
 * Pays with method 41, the card of the past sessions, and has no expiry date.
 */
const vehicle = (id: number, name: string, vid: string): RfidCardSchema => ({
  id,
  name,
  type: 'mac_address',
  status: 'active',
  payment_method: 41,
  vid,
});

/** Cards in every state, and two cars that chargers recognise. */
export const tags: RfidCardSchema[] = [
  card(1, 'Key ring', 'active'),
  { ...card(2, 'Company car', 'disabled'), vehicle_type: 'company_car', payment_method: 90 },
  card(3, 'Old wallet', 'suspended'),
  { ...card(4, 'Holiday card', 'expired'), expire_at: '2025-08-31' },
  vehicle(11, 'Blue hatchback', 'A4:CF:12:8E:07:3B'),
  vehicle(12, 'Van', 'A4:CF:12:91:5D:E0'),
];
