/*
 * Lists the kinds and states of id tags, as values and types.
 */
import type { ValueOf } from './values';

export const IdTagTypeEnum = {
  Rfid: 'rfid',
  MacAddress: 'mac_address',
} as const;
export type IdTagTypeEnum = ValueOf<typeof IdTagTypeEnum>;

/**
 * 'disabled', 'suspended' and 'expired' are separate states, so test for 'active' to find a usable
 * card.
 */
export const RfidCardStatusEnum = {
  Active: 'active',
  Disabled: 'disabled',
  Suspended: 'suspended',
  Expired: 'expired',
} as const;
export type RfidCardStatusEnum = ValueOf<typeof RfidCardStatusEnum>;

export const RFidVehicleTypeEnum = {
  CompanyCar: 'company_car',
  PrivateCar: 'private_car',
} as const;
export type RFidVehicleTypeEnum = ValueOf<typeof RFidVehicleTypeEnum>;
