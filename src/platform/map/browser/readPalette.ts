import type { MapStyleRule } from '../types';

const light = {
  land: '#f1f2ee',
  town: '#e9eae6',
  park: '#cfe5cd',
  water: '#b5d8e8',
  lane: '#ffffff',
  road: '#ffffff',
  highway: '#fbe6b0',
  edge: '#dcddd8',
  rail: '#d3d4d0',
  text: '#6b716c',
  halo: '#f8f9f6',
  panel: '#ffffff',
  sign: '#333b36',
};

/** The colours of the drawn ground. */
export type Palette = Record<keyof typeof light, string>;

const findColor = (rules: MapStyleRule[], featureType?: string, elementType = 'geometry') =>
  rules
    .filter((rule) => rule.featureType === featureType && rule.elementType === elementType)
    .flatMap(({ stylers }) => stylers.map(({ color }) => color))
    .findLast(Boolean);

/** A style without colours leaves the map light. */
export function readPalette(rules: MapStyleRule[] = []): Palette {
  const land = findColor(rules);
  if (!land) return light;
  const road = findColor(rules, 'road', 'geometry.fill') ?? land;
  return {
    land,
    town: land,
    park: findColor(rules, 'poi.park') ?? land,
    water: findColor(rules, 'water') ?? land,
    lane: road,
    road: findColor(rules, 'road.arterial') ?? road,
    highway: findColor(rules, 'road.highway.controlled_access') ?? road,
    edge: land,
    rail: road,
    text: findColor(rules, undefined, 'labels.text.fill') ?? road,
    halo: findColor(rules, undefined, 'labels.text.stroke') ?? land,
    panel: road,
    sign: findColor(rules, 'administrative.locality', 'labels.text.fill') ?? road,
  };
}
