import type { IconCustomSVGProps } from '@/design_system/components/Icon';

import {
  circle,
  contacts,
  cradle,
  flatTopCircle,
  framed,
  keyedFace,
  polygon,
  rectangle,
} from './shapes';

/**
 * One path of several shapes; the even-odd fill cuts each out of the one around it. The path is put
 * together when it is first drawn: an app that shows two kinds of plug doesn't pay for twenty.
 */
const drawing = (viewBox: string, shapes: () => string[]): IconCustomSVGProps => {
  let d: string | undefined;
  return {
    viewBox,
    fillRule: 'evenodd',
    clipRule: 'evenodd',
    get d() {
      return (d ??= shapes().join(''));
    },
  };
};

const ac = drawing('0 0 35 14', () => [
  'M.24 5.87a10.8 10.8 0 0 1 19.22 0 6.4 6.4 0 0 0 11.38 0 2.2 2.2 0 0 1 3.92 2.01 10.8 10.8 0 0 1-19.22 0 6.4 6.4 0 0 0-11.38 0A2.2 2.2 0 0 1 .24 5.87z',
]);

const avcon = drawing('0 0 35 20', () => [
  framed(rectangle(0, 0, 35, 20, 2), 1.6, 1.4),
  ...[8.3, 17.5, 26.7].map((x) =>
    contacts(x, 10, [-2.1, -3.4, 1.5], [2.1, -3.4, 1.5], [0, 2.4, 2.6]),
  ),
]);

/** A charge point with its own cable. */
const cable = drawing('0 0 35 35', () => [
  'M2.5 4a4 4 0 0 1 4-4h9a4 4 0 0 1 4 4v12.6H21a4.4 4.4 0 0 1 4.4 4.4v5.4a2.1 2.1 0 0 0 4.2 0V15.8a3.6 3.6 0 0 1-2.2-3.3V9h1.2V5.9a.9.9 0 0 1 1.8 0V9h1.2V5.9a.9.9 0 0 1 1.8 0V9h1.2v3.5a3.6 3.6 0 0 1-2.2 3.3v10.6a4.9 4.9 0 0 1-9.8 0V21a1.6 1.6 0 0 0-1.6-1.6h-1.5v12.1H21a1 1 0 0 1 1 1V35H0v-2.5a1 1 0 0 1 1-1h1.5z',
  'M12.6 6.5 6.8 15h3.6l-1 6.5 6-8.7h-3.7z',
]);

/** Two direct-current contacts among seven small ones. */
const catarc = drawing('0 0 38 36', () => [
  framed(flatTopCircle(19, 17, 19, 17)),
  contacts(19, 17, [-7.4, -0.4, 4.4], [7.4, -0.4, 4.4]),
  contacts(19, 17, [-8.2, -8.9, 1.7], [-2.8, -9.8, 1.7], [2.8, -9.8, 1.7], [8.2, -8.9, 1.7]),
  contacts(19, 17, [-7, 8.8, 1.7], [0, 8.8, 2.3], [7, 8.8, 1.7]),
]);

/** A type 1 face. Its direct-current part is only outlined, so that nobody takes it for `ccs2`. */
const ccs1 = drawing('0 0 24 35', () => [
  framed(circle(12, 12, 12), 1.3, 1.1),
  contacts(12, 12, [-3.7, -3.5, 2.3], [3.7, -3.5, 2.3]),
  contacts(12, 12, [-5.8, 2.5, 1.4], [5.8, 2.5, 1.4], [0, 5.4, 2.2]),
  cradle(12, 12, 13.2, 22, 35, 5)(),
  cradle(12, 12, 13.2, 22, 35, 5)(1.5),
  contacts(12, 29.7, [-4.8, 0, 2.4], [4.8, 0, 2.4]),
]);

/** A type 2 face above the direct-current part. */
export const ccs2 = drawing('0 0 26 35', () => [
  flatTopCircle(13, 9.5, 13, 9.5, 3)(),
  contacts(13, 9.5, [-3.6, -5.2, 1.6], [3.6, -5.2, 1.6]),
  contacts(13, 9.5, [-7.2, 0.4, 2.3], [0, 0.4, 2.3], [7.2, 0.4, 2.3]),
  contacts(13, 9.5, [-3.7, 6.5, 2.3], [3.7, 6.5, 2.3]),
  cradle(13, 9.5, 14.6, 24, 35, 6)(),
  contacts(13, 29, [-6, 0, 3], [6, 0, 3]),
]);

