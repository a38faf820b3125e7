import type { Identifier, LocationSchema } from '@/platform/backend-client';

import type { PinFeature, PinIndexes } from './ClustersService';

export const hasPinIndexExist = (id: Identifier, pinIndexes: PinIndexes) =>
  pinIndexes[id] !== undefined;

/** Lays the pin over the one with its id. Where there is none, it isn't added. */
export const replaceByPinId = (pins: PinFeature[], pin: PinFeature) =>
  pins.map((shown) =>
    Number(shown.properties.id) === Number(pin.properties.id)
      ? { ...pin, properties: { ...shown.properties, ...pin.properties } }
      : shown,
  );

export const getLocationDetailsForPin = (
  id?: Identifier | null,
  locations?: Record<string, LocationSchema>,
) => (id ? locations?.[id] : undefined);
