/*
 * Plays the native side of map views: it sends the events that the app waits for and calls fail
 * where a map is used wrongly. A map is ready only a while after it was opened, which check looks
 * up by the view's instance. A move draws nothing and just reports the region it leads to.
 */
import type { View } from './createScreen';
import { fail } from './nativeKits';

interface Position {
  latitude: number;
  longitude: number;
}

type Tell = (instance: object, event: string, details: object) => void;

const OPENING_MS = 50;
const START = { latitude: 52.37, longitude: 4.9, latitudeDelta: 0.08, longitudeDelta: 0.04 };

export const isMap = ({ name }: View) => name.endsWith('MapView');

/** Maps show at once what they are sent to. A driver who wants nothing to move must get no flight. */
export function createMaps(tell: Tell, isStill: boolean) {
  // Holds the instances weakly, so that a map that is gone isn't kept in memory.
  const ready = new WeakSet();

  function show(instance: object, region: object, isGesture = false) {
    // Told later, so that the command has returned before its event arrives.
    setTimeout(() => tell(instance, 'topRegionChangeComplete', { region, isGesture }));
  }

  return {
    open: ({ instance }: View) =>
      setTimeout(() => {
        ready.add(instance);
        tell(instance, 'topMapReady', {});
        show(instance, START, true);
      }, OPENING_MS),

    check(map: View, what: string) {
      if (!ready.has(map.instance)) fail(`${what} is lost: the map isn't ready`);
    },

    move({ instance }: View, command: string, values: string[]) {
      const [where, ...how] = values.map((value) => JSON.parse(value));
      // The last value after the place decides: 0, false or none at all passes, anything like 500
      // or true is a flight.
      if (isStill && how.at(-1)) fail(`The map moves by "${command}" of ${how.at(-1)}`);
      show(instance, command === 'fitToCoordinates' ? enclose(where) : where);
    },
  };
}

function enclose(positions: Position[]) {
  const range = (name: keyof Position) => {
    const degrees = positions.map((position) => position[name]);
    const [first, last] = [Math.min(...degrees), Math.max(...degrees)];
    return { centre: (first + last) / 2, span: last - first };
  };
  const [latitude, longitude] = [range('latitude'), range('longitude')];
  // Positions at 52.3, 4.8 and 52.4, 5.0 have spans of 0.1 and 0.2, so both deltas become 0.26
  // around 52.35, 4.9.
  const span = 1.3 * Math.max(latitude.span, longitude.span);
  return {
    latitude: latitude.centre,
    longitude: longitude.centre,
    latitudeDelta: span,
    longitudeDelta: span,
  };
}
