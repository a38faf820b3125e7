import { Dimensions } from 'react-native';

import type { MapRegion, PinFeature } from '@/backend/map';
import type { Position } from '@/platform/location/types';

const DEFAULT_SPAN = 0.0922;
/** About a kilometre from north to south. */
const QUARTER = 0.009;

/**
 * In points: the bars above and below the map, how much higher than a pin most drawers open, and the
 * photo that can stand over a pin.
 */
const heights = { bars: 136, drawer: 270, photo: 111 };

/** What the map begins with, what it shows of a searched place, and of a favourite. */
export const zooms = { user: 5, place: 15, favorite: 17 };

/** Degrees that a map shows at a zoom level. */
const getDistanceDelta = (zoom: number) => 360 / 2 ** zoom;

/**
 * What lies around a place at a zoom level. As on the ground, a degree of latitude fills more of the map
 * than one of longitude the farther north it lies: only as many are asked for as leave the zoom to the
 * map's width, which clusters go by.
 */
export function getRegionAt([longitude = NaN, latitude = NaN]: number[], zoom: number): MapRegion {
  const longitudeDelta = getDistanceDelta(zoom);
  const latitudeDelta = longitudeDelta * Math.cos((latitude * Math.PI) / 180);
  return { latitude, longitude, latitudeDelta, longitudeDelta };
}

/** The same part of the map around another place: at a zoom, or half as large. */
export function zoomOnCoordinates(
  coordinates: number[],
  region: MapRegion,
  zoom?: number,
): MapRegion {
  if (zoom !== undefined) return getRegionAt(coordinates, zoom);
  const [longitude = NaN, latitude = NaN] = coordinates;
  const { latitudeDelta, longitudeDelta } = region;
  return {
    latitude,
    longitude,
    latitudeDelta: latitudeDelta / 2,
    longitudeDelta: longitudeDelta / 2,
  };
}

export function centerOnCoordinate({ latitude, longitude }: Position, delta?: number): MapRegion {
  const { width, height } = Dimensions.get('window');
  const latitudeDelta = delta || DEFAULT_SPAN;
  return { latitude, longitude, latitudeDelta, longitudeDelta: latitudeDelta * (width / height) };
}

/** The northern and the southern end of the quarter around the middle of two places. */
export const getQuarterAround = (one: Position, other: Position): Position[] =>
  [-QUARTER / 2, QUARTER / 2].map((way) => ({
    latitude: (one.latitude + other.latitude) / 2 + way,
    longitude: (one.longitude + other.longitude) / 2,
  }));

/**
 * Moves the region's middle up, to the middle of the strip that the drawer that opens next leaves free.
 * On phones with room for both, pin and photo stand there together.
 */
export function makeRoomForDrawer(region: MapRegion, hasPhoto = false): MapRegion {
  const mapHeight = Dimensions.get('window').height - heights.bars;
  const hasRoom = mapHeight - heights.drawer > 2.5 * heights.photo;
  const photo = hasPhoto && hasRoom ? heights.photo : 0;
  const shift = (heights.drawer - photo) / 2 / mapHeight;
  return { ...region, latitude: region.latitude - region.latitudeDelta * shift };
}

/** The box that pins are asked for. */
export const getBoundaries = (region: MapRegion) => {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  return {
    northEast: {
      latitude: latitude + latitudeDelta / 2,
      longitude: longitude + longitudeDelta / 2,
    },
    southWest: {
      latitude: latitude - latitudeDelta / 2,
      longitude: longitude - longitudeDelta / 2,
    },
  };
};

/** Also across the 180th meridian. */
export const isInRegion =
  (region: MapRegion) =>
  ({ geometry }: PinFeature) => {
    const [longitude = NaN, latitude = NaN] = geometry.coordinates;
    const way = Math.abs(longitude - region.longitude);
    return (
      Math.min(way, 360 - way) <= region.longitudeDelta / 2 &&
      Math.abs(latitude - region.latitude) <= region.latitudeDelta / 2
    );
  };
