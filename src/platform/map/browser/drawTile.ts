import type { Palette } from './readPalette';

export interface Tile {
  column: number;
  row: number;
  zoom: number;
}

export function drawTile(context: CanvasRenderingContext2D, tile: Tile, palette: Palette) {
  const { width, height } = context.canvas;
  context.fillStyle = (tile.column + tile.row) % 2 ? palette.land : palette.town;
  context.fillRect(0, 0, width, height);
}
