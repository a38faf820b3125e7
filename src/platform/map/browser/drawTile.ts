/*
 * Paints one tile from the bottom up. The order matters, since each layer covers those before it:
 * drawLand floods the whole tile first, and drawNames comes last so that nothing hides its text.
 */
import { drawCity, drawNames } from './ground/drawCity';
import { drawLand } from './ground/drawLand';
import { drawQuarters, STREETS_FROM } from './ground/drawQuarters';
import { drawHighways, drawRailways } from './ground/drawWays';
import { Pen, type Tile } from './ground/Pen';
import type { Palette } from './readPalette';

export function drawTile(context: OffscreenCanvasRenderingContext2D, tile: Tile, palette: Palette) {
  const pen = new Pen(context, tile, palette);
  drawLand(pen);
  if (tile.zoom >= STREETS_FROM) drawQuarters(pen);
  drawCity(pen);
  if (tile.zoom >= STREETS_FROM) drawRailways(pen);
  drawHighways(pen);
  drawNames(pen);
}
