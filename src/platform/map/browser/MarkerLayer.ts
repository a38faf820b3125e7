import type { Position } from '../types';
import type { MapEngine } from './MapEngine';
import { project, worldSize, type Point } from './mercator';

/**
 * Keeps markers at their places. While the map only moves, the layer is moved as one picture; each
 * marker is placed anew only when the map grows or shrinks.
 */
export class MarkerLayer {
  private readonly markers = new Map<HTMLElement, Point>();
  private origin: Point = { x: 0, y: 0 };
  private zoom = -1;

  constructor(private readonly engine: MapEngine) {}

  add(marker: HTMLElement | null, position: Position) {
    if (!marker?.style) return;
    const point = project(position);
    this.markers.set(marker, point);
    this.place(marker, point);
    return () => void this.markers.delete(marker);
  }

  follow(layer: HTMLElement | null) {
    const { camera, size } = this.engine;
    if (camera.zoom !== this.zoom) {
      this.zoom = camera.zoom;
      this.origin = camera;
      this.markers.forEach((point, marker) => this.place(marker, point));
    }
    const scale = worldSize(this.zoom);
    const x = size.width / 2 + (this.origin.x - camera.x) * scale;
    const y = size.height / 2 + (this.origin.y - camera.y) * scale;
    if (layer) layer.style.transform = `translate3d(${x}px, ${y}px, 0)`;
  }

  private place(marker: HTMLElement, point: Point) {
    const scale = worldSize(this.zoom);
    // With a transform each marker would be a layer of its own for the browser.
    marker.style.left = `${(point.x - this.origin.x) * scale}px`;
    marker.style.top = `${(point.y - this.origin.y) * scale}px`;
  }
}
