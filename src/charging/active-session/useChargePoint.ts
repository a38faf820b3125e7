import { shallowEqual, useSelector } from 'react-redux';

import { getEvseByIdentifier, getLocationDetailsForPin, selectLocations } from '@/backend/map';
import type { RootState } from '@/core/store';
import type { ChargingSessionSchema } from '@/platform/backend-client';

/** Where the charge runs. It stays the same object until one of these changes. */
export const useChargePoint = ({
  locationId,
  evseId,
}: Partial<Pick<ChargingSessionSchema, 'locationId' | 'evseId'>>) =>
  useSelector((state: RootState) => {
    const location = getLocationDetailsForPin(locationId, selectLocations(state));
    const evse = getEvseByIdentifier(evseId, location?.zones);
    return {
      name: location?.name ?? '',
      description: location?.description ?? '',
      tariffId: evse?.tariffId,
      capabilities: evse?.capabilities,
    };
  }, shallowEqual);
