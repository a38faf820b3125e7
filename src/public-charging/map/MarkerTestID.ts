/**
 * Holds the text that marker test IDs begin with, as in marker-pin-7.
 */
export const MarkerTestID = { MARKER_PREFIX: 'marker-' } as const;
