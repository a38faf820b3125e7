import type {
  EvseIdentifier,
  EVSESchema,
  LocationSchema,
  PinSchema,
  WorkingHoursSchema,
  ZoneSchema,
} from '@/platform/backend-client';

export type DemoLocation = Omit<LocationSchema, 'zones'> & {
  zones: (ZoneSchema & { evses: EVSESchema[] })[];
  /** Where the pin differs from what the EVSEs say. */
  pin?: Partial<PinSchema>;
  /** It is on the map, but the backend leaves it out where its details are wanted. */
  isWithoutDetails?: boolean;
};

/** An EVSE as far as it differs from a free one of the operator's own. */
type Charger = Partial<EVSESchema>;

interface Zone {
  title: string;
  description?: string;
  chargers: Charger[];
}

const plugNames = {
  type2: 'Type 2',
  ccs2: 'CCS 2',
  chademo: 'CHAdeMO',
  schuko: 'Schuko',
  type1: 'Type 1',
  nacs: 'NACS',
};

export const plug = (icon: keyof typeof plugNames) => ({
  name: plugNames[icon],
  icon,
  status: 'active',
});

export const ac = (kW: number, charger: Charger = {}): Charger => ({
  currentType: 'ac',
  maxPower: kW * 1000,
  connectors: [plug('type2')],
  ...charger,
});

export const dc = (kW: number, charger: Charger = {}): Charger => ({
  currentType: 'dc',
  maxPower: kW * 1000,
  connectors: [plug('ccs2')],
  ...charger,
});

const evse = (id: number, charger: Charger): EVSESchema => {
  const identifier = String(id + 4990) as EvseIdentifier;
  const status = 'status' in charger ? charger.status : 'available';
  return {
    id: String(id),
    identifier,
    emi3Identifier: `NL*DEM*E${identifier}`,
    status,
    isAvailable: status === 'available',
    isTemporarilyUnavailable: false,
    isLongTermUnavailable: false,
    reservationId: null,
    canReserve: true,
    managedByOperator: true,
    hasSmartCharging: false,
    tariffId: 2,
    operatorId: 1,
    operatedBy: null,
    roamingEvseId: null,
    connectors: [],
    capabilities: ['METER_VALUES', 'REMOTE_START_STOP_CAPABLE', 'RESERVABLE'],
    ...charger,
  };
};

const isInZones = (content: Charger[] | Zone[]): content is Zone[] =>
  content.some((part) => 'chargers' in part);

/**
 * Its chargers stand in zones or simply there. The third EVSE of location 4 gets the id "43" and the
 * identifier "5033", and so on: a location has nine at most.
 */
export const location = (
  id: number,
  name: string,
  address: string,
  [latitude, longitude]: [latitude: number, longitude: number],
  content: Charger[] | Zone[],
  details: Partial<DemoLocation> = {},
): DemoLocation => {
  const zones = isInZones(content) ? content : [{ title: '', chargers: content }];
  let last = id * 10;
  return {
    id,
    name,
    description: address,
    location: `${latitude},${longitude}`,
    zones: zones.map(({ chargers, ...zone }) => ({
      ...zone,
      evses: chargers.map((charger) => evse(++last, charger)),
    })),
    ...details,
  };
};

const toIntervals = (text: string) =>
  text
    .split(' ')
    .filter(Boolean)
    .map((interval) => {
      const [start = '', end = ''] = interval.split('-');
      return { start, end };
    });

/** Each as "08:00-12:00 13:00-18:00"; an empty text means closed. */
export const openingHours = (
  weekdays: string,
  saturday = weekdays,
  sunday = saturday,
): WorkingHoursSchema => ({
  monday: toIntervals(weekdays),
  tuesday: toIntervals(weekdays),
  wednesday: toIntervals(weekdays),
  thursday: toIntervals(weekdays),
  friday: toIntervals(weekdays),
  saturday: toIntervals(saturday),
  sunday: toIntervals(sunday),
});
