import { ac, dc, location, openingHours, plug } from './location';

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

/** Each shows what a map, a card or a start screen must cope with. */
export const specialLocations = [
  location(
    1,
    'Old Harbour',
    'Havenplein 1',
    [52.3766, 4.908],
    [
      {
        title: 'Quayside',
        chargers: [ac(22), dc(50, { connectors: [plug('ccs2'), plug('chademo')] })],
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
    },
  ),
  // In this order. The third charges the car of the account "busy", the fourth is reserved for it.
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
  location(
    4,
    'Flower Market',
    'Bloemenmarkt 17',
    [52.3669, 4.8915],
    [ac(22), ac(22), dc(50, { status: 'charging', startedAt: minutesAgo(40), socPercent: 64 })],
  ),
];
