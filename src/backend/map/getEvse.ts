import type { EVSESchema, EvseIdentifier, Identifier, ZoneSchema } from '@/platform/backend-client';

type Reference = string | number | null | undefined;
type Zones = ZoneSchema[] | null;

/** Whether a charge point goes by that name, in whatever letters. */
export const evseMatcher = ({ identifier, id, emi3Identifier }: EVSESchema, reference: Reference) =>
  [identifier, id, emi3Identifier].some(
    (name) => name?.toLowerCase() === String(reference).toLowerCase(),
  );

/** The first charge point that goes by that name. */
export const getEvse = (reference: Reference, zones?: Zones) =>
  reference ? findEvse(zones, (evse) => evseMatcher(evse, reference)) : undefined;

/**
 * By the id that the app and the backend's events carry. Only where there is none does another name
 * count: the number on a charge point can be the id of its neighbour.
 */
export const getEvseById = (id?: Identifier | null, zones?: Zones) =>
  findEvse(zones, (evse) => evse.id === String(id)) ?? getEvse(id, zones);

/** By what drivers read on it, which sessions carry too. */
export const getEvseByIdentifier = (identifier?: EvseIdentifier | null, zones?: Zones) =>
  findEvse(zones, (evse) => evse.identifier === String(identifier)) ?? getEvse(identifier, zones);

const findEvse = (zones: Zones | undefined, isWanted: (evse: EVSESchema) => boolean) =>
  zones?.flatMap(({ evses }) => evses).find(isWanted);
