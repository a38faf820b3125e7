import { isOwnReservation, isOwnSession, type DriverState } from '@/charging/rules/driverState';
import { isOutOfService } from '@/charging/rules/isEVSEAvailable';
import { EVSEStatusEnum, type EVSESchema } from '@/platform/backend-client';

/** What concerns the driver most comes first: the lowest score. */
export function getEvseStatusScore(evse: EVSESchema, driver: DriverState) {
  if (isOwnSession(evse, driver)) return -4;
  if (isOwnReservation(evse, driver)) return -3;
  if (evse.isAvailable && evse.status === EVSEStatusEnum.Available) return -2;
  return isOutOfService(evse) ? -1 : 0;
}

export const sortEvses = (evses: EVSESchema[], driver: DriverState) =>
  [...evses].sort(
    (one, other) => getEvseStatusScore(one, driver) - getEvseStatusScore(other, driver),
  );