const cee16 = drawing('0 0 35 35', () => [
  keyedFace(17.5, 17.5, 17.5, 5.2),
  contacts(17.5, 17.5, [-7, -4, 3], [7, -4, 3], [0, 7.6, 3.8]),
]);

const cee32 = drawing('0 0 35 35', () => [
  keyedFace(17.5, 17.5, 17.5, 5.2),
  contacts(17.5, 17.5, [-4.9, -6.8, 2.8], [4.9, -6.8, 2.8]),
  contacts(17.5, 17.5, [-8, 2.6, 2.8], [8, 2.6, 2.8], [0, 8, 3.7]),
]);

/** Two direct-current contacts between two groups of signal pins. */
const chademo = drawing('0 0 35 35', () => [
  framed(circle(17.5, 17.5, 17.5)),
  contacts(17.5, 17.5, [-7.8, 0, 4.4], [7.8, 0, 4.4]),
  contacts(17.5, 17.5, [0, -8.4, 3.4], [0, -8.4, 1.4], [0, 8.4, 3.4], [0, 8.4, 1.4]),
]);

const dc = drawing('0 0 35 14', () => [
  rectangle(0, 0, 35, 4.4, 2.2)(),
  ...[0, 12.7, 25.4].map((x) => rectangle(x, 9.6, 9.6, 4.4, 2.2)()),
]);

/** Pins in sleeves, where the European face of the same layout has holes. */
const gbTAc = drawing('0 0 40 35', () => [
  framed(flatTopCircle(20, 15, 20, 15)),
  contacts(20, 15, [-5.2, -6.4, 2.7], [5.2, -6.4, 2.7]),
  contacts(
    20,
    15,
    [-9.6, 1.3, 3.7],
    [0, 1.3, 3.7],
    [9.6, 1.3, 3.7],
    [-4.9, 9.3, 3.7],
    [4.9, 9.3, 3.7],
  ),
  contacts(20, 15, [-5.2, -6.4, 1.1], [5.2, -6.4, 1.1]),
  contacts(
    20,
    15,
    [-9.6, 1.3, 1.7],
    [0, 1.3, 1.7],
    [9.6, 1.3, 1.7],
    [-4.9, 9.3, 1.7],
    [4.9, 9.3, 1.7],
  ),
]);

/** A charging pad seen at a slant, with a bolt between two waves. */
const inductive = drawing('0 0 35 18', () => [
  polygon(2, [6, 0], [35, 0], [29, 18], [0, 18])(),
  'M18.8 2.6 13 10h3.8l-.8 5.4L21.8 8h-3.7z',
  'M23.17 4.57a7.2 7.2 0 0 1 0 8.86.8.8 0 0 1-1.26-.98 5.6 5.6 0 0 0 0-6.9.8.8 0 0 1 1.26-.98z',
  'M11.83 4.57a7.2 7.2 0 0 0 0 8.86.8.8 0 0 0 1.26-.98 5.6 5.6 0 0 1 0-6.9.8.8 0 0 0-1.26-.98z',
]);

/** A face that narrows downwards: two power contacts above the earth and two signal contacts. */
const nacs = drawing('0 0 35 31', () => [
  framed(polygon(9, [0, 0], [35, 0], [28, 31], [7, 31])),
  contacts(17.5, 12, [-6.2, 0, 4.1], [6.2, 0, 4.1]),
  contacts(17.5, 12, [-6.2, 8.6, 1.7], [0, 10, 2.9], [6.2, 8.6, 1.7]),
]);

/** A T-shaped slot, a straight one and the arched earth hole. */
const nema520 = drawing('0 0 35 35', () => [
  framed(circle(17.5, 17.5, 17.5)),
  'M9.8 8.5h3.4v9.6H9.8v-3.1H7.2v-3.4h2.6z',
  rectangle(21.8, 8.5, 3.4, 9.6)(),
  'M13.9 28.2v-3.6a3.6 3.6 0 0 1 7.2 0v3.6z',
]);

