import { DefaultUnitsEnum } from '@/platform/backend-client';

type Units = string | null | undefined;

const KM_PER_MILE = 1.609344;
const MILES_PER_DEGREE = 60 * 1.1515;

const toRadians = (degrees: number) => (Math.PI * degrees) / 180;

/** Along the ground, in kilometres or miles. */
export function calculateDistance(
  latitude: number,
  longitude: number,
  otherLatitude: number,
  otherLongitude: number,
  units: Units,
) {
  const [north, otherNorth] = [toRadians(latitude), toRadians(otherLatitude)];
  const cosine =
    Math.sin(north) * Math.sin(otherNorth) +
    Math.cos(north) * Math.cos(otherNorth) * Math.cos(toRadians(longitude - otherLongitude));
  // For one and the same place rounding can lead above 1, which no angle has.
  const angle = Math.acos(Math.min(Math.max(cosine, -1), 1));
  const miles = ((angle * 180) / Math.PI) * MILES_PER_DEGREE;
  return units === DefaultUnitsEnum.Metric ? miles * KM_PER_MILE : miles;
}

const UNIT_TEXTS: Record<string, string> = {
  [DefaultUnitsEnum.Metric]: ' km',
  [DefaultUnitsEnum.Imperial]: ' mi',
};

export const formatDistance = (distance: number, units: Units) =>
  `${distance.toFixed(1)}${UNIT_TEXTS[units ?? ''] ?? ''}`;
