/*
 * Builds the style rules for a light and a dark map. Small helpers make rules that set a colour,
 * switch parts on, or do both. The light map needs no more than the rule for businesses, while the
 * dark one lists its colours from the whole map down to single feature types. In both, the caller
 * decides whether businesses are shown.
 */
import type { MapStyleRule } from '@/platform/map';

type Feature = string | undefined;

/**
 * A rule without a feature type is for the map as a whole.
 */
const ALL: Feature = undefined;

const color = (featureType: Feature, elementType: string, value: string): MapStyleRule => ({
  featureType,
  elementType,
  stylers: [{ color: value }],
});

/**
 * Gives one rule for each element type, so the result has to be spread into a list. An undefined
 * element type makes a rule for the feature as a whole.
 */
const shown = (featureType: Feature, ...elementTypes: (string | undefined)[]): MapStyleRule[] =>
  elementTypes.map((elementType) => ({
    featureType,
    elementType,
    stylers: [{ visibility: 'on' }],
  }));

/**
 * Keeps the target of the colour rule and adds the visibility to its stylers: one rule then holds
 * both the colour #757575 and visibility on.
 */
const shownColor = (...rule: Parameters<typeof color>): MapStyleRule => {
  const { stylers, ...target } = color(...rule);
  return { ...target, stylers: [...stylers, { visibility: 'on' }] };
};

/**
 * Has no element type, so shapes, icons and texts of businesses are switched together.
 */
const businesses = (isPoiEnabled: boolean): MapStyleRule => ({
  featureType: 'poi.business',
  stylers: [{ visibility: isPoiEnabled ? 'on' : 'off' }],
});

const PARTS = ['geometry.fill', 'geometry.stroke', 'labels.icon', 'labels.text'];

export const lightMapStyle = (isPoiEnabled: boolean) => [businesses(isPoiEnabled)];

/**
 * The rules for the whole map stand first and those for single features follow. Keep the general
 * before the particular when adding one, as rules are applied in order.
 */
export const darkMapStyle = (isPoiEnabled: boolean) => [
  color(ALL, 'geometry', '#212121'),
  ...shown(ALL, ...PARTS),
  shownColor(ALL, 'labels.text.fill', '#757575'),
  shownColor(ALL, 'labels.text.stroke', '#212121'),
  color('administrative', 'geometry', '#757575'),
  ...shown('administrative', ...PARTS, 'labels.text.fill', 'labels.text.stroke'),
  ...shown('administrative.country', ...PARTS),
  shownColor('administrative.country', 'labels.text.fill', '#9e9e9e'),
  color('administrative.locality', 'labels.text.fill', '#bdbdbd'),
  ...shown('administrative.neighborhood', 'geometry'),
  ...shown('administrative.province', undefined, 'geometry', 'labels.text'),
  color('poi', 'labels.text.fill', '#757575'),
  businesses(isPoiEnabled),
  ...shown('poi.government', 'geometry'),
  ...shown('poi.medical', 'geometry'),
  color('poi.park', 'geometry', '#181818'),
  color('poi.park', 'labels.text.fill', '#616161'),
  color('poi.park', 'labels.text.stroke', '#1b1b1b'),
  ...shown('poi.school', 'geometry'),
  ...shown('poi.sports_complex', 'geometry'),
  color('road', 'geometry.fill', '#2c2c2c'),
  color('road', 'labels.text.fill', '#8a8a8a'),
  color('road.arterial', 'geometry', '#373737'),
  color('road.highway', 'geometry', '#3c3c3c'),
  color('road.highway.controlled_access', 'geometry', '#4e4e4e'),
  color('road.local', 'labels.text.fill', '#616161'),
  color('transit', 'labels.text.fill', '#757575'),
  ...shown('transit.station.airport', 'geometry'),
  color('water', 'geometry', '#000000'),
  color('water', 'labels.text.fill', '#3d3d3d'),
];
