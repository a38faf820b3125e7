import type { Edges, Position, Region } from '../types';

/** A place in the projected world, whose sides run from 0 to 1. */
export interface Point {
  x: number;
  y: number;
}

/** What is in the middle of the map, and how large it is drawn. */
export interface Camera extends Point {
  zoom: number;
}

export interface Size {
  width: number;
  height: number;
}

export const TILE = 256;
export const MIN_ZOOM = 5;
const MAX_ZOOM = 20;

/** Points of the screen from one side of the world to the other. */
export const worldSize = (zoom: number) => TILE * 2 ** zoom;

const METRES_AROUND_WORLD = 40_075_016;

/** Metres as a part of the world's side: the farther from the equator, the larger they are drawn. */
export const toWorld = (metres: number, latitude: number) =>
  metres / METRES_AROUND_WORLD / Math.cos((latitude * Math.PI) / 180);

export const project = ({ latitude, longitude }: Position): Point => ({
  x: (longitude + 180) / 360,
  y: 0.5 - Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360)) / (2 * Math.PI),
});

const toLatitude = (y: number) =>
  (Math.atan(Math.exp((0.5 - y) * 2 * Math.PI)) * 360) / Math.PI - 90;

export const limitZoom = (zoom: number) => Math.min(Math.max(zoom, MIN_ZOOM), MAX_ZOOM);

/** What the map shows, as phones report it: its centre lies between the edges in degrees. */
export function toRegion({ x, y, zoom }: Camera, { width, height }: Size): Region {
  const north = toLatitude(y - height / 2 / worldSize(zoom));
  const south = toLatitude(y + height / 2 / worldSize(zoom));
  return {
    latitude: (north + south) / 2,
    longitude: x * 360 - 180,
    latitudeDelta: north - south,
    longitudeDelta: (width / worldSize(zoom)) * 360,
  };
}

const NO_EDGES: Edges = { top: 0, right: 0, bottom: 0, left: 0 };

/** Shows all positions as large as the map allows. */
export function fitPositions(
  positions: Position[],
  { width, height }: Size,
  edges = NO_EDGES,
): Camera {
  const points = positions.map(project);
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  const [left, right] = [Math.min(...xs), Math.max(...xs)];
  const [top, bottom] = [Math.min(...ys), Math.max(...ys)];
  const scale = Math.min(
    Math.max(width - edges.left - edges.right, 1) / (right - left),
    Math.max(height - edges.top - edges.bottom, 1) / (bottom - top),
  );
  const zoom = limitZoom(Math.log2(scale / TILE));
  return {
    x: (left + right) / 2 + (edges.right - edges.left) / 2 / worldSize(zoom),
    y: (top + bottom) / 2 + (edges.bottom - edges.top) / 2 / worldSize(zoom),
    zoom,
  };
}

export const fitRegion = (region: Region, size: Size) => {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const corner = (side: 1 | -1) => ({
    latitude: Math.min(Math.max(latitude + (side * latitudeDelta) / 2, -85), 85),
    longitude: longitude + (side * longitudeDelta) / 2,
  });
  return fitPositions([corner(1), corner(-1)], size);
};

/** The camera that keeps a point of the screen, counted from its middle, where it is. */
export function zoomAround(camera: Camera, { x, y }: Point, wanted: number): Camera {
  const zoom = limitZoom(wanted);
  const change = 1 / worldSize(camera.zoom) - 1 / worldSize(zoom);
  return { x: camera.x + x * change, y: camera.y + y * change, zoom };
}

/** Between two cameras. One place of the screen stays put while the map grows, so that eyes can follow. */
export function between(from: Camera, to: Camera, share: number): Camera {
  const growth = to.zoom - from.zoom;
  const way = Math.abs(growth) < 0.001 ? share : (1 - 2 ** -(growth * share)) / (1 - 2 ** -growth);
  return {
    x: from.x + (to.x - from.x) * way,
    y: from.y + (to.y - from.y) * way,
    zoom: from.zoom + growth * share,
  };
}
