import * as Location from 'expo-location';

import type { DevicePosition } from './types';

export type * from './types';

/** Good enough to begin a map with, and there at once. */
const RECENT = { maxAge: 60_000, requiredAccuracy: 500 };
const WATCHED = { accuracy: Location.Accuracy.Balanced, distanceInterval: 50 };

let question: Promise<void> | undefined;

/** Whoever asks meanwhile waits for the same answer. */
const ask = () =>
  (question ??= Location.requestForegroundPermissionsAsync()
    .then(({ granted }) => {
      if (!granted) throw new Error('The position is not allowed.');
    })
    .finally(() => {
      question = undefined;
    }));

export const devicePosition: DevicePosition = {
  async read() {
    await ask();
    const known = await Location.getLastKnownPositionAsync(RECENT);
    return (known ?? (await Location.getCurrentPositionAsync(WATCHED))).coords;
  },

  async hasPermission() {
    return (await Location.getForegroundPermissionsAsync()).granted;
  },

  watch(listener) {
    let isOver = false;
    const tell = ({ coords }: Location.LocationObject) => {
      if (!isOver) listener(coords);
    };
    const subscription = ask().then(() => Location.watchPositionAsync(WATCHED, tell));
    // Without a permission there is nothing to tell.
    subscription.catch(() => {});
    return () => {
      isOver = true;
      subscription.then(({ remove }) => remove()).catch(() => {});
    };
  },
};
