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

type QuestionBeside = Omit<PinsQuestion, 'mapBoundaries'> & Partial<PinsQuestion>;

/** Puts the pins around a place on the map: all of a box where an answer holds them, or those beside the place. */
export const readPinsBeside =
  (place: Position, question: QuestionBeside) => (dispatch: AppDispatch) =>
    dispatch(
      readPins(async () => {
        const { mapBoundaries } = question;
        const answer = mapBoundaries && (await askForPins({ ...question, mapBoundaries }));
        if (answer && !isFull(answer.pins ?? [], question)) return answer;
        const pins = await findPinsBeside(place, {
          ask: async (box) => (await askForPins({ ...question, mapBoundaries: box })).pins ?? [],
          isFull: (found) => isFull(found, question),
          known: answer?.pins,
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
