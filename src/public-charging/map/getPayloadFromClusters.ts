import { isCluster, type MapFeature } from '@/backend/map';

/** What the pins in sight still lack: locations by id, and their own pictures. */
export function getPayloadFromClusters(features?: MapFeature[], heldIds: number[] = []) {
  if (!features?.length) return undefined;
  const held = new Set(heldIds);
  const locationsByIds: Record<string, ''> = {};
  const pinImagesArr: number[] = [];
  for (const feature of features) {
    if (isCluster(feature) || held.has(Number(feature.properties.id))) continue;
    const { properties } = feature;
    locationsByIds[properties.id] = '';
    if (properties.pin_image_id) pinImagesArr.push(Number(properties.pin_image_id));
  }
  return { locationsByIds, pinImagesArr };
}
