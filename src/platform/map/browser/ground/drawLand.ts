/*
 * Floods a tile with water and fills the land over it. The coasts are read when the first tile is
 * drawn and then kept, with their bounds as shares of the world, so that each tile can skip land
 * that lies apart from it.
 */
import { project, type Point } from '../mercator';
import coasts from './coasts.json';
import { DRAWN, type Pen } from './Pen';

interface Coast {
  points: Point[];
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** Each is written in steps of a hundredth of a degree. */
function readCoast(text: string): Coast {
  const steps = text.split(' ').map(Number);
  let [longitude, latitude] = [0, 0];
  const points: Point[] = [];
  for (let index = 0; index < steps.length; index += 2) {
    // Steps add up from the point before: "490 5237 2 -1" stands for 4.9, 52.37 and then 4.92,
    // 52.36.
    longitude += steps[index]!;
    latitude += steps[index + 1]!;
    // Mercator runs to infinity at the poles, so points stop at 85 degrees.
    const inside = Math.min(Math.max(latitude / 100, -85), 85);
    points.push(project({ longitude: longitude / 100, latitude: inside }));
  }
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  return {
    points,
    left: Math.min(...xs),
    right: Math.max(...xs),
    top: Math.min(...ys),
    bottom: Math.max(...ys),
  };
}

let lands: Coast[] | undefined;

/** Land in the sea, as coarse as a whole country needs it. */
export function drawLand(pen: Pen) {
  const { context, palette, tile } = pen;
  context.fillStyle = palette.water;
  context.fillRect(0, 0, DRAWN, DRAWN);
  lands ??= coasts.map(readCoast);
  const share = 1 / 2 ** tile.zoom;
  const [left, top] = [tile.column * share, tile.row * share];
  pen.fill(palette.land, () =>
    lands!.forEach((land) => {
      const isApart =
        land.right < left ||
        land.left > left + share ||
        land.bottom < top ||
        land.top > top + share;
      if (!isApart) pen.trace(land.points.map(pen.at));
    }),
  );
}
