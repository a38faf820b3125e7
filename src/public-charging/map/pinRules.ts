import { isCluster, type MapFeature, type MapRegion } from '@/backend/map';
import { CurrentElectricityType } from '@/platform/backend-client';

/** The share of free charge points in percent, from counts of free, taken and other ones. */
export function calculatePointAvailability(counts?: string | null) {
  const parts = (counts ?? '').split(',').slice(0, 3);
  if (parts.length < 3 || parts.includes('')) return undefined;
  const [free = 0, taken = 0, others = 0] = parts.map((part) => Math.max(Number(part), 0));
  if (!free) return 0;
  const share = 100 - ((taken + others) / (free + taken + others)) * 100;
  return Number(share.toFixed(2));
}

const currentNames = {
  [CurrentElectricityType.AC]: 'AC',
  [CurrentElectricityType.DC]: 'DC',
  [CurrentElectricityType.ACDC]: 'AC/DC',
} as const;

/** What a pin says about its charge points. */
export const getElectricityType = (currentTypes?: number | string | null) =>
  currentNames[currentTypes as keyof typeof currentNames] as
    (typeof currentNames)[keyof typeof currentNames] | undefined;

/** Degrees of longitude. Where a cluster opens at last, a press reaches each of its pins. */
const STEP = 0.0002;

/** Pins of one and the same spot stand beside each other: the last would cover all others for ever. */
export function standApart(features: MapFeature[]): MapFeature[] {
  const pinsOn = new Map<string, number>();
  return features.map((feature) => {
    const { coordinates } = feature.geometry;
    const spot = coordinates.map((degrees) => degrees.toFixed(5)).join();
    const earlier = pinsOn.get(spot) ?? 0;
    pinsOn.set(spot, earlier + 1);
    if (!earlier) return feature;
    const [longitude = NaN, latitude = NaN] = coordinates;
    const place = [longitude + earlier * STEP, latitude];
    return { ...feature, geometry: { ...feature.geometry, coordinates: place } };
  });
}

/** Where pins aren't grouped there can be more than a phone draws in time: those around the middle stay. */
export function keepNearest(
  features: MapFeature[],
  { latitude, longitude }: MapRegion,
  limit?: number | null,
) {
  if (!limit || features.length <= limit) return features;
  const measure = ({ geometry: { coordinates } }: MapFeature) =>
    Math.hypot(coordinates[1]! - latitude, coordinates[0]! - longitude);
  return [...features].sort((one, other) => measure(one) - measure(other)).slice(0, limit);
}

/** What the pins in sight need: the locations that aren't held, by id, and their own pictures. */
export function getPayloadFromClusters(features?: MapFeature[], heldIds: number[] = []) {
  if (!features?.length) return undefined;
  const held = new Set(heldIds);
  const locationsByIds: Record<string, ''> = {};
  const pinImagesArr: number[] = [];
  for (const feature of features) {
    if (isCluster(feature)) continue;
    const { id, pin_image_id } = feature.properties;
    if (!held.has(Number(id))) locationsByIds[id] = '';
    if (pin_image_id) pinImagesArr.push(Number(pin_image_id));
  }
  return { locationsByIds, pinImagesArr };
}
