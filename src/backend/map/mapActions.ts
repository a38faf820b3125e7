import { createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit';

import { mobileSDK } from '@/core/backend-client';
import type { AppDispatch, RootState } from '@/core/store';
import type { Identifier, LocationsResultSchema } from '@/platform/backend-client';

import { askForMap } from './askForMap';
import { askForAllPins, type PinsQuestion } from './askForPins';
import type { PinFeature } from './ClustersService';
import { asked, changedPins, layNewsOver } from './locationNews';
import {
  selectCustomPinImages,
  selectMisses,
  selectOutdatedLocations,
  selectPinIndexes,
  selectPinsWith,
  setCustomPinImages,
  setLocations,
} from './mapSlice';
import { hasPinIndexExist } from './pinRules';
import { readPins, refreshPin } from './readPins';

interface Config {
  state: RootState;
  dispatch: AppDispatch;
  rejectValue: unknown;
}

/** A failure reaches whoever unwraps the result, as it came. */
const mapAction = <Result, Argument>(
  name: string,
  run: (argument: Argument, thunk: GetThunkAPI<Config>) => Promise<Result>,
) =>
  createAsyncThunk<Result, Argument, Config>(name, async (argument, thunk) => {
    try {
      return await run(argument, thunk);
    } catch (error) {
      return thunk.rejectWithValue(error);
    }
  });

/** Fills the map with the pins of a box. */
export const fetchPins = mapAction(
  'fetchPins',
  (question: PinsQuestion, { dispatch, getState }): Promise<PinFeature[] | undefined> => {
    const getKnown = () => selectPinsWith(question.mapFilters, getState());
    return dispatch(readPins(() => askForAllPins(question, getKnown), question));
  },
);

// Answers can overtake each other on their way. An older one must not replace a newer one.
let lastRead = 0;
type Reads = Map<string, number>;
const shownLocations: Reads = new Map();
const shownTariffs: Reads = new Map();

function takeNewest<Item>(items: Record<string, Item>, read: number, shown: Reads) {
  const newest = Object.entries(items).filter(([id]) => read > (shown.get(id) ?? 0));
  newest.forEach(([id]) => shown.set(id, read));
  return Object.fromEntries(newest);
}

/** Reads details and tariffs of locations, and the pins that events have told of. */
export const fetchLocations = mapAction(
  'fetchLocations',
  async (
    body: { locations: Record<string, ''> },
    { dispatch, getState },
  ): Promise<LocationsResultSchema> => {
    const read = ++lastRead;
    const ids = Object.keys(body.locations);
    ids.forEach((id) => asked.add(id));
    let misses = 0;
    const answer = await askForMap(
      () => {
        misses = selectMisses(getState());
        return mobileSDK.locations().createLocations(body);
      },
      () => selectOutdatedLocations(getState()).some((id) => ids.includes(id)),
    ).finally(() => ids.forEach((id) => asked.delete(id)));
    const { locationsObj, tariffsObj } = mapToLocationsObj(answer);
    const newest = takeNewest(locationsObj, read, shownLocations);
    dispatch(
      setLocations({
        locations: Object.fromEntries(
          Object.entries(newest).map(([id, location]) => [
            id,
            layNewsOver(location, selectMisses(getState())),
          ]),
        ),
        tariffs: takeNewest(tariffsObj, read, shownTariffs),
        // The phone may have been away again since.
        asked: misses === selectMisses(getState()) ? ids : [],
      }),
    );
    ids
      .filter((id) => changedPins.delete(id) && hasPinIndexExist(id, selectPinIndexes(getState())))
      .forEach((id) => dispatch(refreshPin(id)).catch(() => changedPins.add(id)));
    return answer;
  },
);

/** Reads locations anew, as far as nobody else on the screen does. */
export const refreshLocations = (ids: readonly string[]) => (dispatch: AppDispatch) => {
  const left = ids.filter((id) => !asked.has(id));
  if (left.length) void dispatch(fetchLocations({ locations: toIdsPayload(left) }));
};

/** Learns where the pictures of pins are, as far as that isn't known. */
export const fetchCustomPinImagesFromClusters = mapAction(
  'fetchCustomPinImagesFromClusters',
  async (ids: number[], { dispatch, getState }) => {
    const known = selectCustomPinImages(getState());
    const missing = ids.filter((id) => !known[id]);
    if (!missing.length) return;

    const pinImages = Object.fromEntries(missing.map((id) => [id, id]));
    const answer = await mobileSDK.locations().createPinImages({ pinImages });
    const found = Object.entries(answer).flatMap(([id, { url }]) => (url ? [[id, url]] : []));
    dispatch(
      setCustomPinImages({ ...selectCustomPinImages(getState()), ...Object.fromEntries(found) }),
    );
  },
);

/** The backend is asked for locations by a record whose keys are their ids. */
export const toIdsPayload = (ids: readonly Identifier[]): Record<string, ''> =>
  Object.fromEntries(ids.map((id) => [id, '']));

/** Locations and tariffs as the store holds them. Charge points write a tariff's id as text or number. */
export const mapToLocationsObj = ({ locations, tariffs }: LocationsResultSchema) => ({
  locationsObj: Object.fromEntries(locations.map((location) => [location.id, location])),
  tariffsObj: Object.fromEntries(
    tariffs.map((tariff) => [parseInt(String(tariff.id), 10), tariff]),
  ),
});
