/**
 * Holds ten places under the ids by which they are looked up. Latitude and longitude are named
 * fields here, not the ordered pair that locations use. The Harbour Museum lies within a hundred
 * metres of location 1, so a search there finds chargers nearby, while the last two places lie far
 * south of the town's locations.
 */
interface Place {
  description: string;
  lat: number;
  lng: number;
}

/** What the place search knows, by id. */
export const places: Record<string, Place> = {
  'old-town': { description: 'Old Town, Veldhaven', lat: 52.3731, lng: 4.8926 },
  'harbour-museum': {
    description: 'Harbour Museum, Havenplein 4, Veldhaven',
    lat: 52.3764,
    lng: 4.9072,
  },
  'central-station': { description: 'Central Station, Veldhaven', lat: 52.3777, lng: 4.8997 },
  'town-beach': { description: 'Town Beach, Strandweg, Veldhaven', lat: 52.3555, lng: 4.9915 },
  'concert-arena': {
    description: 'Concert Arena, Arenalaan 1, Veldhaven',
    lat: 52.314,
    lng: 4.942,
  },
  'north-mall': {
    description: 'North Mall & Cinema, Noorderplein 60, Veldhaven',
    lat: 52.4,
    lng: 4.937,
  },
  'moat-park': { description: 'Moat Park, Parklaan, Veldhaven', lat: 52.3543, lng: 4.8965 },
  airport: { description: 'Airport, Startbaanweg, Veldhaven', lat: 52.308, lng: 4.768 },
  'cathedral-square': { description: 'Cathedral Square, Domstraat', lat: 52.0893, lng: 5.1101 },
  'south-port': { description: 'South Port, Maashaven', lat: 51.9244, lng: 4.469 },
};
