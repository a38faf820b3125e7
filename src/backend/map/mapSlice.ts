import { createAction, createReducer, isAnyOf, original } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import type { RootState } from '@/core/store';
import type { LocationSchema, TariffSchema } from '@/platform/backend-client';

import type { PinFeature, PinIndexes } from './ClustersService';
import { MapFiltersStorage, type MapFilters } from './MapFilters';

interface Position {
  latitude: number;
  longitude: number;
}

export interface MapBoundaries {
  northEast: Position;
  southWest: Position;
}

interface LocationsDetails {
  /** By location id. */
  locations?: Record<string, LocationSchema>;
  /** By tariff id as a whole number. */
  tariffs?: Record<number, TariffSchema>;
}

interface LocationsAnswer extends LocationsDetails {
  /** The ids that were asked for. The backend leaves out what it doesn't know, or no longer. */
  asked?: string[];
}

interface FavoritePinLocation {
  pin: PinFeature;
  locationDetails: LocationSchema;
}

interface MapState {
  mapFilters: MapFilters;
  pins: PinFeature[];
  pinIndexes: PinIndexes;
  /** Those that the pins were read with. Missing when they were asked for by name. */
  pinsFilters?: MapFilters;
  /** How often events about them may have been missed since they were read. */
  missesOfPins: number;
  /** The same since the start, about whatever is on the map. */
  misses: number;
  locationsDetails: LocationsDetails;
  /** The ids of those that events may have been missed about. They are read when they are next in sight. */
  outdatedLocations: string[];
  /** The box that the pins were last read for. */
  mapBoundaries: MapBoundaries | null;
  /** Chosen in the list of favourites, for the map to show. */
  selectedFavoritePinLocation?: FavoritePinLocation;
  /** Addresses by pin image id. */
  customPinImages: Record<number, string>;
}

export const setPins =
  createAction<Pick<MapState, 'pins' | 'pinIndexes' | 'pinsFilters'>>('setPins');
export const outdateMap = createAction('outdateMap');
export const outdateLocations = createAction('outdateLocations');
export const outdateLocation = createAction<string>('outdateLocation');
export const updatePins = createAction<PinFeature[]>('updatePins');
export const setLocations = createAction<LocationsAnswer>('setLocations');
export const setMapBoundaries = createAction<MapBoundaries>('setMapBoundaries');
export const setFavoriteLocation = createAction<FavoritePinLocation>('setFavoriteLocation');
export const removeSelectedFavoriteLocation = createAction('removeSelectedFavoriteLocation');
export const setMapFilters = createAction<MapFilters>('setMapFilters');
export const resetMapFilters = createAction('resetMapFilters');
export const setCustomPinImages = createAction<MapState['customPinImages']>('setCustomPinImages');

const readInitialState = (): MapState => ({
  mapFilters: MapFiltersStorage.getMapFilters() ?? {},
  pins: [],
  pinIndexes: {},
  missesOfPins: 0,
  misses: 0,
  locationsDetails: {},
  outdatedLocations: [],
  mapBoundaries: null,
  customPinImages: {},
});

export const publicChargingReducer = createReducer(readInitialState, (builder) =>
  builder
    .addCase(setPins, (state, { payload: { pins, pinIndexes, pinsFilters } }) => {
      Object.assign(state, { pins, pinIndexes, pinsFilters, missesOfPins: 0 });
    })
    .addCase(outdateMap, (state) => {
      state.missesOfPins++;
    })
    .addCase(outdateLocation, (state, { payload }) => {
      // Also one that couldn't be read before: whoever shows it hears of each new list.
      state.outdatedLocations = [...new Set(state.outdatedLocations).add(payload)];
    })
    .addCase(updatePins, (state, { payload }) => {
      state.pins = payload;
    })
    .addCase(setLocations, (state, { payload }) => {
      const { locations, tariffs } = original(state)!.locationsDetails;
      // Each event reads a whole location again: only what it changed may be drawn anew.
      state.locationsDetails = {
        locations: copyWithStructuralSharing(locations, { ...locations, ...payload.locations }),
        tariffs: copyWithStructuralSharing(tariffs, { ...tariffs, ...payload.tariffs }),
      };
      const read = Object.keys(payload.locations ?? {});
      const { asked = read } = payload;
      // Events that were missed while an answer was on its way may have told more than that.
      const outdated = new Set([...state.outdatedLocations, ...read]);
      asked.forEach((id) => outdated.delete(id));
      if (state.outdatedLocations.length || outdated.size) state.outdatedLocations = [...outdated];
    })
    .addCase(setMapBoundaries, (state, { payload }) => {
      state.mapBoundaries = payload;
    })
    .addCase(setFavoriteLocation, (state, { payload }) => {
      state.selectedFavoritePinLocation = payload;
    })
    .addCase(removeSelectedFavoriteLocation, (state) => {
      delete state.selectedFavoritePinLocation;
    })
    // The filters are stored here, so that whoever changes them can't forget it.
    .addCase(setMapFilters, (state, { payload }) => {
      state.mapFilters = payload;
      MapFiltersStorage.setMapFilters(payload);
    })
    .addCase(resetMapFilters, (state) => {
      state.mapFilters = {};
      MapFiltersStorage.deleteMapFilters();
    })
    .addCase(setCustomPinImages, (state, { payload }) => {
      state.customPinImages = payload;
    })
    .addMatcher(isAnyOf(outdateMap, outdateLocations), (state) => {
      state.misses++;
      state.outdatedLocations = Object.keys(state.locationsDetails.locations ?? {});
    }),
);

export const selectMapFilters = (state: RootState) => state.publicCharging.mapFilters;
export const selectPins = (state: RootState) => state.publicCharging.pins;
export const selectPinsFilters = (state: RootState) => state.publicCharging.pinsFilters;
/** What the map shows of a question with these filters. A pin that was asked for by name stands without any. */
export const selectPinsWith = (filters: MapFilters, state: RootState) =>
  JSON.stringify(selectPinsFilters(state) ?? {}) === JSON.stringify(filters)
    ? selectPins(state).map(({ properties }) => properties)
    : [];
export const selectMissesOfPins = (state: RootState) => state.publicCharging.missesOfPins;
export const selectMisses = (state: RootState) => state.publicCharging.misses;
export const selectPinIndexes = (state: RootState) => state.publicCharging.pinIndexes;
export const selectLocations = (state: RootState) =>
  state.publicCharging.locationsDetails.locations;
export const selectOutdatedLocations = (state: RootState) => state.publicCharging.outdatedLocations;
export const selectTariffs = (state: RootState) => state.publicCharging.locationsDetails.tariffs;
export const selectMapBoundaries = (state: RootState) => state.publicCharging.mapBoundaries;
export const selectCurrentFavoritePinLocation = (state: RootState) =>
  state.publicCharging.selectedFavoritePinLocation;
export const selectCustomPinImages = (state: RootState) => state.publicCharging.customPinImages;
