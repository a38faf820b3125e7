import type { Coded, ValueOf } from './common';

export const IdTagTypeEnum = {
  Rfid: 'rfid',
  MacAddress: 'mac_address',
} as const;
export type IdTagTypeEnum = ValueOf<typeof IdTagTypeEnum>;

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

/** "default" stands for the method used last. */
type TagPaymentMethod = number | 'default';

export type RfidCardSchema = {
  id: number;
  name?: string | null;
  type: Coded<IdTagTypeEnum>;
  status: Coded<RfidCardStatusEnum>;
  payment_method?: TagPaymentMethod | null;
  expire_at?: string | null;
  vehicle_type?: Coded<RFidVehicleTypeEnum> | null;
  /** What names a vehicle; cards have none. */
  vid?: string | null;
};

export type CreateProfileRfidsRequestBodySchema = {
  /** The card's number as typed. */
  token: string;
  name: string;
  payment_method?: TagPaymentMethod;
};

/** An empty body declines a vehicle that the charger recognised. */
export type UpdateProfileRfidRequestBodySchema = Partial<
  Pick<RfidCardSchema, 'name' | 'status' | 'vehicle_type' | 'payment_method'>
>;

export type CreateProfileRfidRegisterRequestBodySchema = { evse_identifier: string };

/** Seconds that the charger waits for the card; without them the reading has failed. */
export type CreateProfileRfidRegisterResultSchema = { timeout?: number | null };
