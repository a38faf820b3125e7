import { useTranslation } from 'react-i18next';

import { SessionAlert } from '@/charging/rules';
import { EVSEStatusEnum, type EVSESchema } from '@/platform/backend-client';

const { Faulted, OutOfOrder, Unavailable } = EVSEStatusEnum;
/** Nobody charges there: who waits for him to leave would wait in vain. */
const OUT_OF_USE = new Set<unknown>([Faulted, OutOfOrder, Unavailable, null, undefined]);

interface EvseAlertsProps {
  evseStatus?: EVSESchema['status'];
  isEvseAvailable: boolean;
  isEvseOccupiedByCurrentUser: boolean;
  isEvseReservedByCurrentUser: boolean;
  isEvseTemporarilyUnavailable: boolean;
  isEvseLongTermUnavailable: boolean;
}

/** Says why nobody, or nobody else, can charge here now. */
export const EvseAlerts = ({
  evseStatus,
  isEvseAvailable,
  isEvseOccupiedByCurrentUser,
  isEvseReservedByCurrentUser,
  isEvseTemporarilyUnavailable,
  isEvseLongTermUnavailable,
}: EvseAlertsProps) => {
  const { t } = useTranslation();
  if (isEvseLongTermUnavailable) {
    return <SessionAlert message={t('session:start.no-network-message')} />;
  }
  const isForDriver =
    isEvseAvailable ||
    isEvseOccupiedByCurrentUser ||
    (isEvseReservedByCurrentUser && evseStatus !== OutOfOrder);
  if (isForDriver || isEvseTemporarilyUnavailable) return null;
  return OUT_OF_USE.has(evseStatus) ? (
    <SessionAlert message={t('session:start.out-of-order-message')} />
  ) : (
    <SessionAlert message={t('session:start.occupied-message')} />
  );
};
