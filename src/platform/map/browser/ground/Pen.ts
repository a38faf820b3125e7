import { project, TILE, toWorld, worldSize, type Point } from '../mercator';
import type { Palette } from '../readPalette';

export interface Tile {
  column: number;
  row: number;
  zoom: number;
}

type Place = [longitude: number, latitude: number];

/** Tiles reach over their neighbours: between two that only touch, a grown map shows a gap. */
export const DRAWN = TILE + 1;

/** Draws places of the world on one tile. */
export class Pen {
  /** Points of the screen from one side of the world to the other. */
  readonly scale: number;
  private readonly left: number;
  private readonly top: number;

  constructor(
    readonly context: OffscreenCanvasRenderingContext2D,
    readonly tile: Tile,
    readonly palette: Palette,
  ) {
    const density = context.canvas.width / DRAWN;
    context.setTransform(density, 0, 0, density, 0, 0);
    context.lineCap = 'round';
    context.lineJoin = 'round';
    this.scale = worldSize(tile.zoom);
    this.left = tile.column * TILE;
    this.top = tile.row * TILE;
  }

  at = ({ x, y }: Point): Point => ({
    x: x * this.scale - this.left,
    y: y * this.scale - this.top,
  });

  atPlace = ([longitude, latitude]: Place) => this.at(project({ latitude, longitude }));

  /** Metres in points, where the latitude is this. */
  metres(length: number, latitude: number) {
    return toWorld(length, latitude) * this.scale;
  }

  /** None when nothing of it reaches the tile. */
  isNear(points: Point[], margin = 0) {
    const xs = points.map(({ x }) => x);
    const ys = points.map(({ y }) => y);
    return (
      Math.min(...xs) < DRAWN + margin &&
      Math.max(...xs) > -margin &&
      Math.min(...ys) < DRAWN + margin &&
      Math.max(...ys) > -margin
    );
  }

  /** Adds straight lines to the path. */
  trace(points: Point[]) {
    points.forEach(({ x, y }, index) => {
      if (index) this.context.lineTo(x, y);
      else this.context.moveTo(x, y);
    });
  }

  /** Adds a line without corners, which goes round when it is closed. */
  traceSoftly(points: Point[], isClosed = false) {
    const { context } = this;
    const halfway = (one: Point, other: Point) => ({
      x: (one.x + other.x) / 2,
      y: (one.y + other.y) / 2,
    });
    const all = isClosed ? [...points, points[0]!, points[1]!] : points;
    const start = isClosed ? halfway(points[0]!, points[1]!) : points[0]!;
    context.moveTo(start.x, start.y);
    for (let index = 1; index < all.length - 1; index++) {
      const corner = all[index]!;
      const isLast = !isClosed && index === all.length - 2;
      const end = isLast ? all[index + 1]! : halfway(corner, all[index + 1]!);
      context.quadraticCurveTo(corner.x, corner.y, end.x, end.y);
    }
  }

  fill(color: string, trace: () => void) {
    this.context.beginPath();
    trace();
    this.context.fillStyle = color;
    this.context.fill();
  }

  stroke(color: string, width: number, trace: () => void) {
    this.context.beginPath();
    trace();
    this.context.strokeStyle = color;
    this.context.lineWidth = width;
    this.context.stroke();
  }
}
