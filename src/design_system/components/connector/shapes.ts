/** A closed outline, drawn further inside by the given distance. */
type Outline = (inset?: number) => string;

type Contact = [x: number, y: number, radius: number];

const LINE = 1.9;
const GAP = 1.7;

export const path = (...parts: (string | number)[]) =>
  parts.map((part) => (typeof part === 'number' ? Math.round(part * 100) / 100 : part)).join(' ');

/** A solid face in a ring. */
export const framed = (outline: Outline, line = LINE, gap = GAP) =>
  outline() + outline(line) + outline(line + gap);

export const circle =
  (x: number, y: number, radius: number): Outline =>
  (inset = 0) => {
    const r = radius - inset;
    return path('M', x - r, y, 'a', r, r, 0, 1, 0, 2 * r, 0, 'a', r, r, 0, 1, 0, -2 * r, 0, 'z');
  };

/** Round contacts, placed from the centre of their face. */
export const contacts = (x: number, y: number, ...list: Contact[]) =>
  list.map(([right, down, radius]) => circle(x + right, y + down, radius)()).join('');

export const rectangle =
  (x: number, y: number, width: number, height: number, corner = 0): Outline =>
  (inset = 0) => {
    const c = Math.max(corner - inset, 0);
    const w = width - 2 * (inset + c);
    const h = height - 2 * (inset + c);
    return path(
      ...['M', x + inset + c, y + inset, 'h', w, 'a', c, c, 0, 0, 1, c, c],
      ...['v', h, 'a', c, c, 0, 0, 1, -c, c, 'h', -w, 'a', c, c, 0, 0, 1, -c, -c],
      ...['v', -h, 'a', c, c, 0, 0, 1, c, -c, 'z'],
    );
  };

/** A circle whose top is cut off, with round corners, at `height` above its centre. */
export const flatTopCircle =
  (x: number, y: number, radius: number, height: number, corner = 4): Outline =>
  (inset = 0) => {
    const r = radius - inset;
    const top = height - inset;
    const c = corner - inset / 2;
    const flat = Math.sqrt((r - c) ** 2 - (top - c) ** 2);
    const sideX = (flat * r) / (r - c);
    const sideY = ((top - c) * r) / (r - c);
    return path(
      ...['M', x - flat, y - top, 'H', x + flat],
      ...['A', c, c, 0, 0, 1, x + sideX, y - sideY],
      ...['A', r, r, 0, 1, 1, x - sideX, y - sideY],
      ...['A', c, c, 0, 0, 1, x - flat, y - top, 'z'],
    );
  };

/** The part under a round face. Its upper side follows a circle around the centre of that face. */
export const cradle =
  (x: number, y: number, radius: number, width: number, bottom: number, corner: number): Outline =>
  (inset = 0) => {
    const r = radius + inset;
    const half = width / 2 - inset;
    const c = corner - inset;
    const shoulder = y + Math.sqrt(r ** 2 - half ** 2);
    return path(
      ...['M', x - half, shoulder, 'A', r, r, 0, 0, 0, x + half, shoulder],
      ...['V', bottom - inset - c, 'a', c, c, 0, 0, 1, -c, c],
      ...['H', x - half + c, 'a', c, c, 0, 0, 1, -c, -c, 'z'],
    );
  };

/** A round face in a ring; a key of the given width joins them at the bottom. */
export const keyedFace = (x: number, y: number, radius: number, key: number) => {
  const outer = radius - LINE;
  const inner = outer - GAP;
  const side = key / 2;
  const outerY = y + Math.sqrt(outer ** 2 - side ** 2);
  const innerY = y + Math.sqrt(inner ** 2 - side ** 2);
  const gap = path(
    ...['M', x + side, outerY, 'A', outer, outer, 0, 1, 0, x - side, outerY],
    ...['L', x - side, innerY, 'A', inner, inner, 0, 1, 1, x + side, innerY, 'z'],
  );
  return circle(x, y, radius)() + gap;
};

type Point = [x: number, y: number];

/** A convex shape with round corners. Its points run clockwise. */
export const polygon =
  (corner: number, ...points: Point[]): Outline =>
  (inset = 0) => {
    const radius = Math.max(corner - inset, 0.6);
    const corners = points.map((point, index) => {
      const into = direction(points.at(index - 1)!, point);
      const out = direction(point, points[(index + 1) % points.length]!);
      return roundCorner(point, into, out, inset, radius);
    });
    return `M${corners.join('L')}z`;
  };

const roundCorner = ([x, y]: Point, into: Point, out: Point, inset: number, radius: number) => {
  const cosine = into[0] * out[0] + into[1] * out[1];
  const insideX = x - (inset * (into[1] + out[1])) / (1 + cosine);
  const insideY = y + (inset * (into[0] + out[0])) / (1 + cosine);
  const reach = radius * Math.sqrt((1 - cosine) / (1 + cosine));
  return path(
    ...[insideX - into[0] * reach, insideY - into[1] * reach],
    ...['A', radius, radius, 0, 0, 1, insideX + out[0] * reach, insideY + out[1] * reach],
  );
};

const direction = ([x, y]: Point, [toX, toY]: Point): Point => {
  const length = Math.hypot(toX - x, toY - y);
  return [(toX - x) / length, (toY - y) / length];
};
