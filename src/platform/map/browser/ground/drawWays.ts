/*
 * Strokes the highways and railways that come near a tile, all of them in one colour before the
 * next. The wider edge thus lies under the whole network, and no edge crosses a junction.
 */
import type { Pen } from './Pen';
import { highways, railways } from './veldhaven';

/** Each piece on its own: most lead far away from a tile. */
function drawWays(pen: Pen, ways: [number, number][][], looks: [color: string, width: number][]) {
  const near = ways.map((way) => way.map(pen.atPlace)).filter((way) => pen.isNear(way, 20));
  for (const [color, width] of looks) {
    if (near.length) pen.stroke(color, width, () => near.forEach((way) => pen.traceSoftly(way)));
  }
}

export function drawHighways(pen: Pen) {
  const { palette, tile } = pen;
  // Grows by 1.32 with each zoom, within 1 and 22: 1.5 at zoom 8, about 4.6 at zoom 12.
  const width = Math.min(Math.max(1.5 * 1.32 ** (tile.zoom - 8), 1), 22);
  drawWays(pen, highways, [
    [palette.edge, width + 1.5],
    [palette.highway, width],
  ]);
}

export function drawRailways(pen: Pen) {
  const width = Math.min(Math.max(1.3 ** (pen.tile.zoom - 12), 1), 4);
  drawWays(pen, railways, [[pen.palette.rail, width]]);
}
