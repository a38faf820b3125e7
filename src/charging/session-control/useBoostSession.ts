import { useTranslation } from 'react-i18next';

import { useLazyGetLocationByEvseIdentifierQuery } from '@/backend/locations/LocationEndpoints';
import { getEvseByIdentifier } from '@/backend/map';
import { useStartSessionMutation, useUpdateSessionMutation } from '@/backend/session';
import { watchLogin } from '@/core/authentication/ofLogin';
import {
  EVSEStatusEnum,
  loginIsOver,
  type ChargingSessionSchema,
  type EvseIdentifier,
} from '@/platform/backend-client';
import { useStableCallback } from '@/shared/useStableCallback';

import { useTellIfChargeLeft } from './useTellIfChargeLeft';

type Session = Partial<Pick<ChargingSessionSchema, 'id' | 'evseId' | 'evseStatus'>>;

const smartCharging = { enabled: false };

/** Lets an optimised charge go on at full power. One that has reached its end begins anew. */
export function useBoostSession({ id, evseId, evseStatus }: Session = {}) {
  const { t } = useTranslation();
  const tellIfLeft = useTellIfChargeLeft(id);
  const [start, starting] = useStartSessionMutation();
  const [update, updating] = useUpdateSessionMutation();
  const [findLocation, finding] = useLazyGetLocationByEvseIdentifierQuery();
  const requests = [finding, starting, updating];
  const reset = useStableCallback(() => requests.forEach((request) => request.reset()));

  /** Sessions name their EVSE as drivers read it; a start wants its id. */
  async function startAgain(identifier: EvseIdentifier) {
    const isOver = watchLogin();
    const { data, error } = await findLocation(identifier, true);
    if (isOver()) return { error: loginIsOver() };
    const evse = getEvseByIdentifier(identifier, data?.locations?.[0]?.zones);
    return evse ? start({ evseId: evse.id, smartCharging }) : { error };
  }

  async function boost() {
    if (!id || !evseId) return;
    const { error } = await (evseStatus === EVSEStatusEnum.Finishing
      ? startAgain(evseId)
      : update({ sessionId: id, smartCharging }));
    if (tellIfLeft(error, t('session:running.boost-fail'))) reset();
  }

  return {
    handleBoostSession: boost,
    isLoadingUpdateSession: requests.some(({ isLoading }) => isLoading) || finding.isFetching,
    hasUpdateSessionError: requests.some(({ isError }) => isError),
    resetUpdateSession: reset,
  };
}
