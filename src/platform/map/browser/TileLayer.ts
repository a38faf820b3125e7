import { drawTile } from './drawTile';
import type { MapEngine } from './MapEngine';
import { DRAWN } from './ground/Pen';
import { TILE, worldSize } from './mercator';
import type { Palette } from './readPalette';

/** All tiles of one zoom, beside each other. */
interface Level {
  zoom: number;
  element: HTMLElement;
  /** The column and row that lie at its corner: pages can't place things millions of points away. */
  corner: [column: number, row: number];
  tiles: Map<string, HTMLCanvasElement>;
}

/** The rest of a frame belongs to the markers. */
const DRAWING_MS = 3;

/** The drawn ground of the map. Missing pieces come one after the other, so that no finger waits for them. */
export class TileLayer {
  private palette?: Palette;
  private levels: Level[] = [];
  private frame = 0;

  constructor(
    private readonly element: HTMLElement,
    private readonly engine: MapEngine,
  ) {}

  paint(palette: Palette) {
    this.palette = palette;
    this.element.style.backgroundColor = palette.land;
    this.levels.forEach(({ element }) => element.remove());
    this.levels = [];
    this.follow();
  }

  follow() {
    this.levels.forEach((level) => this.place(level));
    if (!this.frame) this.frame = requestAnimationFrame(this.draw);
  }

  stop() {
    cancelAnimationFrame(this.frame);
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
    const { palette } = this;
    if (!palette || !this.engine.size.width) return;

    const level = this.getLevel(Math.round(this.engine.camera.zoom));
    const wanted = this.findTiles(level.zoom);
    const missing = wanted.filter(([column, row]) => !level.tiles.has(`${column} ${row}`));
    const end = performance.now() + DRAWING_MS;
    while (missing.length && performance.now() < end)
      this.addTile(level, missing.shift()!, palette);
    if (missing.length) this.frame = requestAnimationFrame(this.draw);
    else this.tidy(level, wanted);
  };

  private getLevel(zoom: number) {
    const known = this.levels.find((level) => level.zoom === zoom);
    if (known) return known;
    const { camera } = this.engine;
    const element = document.createElement('div');
    element.style.cssText =
      'position:absolute;left:0;top:0;transform-origin:0 0;will-change:transform';
    const corner = [camera.x, camera.y].map((part) => Math.floor(part * 2 ** zoom));
    const level: Level = { zoom, element, corner: [corner[0]!, corner[1]!], tiles: new Map() };
    this.levels.push(level);
    this.element.append(element);
    this.place(level);
    return level;
  }

  /** Those in view and around it, from the middle outwards. */
  private findTiles(zoom: number) {
    const { camera, size } = this.engine;
    const tileSize = TILE * 2 ** (camera.zoom - zoom);
    const [middleX, middleY] = [camera.x * 2 ** zoom - 0.5, camera.y * 2 ** zoom - 0.5];
    const reachX = size.width / 2 / tileSize + 1;
    const reachY = size.height / 2 / tileSize + 1;
    const tiles: [column: number, row: number][] = [];
    for (let column = Math.ceil(middleX - reachX); column <= middleX + reachX; column++) {
      for (let row = Math.ceil(middleY - reachY); row <= middleY + reachY; row++) {
        tiles.push([column, row]);
      }
    }
    const distance = ([column, row]: [number, number]) =>
      Math.hypot(column - middleX, row - middleY);
    return tiles.sort((one, other) => distance(one) - distance(other));
  }

  private addTile(level: Level, [column, row]: [number, number], palette: Palette) {
    const density = Math.min(window.devicePixelRatio, 2);
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = DRAWN * density;
    const [left, top] = [column - level.corner[0], row - level.corner[1]].map((at) => at * TILE);
    canvas.style.cssText = `position:absolute;width:${DRAWN}px;height:${DRAWN}px;left:${left}px;top:${top}px`;
    drawTile(
      canvas.getContext('2d', { alpha: false })!,
      { column, row, zoom: level.zoom },
      palette,
    );
    level.tiles.set(`${column} ${row}`, canvas);
    level.element.append(canvas);
  }

  /** Drops what nobody sees any more. */
  private tidy(shown: Level, wanted: [number, number][]) {
    this.levels.forEach((level) => level !== shown && level.element.remove());
    this.levels = [shown];
    if (shown.tiles.size < 3 * wanted.length) return;
    const kept = new Set(wanted.map(([column, row]) => `${column} ${row}`));
    shown.tiles.forEach((canvas, key) => {
      if (kept.has(key)) return;
      canvas.remove();
      shown.tiles.delete(key);
    });
  }
}
