import type {
  Coded,
  EvseIdentifier,
  Identifier,
  NumberOrText,
  OpaqueRecord,
  ValueOf,
} from './common';
import type { TariffSchema } from './tariff';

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

export const CurrentElectricityType = {
  NONE: 0,
  AC: 1,
  DC: 2,
  ACDC: 3,
} as const;
export type CurrentElectricityType = ValueOf<typeof CurrentElectricityType>;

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

export type LocationSchema = {
  /** Also the id of the location's pin. */
  id: Identifier;
  name: string;
  description: string;
  /** Latitude and longitude, joined by a comma. */
  location: string;
  zones: ZoneSchema[];
  workingHours?: WorkingHoursSchema | null;
  what3words_address?: string | null;
  /** HTML, above the zones. */
  detailed_description?: string | null;
  /** HTML, below the zones. */
  additional_description?: string | null;
  images?: string[] | null;
  /** The picture in the pin's callout. */
  location_image?: string | null;
};

export type ZoneSchema = {
  title: string;
  description?: string | null;
  evses: EVSESchema[];
};

/** Opening intervals (HH:mm) by English day name in lower case. An empty list means closed. */
export type WorkingHoursSchema = Record<string, { start: string; end: string }[]>;

export type EVSESchema = {
  /** Digits as text. */
  id: string;
  identifier: EvseIdentifier;
  emi3Identifier?: string | null;
  status?: Coded<EVSEStatusEnum> | null;
  isAvailable: boolean;
  isTemporarilyUnavailable: boolean;
  isLongTermUnavailable: boolean;
  reservationId?: Identifier | null;
  canReserve: boolean;
  managedByOperator: boolean;
  hasSmartCharging: boolean;
  /** Without a tariff charging is free. */
  tariffId?: Identifier | null;
  operatorId?: Identifier | null;
  /** Null on the operator's own EVSE; absent says nothing. */
  operatedBy?: Identifier | null;
  /** Null on an EVSE without roaming; absent says nothing. */
  roamingEvseId?: Identifier | null;
  /** The payment method of a driver who has chosen none. */
  corporateBillingAsDefaultPaymentMethod?: number | null;
  /** W */
  maxPower?: number | null;
  currentType?: Coded<ElectricityTypeEnum> | null;
  connectors: ConnectorSchema[];
  capabilities: Coded<EvseCapabilityEnum>[];
  midMeterCertificationEndYear?: NumberOrText | null;
  /** Start of the session that runs on the EVSE now. */
  startedAt?: string | null;
  socPercent?: NumberOrText | null;
};

export type ConnectorSchema = {
  name: string;
  icon?: Coded<ConnectorTypeEnum> | null;
  status: Coded<EvseConnectorStatusEnum>;
};

export type LocationsResultSchema = {
  locations: LocationSchema[];
  tariffs: TariffSchema[];
};

export type LocationWithEVSEIdentifierResultSchema = LocationsResultSchema & {
  /** The EVSE that the code stands for; without it the code itself is the identifier. */
  evseIdentifier?: EvseIdentifier | null;
};

export type PinSchema = {
  id: Identifier;
  /** Latitude and longitude, joined by a comma. */
  geo: string;
  /** Three counts of EVSEs joined by commas, the available ones first. */
  av?: string | null;
  currentTypes?: Coded<CurrentElectricityType> | null;
  pin_image_id?: NumberOrText | null;
};

/** Pictures by their id. */
export type PinImagesResultSchema = Record<string, { url?: string | null }>;

export type FiltersSchema = {
  enabled_filters: {
    connector_type: boolean;
    current_type: boolean;
    cable_only: boolean;
    free_only: boolean;
    power: boolean;
  };
  config_values?: {
    /** kW */
    max_power?: number | null;
  } | null;
};

export type FavoriteListSchema = { favoritesIds: Identifier[] };

export type PersonalChargePointExistsResultSchema = OpaqueRecord;
