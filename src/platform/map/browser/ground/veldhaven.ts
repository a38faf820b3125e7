/**
 * Holds the demo city and the far places its ways lead to, as plain data that the drawing code
 * reads. Places are longitude first, then latitude, while sizes are in metres, or in kilometres
 * for the radius of a town; shift turns metres into degrees. Areas don't repeat their first point,
 * since they are closed when drawn, and the listed points are corners that the soft lines bend
 * towards. Of towns that overlap, the first in the list gets the quarter.
 */
type Place = [longitude: number, latitude: number];

/** A round green place; its sides in metres. */
export interface Park {
  /**
   * The middle of the park, from which half the width and half the height go to each side.
   */
  place: Place;
  width: number;
  height: number;
  /**
   * In degrees, against the clock with north at the top: a positive turn lifts the eastern end
   * northwards. Left out, it counts as 0.
   */
  turn?: number;
}

/**
 * For a degree of latitude anywhere, and for one of longitude at the equator only.
 */
const METRES_PER_DEGREE = 111_320;

/**
 * Degrees of longitude shrink towards the poles, so east is divided by the cosine of the latitude.
 * At 52.3731 that is about 0.61: 560 metres are 0.0082 degrees eastwards but 0.0050 northwards.
 * The latitude of the start serves for the whole way, which is close enough for the few kilometres
 * of a city.
 */
export const shift = ([longitude, latitude]: Place, east: number, north: number): Place => [
  longitude + east / (METRES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180)),
  latitude + north / METRES_PER_DEGREE,
];

/** Of the demo operator's city. */
const middle: Place = [4.8985, 52.3731];

/** Towns with streets, and their radius in kilometres. */
export const towns: { place: Place; radius: number }[] = [
  { place: [4.893, 52.365], radius: 8 },
  { place: [4.768, 52.308], radius: 2.5 },
  { place: [5.1101, 52.0893], radius: 5 },
  { place: [4.469, 51.9244], radius: 7 },
  { place: [6.564, 53.211], radius: 4 },
  { place: [13.3694, 52.5251], radius: 14 },
  { place: [23.3219, 42.6977], radius: 9 },
];

/**
 * Runs eastwards along the southern bank and back along the northern one. The last point lies
 * above the first, and closing the outline joins them at the western end.
 */
const harbour: Place[] = [
  [4.74, 52.409],
  [4.8, 52.3995],
  [4.838, 52.3935],
  [4.86, 52.3915],
  [4.875, 52.3897],
  [4.8835, 52.3872],
  [4.892, 52.383],
  [4.9, 52.38],
  [4.91, 52.3785],
  [4.922, 52.3775],
  [4.935, 52.379],
  [4.945, 52.3785],
  [4.955, 52.3745],
  [4.959, 52.368],
  [4.962, 52.361],
  [4.97, 52.354],
  [4.985, 52.349],
  [5.01, 52.345],
  [5.05, 52.343],
  [5.09, 52.355],
  [5.1, 52.38],
  [5.08, 52.405],
  [5.04, 52.421],
  [5.0, 52.413],
  [4.985, 52.4],
  [4.965, 52.3905],
  [4.945, 52.3855],
  [4.925, 52.3835],
  [4.911, 52.3827],
  [4.903, 52.3832],
  [4.899, 52.3846],
  [4.8975, 52.388],
  [4.895, 52.3935],
  [4.889, 52.3985],
  [4.878, 52.4007],
  [4.86, 52.403],
  [4.838, 52.406],
  [4.8, 52.412],
  [4.74, 52.421],
];

const lake: Place[] = [
  [4.804, 52.3625],
  [4.812, 52.3605],
  [4.823, 52.3625],
  [4.826, 52.368],
  [4.82, 52.3735],
  [4.808, 52.3745],
  [4.8, 52.37],
];

/**
 * Both are filled in one path and run the same way round. Keep this for further ones: where two
 * outlines of opposite direction overlap, the fill leaves a hole.
 */
export const waters = [harbour, lake];

/**
 * Filled with the colour of land on top of the water, not cut out of it, so each has to lie within
 * the outline of a water to look like an island.
 */
export const islands: Place[][] = [
  [
    [4.9615, 52.3705],
    [4.966, 52.3683],
    [4.973, 52.3692],
    [4.9745, 52.373],
    [4.969, 52.3752],
    [4.963, 52.374],
  ],
  [
    [4.979, 52.3555],
    [4.988, 52.3528],
    [5.001, 52.3525],
    [5.01, 52.3555],
    [5.004, 52.3595],
    [4.99, 52.361],
    [4.981, 52.3595],
  ],
];

/** Half a ring around the old town, from the harbour in the west to the river in the east. */
const ring = (radius: number, from: number, to: number): Place[] =>
  Array.from({ length: 9 }, (_, step) => {
    // Nine points with both ends included, against the clock from the east: 180 is west and 270
    // south. From 118 to 326 each step is 26 degrees. An end beyond the east is written above 360,
    // as 382 for 22, so that the ring still runs through the south.
    const angle = ((from + ((to - from) * step) / 8) * Math.PI) / 180;
    return shift(middle, radius * Math.cos(angle), radius * Math.sin(angle));
  });

