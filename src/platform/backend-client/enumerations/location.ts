/*
 * Lists the strings and numbers that describe chargers: their states, error codes, capabilities,
 * connectors and kind of current. Nothing is converted here, so comparisons depend on the exact
 * spelling of each value, which differs from list to list.
 */
import type { ValueOf } from './values';

/**
 * The spelling is uneven: 'out of order' has spaces and 'suspendedEV' has capitals. Changing the
 * case of a value before comparing it would miss such entries.
 */
export const EVSEStatusEnum = {
  Available: 'available',
  Unavailable: 'unavailable',
  Preparing: 'preparing',
  Charging: 'charging',
  SuspendedEV: 'suspendedEV',
  SuspendedEVSE: 'suspendedEVSE',
  Finishing: 'finishing',
  Reserved: 'reserved',
  Faulted: 'faulted',
  Occupied: 'occupied',
  OutOfOrder: 'out of order',
} as const;
export type EVSEStatusEnum = ValueOf<typeof EVSEStatusEnum>;

/**
 * `NoError` is a code like the others, so the presence of a code doesn't mean that there is a
 * fault.
 */
export const EvseErrorCodeEnum = {
  ConnectorLockFailure: 'ConnectorLockFailure',
  EVCommunicationError: 'EVCommunicationError',
  GroundFailure: 'GroundFailure',
  HighTemperature: 'HighTemperature',
  InternalError: 'InternalError',
  LocalListConflict: 'LocalListConflict',
  NoError: 'NoError',
  OtherError: 'OtherError',
  OverCurrentFailure: 'OverCurrentFailure',
  OverVoltage: 'OverVoltage',
  PowerMeterFailure: 'PowerMeterFailure',
  PowerSwitchFailure: 'PowerSwitchFailure',
  ReaderFailure: 'ReaderFailure',
  ResetFailure: 'ResetFailure',
  UnderVoltage: 'UnderVoltage',
  WeakSignal: 'WeakSignal',
} as const;
export type EvseErrorCodeEnum = ValueOf<typeof EvseErrorCodeEnum>;

/**
 * The keys leave out the underscores of the values: `METERVALUES` is 'METER_VALUES'. Look up by
 * value, since a value mostly isn't a key of this object.
 */
export const EvseCapabilityEnum = {
  CHARGINGPROFILECAPABLE: 'CHARGING_PROFILE_CAPABLE',
  CREDITCARDPAYABLE: 'CREDIT_CARD_PAYABLE',
  REMOTESTARTSTOPCAPABLE: 'REMOTE_START_STOP_CAPABLE',
  RESERVABLE: 'RESERVABLE',
  UNLOCKCAPABLE: 'UNLOCK_CAPABLE',
  CHARGINGPREFERENCESCAPABLE: 'CHARGING_PREFERENCES_CAPABLE',
  CHIPCARDSUPPORT: 'CHIP_CARD_SUPPORT',
  CONTACTLESSCARDSUPPORT: 'CONTACTLESS_CARD_SUPPORT',
  DEBITCARDPAYABLE: 'DEBIT_CARD_PAYABLE',
  PEDTERMINAL: 'PED_TERMINAL',
  TOKENGROUPCAPABLE: 'TOKEN_GROUP_CAPABLE',
  METERVALUES: 'METER_VALUES',
  STOPTRANSACTIONONEVDISCONNECT: 'STOP_TRANSACTION_ON_EV_DISCONNECT',
  DISREGARDHEARTBEATMESSAGES: 'DISREGARD_HEARTBEAT_MESSAGES',
  PLUGANDCHARGE: 'PLUG_AND_CHARGE',
  DISPLAYMESSAGES: 'DISPLAY_MESSAGES',
} as const;
export type EvseCapabilityEnum = ValueOf<typeof EvseCapabilityEnum>;

export const EvseConnectorStatusEnum = {
  Active: 'active',
  Disabled: 'disabled',
} as const;
export type EvseConnectorStatusEnum = ValueOf<typeof EvseConnectorStatusEnum>;

/**
 * Multi-part names take hyphens, as in 'nema-5-20' and 'gb-t-ac', while short ones such as 'ccs2'
 * have none.
 */
export const ConnectorTypeEnum = {
  Type2: 'type2',
  Ccs2: 'ccs2',
  Chademo: 'chademo',
  Schuko: 'schuko',
  Catarc: 'catarc',
  Type1: 'type1',
  Type3: 'type3',
  Ccs1: 'ccs1',
  Cee16: 'cee16',
  Cee32: 'cee32',
  J1772: 'j1772',
  Inductive: 'inductive',
  Nema520: 'nema-5-20',
  TypeEFrench: 'type-e-french',
  TypeGBritish: 'type-g-british',
  TypeJSwiss: 'type-j-swiss',
  Avcon: 'avcon',
  Nacs: 'nacs',
  GbTAc: 'gb-t-ac',
  Nema630: 'nema-6-30',
  Nema650: 'nema-6-50',
  Chaoji: 'chaoji',
} as const;
export type ConnectorTypeEnum = ValueOf<typeof ConnectorTypeEnum>;

export const ElectricityTypeEnum = {
  Ac: 'ac',
  Dc: 'dc',
} as const;
export type ElectricityTypeEnum = ValueOf<typeof ElectricityTypeEnum>;

/**
 * Numbers, unlike the other lists here, so 'ac' from `ElectricityTypeEnum` never equals `AC`.
 * `ACDC` is 3, which is 1 and 2 combined, so `3 & 1` and `3 & 2` are both non-zero. `NONE` is 0
 * and therefore falsy: a plain truth test can't tell it from a missing value.
 */
export const CurrentElectricityType = {
  NONE: 0,
  AC: 1,
  DC: 2,
  ACDC: 3,
} as const;
export type CurrentElectricityType = ValueOf<typeof CurrentElectricityType>;

/**
 * Overlaps with `EVSEStatusEnum` but can't replace it: 'charging' is in both, while 'fault' stands
 * against 'faulted' and a single 'suspended' against two suspended states.
 */
export const PersonalEVSEStatusEnum = {
  Ready: 'ready',
  Preparing: 'preparing',
  Charging: 'charging',
  Suspended: 'suspended',
  Finishing: 'finishing',
  Fault: 'fault',
  Reserved: 'reserved',
  Unavailable: 'unavailable',
  NoConnection: 'no_connection',
} as const;
export type PersonalEVSEStatusEnum = ValueOf<typeof PersonalEVSEStatusEnum>;
