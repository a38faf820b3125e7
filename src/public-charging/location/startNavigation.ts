import { readPosition } from '@/backend/map/readPosition';
import type { LocationSchema } from '@/platform/backend-client';
import { mapsLauncher } from '@/platform/maps-launcher';
import { translateKey } from '@/translations';

/** Leads the driver there in the maps app that he chooses; he may choose none. */
export function startNavigation({ location }: Pick<LocationSchema, 'location'>) {
  const words = {
    title: translateKey('location:start_navigation'),
    cancel: translateKey('message:cancel'),
  };
  mapsLauncher.directions(readPosition(location), words).catch(() => {});
}