/** With their width in metres. */
export const streams: { width: number; places: Place[] }[] = [
  {
    width: 70,
    places: [
      [4.89, 52.28],
      [4.905, 52.3],
      [4.912, 52.32],
      [4.9165, 52.335],
      [4.9143, 52.346],
      [4.9103, 52.3555],
      [4.9097, 52.363],
      [4.9052, 52.3672],
      [4.9055, 52.37],
      [4.9062, 52.3745],
      [4.905, 52.3795],
    ],
  },
  {
    width: 45,
    places: [
      [4.921, 52.384],
      [4.9148, 52.392],
      [4.905, 52.404],
      [4.9, 52.42],
      [4.91, 52.46],
    ],
  },
  { width: 26, places: ring(560, 118, 326) },
  { width: 26, places: ring(830, 124, 324) },
  { width: 26, places: ring(1100, 128, 322) },
  { width: 40, places: ring(1900, 142, 382) },
];

/**
 * They cover the streets of the quarters below them. Parks may overlap, since all are filled in
 * one path and outlineOf goes the same way round for each.
 */
export const parks: Park[] = [
  { place: [4.8948, 52.3533], width: 900, height: 420 },
  { place: [4.8728, 52.3862], width: 700, height: 340, turn: -12 },
  { place: [4.9157, 52.3664], width: 330, height: 230 },
  { place: [4.8448, 52.365], width: 800, height: 620 },
  { place: [4.868, 52.3592], width: 1500, height: 320, turn: 16 },
  { place: [4.9372, 52.3603], width: 620, height: 380, turn: -20 },
  { place: [4.928, 52.4075], width: 1300, height: 800, turn: 10 },
  { place: [4.965, 52.3452], width: 900, height: 420, turn: 30 },
  { place: [4.826, 52.3215], width: 3600, height: 2300, turn: 25 },
  { place: [4.995, 52.3568], width: 900, height: 420 },
];

/** They lead over water. */
export const highways: Place[][] = [
  [
    [4.849, 52.338],
    [4.837, 52.35],
    [4.8395, 52.37],
    [4.846, 52.388],
    [4.86, 52.406],
    [4.9, 52.4125],
    [4.942, 52.405],
    [4.963, 52.391],
    [4.9585, 52.376],
    [4.9565, 52.364],
    [4.953, 52.349],
    [4.937, 52.339],
    [4.91, 52.3377],
    [4.889, 52.3402],
    [4.87, 52.3378],
    [4.849, 52.338],
  ],
  [
    [4.849, 52.338],
    [4.8, 52.318],
    [4.75, 52.29],
    [4.6, 52.15],
    [4.47, 51.99],
    [4.42, 51.6],
    [4.4, 51.22],
    [4.35, 50.85],
    [2.9, 49.9],
    [2.35, 48.86],
  ],
  [
    [4.937, 52.339],
    [4.97, 52.29],
    [5.04, 52.17],
    [5.09, 52.06],
    [5.9, 51.95],
    [6.9, 51.4],
    [8.6, 50.1],
    [11.5, 48.2],
    [16.3, 48.2],
    [19.0, 47.5],
    [20.5, 44.8],
    [23.32, 42.7],
  ],
  [
    [4.953, 52.349],
    [5.2, 52.3],
    [5.5, 52.2],
    [6.9, 52.3],
    [8.0, 52.3],
    [9.7, 52.4],
    [11.6, 52.15],
    [13.2, 52.45],
    [13.37, 52.53],
  ],
  [
    [5.5, 52.2],
    [5.9, 52.5],
    [6.3, 52.8],
    [6.55, 53.2],
  ],
  [
    [4.86, 52.406],
    [4.82, 52.5],
    [4.78, 52.7],
    [4.85, 52.95],
  ],
  [
    [9.7, 52.4],
    [10.0, 53.5],
    [9.5, 54.8],
    [9.6, 55.5],
    [12.5, 55.7],
  ],
];

/**
 * The second line leaves the first at [4.834, 52.3885] and meets it again at [4.9452, 52.352].
 * Whoever moves one of these points has to move it in both lines.
 */
export const railways: Place[][] = [
  [
    [4.62, 52.39],
    [4.78, 52.386],
    [4.834, 52.3885],
    [4.868, 52.3882],
    [4.887, 52.3828],
    [4.8997, 52.3788],
    [4.915, 52.3765],
    [4.93, 52.3708],
    [4.9405, 52.3645],
    [4.9452, 52.352],
    [4.944, 52.33],
    [4.948, 52.3],
    [5.0, 52.2],
    [5.11, 52.09],
  ],
  [
    [4.834, 52.3885],
    [4.834, 52.358],
    [4.842, 52.3412],
    [4.873, 52.3392],
    [4.918, 52.3455],
    [4.9452, 52.352],
  ],
];

/** From the zoom at which each is worth its room. */
export const names: { name: string; place: Place; from: number; until?: number }[] = [
  { name: 'Veldhaven', place: [4.8985, 52.3715], from: 7, until: 13 },
  { name: 'Old Town', place: [4.8972, 52.3748], from: 14 },
  { name: 'Harbour', place: [4.868, 52.3965], from: 12 },
  { name: 'Moat Park', place: [4.8948, 52.3526], from: 14 },
  { name: 'West Park', place: [4.8715, 52.3858], from: 14 },
  { name: 'Painters Park', place: [4.8445, 52.3638], from: 13 },
  { name: 'Windy Island', place: [4.968, 52.3728], from: 14 },
  { name: 'Town Beach', place: [4.996, 52.3572], from: 14 },
  { name: 'Town Forest', place: [4.826, 52.3215], from: 12 },
];
