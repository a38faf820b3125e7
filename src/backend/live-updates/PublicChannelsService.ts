import type { socket } from '@/core/backend-client';

import { changeEvse, fetchPinLocation } from '../map/locationNews';
import type { ChangesOf } from './ChangesOf';

/** What the events about charge points change in the app. */
export const PublicChannelsService: ChangesOf<typeof socket.subscribeToChannel> = {
  listenToLocationChanged: ({ location_id }) => fetchPinLocation(location_id),

  listenToEVSEAvailable: ({ location_id, evse_id, reservation_id }) =>
    changeEvse(location_id, evse_id, { isAvailable: true, reservationId: reservation_id }),

  listenToEVSEUnavailable: ({ location_id, evse_id, reservation_id }) =>
    changeEvse(location_id, evse_id, { isAvailable: false, reservationId: reservation_id }),

  listenToEVSEChargingPercentageChanged: ({ location_id, evse_id, soc_percent }) =>
    changeEvse(location_id, evse_id, {
      isAvailable: false,
      reservationId: null,
      socPercent: soc_percent,
    }),
};
