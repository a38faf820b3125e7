/*
 * Answers place searches from the world's own places, with a route for each service. A search
 * gives ids with descriptions, and an id sent to `details` gives the position.
 */
import { Router } from 'express';

import type { World } from '../world/createWorld';
import { callerOf } from './callerOf';
import type { Demo } from './Demo';
import { respond } from './respond';

type Query = Record<string, string | undefined>;

/** The place search that a build would ask elsewhere, in that service's words. */
const services: Record<string, (world: World, query: Query) => object> = {
  autocomplete: ({ data }, { input = '' }) => {
    // An empty input is tested for separately, since every description includes the empty text and
    // all places would be found.
    const found = Object.entries(data.places).filter(
      ([, { description }]) =>
        input && description.toLowerCase().includes(input.trim().toLowerCase()),
    );
    return {
      status: found.length ? 'OK' : 'ZERO_RESULTS',
      predictions: found.map(([place_id, { description }]) => ({ place_id, description })),
    };
  },

  details: ({ data }, { place_id = '' }) => {
    // An unknown id is told in the answer's `status` field, without a Failure.
    const place = Object.hasOwn(data.places, place_id) && data.places[place_id];
    if (!place) return { status: 'NOT_FOUND' };
    const { lat, lng } = place;
    return { status: 'OK', result: { geometry: { location: { lat, lng } } } };
  },
};

/**
 * Must be built like the `operation` below, or a script would wait under a name that no request
 * uses.
 */
export const placeServiceNames = Object.keys(services).map((name) => `places.${name}`);

export const placeRoutes = (demo: Demo) => {
  const router = Router();
  for (const [name, answer] of Object.entries(services)) {
    router.get(`/maps/api/place/${name}/json`, async (request, response) => {
      await respond(request, response, callerOf(demo, request), {
        operation: `places.${name}`,
        args: [request.query],
        // The world is read when `handle` runs, so after a reset in the meantime the answer comes
        // from the new one.
        handle: () => answer(demo.world, request.query as Query),
      });
    });
  }
  return router;
};
