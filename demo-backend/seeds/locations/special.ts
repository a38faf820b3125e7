/*
 * Builds sixteen hand-written locations, ids 1 to 16, once, when the module loads. The helpers
 * from `./location` take an id, name, address, position as latitude then longitude, the chargers
 * and the extras; chargers come as a plain list, or in titled groups as at 1 and 12. Order within
 * a list matters: the session of "busy" names EVSE '23', the third charger of location 2, and '32'
 * is the second of location 3. Locations 5 and 6 together offer tariffs 1 to 17, so a new tariff
 * needs a charger there. Ids come as number or string on purpose of variety, such as tariff '9'
 * and pin image '2'.
 */
import type { EvseIdentifier } from '@/platform/backend-client';

import { ac, dc, location, openingHours, plug } from './location';

/**
 * Turns an age into a UTC timestamp: 25 minutes are 25 * 60_000 = 1,500,000 ms before now. The
 * clock is read while the list is built, so the result is a fixed moment and a charge that began
 * 25 minutes before the start grows older as the program runs. The 25 at location 2 has to match
 * session 78 in `sessions.ts`, which also starts 25 minutes back; change one alone and the charger
 * and the session tell different starts. A negative number would give a moment in the future.
 */
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

/**
 * What the two 300 kW chargers of location 13 have in common. The first is given this very object,
 * the second a copy in which the keys after the spread win: it keeps operator 3 and tariff 12 but
 * has its own `roamingEvseId` and the status 'charging'. Put the spread last and both would carry
 * the same roaming id. Tariff 12 is the 'third party' one, with a description and no price of its
 * own. `managedByOperator` is false at the 150 kW charger beside them too, so that flag alone
 * doesn't tell roaming chargers apart; the roaming id does.
 */
const roaming = {
  operatorId: 3,
  managedByOperator: false,
  roamingEvseId: 'NL*RMG*E77',
  tariffId: 12,
};