/** The face has notches for the earth contacts at top and bottom. */
const schuko = drawing('0 0 35 36', () => [
  circle(17.5, 18, 17.5)(),
  circle(17.5, 18, 15.6)(),
  'M14.3 4.47v4.6h6.4v-4.6a13.9 13.9 0 0 1 0 27.06v-4.6h-6.4v4.6a13.9 13.9 0 0 1 0-27.06z',
  contacts(17.5, 18, [-6.6, 0, 3], [6.6, 0, 3]),
]);

/** Two power contacts, two signal contacts and the earth below. */
const type1 = drawing('0 0 35 35', () => [
  framed(circle(17.5, 17.5, 17.5)),
  contacts(17.5, 17.5, [-5.7, -5.2, 3.7], [5.7, -5.2, 3.7]),
  contacts(17.5, 17.5, [-8.5, 3.9, 2], [8.5, 3.9, 2], [0, 7.7, 3.3]),
]);

/** Two signal contacts above three phases, neutral and the earth in the middle. */
export const type2 = drawing('0 0 40 36', () => [
  framed(flatTopCircle(20, 16, 20, 16)),
  contacts(20, 16, [-5.2, -7.2, 2.4], [5.2, -7.2, 2.4]),
  contacts(20, 16, [-9.8, 1, 3.6], [0, 1, 3.6], [9.8, 1, 3.6]),
  contacts(20, 16, [-4.9, 9.4, 3.6], [4.9, 9.4, 3.6]),
]);

/** An oval face: the earth between two signal contacts, above three phases and neutral. */
const type3 = drawing('0 0 35 28', () => [
  framed(rectangle(0, 0, 35, 28, 13)),
  contacts(17.5, 14, [-6.6, -5, 1.9], [0, -5, 2.8], [6.6, -5, 1.9]),
  contacts(17.5, 14, [-9.6, 2.2, 2.8], [-3.4, 4.7, 2.8], [3.4, 4.7, 2.8], [9.6, 2.2, 2.8]),
]);

/** Two holes under the earth pin that stands out of the socket. */
const typeEFrench = drawing('0 0 35 35', () => [
  framed(circle(17.5, 17.5, 17.5)),
  contacts(17.5, 17.5, [-6.4, 2.8, 3], [6.4, 2.8, 3]),
  contacts(17.5, 17.5, [0, -6.6, 3.7], [0, -6.6, 1.7]),
]);

const typeGBritish = drawing('0 0 35 35', () => [
  framed(rectangle(0, 0, 35, 35, 8)),
  rectangle(15.3, 6.8, 4.4, 9)(),
  rectangle(6.7, 21, 8, 4.4)(),
  rectangle(20.3, 21, 8, 4.4)(),
]);

const typeJSwiss = drawing('0 0 35 22', () => [
  framed(polygon(2.5, [7, 0], [28, 0], [35, 11], [28, 22], [7, 22], [0, 11]), 1.7, 1.5),
  contacts(17.5, 11, [-7.8, -1.2, 2.6], [0, 2.2, 2.6], [7.8, -1.2, 2.6]),
]);

/** A charge point that is free: a tick in a disc of its own, which is cut out of the charge point. */
const unoccupied = drawing('0 0 35 35', () => [
  'M2.5 4a4 4 0 0 1 4-4h12a4 4 0 0 1 4 4v10.4A11.5 11.5 0 0 0 19 35H0v-2.5a1 1 0 0 1 1-1h1.5z',
  'M13.3 3.4 7.5 11.9h3.6l-1 6.5 6-8.7h-3.7z',
  circle(25.5, 25.5, 9.5)(),
  'M19.8 25.9l2-2 2.4 2.4 4.8-5.7 2.2 1.8-6.8 8z',
]);

/** The plug of each connector type key, and the symbols of the filters. */
export const connectorIconsMap = {
  ac,
  avcon,
  cable,
  catarc,
  ccs1,
  ccs2,
  cee16,
  cee32,
  chademo,
  combo1: ccs1,
  combo2: ccs2,
  dc,
  'gb-t-ac': gbTAc,
  inductive,
  j1772: type1,
  nacs,
  'nema-5-20': nema520,
  schuko,
  type1,
  type2,
  type3,
  'type-e-french': typeEFrench,
  'type-g-british': typeGBritish,
  'type-j-swiss': typeJSwiss,
  unoccupied,
};

/** A key of the map. Backends also name plugs that have no drawing. */
export type ConnectorVariant = keyof typeof connectorIconsMap | (string & {});
