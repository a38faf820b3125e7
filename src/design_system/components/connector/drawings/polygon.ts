/*
 * Turns corner points into a closed path: each corner becomes an arc between its two sides, and
 * straight lines join the arcs.
 */
import { path, type Outline } from './shapes';

type Point = [x: number, y: number];

/** A convex shape with round corners. Its points run clockwise. */
export const polygon =
  (corner: number, ...points: Point[]): Outline =>
  (inset = 0) => {
    const radius = Math.max(corner - inset, 0.6);
    const corners = points.map((point, index) => {
      // For the first point, index -1 wraps round to the last.
      const into = direction(points.at(index - 1)!, point);
      const out = direction(point, points[(index + 1) % points.length]!);
      return roundCorner(point, into, out, inset, radius);
    });
    return `M${corners.join('L')}z`;
  };

const roundCorner = ([x, y]: Point, into: Point, out: Point, inset: number, radius: number) => {
  const cosine = into[0] * out[0] + into[1] * out[1];
  // Moves the corner inwards along both sides' normals: a right angle at [35, 0] with inset 2
  // lands on [33, 2]. A side that turns straight back would divide by zero.
  const insideX = x - (inset * (into[1] + out[1])) / (1 + cosine);
  const insideY = y + (inset * (into[0] + out[0])) / (1 + cosine);
  const reach = radius * Math.sqrt((1 - cosine) / (1 + cosine));
  return path(
    ...[insideX - into[0] * reach, insideY - into[1] * reach],
    ...['A', radius, radius, 0, 0, 1, insideX + out[0] * reach, insideY + out[1] * reach],
  );
};

const direction = ([x, y]: Point, [toX, toY]: Point): Point => {
  // Equal neighbouring points have length 0 and would give NaN.
  const length = Math.hypot(toX - x, toY - y);
  return [(toX - x) / length, (toY - y) / length];
};