/** Each shows something that a map, a card or a start screen must cope with. */
export const specialLocations = [
  location(
    1,
    'Old Harbour',
    'Havenplein 1',
    [52.3766, 4.908],
    [
      {
        title: 'Quayside',
        chargers: [
          ac(22, { midMeterCertificationEndYear: 2031 }),
          dc(50, { connectors: [plug('ccs2'), plug('chademo')] }),
        ],
      },
      {
        title: 'Behind the warehouse',
        description: 'Through the gate beside the crane. It opens by itself when you leave.',
        chargers: [ac(11, { connectors: [plug('schuko')] })],
      },
    ],
    {
      workingHours: openingHours('06:00-23:00', '08:00-23:00', ''),
      what3words_address: 'harbour.lantern.copper',
      detailed_description: '<p>Under the old crane. <b>The first hour of parking is free.</b></p>',
      additional_description: '<p>Coffee and toilets in the harbour office.</p>',
      location_image: '{url}/pictures/harbour.jpg',
      images: ['{url}/pictures/harbour.jpg', '{url}/pictures/garage.jpg'],
      pin: { pin_image_id: 1 },
    },
  ),
  // In this order. The third charges the car of the account "busy", the fourth is held for it.
  location(
    2,
    'Order',
    'Orderlaan 5',
    [52.3724, 4.9003],
    [
      ac(11, { status: 'occupied' }),
      ac(11),
      ac(11, { status: 'charging', startedAt: minutesAgo(25) }),
      ac(11, { status: 'reserved', reservationId: 1800 }),
      ac(11, { isTemporarilyUnavailable: true }),
    ],
  ),
  // The number on the first is the id of the second.
  location(
    3,
    'Twin Gates',
    'Poortstraat 8',
    [52.3678, 4.9022],
    [ac(22, { identifier: '32' as EvseIdentifier }), ac(11)],
  ),
  // Two free, one in use by a car that tells its state of charge.
  location(
    4,
    'Flower Market',
    'Bloemenmarkt 17',
    [52.3661, 4.8964],
    [ac(22), ac(22), dc(50, { status: 'charging', startedAt: minutesAgo(40), socPercent: 64 })],
    {
      location_image: '{url}/pictures/market.jpg',
      images: ['{url}/pictures/market.jpg'],
      pin: { pin_image_id: '2' },
    },
  ),
  // Tariffs 1 to 9 and 10 to 17, and a second charger for guests.
  location(
    5,
    'Price Park East',
    'Tariefpad 1',
    [52.3602, 4.9205],
    [
      ac(11, { tariffId: 1 }),
      ac(11, { tariffId: 2 }),
      ac(11, { tariffId: 3 }),
      dc(50, { tariffId: 4 }),
      dc(50, { tariffId: 5 }),
      ac(11, { tariffId: 6 }),
      ac(11, { tariffId: 7 }),
      ac(22, { tariffId: 8, hasSmartCharging: true }),
      ac(22, { tariffId: '9', hasSmartCharging: true }),
    ],
  ),
  location(
    6,
    'Price Park West',
    'Tariefpad 40',
    [52.3609, 4.9172],
    [10, 11, 12, 13, 14, 15, 16, 17, 16].map((tariffId) => ac(11, { tariffId })),
  ),
  location(
    7,
    'Tram Depot',
    'Remisestraat 22',
    [52.3697, 4.877],
    [
      ac(22, { status: 'preparing' }),
      ac(22, { status: 'charging', startedAt: minutesAgo(95) }),
      ac(22, { status: 'suspendedEV', startedAt: minutesAgo(310) }),
      ac(22, { status: 'suspendedEVSE', startedAt: minutesAgo(15) }),
      ac(22, { status: 'finishing' }),
      ac(22, { status: 'reserved', reservationId: 900 }),
      ac(22, { status: 'occupied' }),
    ],
  ),
  location(
    8,
    'Repair Dock',
    'Werfkade 3',
    [52.3725, 4.932],
    [
      ac(11, { status: 'unavailable' }),
      ac(11, { status: 'faulted' }),
      ac(11, { status: 'out of order' }),
      ac(11, { status: null }),
      ac(11, { isTemporarilyUnavailable: true }),
      ac(11, { isLongTermUnavailable: true }),
    ],
  ),
  // It opens next year.
  location(9, 'Lighthouse', 'Vuurtorenweg 2', [52.3843, 4.902], []),
  // Its counts are of another form than everybody else's.
  location(
    10,
    'North Lock',
    'Sluisdijk 11',
    [52.3925, 4.913],
    [ac(11), ac(11), ac(11), ac(11), ac(11)],
    { pin: { av: '5,0' } },
  ),
  location(11, 'Ferry Landing', 'Veerkade 1', [52.4002, 4.8947], [ac(22), ac(22)], {
    isWithoutDetails: true,
  }),
  location(
    12,
    'Museum Garage',
    'Schildersplein 6',
    [52.358, 4.8816],
    [
      {
        title: 'Level -1',
        chargers: [
          ac(11, { maxPower: null }),
          ac(11, { capabilities: ['REMOTE_START_STOP_CAPABLE'] }),
          ac(11, { tariffId: null }),
        ],
      },
      {
        title: 'Level -2',
        description: 'The lift stops here until 22:00.',
        chargers: [
          ac(11, { connectors: [] }),
          ac(22, { connectors: [plug('type2'), plug('type1')] }),
        ],
      },
    ],
    {
      workingHours: openingHours('07:00-23:30'),
      location_image: '{url}/pictures/garage.jpg',
      images: ['{url}/pictures/garage.jpg'],
    },
  ),
  // The first is another operator's of the same network, the others are reached by roaming.
  location(
    13,
    'Ring Road Services',
    'Rijksweg 10',
    [52.3412, 4.889],
    [
      dc(150, {
        operatorId: 2,
        operatedBy: 2,
        managedByOperator: false,
        connectors: [plug('ccs2'), plug('nacs')],
      }),
      dc(300, roaming),
      dc(300, { ...roaming, roamingEvseId: 'NL*RMG*E78', status: 'charging' }),
    ],
    { location_image: '{url}/pictures/motorway.jpg', images: ['{url}/pictures/motorway.jpg'] },
  ),
  // So close that they part only where the map shows single houses.
  location(14, 'Cinema, entrance', 'Lichtspoor 30', [52.3641, 4.8828], [ac(11), ac(11)]),
  location(15, 'Cinema, exit', 'Lichtspoor 32', [52.3643, 4.883], [dc(50)]),
  location(
    16,
    'Veldhaven Works',
    'Fabrieksweg 100',
    [52.3888, 4.8378],
    [
      ac(11, { corporateBillingAsDefaultPaymentMethod: 90 }),
      ac(11, { corporateBillingAsDefaultPaymentMethod: 90 }),
    ],
    { workingHours: openingHours('06:30-19:00', '', '') },
  ),
];
