/*
 * Reduces a location's chargers to a short list of distinct connectors. Zones are flattened to
 * chargers and these to connectors, each carrying whether its charger is free; then one candidate
 * is kept for each icon.
 */
import { isOutOfService } from '@/charging/rules/evseRules';
import {
  EVSEStatusEnum,
  type ConnectorSchema,
  type EVSESchema,
  type LocationSchema,
} from '@/platform/backend-client';

export interface LocationConnector {
  connector: ConnectorSchema;
  evse: EVSESchema;
  isEvseAvailable: boolean;
}

/** One connector of each kind that the location has, a free one where there is any. */
export function getConnectorsForLocation(
  location: LocationSchema | undefined,
  limit: number,
): LocationConnector[] {
  const found = new Map<string, LocationConnector>();
  for (const candidate of listConnectors(location)) {
    const kind = candidate.connector.icon;
    if (!kind) continue;
    const kept = found.get(kind);
    // Setting a key again keeps its place in a Map: a free type2 found late still stands where the
    // busy one stood.
    if (!kept || (candidate.isEvseAvailable && !kept.isEvseAvailable)) found.set(kind, candidate);
  }
  // Cut at the end, as a later charger may still replace a kept one.
  return [...found.values()].slice(0, limit);
}

const listConnectors = (location?: LocationSchema): LocationConnector[] =>
  (location?.zones ?? [])
    .flatMap(({ evses }) => evses)
    .flatMap((evse) => {
      const isEvseAvailable =
        evse.isAvailable && evse.status === EVSEStatusEnum.Available && !isOutOfService(evse);
      return evse.connectors.map((connector) => ({ connector, evse, isEvseAvailable }));
    });
