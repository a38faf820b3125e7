/*
 * Paints the made-up quarters that can reach a tile: first the ground in one path for each kind,
 * then lanes, then the roads along the outlines, which cover the ends of the lanes. Fields get no
 * colour of their own and show the land beneath.
 */
import { TILE, type Point } from '../mercator';
import { getQuarter, QUARTERS, type Quarter } from './cells';
import type { Pen } from './Pen';

/** From here on quarters and their streets are large enough to be seen. */
export const STREETS_FROM = 12;
const LANES_FROM = 14;

/** Fields, woods and streets. */
export function drawQuarters(pen: Pen) {
  const { palette, tile } = pen;
  const at = ({ x, y }: Point) => pen.at({ x: x / QUARTERS, y: y / QUARTERS });
  const quarters = findQuarters(pen);
  const fillAll = (kind: Quarter['kind'], color: string) =>
    pen.fill(color, () =>
      quarters
        .filter((quarter) => quarter.kind === kind)
        .forEach(({ outline }) => {
          pen.trace(outline.map(at));
          pen.context.closePath();
        }),
    );
  fillAll('town', palette.town);
  fillAll('wood', palette.park);

  // Doubles with each zoom from 1 at zoom 14: at 16 it is 4, so lanes are 5.6 wide and roads 12.
  const size = 2 ** (tile.zoom - LANES_FROM);
  if (tile.zoom >= LANES_FROM) {
    pen.stroke(palette.lane, Math.min(1.4 * size, 9), () =>
      quarters.forEach(({ streets }) => streets.forEach((street) => pen.trace(street.map(at)))),
    );
  }
  pen.stroke(palette.road, Math.max(Math.min(3 * size, 15), 1), () =>
    quarters.forEach(({ outline }) => {
      pen.trace(outline.map(at));
      pen.context.closePath();
    }),
  );
}

/** Those that can reach the tile. */
function findQuarters({ tile, scale }: Pen) {
  const size = scale / QUARTERS;
  // One more on each side, because outlines reach beyond their cells. At zoom 12 a tile is 8
  // quarters wide, so tile column 1 takes quarters 7 to 17.
  const range = (index: number) => [
    Math.floor((index * TILE) / size) - 1,
    Math.floor(((index + 1) * TILE) / size) + 1,
  ];
  const [left = 0, right = 0] = range(tile.column);
  const [top = 0, bottom = 0] = range(tile.row);
  const quarters: Quarter[] = [];
  for (let column = left; column <= right; column++) {
    for (let row = top; row <= bottom; row++) quarters.push(getQuarter(column, row));
  }
  return quarters;
}
