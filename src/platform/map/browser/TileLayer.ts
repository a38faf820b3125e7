import { drawTile } from './drawTile';
import { keepAsLayer } from './keepAsLayer';
import type { MapEngine } from './MapEngine';
import { DRAWN } from './ground/Pen';
import { TILE, worldSize } from './mercator';
import type { Palette } from './readPalette';

/** All tiles of one zoom, beside each other. */
interface Level {
  zoom: number;
  element: HTMLElement;
  /** The column and row that lie at its corner: pages can't place things millions of points away. */
  corner: Place;
  tiles: Map<string, HTMLCanvasElement>;
  /** Drawn, but not yet on the page. */
  fresh: HTMLCanvasElement[];
}

type Place = [column: number, row: number];
type Range = [zoom: number, left: number, right: number, top: number, bottom: number];

/** From the middle outwards. */
function listTiles([, left, right, top, bottom]: Range) {
  const tiles: Place[] = [];
  for (let column = left; column <= right; column++) {
    for (let row = top; row <= bottom; row++) tiles.push([column, row]);
  }
  const distance = ([column, row]: Place) =>
    Math.hypot(column - (left + right) / 2, row - (top + bottom) / 2);
  return tiles.sort((one, other) => distance(one) - distance(other));
}

/** The rest of a frame belongs to the markers. */
const DRAWING_MS = 3;
/** As many tiles as stand beside each other on a high screen. */
const ROW = 6;

/** Tiles drawn beyond each side of the view. While the map rests it prepares for the next movement. */
const AHEAD = { moving: 0.5, resting: 1.25 };
/** Who only passes the map on his way elsewhere needs none of it. */
const REST_MS = 1000;

/** The drawn ground of the map. Missing pieces come one after the other, so that no finger waits for them. */
export class TileLayer {
  private levels: Level[] = [];
  private frame = 0;
  private ahead = AHEAD.moving;
  private rest?: ReturnType<typeof setTimeout>;
  /** Which tiles are all there. */
  private complete = '';

  constructor(
    private readonly element: HTMLElement,
    private readonly engine: MapEngine,
    private readonly palette: Palette,
  ) {
    element.style.backgroundColor = palette.land;
  }

  follow() {
    this.levels.forEach((level) => this.place(level));
    this.fill(AHEAD.moving);
    clearTimeout(this.rest);
    this.rest = setTimeout(() => this.fill(AHEAD.resting), REST_MS);
  }

  stop() {
    clearTimeout(this.rest);
    cancelAnimationFrame(this.frame);
    this.levels.forEach(({ element }) => element.remove());
  }

  private fill(ahead: number) {
    this.ahead = ahead;
    if (!this.frame && this.complete !== this.findRange().join()) {
      this.frame = requestAnimationFrame(this.draw);
    }
  }

  private place({ zoom, element, corner: [column, row] }: Level) {
    const { camera, size } = this.engine;
    const scale = worldSize(camera.zoom);
    const x = size.width / 2 + (column / 2 ** zoom - camera.x) * scale;
    const y = size.height / 2 + (row / 2 ** zoom - camera.y) * scale;
    element.style.transform = `translate3d(${x}px, ${y}px, 0) scale(${2 ** (camera.zoom - zoom)})`;
  }

  private readonly draw = () => {
    this.frame = 0;
    if (!this.engine.size.width) return;

    this.complete = '';
    const range = this.findRange();
    const level = this.getLevel(range[0]);
    const wanted = listTiles(range);
    const missing = wanted.filter((tile) => !level.tiles.has(tile.join()));
    const near = new Set(wanted.map((tile) => tile.join()));
    const unseen = [...level.tiles.keys()].filter((tile) => !near.has(tile));
    const end = performance.now() + DRAWING_MS;
    while (missing.length && performance.now() < end) {
      this.addTile(level, missing.shift()!, unseen.shift());
    }
    // Whatever comes onto the page makes the browser arrange all its layers: better several at once.
    const isWorthIt = !missing.length || level.fresh.length >= ROW;
    if (isWorthIt) level.element.append(...level.fresh.splice(0));
    if (missing.length) {
      this.frame = requestAnimationFrame(this.draw);
      return;
    }
    this.complete = range.join();
    this.levels.forEach((other) => other !== level && other.element.remove());
    this.levels = [level];
  };

  private getLevel(zoom: number) {
    const known = this.levels.find((level) => level.zoom === zoom);
    if (known) return known;
    const { camera } = this.engine;
    const element = document.createElement('div');
    element.style.cssText =
      'position:absolute;left:0;top:0;transform-origin:0 0;will-change:transform';
    const corner = [camera.x, camera.y].map((part) => Math.floor(part * 2 ** zoom));
    const level: Level = {
      zoom,
      element,
      corner: [corner[0]!, corner[1]!],
      tiles: new Map(),
      fresh: [],
    };
    this.levels.push(level);
    this.element.append(element);
    keepAsLayer(element);
    this.place(level);
    return level;
  }

  /** The tiles in view and around it. */
  private findRange(): Range {
    const { camera, size } = this.engine;
    const zoom = Math.round(camera.zoom);
    const tileSize = TILE * 2 ** (camera.zoom - zoom);
    const [x, y] = [camera.x * 2 ** zoom, camera.y * 2 ** zoom];
    const [width, height] = [size.width / 2 / tileSize, size.height / 2 / tileSize];
    const [across, down] = [width + this.ahead, height + this.ahead];
    const edges = [x - across, x + across, y - down, y + down];
    return [zoom, ...edges.map(Math.floor)] as Range;
  }

  /** Takes the canvas of an unseen tile, if there is one: that is on the page already. */
  private addTile(level: Level, [column, row]: Place, unseen = '') {
    const side = DRAWN * Math.min(window.devicePixelRatio, 2);
    const picture = new OffscreenCanvas(side, side);
    drawTile(
      picture.getContext('2d', { alpha: false })!,
      { column, row, zoom: level.zoom },
      this.palette,
    );

    const canvas = level.tiles.get(unseen) ?? createCanvas(level, side);
    const [left, top] = [column - level.corner[0], row - level.corner[1]].map((at) => at * TILE);
    canvas.style.transform = `translate3d(${left}px, ${top}px, 0)`;
    // A canvas that could still be drawn on costs its time in every frame.
    canvas.getContext('bitmaprenderer')!.transferFromImageBitmap(picture.transferToImageBitmap());
    level.tiles.delete(unseen);
    level.tiles.set([column, row].join(), canvas);
  }
}

function createCanvas({ fresh }: Level, side: number) {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = side;
  canvas.style.cssText = `position:absolute;left:0;top:0;width:${DRAWN}px;height:${DRAWN}px;will-change:transform`;
  keepAsLayer(canvas);
  fresh.push(canvas);
  return canvas;
}
