import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { mobileSDK } from '@/core/backend-client';
import type { RootState } from '@/core/store';
import type { Identifier, PinSchema } from '@/platform/backend-client';

import { askForMap } from './askForMap';
import { ClustersService } from './ClustersService';
import { changedPins } from './locationNews';
import type { MapFilters } from './MapFilters';
import {
  selectMissesOfPins,
  selectPins,
  setMapBoundaries,
  setPins,
  updatePins,
  type MapBoundaries,
} from './mapSlice';
import { replaceByPinId } from './pinRules';

type Dispatch = BaseQueryApi['dispatch'];
type Answer = { pins?: PinSchema[] };

// Answers can overtake each other on their way. An older one must not replace a newer one.
let lastRead = 0;
let shownRead = 0;
/** Of the pins that have been read alone. */
const refreshedReads = new Map<Identifier, number>();

interface Area {
  mapFilters: MapFilters;
  /** Missing when the box was none that the map shows. */
  mapBoundaries?: MapBoundaries;
}

/** Asks for pins and puts them in the place of all others, in the store and in the cluster index. */
export const readPins =
  (ask: () => Promise<Answer>, area?: Area) =>
  async (dispatch: Dispatch, getState: () => unknown) => {
    const read = ++lastRead;
    // What an event tells from now on may be newer than the answer.
    const changed = [...changedPins];
    changedPins.clear();
    const isOutdated = () => selectMissesOfPins(getState() as RootState) > 0;
    const answer = await askForMap(ask, isOutdated).catch((failure) => {
      changed.forEach((id) => changedPins.add(id));
      throw failure;
    });
    if (!answer.pins) return undefined;

    const { pinIndexes, ...found } = ClustersService.getLocationsAsGeoJsonFeatures(answer.pins);
    const refreshed = selectPins(getState() as RootState).filter(
      ({ properties }) => (refreshedReads.get(properties.id) ?? 0) > read,
    );
    const pins = refreshed.reduce(replaceByPinId, found.pins);
    if (read < shownRead) return pins;
    shownRead = read;
    ClustersService.loadClusters(pins);
    dispatch(setPins({ pins, pinIndexes, pinsFilters: area?.mapFilters }));
    if (area?.mapBoundaries) dispatch(setMapBoundaries(area.mapBoundaries));
    return pins;
  };

/** Reads one of the pins that are on the map anew. */
export const refreshPin =
  (id: Identifier) => async (dispatch: Dispatch, getState: () => RootState) => {
    const read = ++lastRead;
    const answer: Answer = await mobileSDK.locations().getPinById(id);
    const [pin] = ClustersService.getLocationsAsGeoJsonFeatures(answer.pins ?? []).pins;
    if (!pin || read < Math.max(shownRead, refreshedReads.get(pin.properties.id) ?? 0)) return;
    refreshedReads.set(pin.properties.id, read);
    // What is on the map may have changed meanwhile.
    const pins = replaceByPinId(selectPins(getState()), pin);
    dispatch(updatePins(ClustersService.loadClusters(pins)));
  };
