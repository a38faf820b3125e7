/*
 * Draws what is placed by hand in veldhaven over the ground below it. Outlines of parks and towns
 * are worked out once, in longitude and latitude; drawCity then projects them for each tile and
 * skips those that don't reach it. drawNames is apart so that ways can be drawn in between.
 */
import { STREETS_FROM } from './drawQuarters';
import type { Pen } from './Pen';
import { islands, names, parks, shift, streams, towns, waters, type Park } from './veldhaven';

const WATER_FROM = 9;

const outlineOf = ({ place, width, height, turn = 0 }: Park) => {
  const angle = (turn * Math.PI) / 180;
  return Array.from({ length: 12 }, (_, step) => {
    const at = (step * Math.PI) / 6;
    // The corners lie a tenth further out because traceSoftly rounds them off: a width of 900
    // metres puts them 495 from the middle instead of 450.
    const [x, y] = [(width / 2) * Math.cos(at) * 1.1, (height / 2) * Math.sin(at) * 1.1];
    return shift(
      place,
      x * Math.cos(angle) - y * Math.sin(angle),
      x * Math.sin(angle) + y * Math.cos(angle),
    );
  });
};

const parkOutlines = parks.map(outlineOf);
const townOutlines = towns.map(({ place, radius }) =>
  outlineOf({ place, width: radius * 1900, height: radius * 1700 }),
);

/** What makes the demo operator's city this city. */
export function drawCity(pen: Pen) {
  const { palette, tile } = pen;
  if (tile.zoom < WATER_FROM) return;
  const fill = (color: string, outlines: [number, number][][]) => {
    const near = outlines
      .map((outline) => outline.map(pen.atPlace))
      .filter((all) => pen.isNear(all));
    if (near.length) pen.fill(color, () => near.forEach((all) => pen.traceSoftly(all, true)));
  };
  if (tile.zoom < STREETS_FROM) fill(palette.town, townOutlines);
  fill(palette.park, parkOutlines);
  fill(palette.water, waters);
  // Must follow the waters, which would otherwise cover the islands.
  fill(palette.land, islands);
  for (const { width, places } of streams) {
    const points = places.map(pen.atPlace);
    const size = Math.max(pen.metres(width, 52.37), 0.5);
    if (pen.isNear(points, size)) pen.stroke(palette.water, size, () => pen.traceSoftly(points));
  }
}

const TEXT_ROOM = 100;

export function drawNames(pen: Pen) {
  const { context, palette, tile } = pen;
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.fillStyle = palette.text;
  context.strokeStyle = palette.halo;
  context.lineWidth = 3;
  for (const { name, place, from, until = Infinity } of names) {
    const point = pen.atPlace(place);
    // A name beside the tile may still reach into it. Each tile draws its own part, and without
    // this room names would be cut off at the seam.
    if (tile.zoom < from || tile.zoom > until || !pen.isNear([point], TEXT_ROOM)) continue;
    context.font = `${until < Infinity ? '600 15px' : '500 12px'} Inter_500Medium, sans-serif`;
    context.strokeText(name, point.x, point.y);
    context.fillText(name, point.x, point.y);
  }
}
