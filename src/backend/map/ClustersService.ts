import { Dimensions } from 'react-native';
import Supercluster, { type ClusterProperties, type PointFeature } from 'supercluster';

import type { PinSchema } from '@/platform/backend-client';

export type PinFeature = PointFeature<PinSchema>;
export type ClusterFeature = PointFeature<ClusterProperties>;
export type MapFeature = PinFeature | ClusterFeature;

export const isCluster = (feature: MapFeature): feature is ClusterFeature =>
  'cluster' in feature.properties;

/** Position by pin id. */
export type PinIndexes = Record<string, number>;

/** The centre and the spans of what the map shows, in degrees. */
export interface MapRegion {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export const clusterInstance = new Supercluster<PinSchema, object>({
  radius: 100,
  minZoom: 4,
  maxZoom: 16,
});
// Until it has been loaded once, it can't be asked.
clusterInstance.load([]);

/** Gathers pins that are too close to each other to be pressed. */
export const ClustersService = {
  loadClusters(pins: PinFeature[]) {
    clusterInstance.load(pins);
    return pins;
  },

  /** The zoom at which a cluster splits. None when newer pins have been loaded since it was drawn. */
  getClusterExpansion: (clusterId: number) =>
    isLoaded(clusterId) ? clusterInstance.getClusterExpansionZoom(clusterId) : undefined,

  getClusterPoints: (clusterId: number, limit?: number, offset?: number): PinFeature[] =>
    isLoaded(clusterId) ? clusterInstance.getLeaves(clusterId, limit, offset) : [],

  getLocationsAsGeoJsonFeatures(records: PinSchema[]) {
    const pinIndexes: PinIndexes = {};
    const pins = records.map((properties, index): PinFeature => {
      pinIndexes[properties.id] = index;
      const { latitude, longitude } = readPosition(properties.geo);
      return {
        type: 'Feature',
        properties,
        geometry: { type: 'Point', coordinates: [longitude, latitude] },
      };
    });
    return { pins, pinIndexes };
  },

  zoomLevel: (region: MapRegion) =>
    Math.round(Math.log2(Dimensions.get('window').width / getLongitudeSpan(region))),

  /** What to draw in a region and around it, as far again on each side. */
  getClusteredLocations(region: MapRegion | undefined, keepClusters?: boolean): MapFeature[] {
    if (!region) return [];
    const { latitude, longitude, latitudeDelta } = region;
    const span = getLongitudeSpan(region);
    const features: MapFeature[] = clusterInstance.getClusters(
      [longitude - span, latitude - latitudeDelta, longitude + span, latitude + latitudeDelta],
      ClustersService.zoomLevel(region),
    );
    if (keepClusters) return features;
    return features.flatMap((feature) =>
      isCluster(feature)
        ? clusterInstance.getLeaves(feature.properties.cluster_id, Infinity)
        : feature,
    );
  },
};

/** A region across the 180th meridian can come with a negative span. */
const getLongitudeSpan = ({ longitudeDelta }: MapRegion) =>
  longitudeDelta < 0 ? longitudeDelta + 360 : longitudeDelta;

function isLoaded(clusterId: number) {
  try {
    return clusterInstance.getChildren(clusterId).length > 0;
  } catch {
    return false;
  }
}

/** The backend writes a position as latitude and longitude, joined by a comma. */
export function readPosition(text: string) {
  const [latitude = NaN, longitude = NaN] = text.split(',').map(parseFloat);
  return { latitude, longitude };
}
