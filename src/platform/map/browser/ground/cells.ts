/*
 * Makes up the ground of the world as irregular quarters: town with streets, wood or field.
 * getQuarter answers from a memory or has build cut an outline between neighbouring middles,
 * choose a kind and, for a town, lay streets clipped to that outline. All chance comes from pick,
 * so a quarter turns out the same for each tile that shows it.
 */
import { project, toWorld, type Point } from '../mercator';
import { towns } from './veldhaven';

/** Quarters from one side of the world to the other: of some 750 metres where the demo city lies. */
export const QUARTERS = 2 ** 15;

type Line = [from: Point, to: Point];

export interface Quarter {
  /** In quarters, as all of it. */
  outline: Point[];
  streets: Line[];
  kind: 'town' | 'wood' | 'field';
}

/** Always the same number from 0 to 1 for a place. */
export function pick(column: number, row: number, salt = 0) {
  // Columns and rows of this world keep the sum exact until it is wrapped to 32 bits. The next
  // product would outgrow exact numbers, hence Math.imul.
  let mixed = (column * 374_761_393 + row * 668_265_263 + salt * 974_634_777) | 0;
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1_274_126_177);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 4_294_967_296;
}

/**
 * Stays between 0.15 and 0.85 of its cell, so that the middles of two cells are at least 0.3
 * apart.
 */
const middleOf = (column: number, row: number): Point => ({
  x: column + 0.15 + 0.7 * pick(column, row, 1),
  y: row + 0.15 + 0.7 * pick(column, row, 2),
});

const townsInQuarters = towns.map(({ place: [longitude, latitude], radius }) => {
  const { x, y } = project({ latitude, longitude });
  const size = toWorld(radius * 1000, latitude) * QUARTERS;
  return { x: x * QUARTERS, y: y * QUARTERS, size };
});

/** What lies on the side of `near` between it and `far`. */
function cut(outline: Point[], near: Point, far: Point) {
  const [x, y] = [far.x - near.x, far.y - near.y];
  // Excess is zero on the line halfway between the two: from (0, 0) to (2, 0) the limit is 2, and
  // a point at x = 1 gives 2 * 1 - 2 = 0.
  const limit = (x * (far.x + near.x) + y * (far.y + near.y)) / 2;
  const excess = (point: Point) => x * point.x + y * point.y - limit;
  return outline.flatMap((point, index) => {
    const next = outline[(index + 1) % outline.length]!;
    const [here, there] = [excess(point), excess(next)];
    const kept = here <= 0 ? [point] : [];
    if (here <= 0 === there <= 0) return kept;
    const share = here / (here - there);
    return [
      ...kept,
      { x: point.x + (next.x - point.x) * share, y: point.y + (next.y - point.y) * share },
    ];
  });
}

const NEIGHBOURS = [-2, -1, 0, 1, 2].flatMap((x) => [-2, -1, 0, 1, 2].map((y) => [x, y] as const));

function outlineOf(column: number, row: number) {
  const middle = middleOf(column, row);
  const far = 2;
  const square = [
    { x: middle.x - far, y: middle.y - far },
    { x: middle.x + far, y: middle.y - far },
    { x: middle.x + far, y: middle.y + far },
    { x: middle.x - far, y: middle.y + far },
  ];
  // Two quarters that share a border are cut along the same line, so their outlines meet there.
  // Each cut keeps the outline convex, as clip needs it.
  return NEIGHBOURS.filter(([x, y]) => x || y).reduce(
    (outline, [x, y]) => cut(outline, middle, middleOf(column + x, row + y)),
    square,
  );
}

/** The part of a line that lies within a convex outline, as shares of its direction. */
function clip(outline: Point[], start: Point, way: Point): [number, number] | undefined {
  // Wide enough for the lines drawn here: the outline reaches at most 2 to each side of its
  // middle, and they start near that.
  let [from, to] = [-9, 9];
  outline.forEach((point, index) => {
    const next = outline[(index + 1) % outline.length]!;
    const [x, y] = [next.y - point.y, point.x - next.x];
    // The normal of a side points outwards, so with a positive speed the line leaves through that
    // side, and with a negative one it enters.
    const speed = way.x * x + way.y * y;
    const room = (point.x - start.x) * x + (point.y - start.y) * y;
    if (speed > 0) to = Math.min(to, room / speed);
    else if (speed < 0) from = Math.max(from, room / speed);
    else if (room < 0) to = -9;
  });
  return from < to ? [from, to] : undefined;
}

const BLOCK = 0.15;

/** Streets side by side, and lanes between each two of them. */
function layStreets(outline: Point[], middle: Point, angle: number, salt: [number, number]) {
  const along = { x: Math.cos(angle), y: Math.sin(angle) };
  const across = { x: -along.y, y: along.x };
  const at = (far: number, wide: number) => ({
    x: middle.x + along.x * far + across.x * wide,
    y: middle.y + along.y * far + across.y * wide,
  });
  const lines: Line[] = [];
  for (let row = -8; row <= 8; row++) {
    const wide = row * BLOCK;
    const street = clip(outline, at(0, wide), along);
    if (street) lines.push([at(street[0], wide), at(street[1], wide)]);
    const step = BLOCK * (1.6 + 1.5 * pick(salt[0], salt[1], 20 + row));
    for (let far = -1.2 + step * pick(salt[0], salt[1], 50 + row); far < 1.2; far += step) {
      const lane = clip(outline, at(far, wide), across);
      if (!lane) continue;
      // A lane ends at the next street, one block further, or earlier where the outline does.
      const [from, to] = [Math.max(lane[0], 0), Math.min(lane[1], BLOCK)];
      if (from < to) lines.push([at(far, wide + from), at(far, wide + to)]);
    }
  }
  return lines;
}

function build(column: number, row: number): Quarter {
  const outline = outlineOf(column, row);
  const middle = middleOf(column, row);
  // Gives towns a ragged edge: with a size of 10, quarters nearer than 7.5 belong to it for
  // certain, and up to 11.5 by chance.
  const town = townsInQuarters.find(
    ({ x, y, size }) =>
      Math.hypot(middle.x - x, middle.y - y) < size * (0.75 + 0.4 * pick(column, row, 3)),
  );
  const luck = pick(column, row, 4);
  // Outside the towns about 5 in 100 become villages with streets, 15 woods and 80 fields.
  if (!town && luck > 0.05) return { outline, streets: [], kind: luck < 0.2 ? 'wood' : 'field' };

  // The older a town, the more its streets lead around its middle.
  const around = town ? Math.atan2(middle.y - town.y, middle.x - town.x) : 0;
  const angle = around + (pick(column, row, 5) - 0.5) * 0.9;
  return { outline, streets: layStreets(outline, middle, angle, [column, row]), kind: 'town' };
}

const built = new Map<string, Quarter>();
const MEMORY = 3000;

/** A quarter of the made-up ground that covers the world. */
export function getQuarter(column: number, row: number) {
  const key = `${column} ${row}`;
  const known = built.get(key);
  if (known) return known;
  // Dropping all of them costs only time, since build gives the same quarters again.
  if (built.size > MEMORY) built.clear();
  const quarter = build(column, row);
  built.set(key, quarter);
  return quarter;
}
