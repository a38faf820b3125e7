/*
 * Answers the map in two stages: light pins for a box or an id, then the details of chosen
 * locations with the tariffs they need. Pins come from findLocations and toPin, details from
 * describe, which getLocationWithEVSEIdentifierById shares for a scanned or typed code. All of
 * them read the same seeded locations.
 */
import type { DemoLocation } from '../seeds/locations';
import { Failure } from '../world/Failure';
import type { World } from '../world/createWorld';
import { evsesOf, findEvseByIdentifier } from '../world/evses';
import type { Handlers } from './Handlers';
import { findLocations } from './findLocations';
import { toPin } from './toPin';

/**
 * Ids are compared as text because they arrive as numbers, path text or object keys. Unknown ids
 * are dropped silently, and the result follows the order of the world's data, not that of the
 * request.
 */
const findById = ({ data }: World, ids: unknown[]) => {
  const wanted = new Set(ids.map(String));
  return Object.values(data.locations).filter(({ id }) => wanted.has(String(id)));
};

/** Details as the app gets them, and the tariffs that their EVSEs name. */
const describe = ({ data }: World, locations: DemoLocation[]) => {
  // A location marked this way still has its pin, but asking for its details brings nothing.
  const described = locations.filter(({ isWithoutDetails }) => !isWithoutDetails);
  // An EVSE without a tariff gives NaN here, which equals no numeric tariff id.
  const tariffIds = described.flatMap(evsesOf).map(({ tariffId }) => Number(tariffId));
  return {
    locations: described.map(({ pin, isWithoutDetails, ...location }) => location),
    tariffs: data.tariffs.filter(({ id }) => tariffIds.includes(Number(id))),
  };
};

export const locations: Handlers<'locations'> = {
  getPins: ({ world }, ...question) => {
    // The arguments go by position: four sides of the box, the limit, two switches for pin fields,
    // then the filters in the order unpacked below.
    const [limit, hasImages, hasAvailability, ...wanted] = question.slice(4) as any[];
    const [currentType, plugTypes, minPower, isFreeOnly, isCableOnly] = wanted;
    const found = findLocations(
      Object.values(world.data.locations),
      question.slice(0, 4).map(Number),
      { currentType, plugTypes, minPower, isFreeOnly, isCableOnly },
    );
    // A limit of 0 or none counts as Infinity on either side, and the smaller one wins.
    const { pinsLimit } = world.data.settings.global.features?.pins ?? {};
    return {
      pins: found
        // An operator has a limit of his own, and doesn't say that there are more.
        .slice(0, Math.min(limit || Infinity, pinsLimit || Infinity))
        .map(toPin)
        .map(({ av, pin_image_id, ...pin }) => ({
          ...pin,
          ...(hasAvailability && { av }),
          ...(hasImages && { pin_image_id }),
        })),
    };
  },

  getPinById: ({ world }, id) => ({ pins: findById(world, [id]).map(toPin) }),

  // Only the keys of body.locations matter, as the ids wanted; the values are ignored.
  createLocations: ({ world }, body) =>
    describe(world, findById(world, Object.keys(body.locations))),

  // Likewise reads just the keys, and skips images that the world doesn't have.
  createPinImages: ({ world }, { pinImages }) =>
    Object.fromEntries(
      Object.entries(world.data.pinImages).filter(([id]) => Object.hasOwn(pinImages, id)),
    ),

  getFilters: ({ world }) => world.data.filters,

  getLocationWithEVSEIdentifierById: ({ world }, code) => {
    const found = findEvseByIdentifier(world, code);
    if (!found) throw new Failure(404, { message: 'This code belongs to no charge point.' });
    // The identifier comes from the EVSE found, so the app gets the stored spelling rather than
    // the code it sent.
    return { ...describe(world, [found.location]), evseIdentifier: found.evse.identifier };
  },
};
