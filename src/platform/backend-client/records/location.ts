import type {
  Coded,
  ConnectorTypeEnum,
  CurrentElectricityType,
  ElectricityTypeEnum,
  EvseCapabilityEnum,
  EvseConnectorStatusEnum,
  EVSEStatusEnum,
} from '../enumerations';
import type { Identifier, NumberOrText, OpaqueRecord } from './common';
import type { TariffSchema } from './tariff';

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
  evses?: EVSESchema[] | null;
};

/** Opening intervals (HH:mm) by English day name in lower case. An empty list means closed. */
export type WorkingHoursSchema = Record<string, { start: string; end: string }[]>;

export type EVSESchema = {
  /** Digits as text. */
  id: string;
  /** What the driver reads on the charge point. */
  identifier: string;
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
  locations?: LocationSchema[] | null;
  tariffs?: TariffSchema[] | null;
};

export type LocationWithEVSEIdentifierResultSchema = LocationsResultSchema & {
  /** The EVSE that the code stands for; without it the code itself is the identifier. */
  evseIdentifier?: string | null;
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
