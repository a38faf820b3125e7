import { keepAsLayer } from './keepAsLayer';
import { slowAtTheEnd, type MapEngine } from './MapEngine';
import { worldSize, zoomAround, type Point } from './mercator';

/** Less is a press with an unsteady finger. */
const SLOP = 6;
const GLIDE_MS = 600;
const WHEEL_REST_MS = 250;

interface Fingers extends Point {
  /** Between two fingers. */
  distance?: number;
}

const gather = ([first, second]: Point[]): Fingers | undefined => {
  if (!first || !second) return first;
  return {
    x: (first.x + second.x) / 2,
    y: (first.y + second.y) / 2,
    distance: Math.hypot(first.x - second.x, first.y - second.y),
  };
};

/** Drags, pinches, wheels and double clicks: `onDrag` tells of each. Gives the function that ends it. */
export function followFingers(element: HTMLElement, engine: MapEngine, onDrag: () => void) {
  const fingers = new Map<number, Point>();
  let last: Fingers | undefined;
  let isDrag = false;
  /** A finger has stopped the map on its way. */
  let isCaught = false;
  let speed = { x: 0, y: 0, at: 0 };

  /** Lies over all markers while they are dragged along, so that the browser need not search among them. */
  const cover = document.createElement('div');
  cover.style.cssText = 'position:absolute;inset:0;cursor:grabbing;will-change:transform';
  // It waits beside the map: the browser arranges all markers anew for whatever joins them.
  const setAside = () => void (cover.style.transform = 'translate3d(-100%, 0, 0)');
  setAside();
  element.append(cover);
  keepAsLayer(cover);
  let frame = element.getBoundingClientRect();

  /** Counted from the middle of the map. */
  const pointOf = ({ clientX, clientY }: MouseEvent): Point => ({
    x: clientX - frame.left - frame.width / 2,
    y: clientY - frame.top - frame.height / 2,
  });

  const press = (event: PointerEvent) => {
    if (event.button !== 0) return;
    frame = element.getBoundingClientRect();
    fingers.set(event.pointerId, pointOf(event));
    last = gather([...fingers.values()]);
    speed = { x: 0, y: 0, at: 0 };
    if (fingers.size > 1) return;
    isDrag = false;
    isCaught = engine.stop();
  };

  const move = (event: PointerEvent) => {
    if (!fingers.has(event.pointerId) || !last) return;
    // A mouse can be let go over a button that lies on the map, which keeps that to itself.
    if (!event.buttons) return release(event);
    const point = pointOf(event);
    if (!isDrag && Math.hypot(point.x - last.x, point.y - last.y) < SLOP) return;
    if (!isDrag) {
      cover.style.transform = 'translate3d(0, 0, 0)';
      engine.isDragged = true;
      onDrag();
    }
    isDrag = true;
    // From now on the markers beneath get nothing of it, and the press ends as none.
    element.setPointerCapture(event.pointerId);
    fingers.set(event.pointerId, point);
    const now = gather([...fingers.values()])!;
    follow(last, now, event.timeStamp);
    last = now;
  };

  const follow = (from: Fingers, to: Fingers, at: number) => {
    const { camera } = engine;
    const scale = worldSize(camera.zoom);
    const [x, y] = [to.x - from.x, to.y - from.y];
    const moved = { ...camera, x: camera.x - x / scale, y: camera.y - y / scale };
    const growth = from.distance && to.distance ? Math.log2(to.distance / from.distance) : 0;
    engine.show(growth ? zoomAround(moved, to, camera.zoom + growth) : moved);

    const time = Math.max(at - speed.at, 1);
    const weight = Math.min(time / 50, 1);
    speed = {
      x: speed.x * (1 - weight) + (x / time) * weight,
      y: speed.y * (1 - weight) + (y / time) * weight,
      at,
    };
  };

  const release = (event: PointerEvent) => {
    if (!fingers.delete(event.pointerId)) return;
    last = gather([...fingers.values()]);
    if (last) return;
    setAside();
    const isThrown = event.timeStamp - speed.at < 50 && Math.hypot(speed.x, speed.y) > 0.2;
    if (isDrag && isThrown) glide();
    else if (isDrag || isCaught) engine.rest(true);
  };

  /** Goes on as fast as the finger was, and slower and slower. */
  const glide = () => {
    const { camera } = engine;
    const way = GLIDE_MS / 3 / worldSize(camera.zoom);
    const target = { ...camera, x: camera.x - speed.x * way, y: camera.y - speed.y * way };
    engine.fly(() => target, { duration: GLIDE_MS, easing: slowAtTheEnd, isDrag: true });
  };

  let wheelRest: ReturnType<typeof setTimeout>;
  const wheel = (event: WheelEvent) => {
    event.preventDefault();
    onDrag();
    frame = element.getBoundingClientRect();
    engine.stop();
    const { camera } = engine;
    const growth = -event.deltaY / (event.ctrlKey ? 100 : 400);
    engine.show(zoomAround(camera, pointOf(event), camera.zoom + growth));
    clearTimeout(wheelRest);
    wheelRest = setTimeout(() => engine.rest(true), WHEEL_REST_MS);
  };

  const enlarge = (event: MouseEvent) => {
    const { camera } = engine;
    const isOnMarker = (event.target as Element).closest('[role=button]');
    if (isOnMarker) return;
    onDrag();
    engine.fly(() => zoomAround(camera, pointOf(event), camera.zoom + 1), { isDrag: true });
  };

  /** A drag that ends over a marker doesn't press it. */
  const swallow = (event: MouseEvent) => {
    if (isDrag && event.detail) event.stopPropagation();
    isDrag = false;
  };

  const control = new AbortController();
  const options = { signal: control.signal };
  element.addEventListener('pointerdown', press, options);
  element.addEventListener('pointermove', move, options);
  element.addEventListener('pointerup', release, options);
  element.addEventListener('pointercancel', release, options);
  element.addEventListener('wheel', wheel, { ...options, passive: false });
  element.addEventListener('dblclick', enlarge, options);
  element.addEventListener('click', swallow, { ...options, capture: true });
  return () => {
    clearTimeout(wheelRest);
    control.abort();
    cover.remove();
  };
}
