import { readPosition } from '@/backend/map/readPosition';
import type { LocationSchema } from '@/platform/backend-client';
import { mapsLauncher } from '@/platform/maps-launcher';

/** Leads the driver there in the maps app that he chooses; he may choose none. */
export const startNavigation = ({ location }: Pick<LocationSchema, 'location'>) =>
  void mapsLauncher.directions(readPosition(location)).catch(() => {});
