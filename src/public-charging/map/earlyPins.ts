import {
  askForPins,
  isFull,
  readPins,
  selectMapFilters,
  type PinFeature,
  type PinsQuestion,
} from '@/backend/map';
import type { AppDispatch, RootState } from '@/core/store';
import type { GlobalSettingsSchema } from '@/platform/backend-client';
import { devicePosition, type Position } from '@/platform/location';

import { findPinsBeside } from './pinsBeside';

interface Early {
  reading: Promise<PinFeature[] | undefined>;
  pins?: PinFeature[];
}
let early: Early | undefined;

/** What the map begins with is asked for before it is drawn. Nobody is asked for his position. */
export const readEarlyPins =
  (settings: GlobalSettingsSchema) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { isPinsAvailabilityEnabled, pinsLimit: limit } = settings.features?.pins ?? {};
    const ask = async () => {
      if (!(await devicePosition.hasPermission())) return undefined;
      const place = await devicePosition.read();
      const mapFilters = selectMapFilters(getState());
      return dispatch(readPinsBeside(place, { mapFilters, isPinsAvailabilityEnabled, limit }));
    };
    const read: Early = { reading: ask().catch(() => undefined) };
    early = read;
    void read.reading.then((pins) => {
      read.pins = pins;
    });
  };

export type QuestionBeside = Omit<PinsQuestion, 'mapBoundaries'>;

/** Puts the pins beside a place on the map. */
export const readPinsBeside =
  (place: Position, question: QuestionBeside) => (dispatch: AppDispatch) =>
    dispatch(
      readPins(async () => {
        const pins = await findPinsBeside(place, {
          ask: async (box) => (await askForPins({ ...question, mapBoundaries: box })).pins ?? [],
          isFull: (found) => isFull(found, question),
        });
        return { pins };
      }, question),
    );

/** What is there by now. */
export function takeEarlyPins() {
  const pins = early?.pins;
  if (pins) early = undefined;
  return pins;
}

/** Waits for what is still on its way. */
export function awaitEarlyPins() {
  const taken = early;
  early = undefined;
  return taken?.reading;
}
