import { listeners } from '../../listeners';
import { between, limitZoom, MIN_ZOOM, project, type Camera, type Size } from './mercator';

const FLIGHT_MS = 500;

type Easing = (share: number) => number;

interface Flight {
  /** In milliseconds. */
  duration?: number;
  easing?: Easing;
  /** It goes on from where a finger has let go. */
  isDrag?: boolean;
}

const slowAtBothEnds: Easing = (share) => share * share * (3 - 2 * share);
export const slowAtTheEnd: Easing = (share) => 1 - (1 - share) ** 3;

const isStill = () => globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches;

/**
 * Moves the camera and tells of each picture. It stands outside of React, which would be too slow to
 * follow a finger.
 */
export class MapEngine {
  camera: Camera = { ...project({ latitude: 52, longitude: 8 }), zoom: MIN_ZOOM };
  size: Size = { width: 0, height: 0 };
  private frame = 0;
  private waiting?: () => void;
  private readonly pictures = listeners<void>();
  private readonly rests = listeners<boolean>();

  readonly onPicture = this.pictures.subscribe;
  /** Once for each movement, when it has ended. Tells whether the user has made it himself. */
  readonly onRest = this.rests.subscribe;
  readonly rest = (isDrag: boolean) => {
    this.isDragged = false;
    this.rests.tell(isDrag);
  };

  /** From the first movement of a finger until the map rests. */
  isDragged = false;

  readonly afterDrag = (run: () => void) => {
    if (!this.isDragged) return run();
    const forget = this.onRest(() => {
      forget();
      run();
    });
    return forget;
  };

  resize(size: Size) {
    // A map below another screen has no size, but still shows the same part of the world.
    if (!size.width || !size.height) return;
    this.size = size;
    this.pictures.tell();
    const { waiting } = this;
    this.waiting = undefined;
    waiting?.();
  }

  show(camera: Camera) {
    const { x, y, zoom } = camera;
    this.camera = { x: x - Math.floor(x), y: Math.min(Math.max(y, 0), 1), zoom: limitZoom(zoom) };
    this.pictures.tell();
  }

  /** A map without a size can't tell yet what fits into it. */
  fly(plan: (size: Size) => Camera, flight: Flight = {}) {
    if (!this.size.width || !this.size.height) {
      this.waiting = () => this.fly(plan, flight);
      return;
    }
    const { duration = FLIGHT_MS, easing = slowAtBothEnds, isDrag = false } = flight;
    this.stop();
    const [from, to] = [this.camera, plan(this.size)];
    const start = performance.now();
    const step = (now: number) => {
      const share = isStill() || !duration ? 1 : Math.min(Math.max((now - start) / duration, 0), 1);
      this.frame = share < 1 ? requestAnimationFrame(step) : 0;
      this.show(share < 1 ? between(from, to, easing(share)) : to);
      if (share === 1) this.rest(isDrag);
    };
    this.frame = requestAnimationFrame(step);
  }

  /** Ends a flight where it is, and says whether there was one. */
  stop() {
    const wasFlying = this.frame !== 0;
    cancelAnimationFrame(this.frame);
    this.frame = 0;
    return wasFlying;
  }
}
